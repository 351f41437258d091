/*
 * Keeps a player's latest settled quests and answers the result screen from them. Settlement puts
 * a Settled on the shelf when a battle ends; Result finds it by quest id, copies it and fills in
 * what may have changed since.
 */
using Server.Members;
using Server.Quest;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.QuestResults;

sealed record Settled(int QuestId, int[] Partners, GetResultRes Result);

sealed class ResultShelf
{
    const int Kept = 20;

    /// The oldest first.
    public List<Settled> Results { get; set; } = [];

    /// <summary>
    /// One comes in and at most one goes out, so the list stays at 20: the 21st pushes out the one
    /// at the front.
    /// </summary>
    public void Add(Settled settled)
    {
        Results.Add(settled);
        if (Results.Count > Kept) Results.RemoveAt(0);
    }
}

static class ResultCall
{
    /// The developers' console asks for this one, and means whichever was last.
    const int SampleId = 73;

    sealed record Which(int QuestDataId);

    /// Only reads: all was paid when the battle ended. People, presents and love are those of the moment.
    [Answers("/api/quest/get_result")]
    static object Result(Call call, Which which)
    {
        var results = call.Player.Get<ResultShelf>().Results;
        var sample = call.Server.Options.Debug && which.QuestDataId == SampleId ? results.LastOrDefault() : null;
        // A real quest with the sample's id goes before the sample.
        var settled = (results.Find(settled => settled.QuestId == which.QuestDataId) ?? sample).OrRefuse("クエストの結果が見つかりません");
        var (result, company) = (Copy(settled.Result), new Company(call));
        // Partners blocked since the battle, or no longer found, are left out.
        var partners = settled.Partners.Where(id => !company.IsBlocked(id)).Select(id => call.FindCoach(id)).OfType<Coach>();
        result.friendRelationshipDataRecordList = [.. partners.Select(company.Describe)];
        result.relationshipNum = call.Everybody.Count(coach => company.Follows(coach.Id));
        result.presentBoxValue = new Presents(call).Value;
        result.lovePoinstDataList = [.. new Love(call).All];
        return result;
    }

    /// <summary>
    /// Result writes into this copy, so the values of the moment don't end up in the kept record.
    /// </summary>
    static GetResultRes Copy(GetResultRes kept)
    {
        var copy = new GetResultRes();
        foreach (var member in Shape.Of(typeof(GetResultRes)).Members) member.Set(copy, member.Get(kept));
        return copy;
    }
}
