/*
 * Hands out a typed reader for each packed battle record, with every method passing its record
 * type to PackedLayout.Of and holding no logic of its own. QuestBattleSocketClient takes two of
 * them, for the schedule push and the user act push, and gives them to BattlePush.Packed. Others
 * cover records that those pushes carry inside them.
 */
using Duzoru.Data.QuestBattle;
using Duzoru.Net.Socket.Battle;

namespace Duzoru.Net.Socket.QuestBattle.Response.ResponseDeserializer;

/// <summary>The readers by name. Each is made when it is first asked for, and keeps nothing between pushes.</summary>
public sealed class DeserializerFactory
{
    /// <summary>
    /// Built once by the static initializer; callers can share it because the class has no instance
    /// state.
    /// </summary>
    public static DeserializerFactory Instance { get; } = new();

    public Deserializer<QuestBattleSystemScheduleInfoRes> getQuestBattleSystemScheduleInfoResDeserializer() =>
        PackedLayout.Of<QuestBattleSystemScheduleInfoRes>();

    public Deserializer<QuestBattleSituationHistoryInfluenceData> getQuestBattleSituationHistoryInfluenceDataDeserializer() =>
        PackedLayout.Of<QuestBattleSituationHistoryInfluenceData>();

    public Deserializer<QuestBattleSituationQuestData> getQuestBattleSituationQuestDataDeserializer() =>
        PackedLayout.Of<QuestBattleSituationQuestData>();

    public Deserializer<QuestBattleSituationGeneralData> getQuestBattleSituationGeneralDataDeserializer() =>
        PackedLayout.Of<QuestBattleSituationGeneralData>();

    public Deserializer<QuestBattleSituationGuildData> getQuestBattleSituationGuildDataDeserializer() =>
        PackedLayout.Of<QuestBattleSituationGuildData>();

    public Deserializer<QuestBattleSituationGuildMemberData> getQuestBattleSituationGuildMemberDataDeserializer() =>
        PackedLayout.Of<QuestBattleSituationGuildMemberData>();

    public Deserializer<QuestBattleSituationTeamBurstData> getQuestBattleSituationTeamBurstDataDeserializer() =>
        PackedLayout.Of<QuestBattleSituationTeamBurstData>();

    public Deserializer<TeamBurstDataEffectType> getTeamBurstDataEffectTypeDeserializer() =>
        PackedLayout.Of<TeamBurstDataEffectType>();

    /// <summary>
    /// Reads the type that the schedule push holds as teamBurstHistory, whose entries are the
    /// influence records of the next method.
    /// </summary>
    public Deserializer<QuestBattleTeamBurstHistoryRes> getQuestBattleTeamBurstHistoryResDeserializer() =>
        PackedLayout.Of<QuestBattleTeamBurstHistoryRes>();

    public Deserializer<QuestBattleTeamBurstInfluenceData> getQuestBattleTeamBurstInfluenceDataDeserializer() =>
        PackedLayout.Of<QuestBattleTeamBurstInfluenceData>();

    /// <summary>
    /// The same record type arrives in two ways: as a push of its own, and as systemAiAct inside
    /// the schedule push.
    /// </summary>
    public Deserializer<QuestBattleUserActRes> getQuestBattleUserActResDeserializer() =>
        PackedLayout.Of<QuestBattleUserActRes>();

    public Deserializer<QuestBattleUserActInfluenceData> getQuestBattleUserActInfluenceDataDeserializer() =>
        PackedLayout.Of<QuestBattleUserActInfluenceData>();

    /// <summary>
    /// For the entries of modeChangeMember in a user act.
    /// </summary>
    public Deserializer<QuestBattleModeChangeMemberData> getQuestBattleModeChangeMemberDataDeserializer() =>
        PackedLayout.Of<QuestBattleModeChangeMemberData>();
}
