using System.Text.Json.Nodes;
using Duzoru.Config.QuestBattle;
using Duzoru.Net.Http.MyPage;
using Server;
using Server.Login;
using Server.Mission;
using Server.Quest;
using Server.QuestResults;
using Server.Tutorial;

namespace Tests;

/// Plays a newcomer by the real rules, without a screen. She fights on auto, never continues, and buys no crystals.
public abstract partial class InFirstWeek : InTown
{
    const int Favourite = 14, Fan = 53;

    int lastBattle, secondsFought;

    /// The stage of the story that she cleared last.
    protected int Reached { get; private set; }

    /// The most that a blow at the whole party has taken from one of them, in percent of her own full HP.
    protected int HardestSweep { get; private set; }

    /// Takes what the tutorial gives and wins its three quests, with the deck that it leaves her.
    protected async Task Arrive(int seed)
    {
        await EnterAt(Wednesday, AccountKind.Newcomer, seed, skipTutorial: false);
        (Reached, HasDrawnTen, lastBattle) = (0, false, 0);
        // a client gets them when it introduces its device
        Do(call => call.Grant(Reward.Crystals(IdentityCalls.WelcomeGems), ""));
        for (Step step; (step = Do(call => new Way(call).Step)) != Step.Finished; Do(call => new Way(call).Pass(step)))
        {
            if (step == Step.Draw) await Ask("/api/tutorial/tutorial_gacha_exec");
            if (step == Step.Favorite) await Ask("/api/tutorial/set_favorite_member", new { qiraMemberMstId = Favourite });
            if (step == Step.Gift) await Ask("/api/tutorial/get_tutorial_card_info");
            if (step is not (>= Step.FirstQuest and <= Step.ThirdQuest)) continue;
            Assert.True(Fight(Reached + 1, Playing.ByHand), $"{step} is lost");
            // entrances, waves and the guide's words take a minute more
            Assert.InRange(secondsFought, 5, 40);
        }
    }

    /// Her bonuses, the missions that are cleared, and all that waits in the present box. The festival's fan is experience.
    protected async Task Collect()
    {
        await Ask(MyPageApi.GetMyPageInfoUrl);
        await Ask("/api/mission/get_data");
        Do(call =>
        {
            var (missions, presents) = (new Missions(call), new Presents(call));
            foreach (var chain in missions.Chains.ById.Values)
                while (missions.Collectable(chain) is { } step) missions.Collect(step);
            foreach (var present in presents.Waiting.ToArray()) presents.Take(present.presentDataId);
        });
        if (Do(call => call.CanPay(Reward.Item(Fan)))) await Ask("/api/item/use_item_data", new { itemMstId = Fan, num = 1 });
    }

    /// Pays the stamina and is paid what she earns.
    protected bool Fight(int stageId, Playing how = Playing.OnAuto)
    {
        var bout = Do(call =>
        {
            new Admission(call).Enter(stageId, call.Me.Power);
            return new Bout(call, stageId, ++lastBattle);
        });
        var isWon = bout.IsWon(how);
        secondsFought = bout.Battle.Fought;
        var sweeps = bout.Acts.Where(act => act.actionFlag == (int)ActionFlag.Damage && act.receivedGuildDataId == (int)SideType.Lhs)
            .GroupBy(act => act.questHistoryId).Where(blow => blow.Count() > 1).SelectMany(blow => blow);
        HardestSweep = sweeps.Select(act => act.actionValue * 100 / bout.Player.MaxHp).Append(HardestSweep).Max();
        Clock.Advance(TimeSpan.FromMinutes(3));
        Do(call => new Settlement(call, bout.Battle).Settle());
        if (isWon && stageId == Reached + 1) Reached++;
        return isWon;
    }

    /// In percent, with the deck that she has now. Nothing is paid.
    protected int Chance(int stageId, Playing how = Playing.OnAuto)
    {
        const int tries = 20;
        return Do(call => Enumerable.Range(1000, tries).Select(id => new Bout(call, stageId, id)).ToArray())
            .Count(bout => bout.IsWon(how)) * 100 / tries;
    }

    async Task<JsonNode> Ask(string path, object? request = null)
    {
        var reply = await Visitor.Call(path, request);
        Assert.True(reply.Payload != null, $"{path}: {reply.Error}");
        return reply.Payload;
    }
}
