/*
 * Runs the merge screen from the first fill to the cut-in. Once the shared start-up has found the
 * base card, Present fills the views and, if materials are chosen, asks the server for a preview.
 * ShowPreview keeps that answer in cardPreMergeDataModel, which OnConfirm needs for the price and
 * the warnings. OnExecute then sends the merge through Send, and ShowResult plays the cut-in from
 * the server's log. The parameterless OnExecute merges, while OnExecute(bool) leaves the screen
 * afterwards.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.Data.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Model.CardMerge;
using Duzoru.Net.Http.CardMerge;
using Duzoru.Util;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using Zephan.Http;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Common;

/// <summary>Shows what the chosen materials would make of the base card, and merges them.</summary>
public sealed partial class CardMergeController
    : MaterialGrowthController, ICardMergeExecuteEventHandler, ICardMergeTouchScreenEventHandler
{
    public sealed record InitialData(IReadOnlyList<int> cardDataIdList, bool isFromCardMenu)
        : CardGrowthInitialData(cardDataIdList, isFromCardMenu);

    /// <summary>
    /// The comparison is strict: a material of rarity 3 passes without a word, one of rarity 4
    /// brings the warning.
    /// </summary>
    const int HighestUnwarnedRarity = 3;

    static readonly Popup<CardMaterialConfirmationPopUpViewData> Confirmation = new(nameof(CardMaterialConfirmationPopUpParts));

    [Authored] CardMergeMaterial cardMergeMaterial = null!;
    [Authored] MergeEffectCutinParts mergeEffectCutinParts = null!;

    /// <summary>
    /// Null until a preview has arrived, which is how OnConfirm knows that there is no price yet.
    /// </summary>
    CardPreMergeDataModel? cardPreMergeDataModel;

    protected override int StoredBaseId => Kvs.Instance.GetDataSync<CardMergeBaseValue>()?.cardDataId ?? 0;
    protected override CardMaterialSelectionController.PageType MaterialPage => CardMaterialSelectionController.PageType.Merge;

    protected override CardBaseSelectionController.InitialData BaseSelection =>
        new(CardBaseSelectionController.PageType.Merge, isAfterEvolution: false, isAfterLimitBreak: false, isFromCardMenu: false);

    public void OnConfirm()
    {
        // Without a preview the press only repeats the request, and the player has to press again
        // once the price is there.
        if (cardPreMergeDataModel?.cardPreMergeData is not { } preview)
        {
            AskForPreview();
            return;
        }
        // Money after the merge is worked out here from the preview's cost: 1,000 held and a cost
        // of 300 show as 1,000 and 700.
        var (money, warning) = (userModel.Money, Warning(baseCardModel, materials, preview));
        Open(Confirmation,
            new(CardMaterialConfirmationPopUpViewData.PageType.Merge, money, money - preview.costMoney, 0, 0, materials.Count, warning));
        FillConfirmation();
    }

    /// <summary>
    /// Send closes the popup and ignores a second press while a change is under way. An answer must
    /// carry success, the card and the log to count as merged; anything else goes to
    /// OnChangeRefused, which lets the player try again. Success leaves onEffectProcess set, so the
    /// back button stays dead during the cut-in.
    /// </summary>
    public void OnExecute() => Send(() => CardMergeApi.Merge(baseCardModel.CardDataId, MaterialIds, answer =>
    {
        if (answer is { success: true, cardData: { } card, mergeLogData: { } log }) Run(ShowResult(card, log));
        else OnChangeRefused(answer?.message);
    }, OnChangeFailed));

    /// <summary>
    /// The way out after the cut-in: a card with nothing left to learn leads to the choice of
    /// another base card, any other opens the merge scene again.
    /// </summary>
    public void OnExecute(bool isLvMax)
    {
        CardSounds.StopGauge();
        OnTransitionSceneStart(isLvMax ? SceneType.CardBaseSelection : SceneType.CardMerge);
    }

    /// <summary>
    /// Gives the popup's warning lines, or null when there is nothing to warn of.
    /// </summary>
    internal static string? Warning(CardModel card, List<CardModel> materials, CardPreMergeData after)
    {
        (int, int)[] skillsAfter =
        [
            (after.frontSkillLevel, after.frontSkillExpPercent), (after.backSkillLevel, after.backSkillExpPercent),
            (after.autoSkillLevel, after.autoSkillExpPercent), (after.questSkillLevel, after.questSkillExpPercent),
        ];
        // SequenceEqual compares by position and length, so card.Skills must run front, back,
        // auto, quest, as skillsAfter does. One more percent in a single skill is enough to count
        // as a change.
        var isUnchanged = (card.Level, card.CardExpPercent) == (after.level, after.afterExpPercent)
            && card.Skills.Select(static skill => (skill.Level, skill.ExpPercent)).SequenceEqual(skillsAfter);

        List<string> lines = [];
        if (materials.Exists(static each => each.Rarity > HighestUnwarnedRarity)) lines.Add("★4以上のカードが選択されています");
        if (materials.Exists(each => each.CardMstId == card.CardMstId)) lines.Add("同一のカード(限界突破可能)が含まれています");
        // The leading line break comes on top of the one from Join, which sets this line apart
        // from the others by an empty line.
        if (isUnchanged) lines.Add("\n強化してもステータスは変化しません");
        return lines.Count > 0 ? string.Join('\n', lines) : null;
    }

    protected override IEnumerator Present(List<CardModel> cards)
    {
        cardStatus.SetViewForMerge(baseCardModel);
        skillStatus.SetSkillView(baseCardModel);
        yield return PresentBase(cards);
        // Each picture loads on its own, so a slow one doesn't hold up the rest of the screen; the
        // slot captured by the callback puts it in the right place.
        foreach (var (slot, card) in materials.Index())
        {
            cardMergeMaterial.SetCardMaterialView(slot, card);
            cardMergeMaterial.InitializeMaterialCard(slot, card);
            Run(CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, sprite => cardMergeMaterial.SetMaterialCardImage(slot, sprite)));
        }
        cardMergeMaterial.SetMaterialCountValueText($"{materials.Count}");
        cardMergeMaterial.SetMoneyValueText("0");
        if (materials.Count > CardMergeMaterial.FirstPageMaxNum) cardMergeMaterial.UnLockScroll();
        else cardMergeMaterial.LockScroll();
        OfferRecommendation(cards);

        // With no materials no preview is asked for, and the price stays at the 0 set above.
        if (materials.Count > 0) yield return AskForPreview();
        StartTransitionInAnimation();
        if (!baseCardModel.IsMaxStatus()) Welcome(CommonVoiceConfig.CardMergeTransition);
        else OnShowOkPopup("全てのレベルが最大です", () => OnTransitionSceneStart(SceneType.CardBaseSelection), null);
    }

    /// <summary>After a failure the button asks anew: nothing is merged without a price.</summary>
    INubboAPI AskForPreview() => CardMergeApi.PreMerge(baseCardModel.CardDataId, MaterialIds, ShowPreview, errors =>
    {
        cardMergeMaterial.SetCardMergeButton(true);
        OnShowErrorPopup(errors);
    });

    void ShowPreview(CardPreMergeRes? answer)
    {
        // An answer without preview data changes nothing, so an earlier preview stays in force.
        if (answer?.preMergeData is not { } preview) return;
        cardPreMergeDataModel = CardPreMergeDataModelRepository.Instance.GetByRecord(preview);
        cardStatus.SetPreMergeView(cardPreMergeDataModel, baseCardModel);
        skillStatus.SetPreMergeView(cardPreMergeDataModel, baseCardModel);
        cardMergeMaterial.SetMoneyValueText(preview.costMoney.Grouped());
        cardMergeMaterial.SetCardMergeButton(answer.canMerge);
        if (!answer.canMerge) cardMergeMaterial.SetNoticeText(answer.errorMessage);
    }

    IEnumerator ShowResult(CardDataRecord card, CardMergeLogData log)
    {
        MixImageHolder picture = new(null);
        yield return PrepareEffect(CardAssetLoader.Instance.LoadCardLSprite(baseCardModel.CardMst, found => picture = found));
        cardMergeMaterial.MaterialListParticleStart(materials.Count, cardMergeMaterial.IsFirstPage());
        yield return Wait.Seconds(EffectDelay);
        // The medals before the merge are the present ones less those in the log, but not below
        // zero: 7 with 3 in the log gives 4, while 2 with 3 gives 0.
        mergeEffectCutinParts.Initialize(card, baseCardModel, picture, log.beforeLevel, log.afterLevel, log.beforeExpPercent,
            log.afterExpPercent, log.afterFrontSkillLevel, log.afterBackSkillLevel, log.afterAutoSkillLevel, log.afterQuestSkillLevel,
            Math.Max(SilverMedals - log.medalCount, 0), SilverMedals, MostSilverMedals, log.isMergeGreatSuccess, true, effectMask);
        // Emptied last, because the particles above still need the count.
        materials.Clear();
    }
}
