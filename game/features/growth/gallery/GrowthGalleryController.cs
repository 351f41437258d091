/*
 * Plays the merge, limit break and evolution cut-ins with sample data and fills the list, sale,
 * bonus and status parts with sample values. Begin loads the card, its picture and the item
 * sprites, and the Play methods need them, so it has to finish first. Stage copies a cut-in
 * template below the stage and remembers the copy in playing, until a closing event destroys it.
 * Selections in the card list all pass through ShowChoice, which keeps list and sale figures in
 * step.
 */
using System.Collections;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Item;
using Duzoru.Data.Card;
using Duzoru.EventHandler.Card;
using Duzoru.Model.Card;
using Duzoru.Util;
using Duzoru.View.Card;
using Duzoru.View.Evolution;
using Duzoru.View.Job;
using Engine;

namespace Duzoru.Controller.Common;

/// <summary>Plays the cut-ins of growth with sample cards, and shows the parts that no screen has.</summary>
public sealed class GrowthGalleryController : BaseController, ICardMergeTouchScreenEventHandler, ICardMergeSelectMaterialEventHandler
{
    const int MostMedals = 9999, SampleCard = 3191, HighestLevel = 80, HighestSkillLevel = 24, SalePrice = 100;

    static readonly int[] sampleItems = [31, 32, 33, 34, 35];

    [Authored] MergeEffectCutinParts mergeCutin = null!;
    [Authored] LimitBreakEffectCutinParts limitBreakCutin = null!;
    [Authored] EvolutionEffectCutinParts evolutionCutin = null!;
    [Authored] Node stage = null!, mask = null!;
    [Authored] CardList cardList = null!;
    [Authored] CardSaleMaterial sale = null!;
    [Authored] LimitBreakCardStatus status = null!;
    [Authored] JobBonusDetailParts bonus = null!;

    readonly List<Sprite?> items = [];
    /// <summary>
    /// Replaced by a new list at each selection and not changed in place; ShowChoice is where that
    /// happens.
    /// </summary>
    List<int> chosen = [];
    /// <summary>
    /// Set by Begin; the cut-ins read it without a check, so none may be played earlier.
    /// </summary>
    CardModel card = null!;
    MixImageHolder picture = new(null);
    Node? playing;

    /// <param name="levels">More than three make a great success.</param>
    public void PlayMerge(int levels)
    {
        // From level 1, 5 levels lead to level 6 and skill level 1 + 5 / 2 = 3, since integer
        // division drops the half. 100 levels stop at the caps of 80 and 24.
        var after = Sample(Math.Min(card.Level + levels, HighestLevel), skillLevel: Math.Min(1 + levels / 2, HighestSkillLevel));
        Stage(mergeCutin).Initialize(after, card, picture, card.Level, after.level, card.CardExpPercent, after.cardExpPercent,
            after.frontSkillLevel, after.backSkillLevel, after.autoSkillLevel, after.questSkillLevel, 120, 135, MostMedals,
            isMergeGreatSuccess: levels > 3, isMergeEffect: true, mask);
    }

    /// <summary>
    /// The arguments stand in the same order as in LimitBreakController.ShowResult: the new count,
    /// the new highest level, the highest levels of the four skills, then the most medals and those
    /// before and after.
    /// </summary>
    public void PlayLimitBreak() =>
        Run(Stage(limitBreakCutin).Initialize(card, picture, 2, card.MaxLevel + 10, 26, 26, 26, 26, MostMedals, 120, 135, mask));

    /// <summary>
    /// Expects an id for which the repository has a card.
    /// </summary>
    public void PlayEvolution(int cardMstId) => Run(Evolve(CardModelRepository.Instance.GetCardModel(cardMstId)!));

    public void OnSelect(int cardDataId) => ShowChoice([.. chosen, cardDataId]);
    public void OnUnSelect(int cardDataId) => ShowChoice([.. chosen.Where(id => id != cardDataId)]);
    public void OnReset() => ShowChoice([]);

    /// <summary>
    /// Closes the cut-in whatever isLvMax says; before the first one has played there is nothing to
    /// destroy.
    /// </summary>
    public void OnExecute(bool isLvMax) => playing?.Destroy();

    // the last taps of the other two cut-ins
    public override void OnShowPopup(string pagePopupName, Action? action)
    {
        // While a cut-in is on stage the event only removes it, and neither the name nor the
        // action is used. Once it is gone, popups open as on other screens; OnTransitionSceneStart
        // follows the same rule.
        if (playing.IsAlive()) playing.Destroy();
        else base.OnShowPopup(pagePopupName, action);
    }

    public override void OnTransitionSceneStart(string sceneName)
    {
        if (playing.IsAlive()) playing.Destroy();
        else base.OnTransitionSceneStart(sceneName);
    }

    protected override void OnStarted() => Run(Begin());

    IEnumerator Begin()
    {
        // Stays empty if the download fails, which ends the method below, before anything needs a
        // sample card.
        List<CardModel> cards = [];
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, OnShowErrorPopup, isBlock: true);
        if (cards.Count == 0) yield break;
        card = CardModelRepository.Instance.GetCardModel(Sample(level: 1, skillLevel: 1))!;
        yield return CardAssetLoader.Instance.LoadCardLSprite(card.CardMst, found => picture = found);
        // Loaded one after another, so that items keeps the order of sampleItems.
        foreach (var id in sampleItems) yield return ItemAssetLoader.Instance.LoadItemSSprite(id, items.Add);
        cardList.SetCardList(cards[^4..]);
        sale.SetGoldValueText("10,000");
        sale.SetMedalValueText("120");
        // Both are among the four cards just listed: of ten cards, the list shows those at index 6
        // to 9, and 9 and 7 start out chosen.
        ShowChoice([cards[^1].CardDataId, cards[^3].CardDataId]);
        bonus.SetJobLevelUpBonusValueText("HPアップ", 1200);
        ShowStatus();
    }

    static CardDataRecord Sample(int level, int skillLevel) => new()
    {
        cardMstId = SampleCard, level = level, maxLevel = HighestLevel, cardExpPercent = 40,
        frontSkillLevel = skillLevel, backSkillLevel = skillLevel, autoSkillLevel = skillLevel, questSkillLevel = skillLevel,
        frontSkillMaxLevel = HighestSkillLevel, backSkillMaxLevel = HighestSkillLevel,
        autoSkillMaxLevel = HighestSkillLevel, questSkillMaxLevel = HighestSkillLevel,
    };

    void ShowChoice(List<int> cardDataIds)
    {
        // Sets chosen within the call, because the lines below work from its count: two cards give
        // 200 gold and 2 medals, and an empty choice turns the sale button off.
        cardList.UpdateSelectCardView(chosen = cardDataIds);
        sale.SetSelectCountValueText(chosen.Count);
        sale.SetGetGoldValueText((SalePrice * chosen.Count).Grouped());
        sale.SetGetMedalValueText(chosen.Count.Grouped());
        sale.SetCardSaleButton(chosen.Count > 0);
    }

    void ShowStatus()
    {
        status.SetCardNameValueText(card.CardName);
        status.SetShortNameValueText(card.SeriesName);
        status.SetBeforeLevelValueText("25");
        status.SetBeforeLevelMaxlValueText("35");
        status.SetAfterLevelValueText("25");
        status.SetAfterLevelMaxlValueText("45");
        status.SetBeforeExpPercentGaugeBar(50, 200);
        status.SetAfterExpPercentGaugeBar(120, 200);
        status.SetlimitBreakIcon(1, 3);
    }

    IEnumerator Evolve(CardModel evolved)
    {
        // Starts as the old picture, so there is something to show if the loader doesn't call
        // back.
        var after = picture;
        yield return evolved.Rarity >= Labels.HighRarity
            ? CardAssetLoader.Instance.LoadCardSimpleLSprite(evolved.CardMst, found => after = found)
            : CardAssetLoader.Instance.LoadCardLSprite(evolved.CardMst, found => after = found);
        // Staged only after loading, so that no copy stands on the stage without its pictures.
        Stage(evolutionCutin).Initialize(evolved, picture, after, items, mask);
    }

    /// <summary>A cut-in plays once, so each time takes a new one.</summary>
    T Stage<T>(T template) where T : Component => (playing = template.Node.Copy(stage)).Get<T>()!;
}
