/*
 * Shows the result of a draw of one card: its picture, name, stars and attribute, and what came
 * with it. The shared counts and the button that draws again come from GachaResultParts. The
 * caller sets each value by its own method. SetGetGachaMedalImage and SetItemImageSelect exclude
 * each other: each turns on its own display and turns off the other's, so the later call decides
 * what is seen.
 */
using System.Numerics;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Item;
using Duzoru.Config;
using Duzoru.Config.Gacha;
using Duzoru.Model.Card;
using Duzoru.Model.Gacha;
using Duzoru.View.Common;
using Duzoru.View.Item;
using Engine;
using static Duzoru.View.Gacha.GachaWords;

namespace Duzoru.View.Gacha;

public sealed class GachaOnceResultParts : GachaResultParts
{
    // the title stands on the pile of bonus items
    const float BaseX = 300, BaseY = -105, ImageH = 118, SpaceH = 5;

    [Authored] Image cardImage = null!, getCardNameValueImage = null!, attributeIconImage = null!, getGachaMedalImage = null!;
    [Authored] Text getCardseriesNameValueText = null!, getCardNameValueText = null!, getGachaMedalValueText = null!;
    [Authored] Node effectParts = null!, gachaResultBadgeImage = null!, getGachaMedalTitleImage = null!, medalGroup = null!;
    /// <summary>
    /// SetAttributeIconImage uses the attribute's number as the index, so the sprites must stand in
    /// the order of the CardAttribute values, counted from zero.
    /// </summary>
    [Authored, ForEach(typeof(CardAttribute))] Sprite[] attributeIconImageList = [];
    [Authored] MiniLoadingParts miniLoading = null!;
    [Authored] GachaStars stars = null!;

    /// <summary>The medals, where nothing else came with the card.</summary>
    [Authored] ItemDetailButton itemContentsParts = null!;

    /// <summary>On the button that leads to the medals' trade.</summary>
    [Authored] Image medalImage = null!;

    public void SetGetGachaMedalValueText(int medalNum)
    {
        getGachaMedalValueText.Content = "×" + medalNum.Grouped();
        // No medals hide the whole group; any other number brings it back.
        medalGroup.Active = medalNum != 0;
    }

    public void SetGetGachaMedalImage(int itemMstId)
    {
        // An id of zero or less stands for no medal and leaves both displays as they are.
        if (itemMstId <= 0) return;
        itemContentsParts.Node.Active = true;
        gachaResultGetItemGroupParts.Node.Active = false;
        getGachaMedalTitleImage.Active = true;
        itemContentsParts.SetData((int)ObjectType.Item, itemMstId);
        // One load serves two images: the medal beside the card and the one on the trade button.
        GachaPictures.Load(ItemAssetLoader.Instance.LoadItemSSprite(itemMstId, sprite =>
        {
            getGachaMedalImage.Reveal(sprite);
            medalImage.Reveal(sprite);
        }));
    }

    public void SetItemImageSelect(IEnumerable<GachaBonusLogModel> gachaBonusLogModelList)
    {
        // The sequence is counted here and walked again by the item group, so it must bear being
        // enumerated more than once.
        var count = gachaBonusLogModelList.Count();
        itemContentsParts.Node.Active = false;
        gachaResultGetItemGroupParts.Node.Active = true;
        getGachaMedalTitleImage.Active = count > 0;
        gachaResultGetItemGroupParts.SetItemImageSelect(gachaBonusLogModelList);
        // One item puts the title at -105, and each further one raises it by 118 + 5 = 123, so
        // three items give 141. With none the title is hidden, and its place does not matter.
        getGachaMedalTitleImage.Area!.AnchoredPosition = new Vector2(BaseX, BaseY + (count - 1) * (ImageH + SpaceH));
    }

    public void SetRareStarImageList(int rareValue) => stars.Show(rareValue);
    public void SetGachaResultBadgeImage(bool enable) => gachaResultBadgeImage.Active = enable;
    /// <summary>
    /// The threshold itself counts: a card of exactly CardEffectRarity has the effect.
    /// </summary>
    public void SetRarityEffect(int rarity) => effectParts.Active = rarity >= GachaConfig.CardEffectRarity;

    public void SetGachaResultCardImage(int cardMstId)
    {
        miniLoading.StartLoading();
        if (CardMstModelRepository.Instance.GetByCardMstId(cardMstId) is { } card)
            GachaPictures.Load(CardAssetLoader.Instance.LoadCardLSprite(card, picture => cardImage.Reveal(picture, miniLoading)));
    }

    /// <summary>For cards that show no member.</summary>
    public void SetCardNameValue(string? cardName)
    {
        // The text is switched on here, whatever state it was in; a name that comes as a picture
        // goes through SetCardNameValueJpImage instead.
        getCardNameValueText.Enabled = true;
        getCardNameValueText.Write(cardName);
    }

    public void SetCardNameValueJpImage(Sprite? plate) => getCardNameValueImage.Reveal(plate);
    public void SetGetCardSeriesNameValueText(string? seriesName) => getCardseriesNameValueText.Write(seriesName);

    public void SetAttributeIconImage(int cardAttribute)
    {
        // ElementAtOrDefault turns a number outside the list into null instead of an exception;
        // what Reveal returns then decides whether an error is logged.
        if (!attributeIconImage.Reveal(attributeIconImageList.ElementAtOrDefault(cardAttribute))) Log.Error("指定した属性は存在しません");
    }

    /// <summary>
    /// Both numbers must be nonzero for a promise, while the result of several cards is content
    /// with either.
    /// </summary>
    public void SetGachaButton003BadgeText(int rarity, int rarityMin) =>
        gachaButton003.ShowBadge(rarity != 0 && rarityMin != 0 ? Promise(rarity, rarityMin) : null);

    /// <summary>
    /// Puts the number into a bare placeholder, without the Grouped form that the result of several
    /// cards uses.
    /// </summary>
    protected override string Number(int number) => "{0}".Filled(number);
}
