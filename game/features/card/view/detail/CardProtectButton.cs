using Duzoru.EventHandler.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.CardDetail;

/// <summary>Protects a card from being used up, or releases it.</summary>
public sealed class CardProtectButton : BaseButton<ICardProtectEventHandler>
{
    /// <summary>Offers to protect.</summary>
    [Authored] Node protectOnParts = null!;

    /// <summary>Offers to release.</summary>
    [Authored] Node protectOffParts = null!;

    bool isProtect;

    public void SetValue(bool value)
    {
        isProtect = value;
        protectOnParts.Active = !value;
        protectOffParts.Active = value;
    }

    public override void Execute(ICardProtectEventHandler controller)
    {
        SetValue(!isProtect);
        controller.OnCardProtect(isProtect);
    }
}
