using Duzoru.Controller.Common;
using Duzoru.EventHandler.Common;
using Engine;

namespace Duzoru.View.Common;

/// <summary>A button of the footer that opens something over the scene.</summary>
public sealed class FooterButton : BaseButton<IFooterEventHandler>
{
    [Authored] BaseController.FooterButtonType footerButtonType;

    public override void Execute(IFooterEventHandler controller) => controller.OnClickFooterButton(footerButtonType);
}
