using Duzoru.Data.User;

namespace Server.Tutorial;

/// Leads new players from step to step. A step is passed only by whoever stands on it: a report that comes twice changes nothing.
sealed class Way(Drawer player, DateTimeOffset now)
{
    const int InTutorial = 1, TutorialOver = 10;
    const int Guide = 19;

    readonly Progress progress = player.Get<Progress>();

    public Way(Call call) : this(call.Player, call.Now) { }

    public Progress Progress => progress;
    public Step Step => progress.Step;
    public UserDataRecord User { get; } = player.Get<UserDataRecord>();

    public Step Pass(Step done)
    {
        if (done != progress.Step || done == Step.Finished) return progress.Step;
        User.gameStatus = InTutorial;
        progress.Step = Enum.GetValues<Step>().First(step => step > progress.Step);
        if (progress.Step == Step.Finished) Finish();
        return progress.Step;
    }

    /// For players who know the game.
    public void Skip()
    {
        progress.AgreedTerms = Terms.Version;
        User.favoriteQiraMember1 = Guide;
        MiniTutorialCalls.Skip(player);
        // nothing stands between the newcomer and what she came for: the bonuses begin tomorrow
        player.Get<Home.Visits>().Day.To(now.Date);
        Finish();
    }

    void Finish()
    {
        progress.Step = Step.Finished;
        User.gameStatus = TutorialOver;
        User.tutorialFinishTime = now.DateTime;
    }
}
