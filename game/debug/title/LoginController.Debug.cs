/*
 * Adds the debug menu and the way to the host selector to the title's controller. AddDebugMenu
 * creates the menu only where debugging is enabled; without it loginDebugMenuParts stays null and
 * the calls on it do nothing. Choosing to select a host first logs in, and only success opens the
 * selector and hands control to LoginHostSelectorController.
 */
using Duzoru.Config;
using Duzoru.Config.Login;
using Duzoru.EventHandler.Login;
using Duzoru.View.Common;
using Duzoru.View.Login;
using Engine;
using LumoCommon.Core.Local;
using LumoCommon.Util;
using Zephan;
using Zephan.DebugUtilities;

namespace Duzoru.Controller.Login;

public sealed partial class LoginController : IShowLoginDebugMenuEventHandler, ISelectHostEventHandler
{
    /// <summary>Nothing for a player.</summary>
    LoginDebugMenuParts? loginDebugMenuParts;

    public void OnShowLoginDebugMenu()
    {
        loginDebugMenuParts?.Node.Active = true;
        ShowHost();
    }

    public void OnSelectHost()
    {
        ClearAllCache();
        loginParts.SetTouchDisable();
        BeginPhase(LoginConstConfig.ProgressMsgLogin, 1);
        Run(Model.AsyncLogin(false, OnSuccessSelectHostLogin, OnErrorLogin, BackToTitle));
    }

    /// <summary>
    /// The main view must exist before the controller is added and switched to: on being enabled,
    /// the controller looks the view up through its Instance, and asks for no hosts if it finds
    /// none.
    /// </summary>
    public void OnSuccessSelectHostLogin()
    {
        var root = SceneCanvasRoot.Instance!;
        Log.Debug(root.Node.Name);
        root.AddView(LoginHostSelectorMainView.Create().Node, SceneCanvasRoot.SceneCanvasType.Main);
        BackCanvas.Instance?.Add(LoginHostSelectorBackView.Create().Node, null);
        Node.Add(new LoginHostSelectorController { Popups = popupParts });
        SwitchController<LoginHostSelectorController>();
        Rdb.Instance.DeleteAllLocalDBFile();
    }

    /// <summary>It outlives the title, which may come many times.</summary>
    void SetupExceptionViewer()
    {
        // The search keeps a second visit to the title from adding another DebugManager.
        if (PlatformUtil.IsDebugEnable() && World.Find<DebugManager>() == null)
            ZephanRootObject.Instance!.Node.AddChild("ExceptionViewer").Add<DebugManager>();
    }

    void AddDebugMenu()
    {
        if (!PlatformUtil.IsDebugEnable()) return;
        var menu = World.Files.Template("LoginDebugMenu").Copy(loginParts.Node);
        // below what keeps fingers off while the game starts or logs in
        menu.Index = loginParts.Node.Find("TouchDisable")!.Index;
        loginDebugMenuParts = menu.FindDown<LoginDebugMenuParts>(inactiveToo: true)!;
        loginDebugMenuParts.SetUuid(World.Preferences.GetText(HostSelectorConfigDefault.UuidKey));
    }

    void NoteLogin(bool succeeded)
    {
        ShowHost();
        loginDebugMenuParts?.SetLog(succeeded ? "ログイン成功" : "ログイン失敗");
    }

    void ForgetDebugUuid() => World.Preferences.Delete(HostSelectorConfigDefault.UuidKey);

    /// <summary>
    /// A chosen local host goes before the configured domain. Called at each opening of the menu
    /// and after each login, as the text doesn't follow the choice by itself.
    /// </summary>
    void ShowHost() => loginDebugMenuParts?.SetGameServerDomain(LocalHosts.Chosen?.Name ?? AppUrl.GetGameServerDomain());
}
