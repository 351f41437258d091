/*
 * Runs the title screen, led by its animator. OnCreated hides everything but the splash and blocks
 * taps; SetView then fills in the texts and lets the animator go. Its events come back through
 * OnAnimationEvent, which brings the logo, the music and the invitation to tap. Once loading
 * begins, SetLoadingProgress replaces logo and invitation with the gauge. Whether taps count is
 * kept in one place, the active state of touchDisableParts.
 */
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.Login;

/// <summary>The title screen: first a splash, then the logo, then the invitation to tap, and the gauge while the game is loaded.</summary>
public sealed class LoginParts : Component
{
    const float PosterFade = 0.25f, LoadingFade = 0.2f;

    /// <summary>
    /// The state and the event are found by name, so renaming either in the animation breaks the
    /// sequence here.
    /// </summary>
    [Authored, Asks("state SplashFadeOut", "event OnAnimationEvent")] Animator animator = null!;
    [Authored] Text appVersionValueText = null!;
    [Authored] Text playerIdValueText = null!;
    [Authored] Text loginProgressValueText = null!;
    [Authored] Text loginRateValueText = null!;
    [Authored] Node titleLogoParts = null!;
    [Authored] Node loadingParts = null!;
    [Authored] Image backgroundImage = null!;
    [Authored] Node tapToStartImage = null!;
    [Authored(Optional = true)] Node? developButtonsParts;
    [Authored] Node splashParts = null!;

    /// <summary>Covers the title while no tap counts.</summary>
    [Authored] Node touchDisableParts = null!;

    [Authored] Node bottomButtonsParts = null!;
    [Authored] Slider loadingGaugeSlider = null!;

    /// <summary>Who stands on the title, and the place to tap.</summary>
    [Authored] Group posterParts = null!;

    /// <summary>
    /// Set by the animation's event alone, and never taken back.
    /// </summary>
    public bool IsSplashAnimationFinished { get; private set; }

    public Node BackgroundImage => backgroundImage.Node;

    protected override void OnCreated()
    {
        playerIdValueText.Content = loginProgressValueText.Content = loginRateValueText.Content = "";
        loadingParts.Active = tapToStartImage.Active = titleLogoParts.Active = false;
        touchDisableParts.Active = true;
        // Held still until SetView, so no event arrives before the texts are filled in.
        animator.Enabled = false;
        splashParts.Active = true;
    }

    /// <param name="playerId">0 while no player is known here.</param>
    public void SetView(bool isSplash, string appVersion, int playerId)
    {
        appVersionValueText.Content = $"Ver.{appVersion}";
        // Nine digits in groups of three, padded with zeros: 1234567 becomes 001 234 567.
        playerIdValueText.Content = playerId == 0 ? "" : FormattableString.Invariant($"コーチID：{playerId:000 000 000}");
        animator.Enabled = true;
        if (isSplash) return;
        // Without the splash the animation is entered at its fade-out, and the music starts here
        // instead of waiting for the splash's event.
        animator.Play("SplashFadeOut");
        PlayTitleMusic();
    }

    public void OnAnimationEvent(string? eventName)
    {
        switch (eventName)
        {
            case "OnSplashAnimationFinished":
                splashParts.Active = false;
                IsSplashAnimationFinished = true;
                PlayTitleMusic();
                break;
            case "OnLogoTiming":
                titleLogoParts.Active = true;
                SoundManager.Instance?.Play("login/se_buildin", "se_buildin_001");
                // Taps count from the moment the logo appears, before the invitation is shown.
                SetTouchAble();
                break;
            case "OnLogoFinished":
                // a quick player has tapped already
                if (!touchDisableParts.Active) tapToStartImage.Active = true;
                break;
        }
    }

    /// <param name="gaugeValue">From 0 to 1.</param>
    public void SetLoadingProgress(string progressText, float gaugeValue)
    {
        loadingParts.Active = true;
        titleLogoParts.Active = tapToStartImage.Active = false;
        loginProgressValueText.Content = progressText;
        loadingGaugeSlider.Value = gaugeValue;
        // Rounded to whole percent: 0.456 becomes 46%.
        loginRateValueText.Content = FormattableString.Invariant($"{gaugeValue * 100:0}%");
    }

    /// <summary>
    /// An existing group is used again, so repeated calls don't add another. The gauge is only
    /// faded and its object stays active.
    /// </summary>
    public void FadeOutLoading() => (loadingParts.Get<Group>() ?? loadingParts.Add<Group>()).FadeTo(0, LoadingFade);

    /// <summary>Makes room for something else; only the gauge stays.</summary>
    public void HidePoster()
    {
        HideTapToStartImage();
        // an impatient tap must not begin a second login while it fades
        posterParts.CatchesTaps = false;
        // Switched off only when the fade is complete; earlier, the poster would vanish at once.
        posterParts.FadeTo(0, PosterFade).OnComplete(() => posterParts.Node.Active = false);
        // The cover goes too, so that it doesn't swallow taps meant for what comes next.
        SetTouchAble();
    }

    [Spare] public void HideTitleLogo() => titleLogoParts.Active = false;
    public void HideTapToStartImage() => tapToStartImage.Active = titleLogoParts.Active = false;
    public void ViewTapToStartImage() => tapToStartImage.Active = true;

    /// <summary>Also takes back the invitation to tap.</summary>
    public void SetTouchDisable()
    {
        // The cover is also what the logo's last event looks at, so the invitation doesn't appear
        // while it is up.
        touchDisableParts.Active = true;
        tapToStartImage.Active = false;
    }

    public void SetTouchAble() => touchDisableParts.Active = false;

    public void HideButtonOnLoading()
    {
        // The template may come without these buttons.
        if (developButtonsParts != null) developButtonsParts.Active = false;
        bottomButtonsParts.Active = false;
    }

    protected override void OnDestroyed()
    {
        // The background may be gone before this component, and then there is nothing left to
        // release.
        if (!backgroundImage.IsAlive()) return;
        backgroundImage.Sprite = null;
        backgroundImage.Node.Destroy();
    }

    /// <summary>
    /// Stays silent when there is no sound manager.
    /// </summary>
    static void PlayTitleMusic() => SoundManager.Instance?.Play("login/bgm_buildin", "bgm_buildin_002");
}
