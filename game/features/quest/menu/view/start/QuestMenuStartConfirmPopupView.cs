/*
 * Fills the confirmation for one stage and keeps it in step with the deck in front. Show writes
 * what depends on the stage alone, BuildDecks copies a page for each deck, and ChooseDeck judges
 * the one at Decks.HIndex. ChooseDeck runs again after each arrow and each drag, and updates the
 * deck id in bridgeData, the id on the start button, and the lines of terms and advice together.
 * Unmet terms lock the start button, whereas unmet advice only changes a picture.
 */
using System.Numerics;
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.QuestMenu;
using Duzoru.Model.Card;
using Duzoru.Model.QuestOutBattle;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;
using static Duzoru.Controller.QuestMenu.QuestMenuStageSelectController;

namespace Duzoru.View.QuestMenu;

/// <summary>The last step before a battle: what the stage gives, which deck goes, and whether that may enter.</summary>
public sealed class QuestMenuStartConfirmPopupView : PopupView, IReads<QuestMenuStartConfirmPopupData>
{
    /// <summary>
    /// Names the pages by their index from 0, in three digits: 000QuestMenuDeckPanelParts, then 001
    /// and so on.
    /// </summary>
    const string DeckPartsNameFormat = "{0:d3}QuestMenuDeckPanelParts";

    /// <summary>
    /// The caller's own object, not a copy: the deck chosen here is written into it for the caller
    /// to read.
    /// </summary>
    QuestMenuStartConfirmPopupData bridgeData = null!;
    StageSelectButtonInfo stageSelectInfo = null!;

    /// <summary>Drawn with the line of terms or advice; it is shorter without.</summary>
    [Authored] Node window = null!;

    [Authored] Text worldNameText = null!;
    [Authored] Text descriptionText = null!;
    [Authored] CampaignParts campaignImageParts = null!;
    [Authored] StageRewardsParts rewards = null!;

    [Authored] ScrollSnapSelector deckSelectorScrollViewSnapSelector = null!;
    [Authored] ScrollSnapPager deckPager = null!;

    /// <summary>A page of the pager, with a <see cref="DeckQuestParts"/> somewhere on it.</summary>
    [Authored] Node deckPage = null!;

    [Authored] QuestMenuJoinQuestRestrictionsInfoParts conditionParts = null!;
    [Authored] Image conditionValueImage = null!;

    /// <summary>Met, and not met.</summary>
    [Authored] Sprite[] conditionSprite = [];

    /// <summary>In the place of the terms, where there are none: the power that a deck should have.</summary>
    [Authored] QuestMenuJoinQuestRestrictionsInfoParts adviceParts = null!;
    [Authored] Image adviceImage = null!;

    /// <summary>For a deck that has it, and for one that hasn't.</summary>
    [Authored] Sprite[] adviceSprite = [];

    [Authored] QuestMenuQuestStartPopupButton acceptButton = null!;

    public Node AcceptButton => acceptButton.Node;

    ScrollSnapSelector Decks => deckSelectorScrollViewSnapSelector;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Needs a stage whose data exists. Otherwise it returns before anything is changed, and
        // the popup stays closed.
        if (data is not QuestMenuStartConfirmPopupData { StageSelectInfo: { IsExistData: true } info } given) return;
        (bridgeData, stageSelectInfo) = (given, info);
        base.Show(container, data, action);
        worldNameText.Content = info.stageMstData.Name;
        descriptionText.SetLine(info.stageMstData.Description);
        campaignImageParts.Show(info.campaign);
        // The description gives way to the campaign. This reads the state that the campaign's Show
        // has just left, so it has to come after it.
        descriptionText.Node.Active = !campaignImageParts.Node.Active;
        rewards.Show(info);
        conditionParts.Node.Active = StageTerms.AsksAnything(info.inPossibleStage);
        // Terms go before advice, and advice needs a power limit above 0, so at most one of the
        // two lines is seen.
        adviceParts.Node.Active = !conditionParts.Node.Active && info.stageMstData.LimitTotalPower > 0;
        var hasLine = conditionParts.Node.Active || adviceParts.Node.Active;
        // With neither line, the window loses exactly the height of the line of terms.
        if (!hasLine) window.Area!.SizeDelta -= Vector2.UnitY * conditionParts.Node.Area!.Size.Y;
        // A stage without unitStageListData starts a new battle; with it, the player joins one.
        // The deck is left unset here and filled in by ChooseDeck, so this has to run first or it
        // would wipe the choice.
        acceptButton.SetData(info.unitStageListData == null ? QuestStartType.CreateBattle : QuestStartType.JoinBattle,
            info.stageMstData.QuestStageMstId, info.battleNum, info.questDataId, QuestMenuConfig.UnSelectNum);
        BuildDecks();
        ChooseDeck();
    }

    /// <summary>For the arrows beside the decks.</summary>
    public void Turn(int by)
    {
        // A positive number goes forward, and anything else, 0 included, goes back. ChooseDeck is
        // called by hand because BuildDecks hooks it only to the end of a drag.
        if (by > 0) deckPager.Next();
        else deckPager.Prev();
        ChooseDeck();
    }

    void BuildDecks()
    {
        var (info, favorites) = (stageSelectInfo, bridgeData.GetFavoriteQiraMemberCounts());
        // Without an open event this is null, and the list of bonus series stays empty.
        var running = QuestEventMstModelRepository.Instance.GetOpenEvent()?.QuestEventMstId;
        var series = running is { } id
            ? RankingQuestEventCardBonusMstModelRepository.Instance.GetQuestEventCardSeriesBonusMstIdList(id) : [];
        foreach (var (index, deck) in info.deckModelList.Index())
        {
            // Pages are added in the order of deckModelList, so that a page's index is also its
            // deck's. ChooseDeck relies on this when it looks up Decks.HIndex. The number given to
            // the panel starts from 1.
            var page = deckPage.Copy(Decks.Content);
            page.Name = DeckPartsNameFormat.Filled(index);
            var panel = page.FindDown<DeckQuestParts>()!;
            panel.SetView(index + 1, deck, info.userModel!, info.jobBonusModel);
            panel.SetQuestView(favorites.ElementAtOrDefault(index), info.questEventMstId, series, running == info.questEventMstId,
                info.inPossibleStage?.termsType2 ?? 0);
        }
        Decks.HorizontalPages = info.deckModelList.Count;
        Decks.UpdateParPage();
        // Opens on the first deck marked for quests. Where there is none, FindIndex gives -1,
        // which is raised to the first page.
        Decks.SetHorizontalIndex(Math.Max(info.deckModelList.FindIndex(static deck => deck.IsQuest), 0));
        Decks.onDragEndDelegate += ChooseDeck;
        QuestMenuBaseController.PlayFlickOn(Decks);
    }

    void ChooseDeck()
    {
        // An index without a deck gives null, and the id then falls back to UnSelectNum for both
        // the data and the button.
        var deck = stageSelectInfo.deckModelList.ElementAtOrDefault(Decks.HIndex);
        bridgeData.SetUseDeckID(deck?.DeckDataId ?? QuestMenuConfig.UnSelectNum);
        acceptButton.SetUseDeckId(bridgeData.UseDeckId);

        var bonus = stageSelectInfo.jobBonusModel is { } rings ? rings.AttackBonus + rings.DefenceBonus : 0;
        // The job bonus counts towards the deck's power: 12000 with an attack bonus of 300 and a
        // defence bonus of 200 is judged as 12500. Without a deck the power is null, not the bonus
        // alone.
        var (level, power) = (stageSelectInfo.userModel?.Level ?? 0, deck?.TotalPower + bonus);
        var (text, isMet) = StageTerms.Judge(stageSelectInfo.inPossibleStage, level, power);
        conditionParts.SetData(text);
        conditionValueImage.Sprite = conditionSprite[isMet ? 0 : 1];
        acceptButton.Get<Button>()!.Interactable = isMet;

        // The advice goes through the same judgement as real terms, with the stage's power limit
        // put in as termsType2. Its result never touches the start button.
        var advice = StageTerms.Judge(new() { termsType2 = stageSelectInfo.stageMstData.LimitTotalPower }, level, power);
        adviceParts.SetData(advice.Text);
        adviceImage.Sprite = adviceSprite[advice.IsMet ? 0 : 1];
    }
}
