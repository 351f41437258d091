using Duzoru.Data.Card;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Card;

public sealed class CardListSettingModelFactory()
    : ModelFactory<CardListSettingModelFactory, CardListSettingRecord, CardListSettingModel>(static row => new(row));

/// <summary>Keeps an arrangement for each list of cards, also across logins.</summary>
public sealed class CardListSettingModelRepository : ZephanSingleton<CardListSettingModelRepository>
{
    public CardListSettingModel? GetOne(CardListSettingMstId screen) => CardListSettingModelFactory.Instance.Create(
        Rdb.Instance.GetDataSync<CardListSettingRecord>(row => row.cardListSettingMstId == (int)screen).FirstOrDefault());

    /// <param name="initRefine">Begin without any filter.</param>
    public CardListSettingModel GetByCardListSettingMstId(CardListSettingMstId screen, bool initRefine)
    {
        var stored = GetOne(screen);
        if (stored == null) SetInitData(screen);
        else if (initRefine) SetInitRefine(screen, stored);
        else return stored;
        // a full disk may have kept it from the store
        return GetOne(screen) ?? new(Default(screen));
    }

    public void SetInitData(CardListSettingMstId screen) => Rdb.Instance.RegistrationDataAtLocalDB(Default(screen));

    /// <summary>Turns all switches back, and keeps the order and what is written under the cards.</summary>
    public void SetInitRefine(CardListSettingMstId screen, CardListSettingModel model) => SetCardListSettingModel(
        new(Default(screen)) { SortingType = model.SortingType, SortingOrderType = model.SortingOrderType, InfoType = model.InfoType });

    public void SetCardListSettingModel(CardListSettingModel model) => Rdb.Instance.RegistrationDataAtLocalDB(model.Record);

    /// <summary>The newest cards first.</summary>
    static CardListSettingRecord Default(CardListSettingMstId screen) => new()
    {
        cardListSettingMstId = (int)screen,
        sortingType = (int)CardSortingType.AvailableTime,
        sortingOrderType = (int)CardOrderType.Descending,
        cardInfoType = (int)CardInfoType.LevelCost,
    };
}
