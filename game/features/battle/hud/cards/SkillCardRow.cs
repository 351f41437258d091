using System.Numerics;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>The buttons of the hand, from left to right as they stand now. Those that show a card lead the row.</summary>
public sealed class SkillCardRow<T>(params T[] buttons) where T : GvgBattleSkillCardButtonView
{
    const float DropHeight = 50, DropTime = 0.5f, SlideTime = 1;

    readonly Vector2[] places = Array.ConvertAll(buttons, static button => button.Node.Area!.AnchoredPosition);

    public IReadOnlyList<T> Buttons => buttons;

    /// <summary>Buttons that were shown stay where they are; the others drop in.</summary>
    public void Show<TCard>(IReadOnlyList<TCard> hand, Action<T, TCard> deal)
    {
        var shownBefore = buttons.Count(static button => button.IsActivate());
        foreach (var (slot, button) in buttons.Index())
        {
            button.SetActivate(slot < hand.Count);
            if (slot >= hand.Count) continue;
            deal(button, hand[slot]);
            if (slot >= shownBefore) Move(slot, places[slot] + Vector2.UnitY * DropHeight, DropTime);
        }
    }

    /// <summary>The button of the card that was played goes to the end of the row, and the others close up.</summary>
    public void CloseUp()
    {
        if (Array.Find(buttons, static button => !button.IsActivate()) is not { } used) return;
        buttons = [.. buttons.Where(button => button != used), used];
        foreach (var (slot, button) in buttons.Index())
            Move(slot, button.IsActivate() ? button.Node.Area!.AnchoredPosition : places[slot], SlideTime);
    }

    /// <summary>A hidden button still knows the card that it showed last.</summary>
    public T? Find(int cardDataId) => cardDataId > 0 ? Array.Find(buttons, button => button.cardDataId == cardDataId) : null;

    public Vector3 PositionOf(int cardDataId)
    {
        if (Find(cardDataId) is { } button) return button.Node.WorldPosition;
        Log.Warning("no such card! cardDataId => " + $"{cardDataId}");
        return Vector3.Zero;
    }

    void Move(int slot, Vector2 from, float seconds)
    {
        var area = buttons[slot].Node.Area!;
        Tween.Stop(area.Node);
        area.AnchoredPosition = from;
        area.SlideTo(places[slot], seconds).Ease(Ease.OutExpo);
    }
}
