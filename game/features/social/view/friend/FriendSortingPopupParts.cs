/*
 * Lets the player pick a sort key and an order, and keeps the pending choice in the confirm
 * button. Show takes the current setting and marks its chips. A pressed chip calls up the node
 * tree to the popup, which updates the chips and the button together. Pressing the button sends
 * both values to OnClickSorting along with the popup; the setting model is only read here.
 */
using Duzoru.Config.Friend;
using Duzoru.EventHandler.Friend;
using Duzoru.Model.RelationShip;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Friend;

/// <summary>Asks how a list of friends shall be sorted. Nothing is stored until its button is pressed.</summary>
public sealed class FriendSortingPopupParts : PopupView
{
    public sealed record InitialData(FriendListSettingModel friendListSettingModel);

    FriendListSettingModel friendListSettingModel = null!;

    [Authored] FriendSortingButton friendSortingButton = null!;
    [Authored] List<FriendSortingParts> FriendSortingPartsList = [];
    [Authored] FriendSortingOrderParts ascendingOrderParts = null!, descendingOrderParts = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type leaves the popup unshown, as base.Show is not reached.
        if (data is not InitialData given) return;
        friendListSettingModel = given.friendListSettingModel;
        Initialize();
        base.Show(container, data, action);
    }

    public void Initialize() => Choose(friendListSettingModel.SortingType, friendListSettingModel.SortingOrderType);
    /// <summary>
    /// Goes to login time, descending, whereas Initialize goes back to the given setting. It
    /// changes just the pending choice.
    /// </summary>
    public void ResetButton() => Choose(FriendSortingType.LoginTime, FriendOrderType.Descending);

    public void OnSetSortirngTypeButton(FriendSortingType type)
    {
        // Every chip is told, not just the pressed one, so that the former choice can lose its
        // mark. The button must get the same type, since its copy is the one sent.
        FriendSortingPartsList.ForEach(chip => chip.SetButtonStatus(type));
        friendSortingButton.SetFriendSortingType(type);
    }

    public void OnSetOrderTypeButton(FriendOrderType order)
    {
        ascendingOrderParts.SetButtonStatus(order);
        descendingOrderParts.SetButtonStatus(order);
        friendSortingButton.SetFriendOrderType(order);
    }

    void Choose(FriendSortingType type, FriendOrderType order)
    {
        OnSetSortirngTypeButton(type);
        OnSetOrderTypeButton(order);
    }
}

public sealed class FriendSortingParts : ChoiceParts<FriendSortingType>
{
    /// <summary>
    /// The chip doesn't mark itself, because the other chips have to change with it. It must sit
    /// below a FriendSortingPopupParts for the lookup to succeed.
    /// </summary>
    public override void OnSetButton() => Node.FindUp<FriendSortingPopupParts>()!.OnSetSortirngTypeButton(value);
}

public sealed class FriendSortingOrderParts : ChoiceParts<FriendOrderType>
{
    public override void OnSetButton() => Node.FindUp<FriendSortingPopupParts>()!.OnSetOrderTypeButton(value);
}

public sealed class FriendSortingButton : BaseButton<IFriendSortingEventHandler>
{
    FriendSortingType friendSortingType;
    FriendOrderType friendOrderType;

    public void SetFriendSortingType(FriendSortingType type) => friendSortingType = type;
    public void SetFriendOrderType(FriendOrderType order) => friendOrderType = order;

    public override void Execute(IFriendSortingEventHandler controller) =>
        controller.OnClickSorting(friendSortingType, friendOrderType, Node.FindUp<PopupView>());
}
