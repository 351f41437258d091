using Duzoru.Config.QuestMenu;
using Duzoru.Data.Mst;
using Duzoru.Data.QuestOutBattle;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Quest;

/// What a quest begins under, and keeps to its end.
/// <param name="EventId">0 outside events.</param>
/// <param name="Room">Null for a quest of the player's own.</param>
sealed record Ticket(QuestStage Stage, CampaignListRecord? Campaign, int EventId, QuestRoom? Room);

/// The one rule that says whether the caller may begin a stage now, and at what cost. Whoever runs the battles first makes sure that
/// she has no unfinished one.
sealed class Admission(Call call)
{
    readonly Quests quests = new(call);

    /// Lets the caller in and takes the stamina, or refuses the call.
    /// <param name="power">That of the chosen deck, with the bonuses of the caller's rings.</param>
    public Ticket Enter(int stageId, int power) => Admit(call.Atlas.Stage(stageId), power, room: null);

    /// The same for a fellow's room.
    public Ticket Join(int questDataId, int power)
    {
        var rooms = new QuestRooms(call);
        var room = rooms.Joinable(questDataId);
        var ticket = Admit(room.Stage, power, room);
        rooms.Remember(room);
        return ticket;
    }

    /// Whether the area's schedule allows it at that time. The story knows no hours.
    public static bool Runs(Call call, QuestStage stage, DateTime time) =>
        stage.IsStory || Schedules.IsOpen(call.Master, stage.AreaId, time);

    /// The levels of those who may enter an area.
    public static IEnumerable<QuestAreaLimitMstRecord> Limits(Call call, int areaId) =>
        call.Master.Rows<QuestAreaLimitMstRecord>().Where(row => row.questAreaMstId == areaId);

    public void RequireLevel(int areaId)
    {
        foreach (var limit in Limits(call, areaId))
        {
            Require.That(call.User.level >= limit.value1, $"コーチLv.{limit.value1}以上で参加可能です", QUEST_AREA_LIMIT_TYPE_LEVEL);
            Require.That(call.User.level <= limit.value2, $"コーチLv.{limit.value2}以下限定のエリアです", QUEST_AREA_LIMIT_TYPE_LEVEL);
        }
    }

    Ticket Admit(QuestStage stage, int power, QuestRoom? room)
    {
        // first, for nothing is open yet of an event that has begun anew since the stage was chosen
        Require.That(Runs(call, stage, call.Now.DateTime), "このクエストはいま開催されていません", QUEST_EVENT_JOIN_ERROR);
        Require.That(stage.IsFloor || quests.IsOpen(stage), "このクエストはまだ開放されていません", QUEST_EVENT_JOIN_ERROR);
        Require.That(new KeyQuests(call).LetsIn(stage.AreaId), QuestMenuConfig.OpenItemQuestTimeOverMessage, OPEN_ITEM_QUEST_TIME_OVER);
        RequireLevel(stage.AreaId);
        var meetsTerms = quests.IsOpen(stage) && call.User.level >= stage.LeastLevel && power >= stage.LeastPower;
        Require.That(meetsTerms, "参加条件を満たしていません", QUEST_EVENT_JOIN_ERROR);
        var running = quests.EventOf(stage.AreaId);
        if (running != null) new Bands(call).Choose(running);

        // last of all, so that nobody has a drink for a quest that would turn her away anyhow
        var campaign = new Campaigns(call).On(stage);
        new Stamina(call).Spend(Campaigns.Stamina(stage, campaign));
        return new(stage, campaign, running?.questEventMstId ?? 0, room);
    }
}
