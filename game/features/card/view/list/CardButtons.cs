using Duzoru.EventHandler.Card;
using Duzoru.View.Common;

namespace Duzoru.View.Card;

// The buttons above a list of cards.

public sealed class CardSortingViewButton : BaseButton<ICardSortingViewEventHandler>
{
    public override void Execute(ICardSortingViewEventHandler controller) => controller.OnClickSortingView();
}

public sealed class CardRefineViewButton : BaseButton<ICardRefineViewEventHandler>
{
    public override void Execute(ICardRefineViewEventHandler controller) => controller.OnClickRefineView();
}

public sealed class CardInfoTypeViewButton : BaseButton<ICardInfoTypeViewEventHandler>
{
    public override void Execute(ICardInfoTypeViewEventHandler controller) => controller.OnClickInfoTypeView();
}

/// <summary>Reports a tap for a card that has no tile of its own.</summary>
public sealed class CardSelectButton : BaseButton<ICardViewClickEventHandler>
{
    int cardDataId;

    public void SetCardDataId(int id) => cardDataId = id;
    public override void Execute(ICardViewClickEventHandler controller) => controller.OnClickCard(0, cardDataId, Node);
}
