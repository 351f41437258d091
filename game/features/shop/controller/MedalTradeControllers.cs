/*
 * Declares the values with which the two medal trade scenes are opened.
 */
using Duzoru.Controller.Common;

namespace Duzoru.Controller.MedalTrade;

public partial class MedalTradeSeriesController
{
    /// <param name="medalItemMstId">The medal to trade.</param>
    public sealed record InitialData(int medalItemMstId) : BaseController.BaseInitialData;
}

public partial class MedalTradeBaseController
{
    /// <summary>
    /// Both values are plain ints, so swapping them still compiles; naming the arguments guards
    /// against that.
    /// </summary>
    public sealed record InitialData(int medalTradeSeriesMstId, int medalItemMstId) : BaseController.BaseInitialData;
}
