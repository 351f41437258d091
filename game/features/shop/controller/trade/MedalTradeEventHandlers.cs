/*
 * Contracts by which the medal trade's views report a chosen medal, series, content or trade to
 * the controllers, with offers and series named by id so that the receiver looks them up itself.
 */
using Engine;

namespace Duzoru.EventHandler.MedalTrade;

public interface IMedalTradeTopEventHandler
{
    void OnMedalSelect(int medalItemMstId);
}

public interface IMedalTradeSeriesEventHandler
{
    void OnSeriesSelect(int medalTradeSeriesMstId);
}

public interface IMedalTradeContentEventHandler
{
    void OnClickContentDetailButton(int objectType, int objectId);
}

public interface IMedalTradeEventHandler
{
    void OnShowPopup(string pagePopupName, int medalTradeMstId, Sprite? contentsImage, Sprite? useMedalImage);
    void OnShowConfirmPopup(string pagePopupName, int medalTradeMstId, int count, Sprite? useMedalImage);
    void OnTradeButton(int medalTradeMstId, int count);
}
