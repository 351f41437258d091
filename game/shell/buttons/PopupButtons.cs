/*
 * Each button here stores what it will need, a popup name with its data or a follow-up action, and
 * Execute passes that on to the controller. Setters only fill fields, so they must be called
 * before Execute for their values to count. The opening buttons differ in what they send along:
 * nothing, an id or a whole InitData. HidePagePopupButton disables the opening buttons on its own
 * node and calls their Execute itself once the popup is gone.
 */
using Duzoru.EventHandler.Common;
using Duzoru.View.Common.Popup;
using Engine;

namespace Duzoru.View.Common;

/// <summary>Opens a popup.</summary>
public sealed class ShowPagePopupButton : BaseButton<IPopupShowEventHandler>
{
    [Authored(Optional = true)] string pagePopUpName = "";

    public void SetPagePopUpName(string name) => pagePopUpName = name;

    public override void Execute(IPopupShowEventHandler controller)
    {
        // This check is made here only; the other buttons in these classes pass Execute on without
        // looking at Interactable.
        if (Button.Interactable) controller.OnShowPopup(pagePopUpName, null);
    }
}

/// <summary>Opens a popup about something that has an id.</summary>
public sealed class ShowPagePopupWithIdButton : BaseButton<IPopupShowEventHandler>
{
    [Authored(Optional = true)] string pagePopUpName = "";

    [Authored(Optional = true)] public new int Id { get; private set; }

    public void SetPagePopUpName(string name) => pagePopUpName = name;
    public void SetId(int id) => Id = id;

    public override void Execute(IPopupShowEventHandler controller) => controller.OnShowPopup(pagePopUpName, Id, null);
}

/// <summary>Opens one of the general popups with words of its own.</summary>
public sealed class ShowGeneralPagePopupButton : BaseButton<IPopupShowEventHandler>
{
    [Authored(Optional = true)] string pagePopUpName = "";

    /// <summary>
    /// Both stay null until an Init is called, and each Init fills just its own one.
    /// </summary>
    GeneralPopupView.InitData? initData;
    GeneralPopupView.InitDataId? initDataId;

    public void SetPagePopUpName(string name) => pagePopUpName = name;

    public void Init(string description, Action? okAct, Action? cancelAct) => initData = new(description, okAct, cancelAct);

    public void Init(string description, int objectId, Action<int>? okAct, Action<int>? cancelAct) =>
        initDataId = new(description, objectId, okAct, cancelAct);

    /// <summary>
    /// Data with an id wins whenever it was set, even if the plain Init was called later. With
    /// neither, an InitData with no text and no actions is made on first use and kept, so the popup
    /// still gets data.
    /// </summary>
    public override void Execute(IPopupShowEventHandler controller)
    {
        if (initDataId != null) controller.OnShowPopup(pagePopUpName, initDataId, null);
        else controller.OnShowPopup(pagePopUpName, initData ??= new("", null, null), null);
    }
}

/// <summary>
/// Closes the popup that it stands in, then does what was asked of it. Buttons beside it that open popups open them
/// after that, instead of on their own.
/// </summary>
public sealed class HidePagePopupButton : BaseButton<IPopupHideEventHandler>
{
    PopupView? popupView;
    List<BaseButton<IPopupShowEventHandler>> buttons = [];
    Action? action;

    protected override void OnCreated()
    {
        base.OnCreated();
        popupView = Node.FindUp<PopupView>();
        buttons = Node.GetAll<BaseButton<IPopupShowEventHandler>>();
        // Left enabled, they could open their popups while this one is still closing.
        foreach (var button in buttons) button.Enabled = false;
    }

    public void SetAction(Action? newAction) => action = newAction;
    /// <summary>
    /// The id is captured now, not when the popup closes. A null newAction gives a wrapper that
    /// does nothing.
    /// </summary>
    public void SetAction(int objectId, Action<int>? newAction) => action = () => newAction?.Invoke(objectId);
    public void SetAction(string message, Action<string>? newAction) => action = () => newAction?.Invoke(message);

    /// <summary>
    /// The callback reads the action field when it runs, so a SetAction made while the popup is
    /// closing still counts. The action comes first, then the buttons in order, and those only if
    /// the same controller can also open popups.
    /// </summary>
    public override void Execute(IPopupHideEventHandler controller) => controller.OnHidePopup(popupView ??= Node.FindUp<PopupView>(), () =>
    {
        action?.Invoke();
        if (controller is not IPopupShowEventHandler opener) return;
        foreach (var button in buttons) button.Execute(opener);
    });
}
