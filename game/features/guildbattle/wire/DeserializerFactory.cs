/*
 * Hands out the readers for the packed records of a guild battle, one method for each record type.
 * The methods differ only in the type they pass to PackedLayout.Of, so a new packed record needs a
 * method here as well as a layout among the deserializers.
 */
using Duzoru.Data.GvgBattle;
using Duzoru.Net.Socket.Battle;

namespace Duzoru.Net.Socket.GvgBattle.Response.ResponseDeserializer;

/// <summary>The readers by name. Each is made when it is first asked for, and keeps nothing between pushes.</summary>
public sealed class DeserializerFactory
{
    /// <summary>
    /// One shared instance is enough, since the class has no fields that a caller could change.
    /// </summary>
    public static DeserializerFactory Instance { get; } = new();

    /// <summary>
    /// For the whole heartbeat, which holds a situation, the arts that took effect and the acts of
    /// those the server plays. Each of these three types has its own method below.
    /// </summary>
    public Deserializer<GvgBattleSystemScheduleInfoRes> getGvgBattleSystemScheduleInfoResDeserializer() =>
        PackedLayout.Of<GvgBattleSystemScheduleInfoRes>();

    public Deserializer<GvgBattleSituationHistoryInfluenceData> getGvgBattleSituationHistoryInfluenceDataDeserializer() =>
        PackedLayout.Of<GvgBattleSituationHistoryInfluenceData>();

    public Deserializer<GvgBattleSituationGvgData> getGvgBattleSituationGvgDataDeserializer() =>
        PackedLayout.Of<GvgBattleSituationGvgData>();

    public Deserializer<GvgBattleSituationGeneralData> getGvgBattleSituationGeneralDataDeserializer() =>
        PackedLayout.Of<GvgBattleSituationGeneralData>();

    public Deserializer<GvgBattleSituationGuildData> getGvgBattleSituationGuildDataDeserializer() =>
        PackedLayout.Of<GvgBattleSituationGuildData>();

    public Deserializer<GvgBattleSituationGuildMemberData> getGvgBattleSituationGuildMemberDataDeserializer() =>
        PackedLayout.Of<GvgBattleSituationGuildMemberData>();

    public Deserializer<GvgBattleArtRecord> getGvgBattleArtRecordDeserializer() =>
        PackedLayout.Of<GvgBattleArtRecord>();

    public Deserializer<GvgBattleSiegeValue> getGvgBattleSiegeValueDeserializer() =>
        PackedLayout.Of<GvgBattleSiegeValue>();

    /// <summary>
    /// For the artHistory of the heartbeat. It has an artInfluence list just as
    /// GvgBattleArtPrepareRes does, but the types are distinct, so the two readers can't stand in
    /// for each other.
    /// </summary>
    public Deserializer<GvgBattleStartArtData> getGvgBattleStartArtDataDeserializer() =>
        PackedLayout.Of<GvgBattleStartArtData>();

    public Deserializer<GvgBattleArtPrepareRes> getGvgBattleArtPrepareResDeserializer() =>
        PackedLayout.Of<GvgBattleArtPrepareRes>();

    /// <summary>
    /// For a single entry of the artInfluence list in GvgBattleArtPrepareRes, whose setter drops
    /// absent entries.
    /// </summary>
    public Deserializer<GvgBattleArtInfluenceData> getGvgBattleArtInfluenceDataDeserializer() =>
        PackedLayout.Of<GvgBattleArtInfluenceData>();

    /// <summary>
    /// The same type is used for systemAiAct inside the heartbeat, so a change to its layout
    /// touches the heartbeat too.
    /// </summary>
    public Deserializer<GvgBattleUserActRes> getGvgBattleUserActResDeserializer() =>
        PackedLayout.Of<GvgBattleUserActRes>();

    /// <summary>
    /// For a single effect on a single receiver; GvgBattleUserActRes collects these in influence.
    /// </summary>
    public Deserializer<GvgBattleUserActInfluenceData> getGvgBattleUserActInfluenceDataDeserializer() =>
        PackedLayout.Of<GvgBattleUserActInfluenceData>();
}
