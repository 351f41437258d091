/*
 * Fills the result page for a draw of one card. Initialize takes the draw from the animation, and
 * OnStarted looks up its offer; without either it goes back to the top page. GachaResult then sets
 * medals, card and button texts and leaves the frame shared with the other result to ShowFrame.
 * The card's name, series and attribute come from its master data in Describe.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.EventHandler.Gacha;
using Duzoru.Model.Card;
using Duzoru.Model.Gacha;
using Duzoru.Net.Http.Gacha;
using Duzoru.View.Gacha;
using Engine;

namespace Duzoru.Controller.Gacha;

/// <summary>The one card that was drawn.</summary>
public sealed class GachaOnceResultController : GachaResultController, IGachaOnceResultEventHandler
{
    public sealed record InitialData(GachaExecRes gachaExecRes, IEnumerable<GachaBonusLogModel> gachaBonusLogModelList,
        IEnumerable<GachaDetailLogModel> gachaDetailLogModelList, int qiraMemberMstId, bool isTicket, Sprite? iconSprite)
        : Draw(gachaExecRes, gachaBonusLogModelList, gachaDetailLogModelList, qiraMemberMstId, isTicket, iconSprite);

    [Authored] GachaOnceResultParts gachaOnceResultParts = null!;
    [Authored] Node gachaOnceResultEffect = null!;

    protected override GachaResultParts Parts => gachaOnceResultParts;
    protected override bool TellsOfPresentsWithoutMedals => true;

    /// <summary>
    /// It throws on an empty list; the animation comes here only with exactly one log.
    /// </summary>
    GachaDetailLogModel Drawn => draw!.gachaDetailLogModelList.First();

    /// <summary>
    /// Data of another type gives null, which OnStarted answers by leaving.
    /// </summary>
    public override void Initialize(BaseInitialData data) => draw = data as InitialData;

    public override void OnTransitionSceneBackStart() => TransitionPlainGachaEvent();

    public void OnGachaDetailPopupButtonClick() => ShowCard(Drawn.ObjectId, hasVoice: true);

    protected override void OnStarted()
    {
        // Without a draw GachaModel stays null, so the one check below covers both a missing draw
        // and an unknown offer.
        if (draw != null) FindOffer();
        if (GachaModel == null)
        {
            TransitionGachaEvent();
            return;
        }
        Run(InitBackgroundImage());
        GachaResult();
        PlayResultBgm();
    }

    protected override void StopEffects() => gachaOnceResultEffect.Active = false;

    void GachaResult()
    {
        var (gacha, parts) = (GachaModel!, gachaOnceResultParts);
        parts.SetGetGachaMedalValueText(Answer.medalTotalNum);
        // Bonus items and the medal picture exclude each other here, though the medal total is set
        // either way.
        if (gacha.isBonusItemAdd) parts.SetItemImageSelect(draw!.gachaBonusLogModelList);
        else parts.SetGetGachaMedalImage(Answer.medalItemMstId);
        parts.SetRareStarImageList(Drawn.ObjectRarity);
        parts.SetGachaResultBadgeImage(Drawn.IsNew);
        parts.SetGachaResultCardImage(Drawn.ObjectId);
        // Without master data the page still opens, only these details are left as they were.
        if (CardMstModelRepository.Instance.GetByCardMstId(Drawn.ObjectId) is { } card) Describe(card);
        parts.SetGachaButton003BadgeText(gacha.MinRarity, gacha.MinRarityCount);
        parts.SetDrawCountValueText(gacha.RepeatCount);
        // The badge has to be set by now, since ShowFrame may disable the button and take the
        // badge away.
        ShowFrame(gacha);
    }

    void Describe(CardMstModel card)
    {
        var parts = gachaOnceResultParts;
        // Ids below 1 mean a card without a member, whose name is plain text; a member's name is a
        // picture that has to be loaded.
        if (card.QiraMemberMstId < 1) parts.SetCardNameValue(card.Name);
        else Run(QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(card.QiraMemberMstId, parts.SetCardNameValueJpImage));
        parts.SetGetCardSeriesNameValueText(card.SeriesName);
        parts.SetAttributeIconImage((int)card.Attribute);
        parts.SetRarityEffect(card.Rarity);
    }
}
