/*
 * Presents one medal trade offer together with the player's use of it and the card, member,
 * costume and medal rows it refers to. The factory's overloads lead to the matching constructors,
 * which all end in the primary one with null for the rows they lack. Properties read those rows on
 * each access and fall back to 0, null or an empty text. Only the record of use can be replaced
 * later, and the counts and IsValid follow it.
 */
using Duzoru.Data.MedalTrade;
using Duzoru.Data.Mst;
using Zephan;
using Zephan.Http.Util;

namespace Duzoru.Model.MedalTrade;

/// <summary>An offer of the medal trade, with the player's use of it and the rows that it names.</summary>
public sealed class MedalTradeModel(MedalTradeMstRecord offer, MedalTradeDataRecord? used, CardMstRecord? card, QiraMemberMstRecord? member,
    CostumeMstRecord? costume, ItemMstRecord? medal)
{
    public MedalTradeModel(MedalTradeMstRecord offer, MedalTradeDataRecord? used, CardMstRecord? card, QiraMemberMstRecord? member,
        ItemMstRecord? medal) : this(offer, used, card, member, null, medal) { }

    /// <summary>
    /// For offers without a card, which leaves CardUniqueId, Rarity, Attribute and RoleType at 0
    /// and the member's names null.
    /// </summary>
    public MedalTradeModel(MedalTradeMstRecord offer, MedalTradeDataRecord? used, CostumeMstRecord? costume, ItemMstRecord? medal)
        : this(offer, used, null, null, costume, medal) { }

    /// <summary>
    /// The null lands in the costume's place, since the constructor with four parameters is the one
    /// for costumes.
    /// </summary>
    public MedalTradeModel(MedalTradeMstRecord offer, MedalTradeDataRecord? used, ItemMstRecord? medal) : this(offer, used, null, medal) { }

    public int MedalTradeMstId => offer.medalTradeMstId;
    public int SeriesMstId => offer.medalTradeSeriesMstId;
    public int ObjectId => offer.objectId;
    public int ObjectType => offer.objectType;
    public string Name => offer.name ?? "";
    public string Description => offer.description ?? "";
    public int Priority => offer.priority;
    public DateTime StartTime => offer.startTime;
    public DateTime EndTime => offer.endTime;
    public int MedalId => offer.itemMstId;
    public int RequiredNum => offer.medalNum;
    public int MaxTradeCount => offer.maxTradeCount;

    /// <summary>
    /// Replaces the captured record, so that after a trade CurrentTradeCount, RemainTradeNum and
    /// IsValid change without a new model.
    /// </summary>
    public MedalTradeDataRecord MedalTradeData { set => used = value; }
    [Spare] public int MedalTradeDataId => used?.medalTradeDataId ?? 0;
    public int CurrentTradeCount => used?.count ?? 0;
    /// <summary>
    /// With a maximum of 5 and 2 trades made, 3 remain. Nothing holds it at 0, so a count above the
    /// maximum gives a negative number.
    /// </summary>
    public int RemainTradeNum => MaxTradeCount - CurrentTradeCount;

    public int CardUniqueId => card?.uid ?? 0;
    public int Rarity => card?.rare ?? 0;
    public int Attribute => card?.atr ?? 0;
    public int RoleType => card?.role ?? 0;
    public string? ConsonantName => member?.consonantName;
    public int? QiraMemberMstId => member?.qiraMemberMstId;
    public string? QiraMemberkanaName => member?.kanaName;
    public int CostumeMstId => costume?.costumeMstId ?? 0;
    [Spare] public string? CostumeName => costume?.name;
    public string UseMedalItemName => medal?.name ?? "";

    /// <summary>
    /// Worked out anew on each read against the server's clock, so the answer can change while a
    /// model is held. Both ends of the period belong to it. The remaining number matters only once
    /// there is a record of use: 5 trades out of 5 make the offer invalid.
    /// </summary>
    public bool IsValid =>
        !offer.isDeleted && (used == null || RemainTradeNum > 0) && StartTime <= ServerTime.Now && ServerTime.Now <= EndTime;
}

public sealed class MedalTradeModelFactory : ZephanSingleton<MedalTradeModelFactory>
{
    public MedalTradeModel Create(MedalTradeMstRecord offer, MedalTradeDataRecord? used, CardMstRecord? card, QiraMemberMstRecord? member,
        CostumeMstRecord? costume, ItemMstRecord? medal) => new(offer, used, card, member, costume, medal);

    public MedalTradeModel Create(MedalTradeMstRecord offer, MedalTradeDataRecord? used, CardMstRecord? card, QiraMemberMstRecord? member,
        ItemMstRecord? medal) => new(offer, used, card, member, medal);

    public MedalTradeModel Create(MedalTradeMstRecord offer, MedalTradeDataRecord? used, CostumeMstRecord? costume, ItemMstRecord? medal) =>
        new(offer, used, costume, medal);

    public MedalTradeModel Create(MedalTradeMstRecord offer, MedalTradeDataRecord? used, ItemMstRecord? medal) => new(offer, used, medal);
}
