/*
 * Pairs a path with a cue name for the event's music and effects, the music from one path and the
 * effects from another. Every read builds its value anew, so nothing is kept between reads.
 * GvgBattleEventListController plays TopBgmData on the screens that derive from it.
 */
using LumoCommon.Manager.Sound;

namespace Duzoru.Config;

/// <summary>The sounds of a festival's result.</summary>
public static class GvgBattleEventSoundConfig
{
    public static SoundPlayData TopBgmData => new("login/bgm_common", "bgm_common_008");
    public static SoundPlayData BgmData => new("login/bgm_common", "bgm_common_010");
    public static SoundPlayData LogoSeData => new("login/se_common", "se_common_048");
    public static SoundPlayData Rank_4_BelowSeData => new("login/se_common", "se_common_049");
    public static SoundPlayData Rank_2_3_StartSeData => new("login/se_common", "se_common_050");
    public static SoundPlayData Rank_2_3_MainSeData => new("login/se_common", "se_common_051");
    public static SoundPlayData Rank_1_StartSeData => new("login/se_common", "se_common_052");
    public static SoundPlayData Rank_1_MainSeData => new("login/se_common", "se_common_053");
}
