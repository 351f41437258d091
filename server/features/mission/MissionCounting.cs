namespace Server.Mission;

/// Turns what features announce into progress. No feature knows a mission.
static class MissionCounting
{
    /// The encores of stage 12 are 1012 and 2012, and lead no further into the story.
    const int EncoreStep = 1000;

    [Hears]
    static void Hear(Call call, Announcement news)
    {
        switch (news.Deed)
        {
            case Deed.LoggedIn: Visit(call); break;
            case Deed.StoryStageCleared: Reach(call, news.Deed, news.Subject % EncoreStep); break;
            case Deed.LevelReached: Reach(call, news.Deed, news.Subject); break;
            case Deed.GuildJoined or Deed.TransferPrepared: Reach(call, news.Deed, 1); break;
            case Deed.Followed:
                // following the same coach again and again is no achievement
                var followed = call.Player.Get<MissionBook>().EverFollowed;
                followed.Add(news.Subject);
                Reach(call, news.Deed, followed.Count);
                break;
            default: Add(call, news.Deed, news.Times); break;
        }
    }

    /// Once a day, also for whoever plays on past midnight.
    public static void Visit(Call call)
    {
        if (!call.Player.Get<MissionBook>().Visited.To(call.Calendar.Today)) return;
        Add(call, Deed.LoggedIn, 1);
        // nobody announces the level that the player begins with
        Reach(call, Deed.LevelReached, call.User.level);
    }

    static void Reach(Call call, Deed kind, int mark)
    {
        var reached = call.Player.Get<MissionBook>().Reached;
        reached[kind] = Math.Max(reached.GetValueOrDefault(kind), mark);
    }

    static void Add(Call call, Deed kind, int times)
    {
        // the book stays shut for deeds that no mission counts
        Missions? missions = null;
        foreach (var chain in MissionChains.Of(call.Master).ByKind[kind])
        {
            if (chain.Runs(call.Calendar)) (missions ??= new(call)).Change(chain, now => now with { Count = now.Count + times });
        }
    }
}
