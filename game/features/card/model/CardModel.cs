using Duzoru.Data.Card;
using Duzoru.Data.Mst;
using Engine;

namespace Duzoru.Model.Card;

/// <summary>
/// A card as every screen sees it: the player's copy of it, if they have one, with the rows that describe it. It knows
/// what was stored when it was made; ask the repository again after anything has changed.
/// </summary>
public sealed partial class CardModel(
    CardDataRecord? cardDataRecord, CardMstRecord? cardMstRecord,
    QiraMemberMstRecord? qiraMemberMstRecord = null, QiraTeamMstRecord? qiraTeamMstRecord = null, SeriesMstRecord? seriesMstRecord = null,
    SkillMstRecord? frontSkillMstRecord = null, SkillMstRecord? backSkillMstRecord = null,
    SkillMstRecord? autoSkillMstRecord = null, SkillMstRecord? questSkillMstRecord = null)
{
    const string Nobody = "-";

    /// <summary>Cards that the player doesn't own have level 0, no strength and no date.</summary>
    readonly CardDataRecord data = cardDataRecord ?? new();

    /// <summary>An empty row for a card that the game doesn't know.</summary>
    public CardMstRecord CardMst { get; } = cardMstRecord ?? new();

    public QiraMemberMstRecord? QiraMemberMst => qiraMemberMstRecord;
    public SeriesMstRecord? SeriesMst => seriesMstRecord;

    public int CardMstId => CardMst.id;

    /// <summary>The same for all stages of a card: copies for breaking limits are told by it.</summary>
    public int CardUniqueId => CardMst.uid;

    public int Rarity => CardMst.rare;
    public int EvolutionLevel => CardMst.evoLv;
    public CardType Type => (CardType)CardMst.type;
    public CardDetailType DetailType => (CardDetailType)CardMst.detail;
    public CardAttribute Attribute => (CardAttribute)CardMst.atr;
    public CardRoleType RoleType => (CardRoleType)CardMst.role;
    public int MaxAttack => CardMst.maxAtk;
    public int MaxDefence => CardMst.maxDef;
    public int AddAttackValue => CardMst.addAtk;
    public int AddDefenceValue => CardMst.addDef;
    public string? CardResourceName => CardMst.img;
    public string? CardAssetBundleName => CardMst.asset;
    public int DeckCost => CardMst.cost;
    public int DefaultSellPrice => CardMst.sell;
    public int MedalCount => CardMst.medal;
    public int VoiceCount => CardMst.voice;
    public DateTime MstCreatedTime => CardMst.create;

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

    /// <summary>Gold for each card that is merged into this one.</summary>
    public int BaseMergeCost => data.baseMergeCost;

    /// <summary>Gold for each card that breaks one of its limits.</summary>
    public int BaseLimitBreakCost => data.baseLimitBreakCost;

    public DateTime DataCreatedTime => data.createdTime;

    /// <summary>Setting it changes what is shown; the server is told by <see cref="Net.Http.Card.CardApi.ProtectCard"/>.</summary>
    public bool IsProtect
    {
        get => data.isProtect;
        set { if (cardDataRecord != null) cardDataRecord.isProtect = value; }
    }

    public bool IsDeck() => IsPlaced(data.isDeck);
    public bool IsLeaderCard() => IsPlaced(data.isLeaderCard);
    public bool IsHomeCard() => IsPlaced(data.isHomeCard);

    public int QiraMemberMstId => QiraMemberMst?.qiraMemberMstId ?? 0;
    public string QiraMemberName => QiraMemberMst?.name ?? Nobody;

    /// <summary>The row of the kana table that the member's name begins in.</summary>
    public string QiraMemberConsonantName => QiraMemberMst?.consonantName ?? Nobody;

    public string CardName => (QiraMemberMstId != 0 ? QiraMemberMst?.name : CardMst.name) ?? "";
    public int TeamId => qiraTeamMstRecord?.teamId ?? 0;
    public int SeriesMstId => SeriesMst?.seriesMstId ?? 0;
    public string SeriesName => SeriesMst?.name ?? "";

    bool IsPlaced(bool flag)
    {
        if (cardDataRecord == null) Log.Warning("cardModel.cardDataRecordがありません");
        return flag;
    }
}
