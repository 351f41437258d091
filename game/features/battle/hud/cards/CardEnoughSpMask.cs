using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Battle;

/// <summary>Lies over a card that the player can't play. A tap tells her so; held, the card below shows its skill all the same.</summary>
public abstract class CardEnoughSpMask<T> : BaseButton<T>, IPressHandler, IReleaseHandler where T : class
{
    /// <summary>None below the plain attack's.</summary>
    GvgBattleSkillCardButtonView? Card => Node.FindUp<GvgBattleSkillCardButtonView>();

    public void OnPointerDown(Pointer pointer) => Card?.OnPointerDown(pointer);
    public void OnPointerUp(Pointer pointer) => Card?.OnPointerUp(pointer);

    public override void OnPointerClick(Pointer pointer)
    {
        if (Card is not { IsHeld: true }) base.OnPointerClick(pointer);
    }
}
