/*
 * Gives each quest sound a name and ties it to a sheet and a cue. The entries are default
 * interface properties, so a class that implements the interface need only declare what it wants
 * to differ. BattleSounds resolves the interface from the container and plays what a caller picks
 * from it. Each read builds a new SoundPlayData, so compare entries by content and not by
 * reference.
 */
using Duzoru.Config.Battle;
using LumoCommon.Manager.Sound;

namespace Duzoru.Config.QuestBattle;

/// <summary>The sounds of quests: battle, menu and result.</summary>
public interface IQuestBattleSoundConfig : IActionSoundConfig
{
    /// <summary>
    /// D3 pads the number with zeros to three digits: Music(4) gives the cue bgm_quest_004. The
    /// three helpers differ in sheet and prefix, so one number means a different sound in each.
    /// </summary>
    private static SoundPlayData Music(int number) => new(BattleConfig.BgmDefaultQueSheetName, $"bgm_quest_{number:D3}");
    private static SoundPlayData Quest(int number) => new(BattleConfig.SeQueSheetName, $"se_quest_common_{number:D3}");
    private static SoundPlayData Common(int number) => new("login/se_common", $"se_common_{number:D3}");

    /// <summary>
    /// The number is part of the cue's name in the sheet, not a position in this list; moving a
    /// line is harmless, changing its number plays another cue.
    /// </summary>
    SoundPlayData BgmQuestTop => Music(1);
    SoundPlayData BgmBoss => Music(2);
    SoundPlayData BgmQuestResult => Music(3);
    SoundPlayData BgmStageCity => Music(4);
    SoundPlayData BgmStageBase => Music(5);
    SoundPlayData BgmStageGrassLand => Music(6);
    SoundPlayData BgmStageWetLand => Music(7);
    SoundPlayData BgmStageForest => Music(8);
    SoundPlayData BgmStageRuins => Music(9);
    SoundPlayData BgmStageUnderground => Music(10);
    SoundPlayData BgmStageDesert => Music(11);
    SoundPlayData BgmStageAmusementPark => Music(12);
    SoundPlayData BgmTeamBurst => Music(13);

    SoundPlayData SeQuestStart01 => Quest(1);
    SoundPlayData SeEnemyDeath => Quest(3);
    SoundPlayData SeQuestWin => Quest(4);
    SoundPlayData SeWarning => Quest(7);
    SoundPlayData SeQuestClear => Quest(8);
    SoundPlayData SeQuestGameOver => Quest(9);
    /// <summary>
    /// Numbers here don't follow the order of the lines, so look for a number in the whole list
    /// before giving it to a new entry.
    /// </summary>
    SoundPlayData SeRareAppear => Quest(5);
    SoundPlayData SeQuestStart02 => Quest(27);
    SoundPlayData SeBossDeath => Quest(28);
    SoundPlayData SeBossAppear => Quest(6);
    SoundPlayData SeHitStab => Quest(33);
    SoundPlayData SeHitBeat => Quest(34);
    SoundPlayData SeMagicianAttackVold => Quest(35);
    SoundPlayData SeHitVold => Quest(39);
    SoundPlayData SeHitFire => Quest(40);
    SoundPlayData SeHitWater => Quest(41);
    SoundPlayData SeHitWind => Quest(42);
    SoundPlayData SeGolemAttack => Quest(43);
    SoundPlayData SeGolemBuff => Quest(44);
    SoundPlayData SeDragonBreath => Quest(45);
    SoundPlayData SeRapperAttack => Quest(46);
    SoundPlayData SeRapperBuff => Quest(47);
    SoundPlayData SeJoinMember => Quest(58);
    SoundPlayData SeJoinMe => Quest(59);
    SoundPlayData SeWarp => Quest(60);
    SoundPlayData SeExpCountUp => Quest(23);
    SoundPlayData SeLevelUp => Quest(24);
    SoundPlayData SeStampGet => Quest(26);
    SoundPlayData SeNewQuestOpen => Quest(29);
    SoundPlayData SeTreasureOpen => Quest(55);
    SoundPlayData SeAvatarChange => Quest(63);
    SoundPlayData SeTeamBurstUiAttributeButton => Quest(64);
    SoundPlayData SeTeamBurstUiTeamButtonClick => Quest(65);
    SoundPlayData SeTeamBurstPlayerEffect => Quest(66);
    SoundPlayData SeTeamBurstSequenceStart => Quest(67);
    SoundPlayData SeTeamBurstSequenceCircleApper => Quest(68);
    SoundPlayData SeTeamBurstSequenceJoinPlayer => Quest(69);
    SoundPlayData SeTeamBurstSequenceVortexEffect => Quest(70);
    SoundPlayData SeTeamBurstSequenceTextEffect => Quest(71);
    SoundPlayData SeTeamBurstSubEffectAttackBuff => Quest(72);
    SoundPlayData SeTeamBurstSubEffectHpRecovery => Quest(73);
    SoundPlayData SeTeamBurstSubEffectSpRecovery => Quest(74);
    SoundPlayData SeTeamBurstSubEffectEnemyStop => Quest(75);
    SoundPlayData SeTeamBurstSubEffectDefenceDown => Quest(76);
    SoundPlayData SeTeamBurstAttackFirst => Quest(77);
    /// <summary>
    /// The five beam cues belong to the five comets in order: the first comet plays 78 and the
    /// fifth 82. TeamBurstAttackEndEffectView chooses among them by place.
    /// </summary>
    SoundPlayData SeTeamBurstAttackBeamEffect1 => Quest(78);
    SoundPlayData SeTeamBurstAttackBeamEffect2 => Quest(79);
    SoundPlayData SeTeamBurstAttackBeamEffect3 => Quest(80);
    SoundPlayData SeTeamBurstAttackBeamEffect4 => Quest(81);
    SoundPlayData SeTeamBurstAttackBeamEffect5 => Quest(82);
    /// <summary>
    /// Replaces any of the five beam cues when the comet's attribute is Void.
    /// </summary>
    SoundPlayData SeTeamBurstAttackBeamFailEffect => Quest(83);
    SoundPlayData SeTeamBurstAttackLastEffect => Quest(84);
    SoundPlayData SeEventScoreOpen => Quest(85);

    // these cues lie in the guild battle's sheet
    SoundPlayData SeSkillFire => new("login/se_gvg_common", "se_quest_common_036");
    /// <summary>
    /// Quest(37) would give the same cue name but look for it in the common quest sheet, so the
    /// pair is written out.
    /// </summary>
    SoundPlayData SeSkillWater => new("login/se_gvg_common", "se_quest_common_037");
    SoundPlayData SeSkillWind => new("login/se_gvg_common", "se_quest_common_038");

    SoundPlayData SeClickCard => Common(18);
    SoundPlayData SeRecovery => Common(38);
    SoundPlayData SeComboQira => Common(2);
    SoundPlayData SeChangeTargeting => Common(23);
    SoundPlayData SeSkillDetailPopup => Common(6);
    SoundPlayData SeGetReward => Common(14);

    /// <summary>
    /// Named like the cues of Common but kept in another sheet, so that helper can't be used here
    /// either.
    /// </summary>
    SoundPlayData SeDeckBonus => new("login/se_common_20171127", "se_common_066");
    SoundPlayData SeDeckBonusPercentUp => new("login/se_common_20171127", "se_common_067");

    /// <summary>To be filled in with the number of the player's first favourite member, as the next one is.</summary>
    SoundPlayData VoiceClearStage => new("login/voice_battle_{0:D3}", "voice_battle_{0:D3}_015");
    /// <summary>
    /// Must go through BattleSounds.Say, which fills in both patterns and loads the sheet; Play
    /// would pass the braces on as they are. For member 7 the sheet becomes login/voice_battle_007
    /// and the cue voice_battle_007_016.
    /// </summary>
    SoundPlayData VoiceRetireStage => new("login/voice_battle_{0:D3}", "voice_battle_{0:D3}_016");
    /// <summary>
    /// This and the next have no number to fill in and name a finished sheet and cue.
    /// </summary>
    SoundPlayData VoiceComboQira => new("login/voice_battle_all", "voice_battle_all_002");
    SoundPlayData VoiceTeamBurst => new("login/voice_battle_all", "voice_battle_all_001");
}

/// <summary>
/// Keeps the defaults declared above. They are not members of this class, so a variable must have
/// the interface's type to read SeWarp, for example. A public property here with the same name and
/// type takes the place of a default.
/// </summary>
public class QuestBattleSoundDefaultConfig : IQuestBattleSoundConfig
{
    public SoundPlayData SeLevelGuageUp => new("login/se_common", "se_common_028");
}
