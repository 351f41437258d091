/*
 * Passes the value of a pressed sorting, order or filter choice to the popup above it. The popup
 * then updates the whole group, so the pressed part doesn't tick itself here.
 */
using Duzoru.Config.Coach;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

public sealed class CoachSortingParts : ChoiceParts<CoachSortingType>
{
    public override void OnSetButton() => Node.FindUp<QuestMenuCoachSortingPopupView>()!.OnSetSortirngTypeButton(value);
}

public sealed class CoachSortingOrderParts : ChoiceParts<CoachOrderType>
{
    public override void OnSetButton() => Node.FindUp<QuestMenuCoachSortingPopupView>()!.OnSetOrderTypeButton(value);
}

public sealed class CoachFilteringParts : ChoiceParts<CoachFilteringType>
{
    public override void OnSetButton() => Node.FindUp<QuestMenuCoachFilteringPopupView>()!.OnSetFilteringTypeButton(value);
}
