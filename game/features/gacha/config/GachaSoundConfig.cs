using LumoCommon.Manager.Sound;

namespace Duzoru.Config.Gacha;

/// <summary>The lottery's sounds. How a draw sounds tells how much may be hoped for.</summary>
public interface IGachaSoundConfig
{
    SoundPlayData BgmGachaTop => new("login/bgm_common", "bgm_common_004");
    SoundPlayData BgmBeforeGachaAnimation => new("login/bgm_gacha", "bgm_gacha_001");
    SoundPlayData BgmAfterGachaAnimation => new("login/bgm_gacha", "bgm_gacha_002");
    SoundPlayData BgmBirthdayGachaAnimation => new("login/bgm_gacha", "bgm_gacha_003");
    SoundPlayData SeSingleGachaHighExpectations => new("login/se_gacha", "se_gacha_001");
    SoundPlayData SeSingleGachaNormalExpectations => new("login/se_gacha", "se_gacha_002");
    SoundPlayData SeSingleGachaLowExpectations => new("login/se_gacha", "se_gacha_003");
    SoundPlayData SeMultipleGachaHighExpectations => new("login/se_gacha", "se_gacha_004");
    SoundPlayData SeMultipleGachaNormalExpectations => new("login/se_gacha", "se_gacha_005");
    SoundPlayData SeMultipleGachaLowExpectations => new("login/se_gacha", "se_gacha_006");
    SoundPlayData SeGachaNormalCard => new("login/se_gacha", "se_gacha_007");
    SoundPlayData SeGachaChanceUpCard => new("login/se_gacha", "se_gacha_008");
    SoundPlayData SeGachaNormalCardFirst => new("login/se_gacha", "se_gacha_011");
    SoundPlayData SeGachaNormalCardSecond => new("login/se_gacha", "se_gacha_012");
    SoundPlayData SeGachaHighRareCutin => new("login/se_gacha", "se_gacha_013");
    SoundPlayData SeGachaMultiBallRoleFirst => new("login/se_gacha", "se_gacha_014");
    SoundPlayData SeGachaMultiBallRoleSecond => new("login/se_gacha", "se_gacha_015");
    SoundPlayData SeGachaWind => new("login/se_gacha", "se_gacha_009");
    SoundPlayData SeGachaStar => new("login/se_gacha", "se_gacha_010");
    SoundPlayData SeBirthdayGachaAnimation => new("login/se_gacha", "se_gacha_016");
}

public class GachaSoundDefaultConfig : IGachaSoundConfig;
