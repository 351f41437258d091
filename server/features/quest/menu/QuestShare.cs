/*
 * Gives the prepared accounts their quest progress. Walk records clears of story stages and floors
 * as of the account's beginning, then adds keys for regular coaches and festival play for
 * veterans. Listen comes last because it asks which stages are open, and that depends on the
 * clears recorded before it.
 */
namespace Server.Quest;

/// How far the prepared coaches have come.
static class QuestShare
{
    const int Key = 41, Festival = 1, ConcertArea = 302, LastStoryArea = 7;

    [Prepares(Stage.Play)]
    static void Walk(Call call, Account account)
    {
        var (past, stages) = (call.At(account.Began), call.Atlas.Stages);
        var story = stages.Where(stage => stage.IsStory && stage.Id <= account.Pick(regular: 15, veteran: int.MaxValue, leader: 34));
        var floors = stages.Where(stage => stage.IsFloor).Take(account.Pick(regular: 2, veteran: 8, leader: 6));
        foreach (var stage in story.Concat(floors))
        {
            // A veteran fills the sheets everywhere but in the last story area; the others by
            // stage id, up to 5 or, for a leader, 20. The 0 is never used, as veterans take the
            // first branch.
            var fillsSheet = account.IsVeteran ? stage.AreaId != LastStoryArea : stage.Id <= account.Pick(5, 0, 20);
            // Unfilled sheets get one to three clears by id: stage 7 gets 1 + 7 % 3 = 2. The lower
            // bound of 1 matters for a stage with an empty sheet, which would otherwise be
            // recorded with no clear.
            var times = Math.Max(fillsSheet ? stage.Sheet.Count : 1 + stage.Id % 3, 1);
            new Quests(past).RecordClear(stage, times);
            past.Announce(Deed.QuestCleared, stage.Id, times);
            if (stage.IsStory) past.Announce(Deed.StoryStageCleared, stage.Id);
        }
        if (account.IsRegular) call.TopUp(Reward.Item(Key, 2));
        if (account.IsVeteran) PlayFestival(call.At(call.Calendar.Monday));
        Listen(call, account.FirstVisits);
    }

    static void PlayFestival(Call call)
    {
        var quests = new Quests(call);
        var festival = call.Master.Row<Duzoru.Data.Mst.QuestEventMstRecord>(Festival);
        // The last stage of the area is left out, so this adds no clear to it.
        foreach (var stage in call.Atlas.InArea(festival.questAreaMstId).SkipLast(1)) quests.RecordClear(stage, times: 3);
        quests.AddPoints(Festival, 10_000);
    }

    /// The coach has heard all that there is to tell, or all but the stories of her newest area and of the week's concert.
    static void Listen(Call call, bool butNewest)
    {
        var (quests, told) = (new Quests(call), call.Player.Get<ToldQuests>());
        QuestStage[] open = [.. call.Atlas.Stages.Where(quests.IsOpen)];
        told.Maps = [.. open.Select(stage => stage.Map.questMapMstId)];
        told.Areas = [.. open.Select(stage => stage.AreaId)];
        told.Stages = [.. open.Select(stage => stage.Id)];
        // Only the areas are taken back; their maps and stages stay told.
        if (butNewest) told.Areas.ExceptWith([open.Last(stage => stage is { IsStory: true, Map.mapGroupLv: 1 }).AreaId, ConcertArea]);
    }
}
