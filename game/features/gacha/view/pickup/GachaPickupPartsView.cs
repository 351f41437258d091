/*
 * Writes one card's master data into a panel of texts, stars, role icon and large picture.
 * InitializeView is the way in: it prepares the loading sign and the detail button, then hands
 * each value to a setter of its own. SetCardImage comes last and only starts a load, whose
 * callback reveals the picture.
 */
using Duzoru.AssetBundle.Card;
using Duzoru.Config.Job;
using Duzoru.Model.Card;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;
using static Duzoru.View.Gacha.GachaWords;

namespace Duzoru.View.Gacha;

/// <summary>A card on show, and how strong it can get.</summary>
public sealed class GachaPickupPartsView : Component
{
    [Authored] GachaDetailPopupButton cardDetailPopupButton = null!;
    [Authored] Text cardSeriesNameValueText = null!, cardNameValueText = null!, costValueText = null!, recommendedRoleValueText = null!;
    [Authored] Text maxAttackValueText = null!, maxDefenseValueText = null!;
    [Authored] Image cardImage = null!, recommendedRoleIcon = null!;
    [Authored] MiniLoadingParts miniLoading = null!;
    [Authored] GachaStars stars = null!;

    public void InitializeView(CardMstModel cardMstModel)
    {
        // Must come before SetCardImage at the end of this method, which starts the sign.
        miniLoading.Init();
        cardDetailPopupButton.Init(cardMstModel.CardMstId);
        SetRecommendedRoleValueText(CardMstModel.GetRoleLabel(cardMstModel.RoleType));
        SetMaxAttackValueText(cardMstModel.GetCardMaxAttackDetail().Grouped());
        SetMaxDefenseValueText(cardMstModel.GetCardMaxDefenceDetail().Grouped());
        SetCostValueText(cardMstModel.DeckCost.Grouped());
        SetCardSeriesNameValueText(cardMstModel.SeriesName);
        var member = QiraMemberMstModelRepository.Instance.GetByQiraMemberId(cardMstModel.QiraMemberMstId);
        // The member's name goes first; a card whose member id finds nobody shows its own name.
        SetCardNameValueText(member?.Name ?? cardMstModel.Name);
        SetRareValueImage(cardMstModel.Rarity);
        SetRecommendedRoleIconImage((int)cardMstModel.RoleType);
        SetCardImage(cardMstModel);
    }

    public void SetCardSeriesNameValueText(string? text) => cardSeriesNameValueText.Write(text);
    public void SetCardNameValueText(string? text) => cardNameValueText.Write(text);
    public void SetCostValueText(string? text) => costValueText.Write(text);
    public void SetRecommendedRoleValueText(string? text) => recommendedRoleValueText.Write(text);
    public void SetMaxAttackValueText(string? text) => maxAttackValueText.Write(text);
    public void SetMaxDefenseValueText(string? text) => maxDefenseValueText.Write(text);

    public void SetRareValueImage(int rareValue)
    {
        // A negative rarity is logged and leaves the stars as they were; zero still goes to Show.
        if (rareValue < 0) Log.Error(NoValue);
        else stars.Show(rareValue);
    }

    /// <summary>Both kinds of support share a ring; a card without a role has none.</summary>
    public void SetRecommendedRoleIconImage(int roleIconType)
    {
        // Role numbers above SupportBuff are lowered to it and so share its icon. The cast relies
        // on CardRoleType and JobRoleType giving the same numbers to the roles up to there.
        var role = (JobConfig.JobRoleType)Math.Min(roleIconType, (int)CardRoleType.SupportBuff);
        // Zero or less leaves the icon untouched, and without a provider Reveal gets null.
        if (roleIconType > 0) recommendedRoleIcon.Reveal(LocalImageAssetProvider.Instance?.GetRoleTypeImage(role));
    }

    public void SetCardImage(CardMstModel cardMstModel)
    {
        // The sign starts before the load is requested, because the callback hands it to Reveal
        // along with the picture.
        miniLoading.StartLoading();
        GachaPictures.Load(CardAssetLoader.Instance.LoadCardLSprite(cardMstModel, picture => cardImage.Reveal(picture, miniLoading)));
    }
}
