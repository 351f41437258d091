using Duzoru.Data.Card;
using Duzoru.Model.User;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Card;

/// <summary>How the player has arranged one list of cards. Changes last only once the repository has stored them.</summary>
public sealed class CardListSettingModel(CardListSettingRecord cardListSettingRecord)
{
    public CardListSettingRecord Record => cardListSettingRecord;

    public CardSortingType SortingType
    {
        get => (CardSortingType)cardListSettingRecord.sortingType;
        set => cardListSettingRecord.sortingType = (int)value;
    }

    public CardOrderType SortingOrderType
    {
        get => (CardOrderType)cardListSettingRecord.sortingOrderType;
        set => cardListSettingRecord.sortingOrderType = (int)value;
    }

    public CardInfoType InfoType
    {
        get => (CardInfoType)cardListSettingRecord.cardInfoType;
        set => cardListSettingRecord.cardInfoType = (int)value;
    }

    public bool IsRefineOn => CardSwitches.Refine.Values.Any(group => group.IsOn(cardListSettingRecord));

    /// <summary>Whether a card passes the filter: every group that is on must fit.</summary>
    public bool IsRefined(CardModel card, UserModel? user) =>
        CardSwitches.Refine.Values.All(group => !group.IsOn(cardListSettingRecord) || group.Fits(cardListSettingRecord, card, user));

    /// <summary>Whether the player would use it up: any group may fit.</summary>
    public bool IsRecommended(CardModel card) => CardSwitches.Recommend.Values.Any(group => group.Fits(cardListSettingRecord, card));
}

public sealed class CardListSettingModelRepository : ZephanSingleton<CardListSettingModelRepository>
{
    /// <summary>How far each list was scrolled when the player left it, from 0 to 1. Forgotten when the game ends.</summary>
    public Dictionary<int, float> Places { get; } = [];

    /// <summary>A list that was never arranged shows the newest cards first.</summary>
    /// <param name="initRefine">Begin without any filter.</param>
    public CardListSettingModel GetByCardListSettingMstId(CardListSettingMstId screen, bool initRefine)
    {
        var stored = Rdb.Instance.GetDataSync<CardListSettingRecord>(row => row.cardListSettingMstId == (int)screen).FirstOrDefault();
        if (stored != null && !initRefine) return new(stored);
        var fresh = new CardListSettingModel(new()
        {
            cardListSettingMstId = (int)screen,
            sortingType = stored?.sortingType ?? (int)CardSortingType.AvailableTime,
            sortingOrderType = stored?.sortingOrderType ?? (int)CardOrderType.Descending,
            cardInfoType = stored?.cardInfoType ?? (int)CardInfoType.LevelCost,
            isRecommendData = true,
            isRecommendMemberRarity1 = true,
        });
        SetCardListSettingModel(fresh);
        return fresh;
    }

    public void SetCardListSettingModel(CardListSettingModel setting) => Rdb.Instance.LocalInsertData(setting.Record);
}
