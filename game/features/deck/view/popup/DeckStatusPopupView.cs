/*
 * Splits a deck's power into main, sub and ring parts and sets them beside their earlier values.
 * Show computes everything from the InitData, fills the figures and only then calls the base
 * popup. DeckFigure derives the arrows from the pairs of values it is given.
 */
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Controller.Deck.DeckCardSelectController;

namespace Duzoru.View.Deck;

/// <summary>What a deck's power is made of. It reads only what it is handed, so the deck may be anybody's.</summary>
public sealed class DeckStatusPopupView : PopupView
{
    /// <summary>All but the first two come only from the scene in which the deck is being changed.</summary>
    public sealed record InitData(DeckModel? deckModel, JobBonusModel? jobBonusModel, PrevDeckStatus? prevDeckStatus = null,
        PrevSubDeckStatus? prevSubDeckStatus = null, Dictionary<QiraTeam, List<CardModel>>? subDeckTeamIdDic = null,
        DeckType deckType = DeckType.MainDeck);

    [Authored] DeckFigure totalPower = null!, mainAttack = null!, mainDefence = null!, subAttack = null!, subDefence = null!;
    [Authored] DeckFigure attackBonus = null!, defenceBonus = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData shown) return;
        // A missing deck is replaced by the repository's initial one, so the lines below need no
        // null checks for it.
        var deck = shown.deckModel ?? DeckModelRepository.Instance.GetInitData();
        var (bonus, before) = (shown.jobBonusModel, shown.prevDeckStatus);
        var power = deck.TotalAttack + deck.TotalDefence;
        // The bonus is on both sides, so it raises the number without moving the arrow: power
        // 1000, earlier 900 and bonus 50 show 1050 against 950. Without a record the earlier sum
        // is null and power takes its place, which gives no arrow.
        totalPower.Show(power + bonus.Power(), (before?.totalAttack + before?.totalDefence ?? power) + bonus.Power());
        mainAttack.Show(deck.MainTotalAttack, before?.mainTotalAttack ?? deck.MainTotalAttack);
        mainDefence.Show(deck.MainTotalDefence, before?.mainTotalDefence ?? deck.MainTotalDefence);
        attackBonus.Show(bonus?.AttackBonus ?? 0);
        defenceBonus.Show(bonus?.DefenceBonus ?? 0);

        var isSubDeck = shown.deckType != DeckType.MainDeck;
        // The teams' cards count only if a deck was handed in as well; otherwise the deck's own
        // sub totals are used.
        var (attack, defence) = isSubDeck && shown is { deckModel: not null, subDeckTeamIdDic: { } teams }
            ? DeckCards.Support(teams)
            : (deck.SubTotalAttack, deck.SubTotalDefence);
        // For a sub deck a missing record counts as 0, so any positive value shows as risen. For a
        // main deck the value meets itself and has no arrow.
        subAttack.Show(attack, isSubDeck ? shown.prevSubDeckStatus?.totalAttack ?? 0 : attack);
        subDefence.Show(defence, isSubDeck ? shown.prevSubDeckStatus?.totalDefence ?? 0 : defence);
        base.Show(container, data, action);
    }
}
