/*
 * Lets the player pick a role filter for the list of candidates that opened it. A pressed choice
 * comes in through OnSetFilteringTypeButton, which updates the ticks and the confirm button
 * together. FilteringRelationShipDataModelList then stores the filter and has the list rebuilt.
 */
using Duzoru.Config.Coach;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.View.QuestMenu;

/// <summary>Asks which role the candidates for helpers must have. Nothing is stored until its button is pressed.</summary>
public sealed class QuestMenuCoachFilteringPopupView : PopupView, IReads<QuestMenuCoachSelectPopupView>
{
    QuestMenuCoachSelectPopupView list = null!;

    [Authored] CoachFilteringParts[] coachFilteringPartsList = [];
    [Authored] CoachFilteringButton coachFilteringButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestMenuCoachSelectPopupView given) return;
        list = given;
        Initialize();
        base.Show(container, data, action);
    }

    public void Initialize() => OnSetFilteringTypeButton(CoachConditions.Stored.Filter);
    /// <summary>
    /// Moves the ticks only; the stored filter and the list stay as they are.
    /// </summary>
    public void ResetButton() => OnSetFilteringTypeButton(CoachFilteringType.Off);

    public void OnSetFilteringTypeButton(CoachFilteringType filter)
    {
        // Each part compares itself with the choice, so the earlier tick goes as the new one
        // comes.
        foreach (var part in coachFilteringPartsList) part.SetButtonStatus(filter);
        coachFilteringButton.SetFilteringType(filter);
    }

    public void FilteringRelationShipDataModelList(CoachFilteringType filter)
    {
        // Stored first, because the list takes its conditions from the store when it sorts.
        Kvs.Instance.SetData(new CoachFilterConditionsValue { coachFilteringType = (int)filter });
        list.SortFriendListRecord();
    }
}
