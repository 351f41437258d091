/*
 * Sets down the layout of each packed guild battle record. A class here has no logic of its own:
 * it passes its base a lambda whose anonymous object names the fields, and the position of a name
 * there is its position on the wire. Moving, adding or leaving out a name shifts what follows it,
 * so a change has to be made together with the sender. Sorting the names or bringing them into
 * line with the record would break the reading.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Net.Socket.Battle;

namespace Duzoru.Net.Socket.GvgBattle.Response.ResponseDeserializer;

// The packed records with their fields in the order of the wire, which is not always that of the record. What isn't named doesn't travel.

public sealed class GvgBattleSystemScheduleInfoResDeserializer() : AbstractDeserializer<GvgBattleSystemScheduleInfoRes>(
    r => new { r.gvgSituationHistory, r.artHistory, r.systemAiAct });

/// <summary>
/// The history id leads, followed by the parts of the situation from the widest to the narrowest
/// scope, with arts and siege at the end.
/// </summary>
public sealed class GvgBattleSituationHistoryInfluenceDataDeserializer() : AbstractDeserializer<GvgBattleSituationHistoryInfluenceData>(
    r => new { r.gvgHistoryId, r.gvgData, r.general, r.guild, r.member, r.art, r.siege });

public sealed class GvgBattleSituationGvgDataDeserializer() : AbstractDeserializer<GvgBattleSituationGvgData>(
    r => new { r.siegeMode });

public sealed class GvgBattleSituationGeneralDataDeserializer() : AbstractDeserializer<GvgBattleSituationGeneralData>(
    r => new { r.time });

/// <summary>
/// The combo fields don't stand together: comboRate comes between comboCurrentUserId and
/// comboResetTime, and participatingNum closes the list.
/// </summary>
public sealed class GvgBattleSituationGuildDataDeserializer() : AbstractDeserializer<GvgBattleSituationGuildData>(r => new
{
    r.guildDataId, r.point, r.pointRate, r.cardBonusRatio, r.comboCount, r.comboCurrentUserId, r.comboRate, r.comboResetTime,
    r.enableComboQira, r.comboQiraEndTime, r.participatingNum,
});

/// <summary>
/// The current values and their limits alternate: hp, gvgSp, maxHp, gvgSpMax. In
/// GvgBattleSiegeValue below maxHp follows hp directly, so the order can't be carried over from one
/// to the other.
/// </summary>
public sealed class GvgBattleSituationGuildMemberDataDeserializer() : AbstractDeserializer<GvgBattleSituationGuildMemberData>(r => new
{
    r.userId, r.guildDataId, r.memberRank, r.hp, r.gvgSp, r.maxHp, r.gvgSpMax, r.isAi, r.isAuto, r.aiModeStatus, r.nextAiActivateTime,
    r.isParticipating, r.attackEffectLevel, r.defenceEffectLevel, r.cardBonusEffectLevel, r.enemyTargetMemberRank, r.ownTargetMemberRank,
});

/// <summary>
/// Here name follows guildDataId at once, while GvgBattleArtInfluenceData has artActionFlag between
/// the two.
/// </summary>
public sealed class GvgBattleArtRecordDeserializer() : AbstractDeserializer<GvgBattleArtRecord>(
    r => new { r.artMstId, r.guildDataId, r.name, r.startTime, r.endTime, r.initiator });

public sealed class GvgBattleSiegeValueDeserializer() : AbstractDeserializer<GvgBattleSiegeValue>(
    r => new { r.guildDataId, r.hp, r.maxHp, r.startTime, r.endTime });

public sealed class GvgBattleStartArtDataDeserializer() : AbstractDeserializer<GvgBattleStartArtData>(
    r => new { r.artInfluence });

public sealed class GvgBattleArtPrepareResDeserializer() : AbstractDeserializer<GvgBattleArtPrepareRes>(
    r => new { r.artInfluence });

/// <summary>
/// First the art itself, then what it did to whom. The history id therefore stands in the middle,
/// not in front as in the situation and the user acts.
/// </summary>
public sealed class GvgBattleArtInfluenceDataDeserializer() : AbstractDeserializer<GvgBattleArtInfluenceData>(r => new
{
    r.artMstId, r.guildDataId, r.artActionFlag, r.name, r.startTime, r.endTime,
    r.gvgHistoryId, r.actionUserId, r.receivedUserId, r.receivedGuildDataId, r.actionFlag, r.actionValue,
});

/// <summary>
/// The list comes first and the combo after it; the combo is sent once for all acts and not with
/// each effect.
/// </summary>
public sealed class GvgBattleUserActResDeserializer() : AbstractDeserializer<GvgBattleUserActRes>(
    r => new { r.influence, r.comboCount });

/// <summary>
/// The history id leads here, and beforeHp comes last, after the flag and value of the effect.
/// </summary>
public sealed class GvgBattleUserActInfluenceDataDeserializer() : AbstractDeserializer<GvgBattleUserActInfluenceData>(r => new
{
    r.gvgHistoryId, r.actionUserId, r.receivedUserId, r.actionType, r.usedSp, r.cardMstId, r.skillMstId,
    r.killed, r.actionFlag, r.actionValue, r.beforeHp,
});
