/*
 * Shows how many cards are chosen and how their strengths compare with the earlier ones. The base
 * class does the showing; a subclass sets CardLimit and then calls ShowCount and ShowStrengths.
 * The latter also writes its results into the PrevStatus it is handed, from which
 * DeckEditDonePopup reads them later.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.User;
using Engine;
using LumoCommon.View;
using static Duzoru.Config.TextColorConfig;
using static Duzoru.Controller.Deck.DeckCardSelectController;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.View.Deck;

/// <summary>Below the cards that a deck is chosen from: how many are, and their strengths beside those that the deck had.</summary>
public abstract class DeckSelectionStatusParts : Component
{
    [Authored] Text deckCardNumValueText = null!, prevAttackValueText = null!, prevDefenceValueText = null!;
    [Authored] DeckFigure attack = null!, defence = null!;

    /// <summary>0 for none.</summary>
    protected int CardLimit { get; set; }

    /// <summary>
    /// A limit of 40 admits 40 cards but not 41, while 0 or less admits any number.
    /// </summary>
    public bool IsEditableCardNum(int deckCardNum) => CardLimit < 1 || deckCardNum <= CardLimit;

    /// <summary>
    /// CardLimit must be set before this, as it decides the colour and is printed too.
    /// </summary>
    protected void ShowCount(int count) => deckCardNumValueText.Content =
        IsEditableCardNum(count) ? $"{count}/{CardLimit}" : $"<color={GetHtmlColor(TextColor.Pink)}>{count}</color>/{CardLimit}";

    /// <summary>The record keeps what was shown last, for the popup after saving.</summary>
    protected void ShowStrengths(PrevStatus status, (int Attack, int Defence) now, (int Attack, int Defence) before)
    {
        prevAttackValueText.Content = Number(before.Attack);
        prevDefenceValueText.Content = Number(before.Defence);
        (status.currentTotalAttack, status.currentTotalDefence) = now;
        // Show returns the direction it has drawn, so the record agrees with the arrow on screen.
        status.totalAttackStatus = attack.Show(now.Attack, before.Attack);
        status.totalDefenceStatus = defence.Show(now.Defence, before.Defence);
        // Power has no figure here and is only compared. Attack from 100 to 120 and defence from
        // 80 to 60 are Up and Down, but NoChange together.
        status.totalPowerStatus = DeckFigure.Compare(now.Attack + now.Defence, before.Attack + before.Defence);
    }
}

public sealed class SubDeckStatusDetailParts : DeckSelectionStatusParts
{
    [Authored, ForEach(typeof(QiraTeam))] ViewChanger teamIconViewChanger = null!;

    public bool IsEditable(DeckModel deck) => IsEditableCardNum(deck.DeckCardNum);
    /// <summary>
    /// Team 1 takes view 0, so 0 must not be passed: it would ask for view -1.
    /// </summary>
    public void SetTeam(QiraTeam qiraTeam) => teamIconViewChanger.Current = (int)qiraTeam - 1;

    public void Initialize(UserModel userModel, IReadOnlyCollection<CardModel> selectCardModelList, PrevSubDeckStatus prevSubDeckStatus)
    {
        CardLimit = userModel.MaxTeamSubDeckCardNum;
        ShowCount(selectCardModelList.Count);
        // The earlier values come from the record's team fields, which ShowStrengths doesn't
        // assign, so repeated calls compare with the same start.
        ShowStrengths(prevSubDeckStatus,
            DeckCards.Support(selectCardModelList), (prevSubDeckStatus.teamTotalAttack, prevSubDeckStatus.teamTotalDefence));
    }
}
