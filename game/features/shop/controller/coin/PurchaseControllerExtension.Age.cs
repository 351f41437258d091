/*
 * Asks for the player's birthday when an order is refused for want of an age, then resumes that
 * order. OnOrderFailureByUnregisteredAge keeps the order and opens the form; a valid entry leads
 * to a confirm dialog, whose OK registers the age. On success the kept order runs; on failure Fail
 * ends the busy state and shows a message.
 */
using System.Globalization;
using Duzoru.Config.Shop;
using Duzoru.View.Coin;
using Duzoru.View.Common;
using Engine;
using HarkinGameLib;
using Zephan.GameLib;
using Zephan.Http.Util;
using Zephan.Purchase;

namespace Duzoru.Controller.Coin;

public sealed partial class PurchaseControllerExtension : IPurchaseGameLibAgeEventHandler
{
    const int FirstYear = 1900, AgeOfAdults = 20;

    static readonly Popup<CoinAgeRegistrateDialogView.InitialData> AgeForm = new("CoinAgeRegistrateDialog");
    static readonly Popup<CoinBirthdayConfirmDialogView.InitialData> BirthdayQuestion = new("CoinBirthdayConfirmDialog");

    /// <summary>Goes on with the purchase that had to wait for the birthday.</summary>
    Action? onProceed;

    PurchaseGameLibAgeSequence ageSequence => field ??= new(this);

    /// <returns>Nothing for what is no day on which a player can have been born.</returns>
    public static DateTime? ReadBirthday(string year, string month, string date)
    {
        // Padding lets single digits match the strict pattern, so month 7 becomes 07. A short year
        // such as 98 becomes 0098, which parses but falls below FirstYear and gives null.
        var text = $"{year.PadLeft(4, '0')}-{month.PadLeft(2, '0')}-{date.PadLeft(2, '0')}";
        if (DateTime.TryParseExact(text, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birthday))
            return birthday.Year >= FirstYear ? birthday : null;
        Log.Info("Invalid Date Format >>>> no such day");
        return null;
    }

    /// <summary>
    /// The count returns to zero because OnClickProduct refuses taps above that; a player who
    /// closes the form can thus still choose a pack.
    /// </summary>
    public void OnOrderFailureByUnregisteredAge(Action order)
    {
        (processCount, onProceed) = (0, order);
        Unlock();
        Controller.Open(AgeForm, new());
    }

    public void OnCoinAgeRegistrateOK(string year, string month, string date, PopupView popupView)
    {
        // The entry has no time of day, so today's date passes and a later one is refused. The
        // minor flag holds until server time passes midnight of the 20th birthday.
        if (ReadBirthday(year, month, date) is not { } birthday || birthday > ServerTime.Now) Say(ShopConfig.InvalidBirthday);
        else
            Controller.OnHidePopup(popupView,
                () => Controller.Open(BirthdayQuestion, new(birthday, birthday.AddYears(AgeOfAdults) >= ServerTime.Now)));
    }

    public void OnCoinBirthdayConfirmOKButton(DateTime birthday, bool isMinor, PopupView popupView)
    {
        Lock();
        ageSequence.RegisterAge(isMinor, birthday.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture));
    }

    public void OnRegisterAgeFinished() => onProceed?.Invoke();
    public void OnRegisterAgeFailure(GameLibErrorModel error) => Fail(error, ShopConfig.FailToRegistBirthday);
    public void OnVerifyAgeFinished(AgeVerification ageVerification) { }
    public void OnVerifyAgeFailure(GameLibErrorModel error) => Fail(error, ShopConfig.FailToVerifyBirthday);
}
