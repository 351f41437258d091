/*
 * Previews, confirms and carries out a limit break, in which the chosen material cards raise the
 * base card's count. Present fills the screen and, when there are materials, asks the server for a
 * preview; ShowPreview shows the outcome and keeps the price in costMoney.
 * OnLimitBreakSelectComplete needs that price before it can open the confirmation.
 * OnLimitBreakExecute then sends the change, and ShowResult plays the cut-in from the log in the
 * answer.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.Data.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Net.Http.Card;
using Duzoru.Util;
using Duzoru.View.Card;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;

namespace Duzoru.Controller.Common;

/// <summary>Shows how far the chosen materials would raise the base card's limits, and breaks them.</summary>
public sealed class LimitBreakController : MaterialGrowthController, ICardLimitBreakEventHandler
{
    public sealed record InitialData(IReadOnlyList<int> cardDataIdList, bool isFromCardMenu)
        : CardGrowthInitialData(cardDataIdList, isFromCardMenu);

    static readonly Popup<CardConfirmMinPopupViewData> Confirmation = new("CardConfirmMinPopup");

    [Authored] LimitBreakMaterial limitBreakMaterial = null!;
    [Authored] LimitBreakEffectCutinParts limitBreakEffectCutinParts = null!;

    /// <summary>
    /// Null until ShowPreview has received a price, which is how OnLimitBreakSelectComplete tells
    /// whether there is anything to confirm yet.
    /// </summary>
    int? costMoney;

    protected override int StoredBaseId => Kvs.Instance.GetDataSync<CardLimitBreakBaseValue>()?.cardDataId ?? 0;
    protected override CardMaterialSelectionController.PageType MaterialPage => CardMaterialSelectionController.PageType.LimitBreak;

    protected override CardBaseSelectionController.InitialData BaseSelection =>
        new(CardBaseSelectionController.PageType.LimitBreak, isAfterEvolution: false, isAfterLimitBreak: true, isFromCardMenu: false);

    public void OnLimitBreakSelectComplete()
    {
        if (costMoney is not { } cost)
        {
            AskForPreview();
            return;
        }
        var (money, warning) = (userModel.Money, Warning(baseCardModel, materials));
        // The popup gets the money before and after: with 5,000 in hand and a cost of 1,200 it
        // shows 5,000 and 3,800.
        Open(Confirmation, new(CardConfirmMinPopupViewData.PageType.LimitBreak, money, money - cost, 0, 0, materials.Count, warning));
        // Has to follow Open, because it looks for the card list in the popup that is open now.
        FillConfirmation();
    }

    public void OnLimitBreakExecute()
    {
        // Read before the request goes out, so that the cut-in counts up from the old balance
        // whatever the answer does to the stored items.
        var medalsBefore = SilverMedals;
        Send(() => CardApi.LimitBreak(baseCardModel.CardDataId, MaterialIds, answer =>
        {
            // A success without a log has nothing to show and is handled as a refusal, as is a
            // null answer, whose message is then null too.
            if (answer is { success: true, logData: { } log }) Run(ShowResult(log, medalsBefore));
            else OnChangeRefused(answer?.message);
        }, OnChangeFailed));
    }

    /// <summary>Each line begins with a ※, of which the popup writes the first.</summary>
    internal static string? Warning(CardModel card, List<CardModel> materials)
    {
        List<string> lines = [];
        if (materials.Exists(static each => each.EvolutionLevel > 0)) lines.Add("進化済みのカードが含まれています");
        // Each material counts once for itself and once for each limit break of its own. A base at
        // 2 with materials at 0 and 1 comes to 2 + 1 + 2 = 5, which is over a maximum of 4 and
        // adds the warning; reaching exactly 4 does not.
        if (card.LimitBreakCount + materials.Sum(static each => each.LimitBreakCount + 1) > CardModel.LimitBreakMaxCount)
            lines.Add("限界突破上限を超えるカードを選択しています\n※限界突破は最大4回分のみ反映されます");
        return lines.Count > 0 ? string.Join("\n※", lines) : null;
    }

    protected override bool CanGrow(CardModel card) => card.LimitBreakCount < CardModel.LimitBreakMaxCount;

    protected override IEnumerator Present(List<CardModel> cards)
    {
        cardStatus.SetViewForLimitBreak(baseCardModel);
        skillStatus.SetLimitBreakView(baseCardModel);
        // PresentBase fills materials, so the slots, the count and the preview request below must
        // stay after it.
        yield return PresentBase(cards);
        limitBreakMaterial.Initialize(baseCardModel.LimitBreakCount);
        limitBreakMaterial.SetHint(CardMstModelRepository.Instance.GetLimitBreakMaterial(baseCardModel.FirstRarity)?.Name);
        // Each picture loads in a coroutine of its own, so a slow one doesn't hold up the other
        // slots or the preview.
        foreach (var (slot, card) in materials.Index())
            Run(CardAssetLoader.Instance.LoadCardSSprite(card.CardMst, limitBreakMaterial.SetMaterialCard(slot, card)!.SetCardImage));
        limitBreakMaterial.SetMaterialCountValueText($"{materials.Count}");
        limitBreakMaterial.SetMoneyValueText("0", true);

        if (materials.Count > 0) AskForPreview();
        Welcome(CommonVoiceConfig.LimitBreakTransition);
        StartTransitionInAnimation();
    }

    /// <summary>After a failure the button asks anew: no limit is broken without a price.</summary>
    void AskForPreview() => CardApi.PreLimitBreak(baseCardModel.CardDataId, MaterialIds, ShowPreview, errors =>
    {
        limitBreakMaterial.SetLimitBreakButton(true);
        OnShowErrorPopup(errors);
    });

    void ShowPreview(CardPreLimitBreakRes? answer)
    {
        // The answer can arrive after the player has left the screen, when the views below are no
        // longer there to be written to.
        if (answer == null || !this.IsAlive()) return;
        var preview = CardPreLimitBreakDataModelRepository.Instance.GetByRecord(answer.preLimitBreakLogData);
        costMoney = preview.CostMoney;
        cardStatus.SetPreLimitBreakView(preview, baseCardModel);
        skillStatus.SetPreLimitBreakView(preview, baseCardModel);
        limitBreakMaterial.SetMoneyValueText(preview.CostMoney.Grouped(), answer.canLimitBreak);
        limitBreakMaterial.SetLimitBreakButton(answer.canLimitBreak);
        if (!answer.canLimitBreak) limitBreakMaterial.SetNoticeText(answer.errorMessage);
    }

    IEnumerator ShowResult(CardLimitBreakLogData log, int medalsBefore)
    {
        // Starts as an empty holder, so the cut-in receives an object even if the loader never
        // calls back.
        MixImageHolder picture = new(null);
        yield return PrepareEffect(CardAssetLoader.Instance.LoadCardLSprite(baseCardModel.CardMst, found => picture = found));
        limitBreakMaterial.MaterialListParticleStart(materials.Count);
        yield return Wait.Seconds(EffectDelay);
        // The medals at the end are worked out from the log and not read again from the items: 120
        // before and 15 gained run from 120 to 135.
        yield return limitBreakEffectCutinParts.Initialize(baseCardModel, picture, log.afterLimitBreakCount, log.afterMaxLevel,
            log.afterFrontSkillMaxLevel, log.afterBackSkillMaxLevel, log.afterAutoSkillMaxLevel, log.afterQuestSkillMaxLevel,
            MostSilverMedals, medalsBefore, medalsBefore + log.medalCount, effectMask);
    }
}
