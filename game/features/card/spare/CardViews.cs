using Duzoru.Model.Card;
using Duzoru.Net.Http.Card;
using Engine;

namespace Duzoru.View.Card;

public abstract partial class CardFace
{
    public bool IsGrayout() => cardGrayoutImage.Active;
    public void BlockTouch() => isBlockTouch = true;
}

public sealed partial class CardRefineParts
{
    public void SetButtonStatus() { }
}

public sealed partial class CardRefinePopupParts
{
    public void OnSetAllCancelButton() => OnSetAllResetButton();
}

public sealed partial class CardSortingHeaderParts
{
    public void SetSortingValueText(string? sortingValue, string? orderValue)
    {
        if (sortingValue == null || orderValue == null) Log.Error(NoValue);
        else sortingValueText.Content = $"{sortingValue} | {orderValue}";
    }

    public void SetCardNameValueText(string? cardName)
    {
        if (cardName == null) Log.Error(NoValue);
        else cardNameValueText.Content = cardName;
    }
}

public sealed partial class CardStatus
{
    public void SetShortNameValueText(string? seriesName)
    {
        if (seriesName == null) Log.Error("名前が存在いない");
        else headerParts.SetSeriesName(seriesName);
    }

    public void SetCardAttributeIconImage(int attribute)
    {
        if (attribute > 0 && Enum.IsDefined((CardAttribute)attribute)) headerParts.SetAttribute((CardAttribute)attribute);
        else Log.Error("指定した属性は存在しません");
    }

    // one row of marks tells both what was broken before and what is broken now
    public void SetBeforeLimitBreakCount(int count) => headerParts.SetLimitBreakCount(count);
    public void SetCurrentLimitBreakCount(int count) => SetBeforeLimitBreakCount(count);
}

public sealed partial class CardView
{
    /// <summary>It keeps its card for as long as it lives, and so its picture.</summary>
    public void ResetCardImage() { }

    /// <summary>Asks the server whether the card could evolve at once.</summary>
    public void SetEvolutionBadgeImage(Errors? onError) => CardApi.PreEvolution(CardDataId, answer =>
    {
        if (this.IsAlive()) evolutionBadgeParts.Active = answer?.canEvolution == true;
    }, onError);
}

public sealed partial class CardViewList
{
    public CardView? GetCardSelect(int cardDataId) => cardViewList.Find(view => view.CardDataId == cardDataId);

    /// <summary>Goes on with these alone; the others stay on the screen as they are.</summary>
    public void SetRefineCardViewList(List<CardView> views) => cardViewList = views;

    public void SetCountValueView(IReadOnlyList<int> cardDataIdList)
    {
        foreach (var view in cardViewList)
            if (cardDataIdList.NumberOf(view.CardDataId) is > 0 and var number) view.SelectCard(number);
            else view.UnselectCard();
    }
}

public sealed partial class CardViewParts
{
    /// <summary>Nothing is on its way any more; it may have come to nothing.</summary>
    public bool IsCardSpriteLoaded => awaited == null;

    public void SetLeaderCardBadge(bool isLeaderCard)
    {
        leaderCardBadgeParts.Active = isLeaderCard;
        protectBadgeParts.Active = !isLeaderCard && CardModel?.IsProtect == true;
    }
}

public sealed partial class SkillStatus
{
    public void AfterValueTextDecorationChanger(bool isFrontUp, bool isBackUp, bool isAutoUp, bool isQuestUp)
    {
        front.SetRising(isFrontUp);
        back.SetRising(isBackUp);
        auto.SetRising(isAutoUp);
        quest.SetRising(isQuestUp);
    }
}
