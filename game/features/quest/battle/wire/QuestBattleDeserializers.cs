/*
 * Fixes the wire layout of the packed battle records. Each class only hands its base constructor a
 * lambda whose anonymous object lists members of the record. Records inside records, such as the
 * influence entries of a user act, have a class of their own, so the outer layout names just the
 * member that holds them. The compiler checks that a member exists but not its place, so a
 * reordering builds without complaint and has to be matched by the sender.
 */
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.Battle;

namespace Duzoru.Net.Socket.QuestBattle.Response.ResponseDeserializer;

// The packed records with their fields in the order of the wire, which is not always that of the record. What isn't named doesn't travel.

public sealed class QuestBattleSystemScheduleInfoResDeserializer() : AbstractDeserializer<QuestBattleSystemScheduleInfoRes>(
    r => new { r.questSituationHistory, r.systemAiAct, r.teamBurstHistory });

public sealed class QuestBattleSituationHistoryInfluenceDataDeserializer() : AbstractDeserializer<QuestBattleSituationHistoryInfluenceData>(
    r => new { r.questHistoryId, r.questData, r.general, r.guild, r.member, r.teamBurst });

/// <summary>
/// The second field, currentQuestWaveMstId, is what QuestBattleWaveWinDramaFsm compares with the
/// session's wave to learn that the next one has been named.
/// </summary>
public sealed class QuestBattleSituationQuestDataDeserializer() : AbstractDeserializer<QuestBattleSituationQuestData>(
    r => new { r.currentWaveNum, r.currentQuestWaveMstId, r.isRare, r.battleStatus, r.teamBurstGauge, r.result });

public sealed class QuestBattleSituationGeneralDataDeserializer()
    : AbstractDeserializer<QuestBattleSituationGeneralData>(r => new { r.time });

public sealed class QuestBattleSituationGuildDataDeserializer() : AbstractDeserializer<QuestBattleSituationGuildData>(
    r => new { r.guildDataId, r.comboCount, r.comboCurrentUserId, r.comboRate, r.comboResetTime, r.enableComboQira, r.comboQiraEndTime });

public sealed class QuestBattleSituationGuildMemberDataDeserializer() : AbstractDeserializer<QuestBattleSituationGuildMemberData>(r => new
{
    r.userId, r.guildDataId, r.hp, r.questSp, r.maxHp, r.questSpMax, r.modeType, r.isNoDamage, r.isAi, r.isAuto,
    r.attackEffectLevel, r.defenceEffectLevel, r.enemyTargetMemberRank, r.ownTargetMemberRank,
});

/// <summary>
/// Values are grouped by kind, not by player or effect: player 2 has the user id in third place and
/// the symbol in eighth, and sub1 has its id, level, type and duration in places 13, 16, 19 and 22.
/// </summary>
public sealed class QuestBattleSituationTeamBurstDataDeserializer() : AbstractDeserializer<QuestBattleSituationTeamBurstData>(r => new
{
    r.guildDataId,
    r.player1UserId, r.player2UserId, r.player3UserId, r.player4UserId, r.player5UserId,
    r.player1SelectSymbolId, r.player2SelectSymbolId, r.player3SelectSymbolId, r.player4SelectSymbolId, r.player5SelectSymbolId,
    r.mainEffectMstId, r.sub1EffectMstId, r.sub2EffectMstId,
    r.mainEffectLevel, r.sub1EffectLevel, r.sub2EffectLevel,
    r.mainEffectType, r.sub1EffectType, r.sub2EffectType,
    r.mainEffectDuration, r.sub1EffectDuration, r.sub2EffectDuration,
    r.prepareStatus, r.prepareStartTime, r.prepareEndTime, r.startTime, r.endTime, r.effect,
});

public sealed class TeamBurstDataEffectTypeDeserializer() : AbstractDeserializer<TeamBurstDataEffectType>(r => new { r.type });

public sealed class QuestBattleTeamBurstHistoryResDeserializer() : AbstractDeserializer<QuestBattleTeamBurstHistoryRes>(
    r => new { r.teamBurstInfluence });

public sealed class QuestBattleTeamBurstInfluenceDataDeserializer() : AbstractDeserializer<QuestBattleTeamBurstInfluenceData>(r => new
{
    r.name, r.questHistoryId, r.actionUserId, r.actionGuildDataId, r.receivedUserId, r.receivedGuildDataId,
    r.actionValue, r.actionLevel, r.actionType, r.actionAttribute,
});

/// <summary>
/// When the schedule push has no systemAiAct, a record with comboCount -1 stands in for it, so a
/// listener must tell -1 from a combo of 0.
/// </summary>
public sealed class QuestBattleUserActResDeserializer() : AbstractDeserializer<QuestBattleUserActRes>(
    r => new { r.influence, r.modeChangeMember, r.comboCount });

/// <summary>
/// Not the order of the team burst influence: actionType is sixth and actionValue thirteenth here,
/// against ninth and seventh there.
/// </summary>
public sealed class QuestBattleUserActInfluenceDataDeserializer() : AbstractDeserializer<QuestBattleUserActInfluenceData>(r => new
{
    r.questHistoryId, r.actionUserId, r.actionGuildDataId, r.receivedUserId, r.receivedGuildDataId, r.actionType, r.usedSp,
    r.cardMstId, r.skillMstId, r.modeChange, r.killed, r.actionFlag, r.actionValue, r.isSpecialEffect, r.beforeHp,
});

/// <summary>
/// Shares many names with the guild member layout but not their places: hp is 15th and maxHp 21st
/// here, against third and fifth there, and isAuto is absent.
/// </summary>
public sealed class QuestBattleModeChangeMemberDataDeserializer() : AbstractDeserializer<QuestBattleModeChangeMemberData>(r => new
{
    r.userId, r.name, r.attribute, r.guildDataId, r.questEnemyMstId, r.roleType, r.currentCostumeMstId, r.favoriteQiraMember,
    r.kind, r.size, r.modeType, r.isNoDamage, r.isAi, r.memberRank, r.hp, r.questSp, r.attack, r.defence,
    r.attackEffectLevel, r.defenceEffectLevel, r.maxHp, r.questSpMax, r.enemyTargetMemberRank, r.ownTargetMemberRank, r.resourceName,
});
