using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.Login;
using Duzoru.View.Common;
using Duzoru.View.Login;
using Engine;
using Zephan.DebugUtilities;
using Zephan.Http;
using static Zephan.DebugUtilities.HostSelectorConfigDefault;

namespace Duzoru.Controller.Login;

/// <summary>Takes the title's scene over. There is no way back: a host counts from the next start on.</summary>
public sealed class LoginHostSelectorController : BaseController, ISaveHostSelectorEventHandler, IResetHostSelectorEventHandler
{
    public override bool IsViewHeader => false;
    public override bool IsViewFooter => false;

    public PopupList? Popups { init => popupParts = value; }

    static LoginHostSelectorMainView? View => LoginHostSelectorMainView.Instance;

    public override void OnTransitionSceneBackStart() => OnShowAppQuitPopup();

    public void OnReceiveHostList(HostGroupsRes[]? groups)
    {
        if (View is not { } view) return;
        foreach (var group in groups ?? [])
        {
            view.CreateHeadingItem(group.GetEnvName());
            Log.Debug("r.env is " + group.GetEnvName());
            foreach (var host in group.GetHosts()) view.CreateURLItem(host);
        }
    }

    /// <summary>The identity on the disk stays the one it is, whatever was typed.</summary>
    public void OnSaveHostSelect()
    {
        if (View is not { } view) return;
        World.Preferences.Set(UuidKey, NubboUserInfo.UUID = view.GetUuid());
        if (view.GetSelectedDomainUrl() is { Length: > 0 } host) World.Preferences.Set(DomainKey, host);
        World.Device.Quit();
    }

    public void OnResetHostSelect()
    {
        World.Preferences.Delete(UuidKey);
        World.Preferences.Delete(DomainKey);
        World.Device.Quit();
    }

    /// <summary>The title has done all that a new scene needs.</summary>
    protected override void OnCreated() { }

    protected override void OnEnabled()
    {
        if (View?.SetUUID(NubboUserInfo.UUID ?? "") == null) return;
        NubboDataAPI.Post<NubboEmptyReq, HostGroupsRes[]>(AppUrl.APIURL_HOST_SELECT, new(), OnReceiveHostList, null, null);
    }
}
