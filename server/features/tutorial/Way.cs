using Duzoru.Data.User;
using Server.Config;
using Server.Quest;

namespace Server.Tutorial;

/// Leads new players from step to step. A step is passed only by whoever stands on it: a report that comes twice changes nothing.
sealed class Way(Drawer player, DateTimeOffset now)
{
    const int InTutorial = 1, TutorialOver = 10;
    const int Guide = 19;

    readonly Progress progress = player.Get<Progress>();

    public Way(Call call) : this(call.Player, call.Now) { }

    public Progress Progress => progress;

    /// A lesson is over when its stage is cleared, not when the client has reported it: the player may close the game in between.
    public Step Step
    {
        get
        {
            var step = progress.Step;
            while (step is >= Step.FirstQuest and <= Step.ThirdQuest && IsCleared(step)) step = After(step);
            return step;
        }
    }

    public UserDataRecord User { get; } = player.Get<UserDataRecord>();

    public Step Pass(Step done)
    {
        if (done != Step || done == Step.Finished) return Step;
        User.gameStatus = InTutorial;
        progress.Step = After(done);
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

    static Step After(Step done) => Enum.GetValues<Step>().First(step => step > done);

    bool IsCleared(Step lesson) =>
        player.Get<QuestProgress>().Lasting.ByStage.ContainsKey(GameRules.Tutorial.questStageMstIdList![lesson - Step.FirstQuest]);

    void Finish()
    {
        progress.Step = Step.Finished;
        User.gameStatus = TutorialOver;
        User.tutorialFinishTime = now.DateTime;
    }
}
