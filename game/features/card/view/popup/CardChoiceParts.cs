using Engine;

namespace Duzoru.View.Card;

/// <summary>One of several buttons, of which the chosen one is lit. Stands on a copy of "CardChoice".</summary>
public abstract class CardChoiceParts<T> : Component where T : struct, Enum
{
    protected T Value { get; private set; }

    public void SetButtonStatus(T chosen) => Node.Find("Current")!.Active = chosen.Equals(Value);

    protected void Offer(T value, string label) => (Value, Node.Find("Label")!.Get<Text>()!.Content) = (value, label);
}
