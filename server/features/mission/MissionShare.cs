namespace Server.Mission;

/// What the prepared coaches have done and collected. The rewards of earlier days are spent, and not paid again.
static class MissionShare
{
    const int EventTab = 1, MainTab = 2, DailyTab = 3;

    /// The veteran has three of its steps cleared and not collected.
    const int QuestChain = 22, QuestsOfTheVeteran = 420;

    /// They give a ring, a costume and a pickup, which nobody has collected yet.
    static readonly int[] Untouched = [28, 29, 30];

    [Prepares(Stage.Last)]
    static void CatchUp(Call call, Account account)
    {
        MissionCounting.Visit(call);
        var missions = new Missions(call);
        foreach (var chain in missions.Chains.ById.Values.Where(chain => !Untouched.Contains(chain.Id)))
        {
            // today, all the coach has done is to come
            if (TabOf(chain) == DailyTab && chain.Kind != Deed.LoggedIn) missions.Change(chain, now => now with { Count = 0 });
            if (TabOf(chain) == DailyTab && !account.IsLeader) continue;
            while (missions.Collectable(chain) != null) missions.Change(chain, now => now with { Paid = now.Paid + 1 });
        }
        if (account.IsLeader) LeaveOne(missions, MainTab);
        else foreach (var tab in (int[])[EventTab, MainTab]) LeaveOne(missions, tab);
        if (account.IsVeteran) missions.Change(missions.Chains.ById[QuestChain], now => now with { Count = QuestsOfTheVeteran, Paid = 1 });
    }

    static int TabOf(MissionChain chain) => chain.Steps[0].missionType;

    /// The last step that the coach has cleared of one chain, past the tutorial's, waits for her.
    static void LeaveOne(Missions missions, int tab)
    {
        var begun = missions.Chains.ById.Values.Where(chain => TabOf(chain) == tab && chain.Kind != Deed.LoggedIn)
            .First(chain => missions.RowOf(chain).count >= chain.Steps[0].conditionsCount);
        // on a clock from before the first missions nothing has been collected
        missions.Change(begun, now => now with { Paid = Math.Max(now.Paid - 1, 0) });
    }
}
