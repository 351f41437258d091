/*
 * Works out the deck's totals on the client for the cards chosen so far and shows them beside
 * those from the start of the scene. BeginStatus takes the starting totals once; after that each
 * Select runs CalcDeckStatus or CalcSubDeckStatus, which write into the loaded DeckModel and
 * refresh the view. The starting totals therefore have to be copied before the first calculation
 * overwrites them. subDeckTeamIdDic holds the sub decks of the teams and feeds both calculations.
 */
using Duzoru.Config.Job;
using Duzoru.EventHandler.Deck;
using Duzoru.Model.Card;
using Duzoru.Model.Deck;
using Duzoru.View.Common;
using Duzoru.View.Deck;
using Engine;

namespace Duzoru.Controller.Deck;

// The totals follow every tap, before the server has seen the deck.
public sealed partial class DeckCardSelectController : IDeckStatusViewEventHandler
{
    /// <summary>A deck's totals when the scene began, and how those of the choice compared with them last.</summary>
    public abstract class PrevStatus
    {
        public enum Status { NoChange = 0, Up = 1, Down = 2 }

        public int totalAttack, totalDefence, currentTotalAttack, currentTotalDefence;
        public Status totalPowerStatus, totalAttackStatus, totalDefenceStatus;
    }

    /// <summary>Its totals are those of the whole deck; the main deck's are compared.</summary>
    public sealed class PrevDeckStatus : PrevStatus
    {
        public int mainTotalAttack, mainTotalDefence;
    }

    /// <summary>Its totals are those of all sub decks; one team's are compared.</summary>
    public sealed class PrevSubDeckStatus : PrevStatus
    {
        public int teamTotalAttack, teamTotalDefence;
    }

    static readonly Popup<DeckStatusPopupView.InitData> StatusPopup = new(nameof(DeckStatusPopupView));

    [Authored] DeckStatusDetailParts deckStatusDetailParts = null!;
    [Authored] SubDeckStatusDetailParts subDeckStatusDetailParts = null!;

    /// <summary>
    /// Filled in Begin from the stored slots. While a sub deck is edited, the entry of its team is
    /// replaced by the current choice.
    /// </summary>
    Dictionary<QiraTeam, List<CardModel>> subDeckTeamIdDic = [];
    PrevDeckStatus prevDeckStatus = new();
    /// <summary>
    /// Stays null while a main deck is edited.
    /// </summary>
    PrevSubDeckStatus? prevSubDeckStatus;

    /// <summary>
    /// The highest sum wins, and a tie goes to the earlier case: attack, then recovery, then
    /// support. So 5, 5, 3 gives Attack, 2, 6, 6 gives Recovery, and three zeros give None.
    /// </summary>
    public static JobConfig.JobRoleType GetDeckRoleType(int totalAttackRolePt, int totalRecoveryRolePt, int totalSupportRolePt) =>
        Math.Max(totalAttackRolePt, Math.Max(totalRecoveryRolePt, totalSupportRolePt)) switch
        {
            < 1 => JobConfig.JobRoleType.None,
            var most when most == totalAttackRolePt => JobConfig.JobRoleType.Attack,
            var most when most == totalRecoveryRolePt => JobConfig.JobRoleType.Recovery,
            _ => JobConfig.JobRoleType.Support,
        };

    public void OnDeckStatusView(int deckDataId) => Open(StatusPopup, new(loaded.Deck, loaded.JobBonus,
        prevDeckStatus, prevSubDeckStatus, subDeckTeamIdDic, isMainDeck ? DeckType.MainDeck : DeckType.SubDeck));

    /// <summary>
    /// Copies the numbers instead of keeping the model, because CalcDeckStatus changes that same
    /// model later.
    /// </summary>
    public void SetPrevDeckStatus(DeckModel deck) => prevDeckStatus = new()
    {
        totalAttack = deck.TotalAttack,
        totalDefence = deck.TotalDefence,
        mainTotalAttack = deck.MainTotalAttack,
        mainTotalDefence = deck.MainTotalDefence,
    };

    /// <summary>
    /// Needs an entry for the edited team in subDecks. The base totals are those of the sub decks
    /// together, without the main deck.
    /// </summary>
    public void SetPrevSubDeckStatus(DeckModel deck, Dictionary<QiraTeam, List<CardModel>> subDecks)
    {
        prevSubDeckStatus = new() { totalAttack = deck.SubTotalAttack, totalDefence = deck.SubTotalDefence };
        (prevSubDeckStatus.teamTotalAttack, prevSubDeckStatus.teamTotalDefence) = DeckCards.Support(subDecks[initial.qiraTeam]);
    }

    /// <summary>
    /// Recomputes everything from the choice instead of adding or taking off one card, so it holds
    /// equally for a tap, a reset and a recommendation. An empty choice gives zeros for the main
    /// deck and the role None.
    /// </summary>
    public void CalcDeckStatus()
    {
        var (deck, cards) = (loaded.Deck, selectCardModelList);
        deck.MainTotalAttack = cards.Sum(static card => card.Attack);
        deck.MainTotalDefence = cards.Sum(static card => card.Defence);
        // a card that joins the main deck leaves its sub deck
        var chosen = cards.Select(static card => card.CardUniqueId).ToHashSet();
        // Compared by CardUniqueId, not by CardDataId, so another copy of a chosen card drops out
        // as well. With 7 chosen and sub decks holding 7 and 9, only 9 still gives support.
        var supporters = subDeckTeamIdDic.Values.SelectMany(static team => team).Where(card => !chosen.Contains(card.CardUniqueId));
        (deck.SubTotalAttack, deck.SubTotalDefence) = DeckCards.Support(supporters);
        deck.DeckCardNum = cards.Count;
        deck.TotalDeckCost = cards.Sum(static card => card.DeckCost);
        deck.FireCardNum = Of(CardAttribute.Fire);
        deck.WaterCardNum = Of(CardAttribute.Water);
        deck.WindCardNum = Of(CardAttribute.Wind);
        // Roles are weighed by rarity, not by the number of cards, and both kinds of support count
        // as one. Attack cards of rarity 5 and 3 make 8; a buff card of 4 and a debuff card of 5
        // make 9, so the deck's role is Support.
        deck.RoleType = (int)GetDeckRoleType(
            Stars(CardRoleType.Attack), Stars(CardRoleType.Recovery), Stars(CardRoleType.SupportBuff) + Stars(CardRoleType.SupportDebuff));
        // Has to follow the main and sub totals above, which it adds together.
        AddUp(deck);
        deckStatusDetailParts.Initialize(loaded.User, deck, loaded.JobBonus, prevDeckStatus);

        int Of(CardAttribute attribute) => cards.Count(card => card.Attribute == attribute);
        int Stars(CardRoleType role) => cards.Where(card => card.RoleType == role).Sum(static card => card.Rarity);
    }

    public void CalcSubDeckStatus()
    {
        // Select makes a new list each time, so the entry must be set again before the teams are
        // summed; otherwise the sum would use the earlier choice.
        subDeckTeamIdDic[initial.qiraTeam] = selectCardModelList;
        (loaded.Deck.SubTotalAttack, loaded.Deck.SubTotalDefence) = DeckCards.Support(subDeckTeamIdDic);
        AddUp(loaded.Deck);
        // BeginStatus has set prevSubDeckStatus by now, since both run for a sub deck alone.
        subDeckStatusDetailParts.Initialize(loaded.User, selectCardModelList, prevSubDeckStatus!);
    }

    /// <summary>
    /// Must run before the first Select, and after loaded and subDeckTeamIdDic are set.
    /// </summary>
    void BeginStatus()
    {
        deckStatusDetailParts.Node.Active = isMainDeck;
        subDeckStatusDetailParts.Node.Active = !isMainDeck;
        SetPrevDeckStatus(loaded.Deck);
        if (isMainDeck) return;
        SetPrevSubDeckStatus(loaded.Deck, subDeckTeamIdDic);
        subDeckStatusDetailParts.SetTeam(initial.qiraTeam);
    }

    /// <summary>
    /// In a sub deck the main totals stay as they were loaded, so the whole deck's total moves just
    /// by the change in support.
    /// </summary>
    static void AddUp(DeckModel deck)
    {
        deck.TotalAttack = deck.MainTotalAttack + deck.SubTotalAttack;
        deck.TotalDefence = deck.MainTotalDefence + deck.SubTotalDefence;
    }
}
