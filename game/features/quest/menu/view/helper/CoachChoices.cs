using Duzoru.Config.Coach;
using Engine;
using LumoCommon.Util;

namespace Duzoru.View.QuestMenu;

/// <summary>A chip that stands for one value of an enumeration, bears its label, and tells its popup when it is tapped.</summary>
public abstract class ChoiceParts<T> : Component where T : struct, Enum
{
    [Authored] protected T value;
    [Authored] Text label = null!;

    public void SetButtonStatus(T chosen)
    {
        label.Content = EnumString.ToLabel(value);
        Node.ShowChosen(value.Equals(chosen));
    }

    public abstract void OnSetButton();

    protected override void OnCreated() => Get<Button>()!.OnClick.Add(OnSetButton);
}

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
