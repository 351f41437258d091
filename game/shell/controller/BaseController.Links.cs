using Duzoru.Config;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    const string StoreUrl = "https://store.kodama-stage.example/apps/" + AppDefine.BundleId;

    public virtual void OnClickStoreOpen() => World.Device.OpenLink(StoreUrl);
    public virtual void OnClickOfficialSiteOpen() => World.Device.OpenLink(AppDefine.OfficialSiteUrl);
    public virtual void LaunchAgreePopup() => OnShowPopup("DataTransferAgreePopup", null);
    public virtual void OnClickAgreeOk() => OnTransitionSceneStart("DataTransfer");
}
