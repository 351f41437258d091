/*
 * Names the cue sheet and cue for each sound of the guild battle. They are default interface
 * members, so an implementation overrides only what it wants different. The music takes its sheet
 * from the battle held by GvgBattleDataManager, while effects and voices name fixed sheets.
 * GvgSounds resolves the registered implementation and passes the chosen member to the sound
 * manager.
 */
using Duzoru.Config.Battle;
using Duzoru.Data.GvgBattle;
using Duzoru.Manager.GvgBattle;
using LumoCommon.Manager.Sound;

namespace Duzoru.Config;

/// <summary>The guild battle's sounds. Its music comes with the battle, so it can be asked for only while one goes on.</summary>
public interface IGvgBattleSoundConfig : IActionSoundConfig
{
    /// <summary>
    /// Evaluated at each access, so the music follows the battle held at that moment.
    /// </summary>
    private static GvgBattleGeneralValue Battle => GvgBattleDataManager.Instance.gvgBattleGeneral
        ?? throw new InvalidOperationException("The music comes with a guild battle, and there is none");

    /// <summary>
    /// The battle's data must have sheet and cue names by now; the ! makes no check at run time.
    /// </summary>
    SoundPlayData BgmField => new(Battle.bgmCueSheetName!, Battle.bgmFieldCueName!);
    /// <summary>
    /// Siege and recovery take only the sheet from the battle. Their cue names are fixed, so each
    /// battle's sheet has to contain both.
    /// </summary>
    SoundPlayData BgmSiege => new(Battle.bgmCueSheetName!, "bgm_gvg_002");
    SoundPlayData BgmRecovery => new(Battle.bgmCueSheetName!, "bgm_gvg_003");
    SoundPlayData BgmBattleEndSoon => new(Battle.bgmCueSheetName!, Battle.bgmBattleEndSoonCueName!);
    SoundPlayData BgmBattleBeforeStart => new(Battle.bgmCueSheetName!, Battle.bgmBattleBeforeStartCueName!);
    /// <summary>
    /// The same cue as SeChangeTargeting and SeSwipe. Each names it separately, so changing one
    /// leaves the other two as they are.
    /// </summary>
    SoundPlayData SeSkillDetailPopup => new("login/se_common", "se_common_006");
    /// <summary>
    /// The numbers do not follow the order of the members, so look through the list before giving a
    /// cue to a new sound.
    /// </summary>
    SoundPlayData SeArtPrepare => new("login/se_gvg_common", "se_gvg_common_014");
    SoundPlayData SeArtExecute => new("login/se_gvg_common", "se_gvg_common_001");
    SoundPlayData SeQuizEnter => new("login/se_gvg_common", "se_gvg_common_007");
    SoundPlayData SeQuizWrong => new("login/se_gvg_common", "se_gvg_common_009");
    SoundPlayData SeQuizCorrect => new("login/se_gvg_common", "se_gvg_common_008");
    SoundPlayData SeQuizRecoverySp => new("login/se_gvg_common", "se_gvg_common_010");
    SoundPlayData SeRecovery => new("login/se_common", "se_common_038");
    SoundPlayData SeComboQira => new("login/se_common", "se_common_002");
    SoundPlayData SeChangeTargeting => new("login/se_common", "se_common_006");
    SoundPlayData SeClickCard => new("login/se_common", "se_common_018");
    SoundPlayData SeAddMember => new("login/se_gvg_common", "se_gvg_common_011");
    /// <summary>
    /// A single effect, apart from the music in BgmBattleEndSoon; asking for one does not start the
    /// other.
    /// </summary>
    SoundPlayData SeBattleEndSoon => new("login/se_gvg_common", "se_gvg_common_012");
    SoundPlayData SePositionChangeOther => new("login/se_gvg_common", "se_gvg_common_013");
    SoundPlayData SeRecoveryModeDoorOpen => new("login/se_gvg_common", "se_gvg_common_016");
    SoundPlayData SeStatueAppear => new("login/se_gvg_common", "se_gvg_common_017");
    SoundPlayData SeStatueAttack => new("login/se_gvg_common", "se_gvg_common_028");
    SoundPlayData SeStatueDamage => new("login/se_gvg_common", "se_gvg_common_018");
    SoundPlayData SeStatueBreak => new("login/se_gvg_common", "se_gvg_common_003");
    SoundPlayData SeReverse => new("login/se_gvg_common", "se_gvg_common_019");
    /// <summary>
    /// The four endings use cues 020 to 023, and the caller picks the one that fits the result.
    /// </summary>
    SoundPlayData SeBattleEndWin => new("login/se_gvg_common", "se_gvg_common_020");
    SoundPlayData SeBattleEndLose => new("login/se_gvg_common", "se_gvg_common_021");
    SoundPlayData SeBattleEndTimeUp => new("login/se_gvg_common", "se_gvg_common_022");
    SoundPlayData SeBattleEndDraw => new("login/se_gvg_common", "se_gvg_common_023");
    SoundPlayData SeSwipe => new("login/se_common", "se_common_006");
    SoundPlayData SeComboQiraEffect => new("login/se_gvg_common", "se_gvg_common_029");
    SoundPlayData SeBeforeBattleCountdown => new("login/se_gvg_common", "se_gvg_common_030");
    SoundPlayData SeBattleStartCutin => new("login/se_gvg_common", "se_gvg_common_031");
    SoundPlayData SeBattleStartClaphands => new("login/se_gvg_common", "se_gvg_common_032");
    SoundPlayData SeBattleFirstLoadingScreen => new("login/se_gvg_common", "se_gvg_common_033");
    SoundPlayData SeBattleRecoveryModeCutin => new("login/se_gvg_common", "se_gvg_common_034");
    SoundPlayData SeRecoveryModeBrokenStatue => new("login/se_gvg_common", "se_gvg_common_035");
    /// <summary>
    /// Shares cue 003 with VoiceExecuteArt. VoiceComment.EnterSiege is 91 and leads to a different
    /// cue when spoken through GvgSounds.
    /// </summary>
    SoundPlayData VoiceEnterSiege => new("login/voice_battle_all", "voice_battle_all_003");
    SoundPlayData VoiceComboQira => new("login/voice_battle_all", "voice_battle_all_002");
    SoundPlayData VoiceExecuteArt => new("login/voice_battle_all", "voice_battle_all_003");

    // in this battle the stronger winds sound like water
    SoundPlayData IActionSoundConfig.SeAttackAttributeWind02 => SeAttackAttributeWater02;
    /// <summary>
    /// Being an explicit implementation of the base interface's member, this also reaches code that
    /// knows the object only as an IActionSoundConfig.
    /// </summary>
    SoundPlayData IActionSoundConfig.SeAttackAttributeWind03 => SeAttackAttributeWater03;
}

/// <summary>
/// Needs no body because the interfaces supply each member. The sounds are reached through the
/// interface type, not through a variable of this class.
/// </summary>
public class GvgBattleSoundDefaultConfig : IGvgBattleSoundConfig;
