/*
 * Shows one card in the grid of a draw. SetGachaCard keeps the id for the detail button, sets the
 * badge of a new card and starts the picture load, whose callback decides on the light. StopEffect
 * turns off light and badge together.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.Config.Gacha;
using Duzoru.Model.Card;
using Duzoru.Model.Gacha;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Gacha;

public sealed class GachaResultCardImage : Component
{
    [Authored] Image gachaResultCardImage = null!;
    [Authored] MiniLoadingParts miniLoading = null!;
    [Authored] Node gachaResultBadgeImage = null!;

    /// <summary>The light of a rare card.</summary>
    [Authored] Node dischargeEff01 = null!;

    /// <summary>
    /// Only SetGachaCard sets it; calling SetGachaResultCardImage alone changes the picture but not
    /// this id.
    /// </summary>
    public int CardMstId { get; private set; }

    public void SetGachaCard(GachaDetailLogModel gachaDetailLogModel)
    {
        CardMstId = gachaDetailLogModel.ObjectId;
        SetGachaResultBadgeImage(gachaDetailLogModel.IsNew);
        SetGachaResultCardImage(CardMstId);
    }

    public void SetGachaResultCardImage(int cardMstId)
    {
        miniLoading.StartLoading();
        // Hides what the image held before, until the callback hands it the new sprite.
        gachaResultCardImage.Enabled = false;
        if (CardMstModelRepository.Instance.GetByCardMstId(cardMstId) is not { } card) return;
        // The light needs both a Reveal that returned true and a rarity that reaches the
        // threshold, so it never comes on ahead of the picture.
        GachaPictures.Load(CardAssetLoader.Instance.LoadCardSSprite(card, sprite =>
            dischargeEff01.Active = gachaResultCardImage.Reveal(sprite, miniLoading) && card.Rarity >= GachaConfig.CardEffectRarity));
    }

    public void SetGachaResultBadgeImage(bool isGachaResultBadgeImage) => gachaResultBadgeImage.Active = isGachaResultBadgeImage;

    public void StopEffect() => dischargeEff01.Active = gachaResultBadgeImage.Active = false;
}
