/*
 * Contracts by which the coin screens hand a player's choices to the controllers.
 * PurchaseControllerExtension implements the two purchase interfaces, one for plain packs and one
 * for packs that come with a ticket, while CoinHistoryController takes the paging and refresh
 * ones. Methods that get a PopupView answer a button inside that popup.
 */
using Duzoru.View.Common;
using HarkinGameLib;

namespace Duzoru.EventHandler.Coin;

/// <summary>
/// CoinHistoryController acts on NextPage and PreviousPage; there the other two values pass without
/// effect.
/// </summary>
public enum PagingType { FirstPage = 0, PreviousPage = 1, NextPage = 2, LastPage = 3 }

public interface IPurchaseCoinEventHandler
{
    void OnCoinBuyButtonPressed(Product product, bool showCautionDialog, string cautionMessage);
    void OnCoinBuyCautionDialogOKButtonPressed(Product product);
    void OnClickProduct(Product product);
    void OnClickProduct(Product product, Ticket? ticket);
    void OnCoinAgeRegistrateOK(string year, string month, string date, PopupView popupView);
    void OnCoinBirthdayConfirmOKButton(DateTime birthday, bool isMinor, PopupView popupView);
    void OnCoinParentalConsentOKButton(PopupView popupView);
    void OnCoinOverPurchaseAlertOKButton(bool check, PopupView popupView);
    void OnCoinPurchaseConfirmOKButton(PopupView popupView);
}

public interface ISpecialCoinEventHandler
{
    void OnSpecialCoinBuyButtonPressed(Product product, Ticket? ticket);
    void OnSpecialCoinBuyCautionDialogOKButtonPressed(Product product, Ticket? ticket);
}

public interface ICoinOverPurchaseAlertOffEventHandler
{
    void OnButtonCoinOverPurchaseAlertOff(bool check, PopupView popupView);
}

public interface ICoinPagingEventHandler
{
    void OnPaging(PagingType type);
}

public interface IRefreshCoinHistoryEventHandler
{
    void OnClickRefreshCoinHistory();
}
