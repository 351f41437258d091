/*
 * Hands presses on the award screens to the event handler of the screen they belong to. Each
 * Execute calls one handler method, and two of the buttons pass along what they were given
 * beforehand, a model or an address. OrvendAwardMedalListDetailButton also shows its award, and
 * takes presses only when that is finished.
 */
using Duzoru.EventHandler.OrvendAward;
using Duzoru.Model.OrvendAward;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.OrvendAward;

public sealed class OrvendAwardMedalListDetailButton : BaseButton<IOrvendAwardTopEventHandler>
{
    static readonly Color TranslucentColor = Color.White.WithAlpha(0.5f);

    /// <summary>
    /// Null until SetOrvendTopModel has run, which has to come before the first press.
    /// </summary>
    OrvendTopModel orvendTopModel = null!;

    [Authored] Text awardNameText = null!, periodText = null!;
    [Authored] Node attentionIconImage = null!;

    public void SetOrvendTopModel(OrvendTopModel model)
    {
        orvendTopModel = model;
        awardNameText.Content = $"-{model.Award.Name}-";
        periodText.Content = "{0:yyyy/M/d}〜{1:yyyy/M/d}".Filled(model.StartTime, model.EndTime);
        attentionIconImage.Active = model.IsNewBadge;
        // An unfinished award still shows its name and period, but dimmed, without the button's
        // animation and deaf to presses.
        SetEnabled(model.IsFinish);
    }

    public void SetEnabled(bool isEnabled)
    {
        Button.Interactable = isEnabled;
        SetButtonAnimationType(isEnabled ? ButtonAnimationType.Basic : ButtonAnimationType.None);
        awardNameText.Color = periodText.Color = isEnabled ? Color.White : TranslucentColor;
    }

    public override void Execute(IOrvendAwardTopEventHandler controller) => controller.OnClickMedalListDetailButton(orvendTopModel);
}

public sealed class OrvendAwardTweetButton : BaseButton<IOrvendAwardTopEventHandler>
{
    /// <summary>
    /// Goes to the handler as it is, also when it's null because SetUrl hasn't run or was given
    /// nothing.
    /// </summary>
    string? url;

    public void SetUrl(string? address) => url = address;

    public override void Execute(IOrvendAwardTopEventHandler controller) => controller.OnClickTweetButton(url);
}

public sealed class OrvendAwardRankDetailButton : BaseButton<IOrvendAwardTopEventHandler>
{
    public override void Execute(IOrvendAwardTopEventHandler controller) => controller.OnClickRankDetailButton();
}

public sealed class OrvendAwardMiniTutorialButton : BaseButton<IOrvendAwardTopEventHandler>
{
    public override void Execute(IOrvendAwardTopEventHandler controller) => controller.OnClickMiniTutorialButton();
}

public sealed class OrvendAwardReportNextButton : BaseButton<IOrvendAwardReportEventHandler>
{
    public override void Execute(IOrvendAwardReportEventHandler controller) => controller.OnClickNext();
}

public sealed class OrvendAwardReportSkipButton : BaseButton<IOrvendAwardReportEventHandler>
{
    public override void Execute(IOrvendAwardReportEventHandler controller) => controller.OnClickSkip();
}
