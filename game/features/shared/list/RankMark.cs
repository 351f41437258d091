using Engine;

namespace Duzoru.View.Common;

/// <summary>A place in a ranking. The first three wear a crown.</summary>
public sealed class RankMark : Component
{
    const string Unranked = "-";

    [Authored] Sprite[] crowns = [];
    [Authored] Image crown = null!;
    [Authored] Text crownedText = null!;
    [Authored] Text plainText = null!;

    /// <param name="rank">From 1; 0 for somebody who has none.</param>
    public void Show(int rank)
    {
        var isCrowned = rank >= 1 && rank <= crowns.Length;
        crown.Node.Active = isCrowned;
        plainText.Node.Active = !isCrowned;
        if (isCrowned) crown.Sprite = crowns[rank - 1];
        var number = rank.Grouped();
        (isCrowned ? crownedText : plainText).Content = rank < 1 ? Unranked : isCrowned ? number : $"{number}<size=17>位</size>";
    }
}
