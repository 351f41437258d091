/*
 * Copies an authored card once for each log entry and keeps the copies in a list, through which
 * StopGachaCardEffect reaches them later.
 */
using Duzoru.Model.Gacha;
using Engine;

namespace Duzoru.View.Gacha;

/// <summary>The grid of a draw's cards.</summary>
public sealed class GachaResultCardGroupParts : Component
{
    [Authored] Node setGachaCardInstance = null!, gachaCardParts = null!;

    readonly List<GachaResultCardImage> gachaCardList = [];

    public void SetGachaCardSelect(IEnumerable<GachaDetailLogModel> gachaDetailLogModelList)
    {
        // Keeps the list to the cards of the latest call.
        gachaCardList.Clear();
        foreach (var log in gachaDetailLogModelList)
        {
            var card = gachaCardParts.Copy(setGachaCardInstance).Get<GachaResultCardImage>()!;
            gachaCardList.Add(card);
            // The card is already in the list, so the names begin with Card1.
            card.Node.Name = "Card{0}".Filled(gachaCardList.Count);
            card.SetGachaCard(log);
        }
    }

    public void StopGachaCardEffect() => gachaCardList.ForEach(static card => card.StopEffect());
}
