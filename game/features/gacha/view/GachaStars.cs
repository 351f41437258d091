using Engine;

namespace Duzoru.View.Gacha;

/// <summary>A card's rarity. From five on each star has a colour of its own.</summary>
public sealed class GachaStars : Component
{
    const int HighRarity = 5;

    [Authored] Image[] rareStarImageList = [];
    [Authored] Sprite normalRarityStar = null!;
    [Authored] Sprite[] highRarityStarList = [];

    public void Show(int rarity)
    {
        foreach (var (i, star) in rareStarImageList.Index())
        {
            star.Sprite = rarity >= HighRarity ? highRarityStarList[i] : normalRarityStar;
            star.Node.Active = i < rarity;
        }
    }
}
