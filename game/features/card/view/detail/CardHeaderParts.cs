using Duzoru.Model.Card;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.CardDetail;

/// <summary>Whose card it is, from which series, and how many of its limits are broken.</summary>
public sealed class CardHeaderParts : Component
{
    [Authored] Text headerBreakTeamText = null!;
    [Authored] Text headerSeriesNameText = null!;
    [Authored] Text headerCardNameText = null!;

    /// <summary>One picture for each attribute.</summary>
    [Authored] ViewChanger headerAttributeViewChanger = null!;

    [Authored] Node headerLimitBreakParts = null!;
    [Authored] Node[] headerLimitBreakImageList = [];

    public void SetView(CardModel card)
    {
        headerBreakTeamText.Content = card.QiraMemberMst == null ? "" : card.BreakTeam;
        headerSeriesNameText.Content = card.SeriesName;
        headerCardNameText.Content = card.CardName;
        headerAttributeViewChanger.Current = (int)card.Attribute;
        headerLimitBreakParts.Active = card.Type == CardType.Weapon;
        for (var i = 0; i < headerLimitBreakImageList.Length; i++) headerLimitBreakImageList[i].Active = i < card.LimitBreakCount;
    }
}
