/*
 * Buttons of the debug menu and the host selector, which only pass a tap on to one method of their
 * handler interface. LoginController implements the interfaces of the first two,
 * LoginHostSelectorController those for saving and resetting.
 */
using Duzoru.EventHandler.Login;
using Duzoru.View.Common;

namespace Duzoru.View.Login;

public sealed class LoginDebugMenuButton : BaseButton<IShowLoginDebugMenuEventHandler>
{
    public override void Execute(IShowLoginDebugMenuEventHandler controller) => controller.OnShowLoginDebugMenu();
}

public sealed class SelectHostButton : BaseButton<ISelectHostEventHandler>
{
    public override void Execute(ISelectHostEventHandler controller) => controller.OnSelectHost();
}

public sealed class SaveHostSelectButton : BaseButton<ISaveHostSelectorEventHandler>
{
    public override void Execute(ISaveHostSelectorEventHandler controller) => controller.OnSaveHostSelect();
}

public sealed class ResetHostSelectButton : BaseButton<IResetHostSelectorEventHandler>
{
    public override void Execute(IResetHostSelectorEventHandler controller) => controller.OnResetHostSelect();
}
