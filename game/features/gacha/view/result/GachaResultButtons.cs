/*
 * Passes the clicks on the result screens and in the tutorial to their handlers. Each class names
 * its handler interface as type argument, and its Execute calls one method of it, so what a click
 * leads to is decided by the handler. GachaResultCardPopupButton also sends the id of its card.
 */
using Duzoru.EventHandler.Gacha;
using Duzoru.EventHandler.Tutorial;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

public sealed class GachaOnceResultConfirmPopupButton : BaseButton<IGachaOnceResultEventHandler>
{
    public override void Execute(IGachaOnceResultEventHandler controller) => controller.OnGachaConfirmPopupButtonClick();
}

public sealed class GachaOnceResultCardDetailPopupButton : BaseButton<IGachaOnceResultEventHandler>
{
    public override void Execute(IGachaOnceResultEventHandler controller) => controller.OnGachaDetailPopupButtonClick();

    /// <summary>
    /// Turns the button's animation off when it starts, as the cards of the grid do too.
    /// </summary>
    protected override void OnStarted() => SetButtonAnimationType(ButtonAnimationType.None);
}

public sealed class GachaTimesResultConfirmPopupButton : BaseButton<IGachaTimesResultEventHandler>
{
    public override void Execute(IGachaTimesResultEventHandler controller) => controller.OnGachaConfirmPopupButtonClick();
}

public sealed class GachaResultCardPopupButton : BaseButton<IGachaTimesResultEventHandler>
{
    [Authored] GachaResultCardImage gachaResultCardImage = null!;

    /// <summary>
    /// The id is read at the click, so it is the one last given to SetGachaCard, or 0 if there was
    /// none yet.
    /// </summary>
    public override void Execute(IGachaTimesResultEventHandler controller) =>
        controller.OnGachaResultCardDetailPopupButtonClick(gachaResultCardImage.CardMstId);

    protected override void OnStarted() => SetButtonAnimationType(ButtonAnimationType.None);
}

public sealed class TutorialNextButton : BaseButton<ITutorialNextEventHandler>
{
    public override void Execute(ITutorialNextEventHandler controller) => controller.OnNextTutorial();
}
