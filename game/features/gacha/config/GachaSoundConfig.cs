/*
 * Ties each moment of the gacha to a sound, described by a SoundPlayData made of two strings.
 * Callers depend on the interface: the guild box page resolves IGachaSoundConfig from the
 * container and plays BgmGachaTop, so a different set of sounds can be supplied without touching
 * the page. GachaSoundDefaultConfig keeps no state and builds a new SoundPlayData at each read.
 */
using LumoCommon.Manager.Sound;

namespace Duzoru.Config.Gacha;

/// <summary>The lottery's sounds. How a draw sounds tells how much may be hoped for.</summary>
public interface IGachaSoundConfig
{
    SoundPlayData BgmGachaTop { get; }
    SoundPlayData BgmBeforeGachaAnimation { get; }
    SoundPlayData BgmAfterGachaAnimation { get; }
    SoundPlayData BgmBirthdayGachaAnimation { get; }
    /// <summary>
    /// The levels run from high to low, first for a single draw and then for several, with the same
    /// three names as in GachaAnimType.
    /// </summary>
    SoundPlayData SeSingleGachaHighExpectations { get; }
    SoundPlayData SeSingleGachaNormalExpectations { get; }
    SoundPlayData SeSingleGachaLowExpectations { get; }
    SoundPlayData SeMultipleGachaHighExpectations { get; }
    SoundPlayData SeMultipleGachaNormalExpectations { get; }
    SoundPlayData SeMultipleGachaLowExpectations { get; }
    SoundPlayData SeGachaNormalCard { get; }
    SoundPlayData SeGachaChanceUpCard { get; }
    SoundPlayData SeGachaNormalCardFirst { get; }
    SoundPlayData SeGachaNormalCardSecond { get; }
    SoundPlayData SeGachaHighRareCutin { get; }
    SoundPlayData SeGachaMultiBallRoleFirst { get; }
    SoundPlayData SeGachaMultiBallRoleSecond { get; }
    SoundPlayData SeGachaWind { get; }
    SoundPlayData SeGachaStar { get; }
    SoundPlayData SeBirthdayGachaAnimation { get; }
}

/// <summary>
/// The properties aren't virtual. A subclass that merely hides one isn't heard through the
/// interface; it has to implement IGachaSoundConfig again itself.
/// </summary>
public class GachaSoundDefaultConfig : IGachaSoundConfig
{
    /// <summary>
    /// Comes from the common set, while the other three pieces of music come from login/bgm_gacha.
    /// </summary>
    public SoundPlayData BgmGachaTop => new("login/bgm_common", "bgm_common_004");
    public SoundPlayData BgmBeforeGachaAnimation => new("login/bgm_gacha", "bgm_gacha_001");
    public SoundPlayData BgmAfterGachaAnimation => new("login/bgm_gacha", "bgm_gacha_002");
    public SoundPlayData BgmBirthdayGachaAnimation => new("login/bgm_gacha", "bgm_gacha_003");
    /// <summary>
    /// The numbers run against the hope: 001 is the high one and 003 the low one, and 004 to 006
    /// repeat this for several cards.
    /// </summary>
    public SoundPlayData SeSingleGachaHighExpectations => new("login/se_gacha", "se_gacha_001");
    public SoundPlayData SeSingleGachaNormalExpectations => new("login/se_gacha", "se_gacha_002");
    public SoundPlayData SeSingleGachaLowExpectations => new("login/se_gacha", "se_gacha_003");
    public SoundPlayData SeMultipleGachaHighExpectations => new("login/se_gacha", "se_gacha_004");
    public SoundPlayData SeMultipleGachaNormalExpectations => new("login/se_gacha", "se_gacha_005");
    public SoundPlayData SeMultipleGachaLowExpectations => new("login/se_gacha", "se_gacha_006");
    public SoundPlayData SeGachaNormalCard => new("login/se_gacha", "se_gacha_007");
    public SoundPlayData SeGachaChanceUpCard => new("login/se_gacha", "se_gacha_008");
    /// <summary>
    /// The numbering jumps from 008 to 011 here, because 009 and 010 belong to the wind and the
    /// star further down. Names can't be derived from the order of the properties.
    /// </summary>
    public SoundPlayData SeGachaNormalCardFirst => new("login/se_gacha", "se_gacha_011");
    public SoundPlayData SeGachaNormalCardSecond => new("login/se_gacha", "se_gacha_012");
    public SoundPlayData SeGachaHighRareCutin => new("login/se_gacha", "se_gacha_013");
    public SoundPlayData SeGachaMultiBallRoleFirst => new("login/se_gacha", "se_gacha_014");
    public SoundPlayData SeGachaMultiBallRoleSecond => new("login/se_gacha", "se_gacha_015");
    public SoundPlayData SeGachaWind => new("login/se_gacha", "se_gacha_009");
    public SoundPlayData SeGachaStar => new("login/se_gacha", "se_gacha_010");
    public SoundPlayData SeBirthdayGachaAnimation => new("login/se_gacha", "se_gacha_016");
}
