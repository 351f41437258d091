/*
 * Shows the result of a draw of several cards. The card logs go to the grid and the bonus logs to
 * the item group; the rest comes from GachaResultParts, apart from the badge, which is chosen
 * here.
 */
using Duzoru.Model.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

public sealed class GachaTimesResultParts : GachaResultParts
{
    [Authored] GachaResultCardGroupParts gachaResultCardGroupParts = null!;

    public void SetGachaCardSelect(IEnumerable<GachaDetailLogModel> gachaDetailLogModelList) =>
        gachaResultCardGroupParts.SetGachaCardSelect(gachaDetailLogModelList);

    public void StopGachaCardEffect() => gachaResultCardGroupParts.StopGachaCardEffect();

    public void SetItemImageSelect(IEnumerable<GachaBonusLogModel> gachaBonusLogModelList)
    {
        // Any starts the sequence and the group walks it again, so it must bear being enumerated
        // twice.
        gachaResultGetItemGroupParts.Node.Active = gachaBonusLogModelList.Any();
        gachaResultGetItemGroupParts.SetItemImageSelect(gachaBonusLogModelList);
    }

    /// <summary>
    /// The number goes into the label of the button that draws again, not into the count that
    /// SetRemaining writes.
    /// </summary>
    public void SetGachaButton003CountValueText(int remaining) => SetDrawCountValueText(remaining);

    public void SetGachaButton003BadgeText(int rarity, int rarityMin, string? noticeMessage)
    {
        var promise = rarity != 0 || rarityMin != 0 ? GachaWords.Promise(rarity, rarityMin) : null;
        // A notice goes before the promise and gets the wider badge. With neither, ShowBadge gets
        // null.
        if (!string.IsNullOrEmpty(noticeMessage)) gachaButton003.ShowBadge(noticeMessage, GachaButtonFace.WideBadgeWidth);
        else gachaButton003.ShowBadge(promise, GachaButtonFace.BadgeWidth);
    }

    protected override string Number(int number) => number.Grouped();
}
