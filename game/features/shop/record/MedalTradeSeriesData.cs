using Duzoru.Model.Card;
using Duzoru.Model.MedalTrade;

namespace Duzoru.Data.MedalTrade;

// One line of the medal trade's list: a series and the card that stands for it.
public class MedalTradeSeriesData(MedalTradeSeriesMstModel series, CardMstModel? cardMstModel)
{
    const int GroupListedByDescription = 1;

    public int medalTradeSeriesMstId { get; set; } = series.MedalTradeSeriesMstId;
    public int medalTradeGroupMstId { get; set; } = series.MedalTradeGroupMstId;
    public string? name { get; set; } =
        series.MedalTradeGroupMstId == GroupListedByDescription ? series.Description : series.Name;
    public CardMstModel? cardMstModel { get; set; } = cardMstModel;
    public DateTime endTime { get; set; } = series.EndTime;
}
