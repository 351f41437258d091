using Duzoru.View.Common;
using Duzoru.View.Common.Popup;
using Engine;
using Zephan.Http;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    const string UnknownError = "不明なエラーです。";
    const string QuitQuestion = "アプリケーションを終了します。\nよろしいですか？";

    static readonly Popup<GeneralPopupView.InitData> OkPopup = new(CommonOKPopupName), ConfirmPopup = new(CommonConfirmPopupName);
    static readonly Popup<DisclaimerPopupView.InitData> DisclaimerPopup = new(DisclaimerConfirmPopupName);

    public void OnShowOkPopup(string message, Action? okAct, Action? shown) =>
        Open(OkPopup, new(message, okAct, null), shown);

    public void OnShowConfirmPopup(string message, Action? okAct, Action? cancelAct, Action? shown) =>
        Open(ConfirmPopup, new(message, okAct, cancelAct), shown);

    public void OnShowDisclaimerPopup(Action? okAct, Action? cancelAct, Action? shown) =>
        Open(DisclaimerPopup, new(okAct, cancelAct), shown);

    public void OnShowAppQuitPopup() => OnShowConfirmPopup(QuitQuestion, World.Device.Quit, null, null);

    /// <summary>Hand this to calls of the server as the handler of their failures.</summary>
    public virtual void OnShowErrorPopup(IEnumerable<NubboResError>? errors) => OnShowErrorPopup(errors, null, null);

    public virtual void OnShowErrorPopup(IEnumerable<NubboResError>? errors, Action? okAct, Action? shown) =>
        OnShowErrorPopup(errors?.FirstOrDefault(), okAct, shown);

    public void OnShowErrorPopup(NubboResError? error) => OnShowErrorPopup(error, null, null);

    public void OnShowErrorPopup(NubboResError? error, Action? okAct, Action? shown) =>
        OnShowOkPopup((error?.reason ?? UnknownError).Literal(), okAct, shown);

    protected virtual void Say(string? message, Action? then = null) => OnShowOkPopup(message ?? "", then, null);

    /// <summary>A call failed that the scene can't do without.</summary>
    protected bool HasGivenUp { get; private set; }

    /// <summary>For a scene that can't be filled. Those with a way out of their own say so here.</summary>
    protected virtual void GiveUp(IEnumerable<NubboResError> errors) => GiveUp(errors, OnTransitionSceneBackStart);

    /// <summary>Tells the reason, once also when several calls fail, and then leads out.</summary>
    /// <param name="showsPage">Off for a page that would look broken without its contents.</param>
    protected void GiveUp(IEnumerable<NubboResError> errors, Action leave, bool showsPage = true)
    {
        if (HasGivenUp || !this.IsAlive()) return;
        HasGivenUp = true;
        if (showsPage) StartTransitionInAnimation();
        else EventMask.Instance?.Hide(MaskType.Transition);
        OnShowErrorPopup(errors, leave, null);
    }
}
