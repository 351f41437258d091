using Duzoru.Data.Mst;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;

namespace Server.Quest;

sealed class KeyOpenings
{
    /// The latest opening of each area.
    public Dictionary<int, OpenItemQuestListRecord> ByArea { get; set; } = [];
}

/// The areas that the caller opens with keys, each for a while.
sealed class KeyQuests(Call call)
{
    readonly Dictionary<int, OpenItemQuestListRecord> openings = call.Player.Get<KeyOpenings>().ByArea;
    readonly DateTime now = call.Now.DateTime;

    public OpenItemQuestListRecord[] Running => [.. openings.Values.Where(open => now < open.endDate).OrderBy(open => open.questAreaMstId)];

    /// Null for an area that needs no key.
    public static OpenItemQuestAreaMstRecord? LockOf(Master master, int areaId) =>
        master.Rows<OpenItemQuestAreaMstRecord>().FirstOrDefault(row => row.questAreaMstId == areaId);

    public bool LetsIn(int areaId) => LockOf(call.Master, areaId) == null || now < openings.GetValueOrDefault(areaId)?.endDate;

    public OpenItemQuestListRecord Open(int areaId)
    {
        var terms = LockOf(call.Master, areaId).OrRefuse("そのエリアはかぎで開放できません");
        Require.That(!LetsIn(areaId), "このクエストはすでに開放されています", NetErrorCode.QUEST_EVENT_JOIN_ERROR);
        // no key is spent on an area that would turn the player away
        new Admission(call).RequireLevel(areaId);
        call.Pay(Reward.Item(terms.itemMstId, terms.requiredNum), "クエストの開放", NetErrorCode.QUEST_EVENT_JOIN_ERROR);
        return openings[areaId] = new()
        {
            userId = call.UserId,
            questAreaMstId = areaId,
            itemMstId = terms.itemMstId,
            usedNum = terms.requiredNum,
            startDate = now,
            endDate = now.AddSeconds(terms.effectTime),
            createdTime = now,
            updatedTime = now,
        };
    }
}
