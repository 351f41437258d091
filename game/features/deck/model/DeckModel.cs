using Duzoru.Config;
using Duzoru.Data.Deck;
using Duzoru.Model.Card;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Deck;

/// <summary>A deck with the totals that the server has worked out. Setting one changes what is shown, not what is stored.</summary>
public sealed class DeckModel(DeckDataRecord deck)
{
    public int DeckDataId => deck.deckDataId;
    public string? DeckName => deck.deckName;

    public int TotalAttack { get => deck.totalAttack; set => deck.totalAttack = value; }
    public int MainTotalAttack { get => deck.mainTotalAttack; set => deck.mainTotalAttack = value; }
    public int SubTotalAttack { get => deck.subTotalAttack; set => deck.subTotalAttack = value; }
    public int TotalDefence { get => deck.totalDefence; set => deck.totalDefence = value; }
    public int MainTotalDefence { get => deck.mainTotalDefence; set => deck.mainTotalDefence = value; }
    public int SubTotalDefence { get => deck.subTotalDefence; set => deck.subTotalDefence = value; }

    /// <summary>Main deck and sub decks, without what rings add.</summary>
    public int TotalPower => deck.totalPower;

    public int SubToralPower => deck.subTotalAttack + deck.subTotalDefence;
    public int MainToralPower => TotalPower - SubToralPower;

    // of the main deck alone
    public int RoleType { get => deck.roleType; set => deck.roleType = value; }
    public int DeckCardNum { get => deck.deckCardNum; set => deck.deckCardNum = value; }
    public int FireCardNum { get => deck.fireCardNum; set => deck.fireCardNum = value; }
    public int WaterCardNum { get => deck.waterCardNum; set => deck.waterCardNum = value; }
    public int WindCardNum { get => deck.windCardNum; set => deck.windCardNum = value; }
    public int TotalDeckCost { get => deck.totalDeckCost; set => deck.totalDeckCost = value; }

    public bool IsRecommend => deck.isRecommend;

    /// <summary>The player has chosen it for guild battles.</summary>
    public bool IsGvg => deck.isGvg;

    /// <summary>The last quest was played with it.</summary>
    public bool IsQuest { get => deck.isQuest; set => deck.isQuest = value; }

    /// <summary>It fights for the guild now: a deck change in a running battle goes before the player's choice.</summary>
    public bool IsGvgCurrentSet =>
        Kvs.Instance.GetDataSync<GvgDeckValue>() is { deckDataId: not 0 and var changedTo } ? changedTo == DeckDataId : IsGvg;

    /// <summary>How many more points its main deck earns in a ranking event, in percent. Slots and cards must be stored.</summary>
    public int GetQuestPointBonus(int questEventMstId)
    {
        var sum = DeckDetailModelRepository.Instance.GetByDeckDataId(DeckDataId)
            .Where(static slot => !slot.IsSubDeck)
            .Sum(slot => CardModelRepository.Instance.GetByCardDataId(slot.CardDataId)?.GetQuestEventCardBonus(questEventMstId) ?? 0);
        return Math.Min(sum, LoadedConfig.QuestEventMaxBonus);
    }
}

public sealed class DeckModelFactory() : ModelFactory<DeckModelFactory, DeckDataRecord, DeckModel>(static row => new(row));
