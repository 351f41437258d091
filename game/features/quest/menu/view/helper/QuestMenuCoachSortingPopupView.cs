/*
 * Lets the player pick the sorting and its direction for the list of candidates that opened it.
 * The two choices are independent, and each goes to its own ticks and to the confirm button, which
 * carries both. SortingRelationShipDataModelList then stores them and has the list rebuilt from
 * its first page.
 */
using Duzoru.Config.Coach;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.View.QuestMenu;

/// <summary>Asks how the candidates for helpers are sorted. Nothing is stored until its button is pressed.</summary>
public sealed class QuestMenuCoachSortingPopupView : PopupView, IReads<QuestMenuCoachSelectPopupView>
{
    QuestMenuCoachSelectPopupView list = null!;

    [Authored] CoachSortingParts[] coachSortingPartsList = [];
    [Authored] CoachSortingOrderParts[] orderParts = [];
    [Authored] CoachSortingButton friendSortingButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestMenuCoachSelectPopupView given) return;
        list = given;
        Initialize();
        base.Show(container, data, action);
    }

    public void Initialize() => Choose(CoachConditions.Stored.Sort, CoachConditions.Stored.Order);
    /// <summary>
    /// Level, highest first. Only the ticks and the button change; the stored conditions stay.
    /// </summary>
    public void ResetButton() => Choose(CoachSortingType.Level, CoachOrderType.Descending);

    public void OnSetSortirngTypeButton(CoachSortingType sort)
    {
        // The ticks and the button must agree, because a press sends the button's value and not
        // the ticks.
        foreach (var part in coachSortingPartsList) part.SetButtonStatus(sort);
        friendSortingButton.SetFriendSortingType(sort);
    }

    public void OnSetOrderTypeButton(CoachOrderType order)
    {
        foreach (var part in orderParts) part.SetButtonStatus(order);
        friendSortingButton.SetFriendOrderType(order);
    }

    public void SortingRelationShipDataModelList(CoachSortingType sort, CoachOrderType order)
    {
        // Both values are stored together, and before the list sorts, since it reads them back
        // from the store.
        Kvs.Instance.SetData(new CoachSortConditionsValue { coachSortingType = (int)sort, coachOrderType = (int)order });
        list.SortFriendListRecord();
    }

    void Choose(CoachSortingType sort, CoachOrderType order)
    {
        // Both are needed: leaving one out would keep the button at an older value.
        OnSetSortirngTypeButton(sort);
        OnSetOrderTypeButton(order);
    }
}
