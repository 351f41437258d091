/*
 * Lets the debug buttons reach a controller without knowing its class, through one interface for
 * each action.
 */
namespace Duzoru.EventHandler.Login;

public interface IShowLoginDebugMenuEventHandler
{
    void OnShowLoginDebugMenu();
}

public interface ISelectHostEventHandler
{
    void OnSelectHost();
}

public interface ISaveHostSelectorEventHandler
{
    void OnSaveHostSelect();
}

public interface IResetHostSelectorEventHandler
{
    void OnResetHostSelect();
}
