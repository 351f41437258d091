using Duzoru.EventHandler.Card;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Card;

/// <summary>On a card of a short list: a tap chooses it, or lets it go.</summary>
public sealed class CardSelectParts : BaseButton<ICardMergeSelectMaterialEventHandler>
{
    [Authored] CardView materialCard = null!;

    public override void Execute(ICardMergeSelectMaterialEventHandler controller)
    {
        if (materialCard.IsSelected) controller.OnUnSelect(materialCard.CardDataId);
        else controller.OnSelect(materialCard.CardDataId);
    }
}
