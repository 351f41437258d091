using System.Collections;
using Duzoru.Controller.Common;
using Duzoru.Controller.Login;
using Engine;

namespace Duzoru.Controller.Tutorial;

/// <summary>Watches the opening film, and takes it away when it has ended in whatever way.</summary>
public sealed class TutorialMovieController : Component
{
    bool isStartUnload;

    [Authored] FilmScreen tutorialMovieImage = null!;

    public void SkipMovie() => tutorialMovieImage.Stop();

    protected override void OnCreated() => LoginController.isFinishTutorialMovie = false;

    protected override void OnFrame()
    {
        if (isStartUnload || tutorialMovieImage.Status == FilmStatus.Playing) return;
        isStartUnload = true;
        tutorialMovieImage.Node.Active = false;
        LoginController.isFinishTutorialMovie = true;
    }
}

/// <summary>The scene of the opening film. The navigator takes over from it.</summary>
public sealed class TutorialMovieSceneController : BaseController
{
    const string NextScene = "TutorialGacha";

    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public override void OnTransitionSceneBackStart() { }

    protected override void OnStarted() => Run(LeadOn());

    IEnumerator LeadOn()
    {
        yield return Wait.Until(static () => LoginController.isFinishTutorialMovie);
        OnTransitionSceneStart(NextScene);
    }
}
