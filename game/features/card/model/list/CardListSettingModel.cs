using Duzoru.Data.Card;
using static Duzoru.Model.Card.CardSwitches;

namespace Duzoru.Model.Card;

/// <summary>
/// How the player has arranged one list of cards. The record is what gets stored; the sets of switches are the working copy that
/// popups write and the filter reads.
/// </summary>
public sealed partial class CardListSettingModel
{
    // in the order of their enumerations
    static readonly string[] consonantList = ["全て", "あ", "か", "さ", "た", "な", "は", "ま", "や〜"];
    static readonly string[] sortings = ["入手時期", "レアリティ", "コスト", "攻撃力", "防御力", "Lv.", "リリース"];
    static readonly string[] orders = ["昇順", "降順"];

    static readonly string[] infos =
    [
        "Lv./コスト", "メンバー名", "役割タイプ", "攻撃力/防御力", "Lv.MAX攻撃力", "Lv.MAX防御力",
        "GvG前衛スキル", "GvG後衛スキル", "GvG自動スキル", "クエストスキル", "攻撃力/防御力", "Lv.MAX攻撃力", "Lv.MAX防御力",
    ];

    readonly Dictionary<CardRefineType, CardSwitchSet> refineSets = SetsOf(Refine);
    readonly Dictionary<CardRecommendType, CardSwitchSet> recommendSets = SetsOf(Recommend);

    public CardListSettingModel(CardListSettingRecord cardListSettingRecord)
    {
        Record = cardListSettingRecord;
        // a player who has never chosen is only offered the plainest cards
        if (!Record.isRecommendData) Record.isRecommendData = Record.isRecommendMemberRarity1 = true;
        SetDictionary();
    }

    public CardListSettingRecord Record { get; }
    [Spare] public CardListSettingMstId SettingMstId => (CardListSettingMstId)Record.cardListSettingMstId;
    public CardSortingType SortingType { get => (CardSortingType)Record.sortingType; set => Record.sortingType = (int)value; }
    public CardOrderType SortingOrderType { get => (CardOrderType)Record.sortingOrderType; set => Record.sortingOrderType = (int)value; }
    public CardInfoType InfoType { get => (CardInfoType)Record.cardInfoType; set => Record.cardInfoType = (int)value; }

    public CardSwitchSet SetOf(CardRefineType type) => refineSets[type];
    public CardSwitchSet SetOf(CardRecommendType type) => recommendSets[type];

    IEnumerable<CardSwitchSet> Sets => refineSets.Values.Concat(recommendSets.Values);

    static Dictionary<TType, CardSwitchSet> SetsOf<TType>(IReadOnlyDictionary<TType, CardSwitches> rows) where TType : notnull =>
        rows.ToDictionary(static row => row.Key, static row => new CardSwitchSet(row.Value));

    /// <summary>The working copy follows the record.</summary>
    public void SetDictionary()
    {
        foreach (var set in Sets) set.Switches = set.Row.Read(Record);
    }

    /// <summary>The record follows the working copy.</summary>
    public void KeepDictionary()
    {
        foreach (var set in Sets) set.Row.Write(Record, set.Switches);
    }

    public static string GetCardSortingType(CardSortingType type) => sortings[(int)type];
    public static string GetCardOrderType(CardOrderType type) => orders[(int)type];
    public static string GetCardInfoType(CardInfoType type) => infos[(int)type];

    /// <returns>-1 for a text that names no row.</returns>
    public static CardRefineConsonant GetCardConsonant(string label) => (CardRefineConsonant)Array.IndexOf(consonantList, label);
}
