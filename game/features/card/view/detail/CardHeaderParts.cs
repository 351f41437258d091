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
    [Authored, ForEach(typeof(CardAttribute))] ViewChanger headerAttributeViewChanger = null!;

    [Authored] Node headerLimitBreakParts = null!;
    [Authored] Image[] headerLimitBreakImageList = [];

    /// <summary>The member's name on her ribbon. Until it's there, and for materials, the name is written.</summary>
    [Authored] Image headerCardNameImage = null!;

    public void SetView(CardModel card)
    {
        headerBreakTeamText.Content = card.QiraMemberMst == null ? "" : card.BreakTeam;
        headerLimitBreakParts.Active = card.Type == CardType.Weapon;
        SetNames(card.CardName, card.SeriesName, card.Attribute);
        SetLimitBreakCount(card.LimitBreakCount);
    }

    public void SetNames(string cardName, string seriesName, CardAttribute attribute)
    {
        headerCardNameText.Content = cardName;
        SetSeriesName(seriesName);
        SetAttribute(attribute);
    }

    public void SetSeriesName(string name) => headerSeriesNameText.Content = name;
    public void SetAttribute(CardAttribute attribute) => headerAttributeViewChanger.Current = (int)attribute;

    public void SetNameImage(Sprite? sprite)
    {
        if (sprite == null) return;
        headerCardNameImage.Sprite = sprite;
        headerCardNameImage.Enabled = true;
        headerCardNameText.Color = headerCardNameText.Color.WithAlpha(0);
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
