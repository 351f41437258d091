using Engine;
using LumoCommon.Util;

namespace Duzoru.View.Common;

/// <summary>
/// A chip that stands for one value and tells its popup when it is tapped. A member of an enumeration brings its own label.
/// </summary>
public abstract class ChoiceParts<T> : Component where T : struct
{
    [Authored(Optional = true)] protected T value;
    [Authored] Text label = null!;

    /// <summary>Lights the chip of that value among all below an object.</summary>
    public static void Choose(Node chips, T chosen) =>
        chips.FindAllDown<ChoiceParts<T>>(inactiveToo: true).ForEach(chip => chip.SetButtonStatus(chosen));

    /// <summary>For popups that make their chips themselves.</summary>
    public void SetValue(T value, string words)
    {
        this.value = value;
        label.Content = words;
        Node.Name = $"Choice{value}";
    }

    public void SetButtonStatus(T chosen)
    {
        if (label.Content == "" && value is Enum named) label.Content = EnumString.ToLabel(named);
        Node.ShowChosen(value.Equals(chosen));
    }

    public abstract void OnSetButton();

    protected override void OnCreated() => Get<Button>()!.OnClick.Add(OnSetButton);
}
