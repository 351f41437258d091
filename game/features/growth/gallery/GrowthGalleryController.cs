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
using LumoCommon.Core.Local;

namespace Duzoru.Controller.Common;

/// <summary>Plays the cut-ins of growth with the player's best card, and shows the parts that no screen has.</summary>
public sealed class GrowthGalleryController : BaseController, ICardMergeTouchScreenEventHandler
{
    const int MostMedals = 9999;

    static readonly int[] sampleItems = [31, 32, 33, 34, 35];

    [Authored] MergeEffectCutinParts mergeCutin = null!;
    [Authored] LimitBreakEffectCutinParts limitBreakCutin = null!;
    [Authored] EvolutionEffectCutinParts evolutionCutin = null!;
    [Authored] Node stage = null!, mask = null!;
    [Authored] CardList cardList = null!;
    [Authored] LimitBreakCardStatus status = null!;
    [Authored] JobBonusDetailParts bonus = null!;

    readonly List<Sprite?> items = [];
    CardModel card = null!;
    MixImageHolder picture = new(null);
    Node? playing;

    /// <param name="levels">More than three make a great success.</param>
    public void PlayMerge(int levels)
    {
        var level = Math.Min(card.Level + levels, card.MaxLevel);
        var after = Rdb.Instance.GetDataSync<CardDataRecord>(row => row.cardDataId == card.CardDataId)[0];
        (after.frontSkillLevel, after.questSkillLevel) = (card.FrontSkillLevel + 2, card.QuestSkillLevel + 1);
        Stage(mergeCutin).Initialize(after, card, picture, card.Level, level, card.CardExpPercent, 40, after.frontSkillLevel,
            after.backSkillLevel, after.autoSkillLevel, after.questSkillLevel, 120, 135, MostMedals, levels > 3, true, mask);
    }

    public void PlayLimitBreak() =>
        Run(Stage(limitBreakCutin).Initialize(card, picture, 2, card.MaxLevel + 10, 22, 22, 22, 22, MostMedals, 120, 135, mask));

    public void PlayEvolution(int cardMstId) => Run(Evolve(CardModelRepository.Instance.GetCardModel(cardMstId)!));

    public void OnExecute(bool isLvMax) => playing?.Destroy();

    // the last taps of the other two cut-ins
    public override void OnShowPopup(string pagePopupName, Action? action)
    {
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
        List<CardModel> cards = [];
        yield return CardModelRepository.Instance.GetAllFromCacheOrDownload(found => cards = found, OnShowErrorPopup, isBlock: true);
        if (cards.MaxBy(static each => each.TotalPower) is not { } best) yield break;
        card = best;
        yield return CardAssetLoader.Instance.LoadCardLSprite(card.CardMst, found => picture = found);
        foreach (var id in sampleItems) yield return ItemAssetLoader.Instance.LoadItemSSprite(id, items.Add);
        cardList.SetCardList(cards[^4..]);
        cardList.UpdateSelectCardView([cards[^1].CardDataId, cards[^3].CardDataId]);
        bonus.SetJobLevelUpBonusValueText("HPアップ", 1200);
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
        var after = picture;
        yield return evolved.Rarity >= Labels.HighRarity
            ? CardAssetLoader.Instance.LoadCardSimpleLSprite(evolved.CardMst, found => after = found)
            : CardAssetLoader.Instance.LoadCardLSprite(evolved.CardMst, found => after = found);
        Stage(evolutionCutin).Initialize(evolved, picture, after, items, mask);
    }

    /// <summary>A cut-in plays once, so each time takes a new one.</summary>
    T Stage<T>(T template) where T : Component => (playing = template.Node.Copy(stage)).Get<T>()!;
}
