using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Engine;

namespace Duzoru.Model.Card;

/// <summary>
/// A card as every screen sees it: the player's copy of it, if they have one, with the rows that describe it. It knows
/// what was stored when it was made; ask the repository again after anything has changed.
/// </summary>
public sealed partial class CardModel(CardMstRecord cardMstRecord, CardDataRecord? cardDataRecord)
{
    const string Nobody = "-";

    /// <summary>Cards that the player doesn't own have level 0, no strength and no date.</summary>
    static readonly CardDataRecord notOwned = new();

    readonly CardDataRecord data = cardDataRecord ?? notOwned;

    public CardMstRecord CardMst => cardMstRecord;
    public QiraMemberMstRecord? QiraMemberMst { get; init; }
    public QiraTeamMstRecord? QiraTeamMst { get; init; }
    public SeriesMstRecord? SeriesMst { get; init; }

    public int CardMstId => cardMstRecord.id;

    /// <summary>The same for all stages of a card: copies for breaking limits are told by it.</summary>
    public int CardUniqueId => cardMstRecord.uid;

    public int Rarity => cardMstRecord.rare;
    public int EvolutionLevel => cardMstRecord.evoLv;
    public CardType Type => (CardType)cardMstRecord.type;
    public CardDetailType DetailType => (CardDetailType)cardMstRecord.detail;
    public CardAttribute Attribute => (CardAttribute)cardMstRecord.atr;
    public CardRoleType RoleType => (CardRoleType)cardMstRecord.role;
    public int DeckCost => cardMstRecord.cost;
    public int DefaultSellPrice => cardMstRecord.sell;
    public int MedalCount => cardMstRecord.medal;
    public int VoiceCount => cardMstRecord.voice;
    public DateTime MstCreatedTime => cardMstRecord.create;

    public int CardDataId => data.cardDataId;
    public int Level => data.level;

    /// <summary>As far as the card can grow before its next limit break.</summary>
    public int MaxLevel => data.maxLevel;

    public int LimitBreakCount => data.limitBreakCount;
    public int Exp => data.exp;
    public int LevelupExp => data.levelupExp;
    public int CardExpPercent => data.cardExpPercent;
    public int Attack => data.attack;
    public int Defence => data.defence;
    public int TotalPower => data.attack + data.defence;
    public int SubDeckAttack => data.subDeckAttack;
    public int SubDeckDefence => data.subDeckDefence;
    public int SubDeckMaxAttack => data.subDeckMaxAttack;
    public int SubDeckMaxDefence => data.subDeckMaxDefence;

    /// <summary>Coins for each card that is merged into this one.</summary>
    public int BaseMergeCost => data.baseMergeCost;

    /// <summary>Coins for using this one to break a limit.</summary>
    public int BaseLimitBreakCost => data.baseLimitBreakCost;

    public DateTime DataCreatedTime => data.createdTime;

    /// <summary>Setting it changes what is shown; the server is told by <see cref="Net.Http.Card.CardApi.ProtectCard"/>.</summary>
    public bool IsProtect
    {
        get => data.isProtect;
        set { if (cardDataRecord != null) cardDataRecord.isProtect = value; }
    }

    public bool IsDeck => IsPlaced(data.isDeck);
    public bool IsLeaderCard => IsPlaced(data.isLeaderCard);
    public bool IsHomeCard => IsPlaced(data.isHomeCard);

    public int QiraMemberMstId => QiraMemberMst?.qiraMemberMstId ?? 0;
    public string QiraMemberName => QiraMemberMst?.name ?? Nobody;

    /// <summary>The row of the kana table that the member's name begins in.</summary>
    public string QiraMemberConsonantName => QiraMemberMst?.consonantName ?? Nobody;

    public string CardName => (QiraMemberMstId != 0 ? QiraMemberMst?.name : cardMstRecord.name) ?? "";
    public int TeamId => QiraTeamMst?.teamId ?? 0;
    public int SeriesMstId => SeriesMst?.seriesMstId ?? 0;
    public string SeriesName => SeriesMst?.name ?? "";

    bool IsPlaced(bool flag)
    {
        if (cardDataRecord == null) Log.Warning("cardModel.cardDataRecordがありません");
        return flag;
    }
}
