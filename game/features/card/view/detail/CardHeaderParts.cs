using Duzoru.Model.Card;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.CardDetail;

/// <summary>Whose card it is, from which series, and how many of its limits are broken.</summary>
public sealed class CardHeaderParts : Component
{
    static readonly Color coming = Color.Parse("#ff8ab4");

    [Authored] Text headerBreakTeamText = null!;
    [Authored] Text headerSeriesNameText = null!;
    [Authored] Text headerCardNameText = null!;

    /// <summary>One picture for each attribute.</summary>
    [Authored] ViewChanger headerAttributeViewChanger = null!;

    [Authored] Node headerLimitBreakParts = null!;
    [Authored] Image[] headerLimitBreakImageList = [];

    public void SetView(CardModel card)
    {
        headerBreakTeamText.Content = card.QiraMemberMst == null ? "" : card.BreakTeam;
        headerSeriesNameText.Content = card.SeriesName;
        headerCardNameText.Content = card.CardName;
        headerAttributeViewChanger.Current = (int)card.Attribute;
        headerLimitBreakParts.Active = card.Type == CardType.Weapon;
        SetLimitBreakCount(card.LimitBreakCount);
    }

    /// <param name="after">Those that are still to be broken glow.</param>
    public void SetLimitBreakCount(int count, int after = 0)
    {
        for (var i = 0; i < headerLimitBreakImageList.Length; i++)
        {
            headerLimitBreakImageList[i].Node.Active = i < count || i < after;
            headerLimitBreakImageList[i].Color = i < count ? Color.White : coming;
        }
    }
}
