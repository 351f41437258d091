/*
 * Judges a transfer code or password by length and characters, and turns the result into the text
 * shown beside its field. TransferCommonView passes in the limits of the input field, calls a
 * check and then hands the error with the same limits to Tell.
 */
using static Duzoru.View.Login.TransferCommonView;

namespace Duzoru.View.Login;

public enum TransferErrorCode
{
    NoError = 0, EmptyIdError = 2001, NonAlphaNumericOrLenghtIdError = 2002, ForbiddenPatternIdError = 2003, EmptyPasswordError = 3001,
    NonAlphaNumericOrLenghtPasswordError = 3002, ForbiddenPatternPasswordError = 3003, InvalidIdOrPasswordError = 4003,
    SameAccountError = 4004,
    NoAccountError = 4005, TransferError = 4006,
}

/// <summary>What a transfer code and its password may look like.</summary>
static class TransferRules
{
    /// <summary>
    /// Empty is asked first, since an empty code would otherwise get the message about length.
    /// </summary>
    public static TransferErrorCode CheckId(string id, int min, int max) =>
        id == "" ? TransferErrorCode.EmptyIdError
        : Fits(id, min, max) ? TransferErrorCode.NoError : TransferErrorCode.NonAlphaNumericOrLenghtIdError;

    /// <param name="isInputMigration">On the device that takes over, a short password is left to the service to judge.</param>
    public static TransferErrorCode CheckPassword(string password, int min, int max, bool isInputMigration)
    {
        // With a minimum of 8, "abc" and even an empty password pass here when taking over, but
        // not when a new one is set.
        if (isInputMigration && password.Length < min) return TransferErrorCode.NoError;
        if (password == "") return TransferErrorCode.EmptyPasswordError;
        // With limits 8 to 16, "abcd1234" passes, while "abcdefgh" fails for want of a digit.
        return Fits(password, min, max) && password.Any(char.IsAsciiLetter) && password.Any(char.IsAsciiDigit)
            ? TransferErrorCode.NoError : TransferErrorCode.NonAlphaNumericOrLenghtPasswordError;
    }

    /// <returns>Nothing for what isn't told beside a field.</returns>
    public static string? Tell(TransferErrorCode error, int min, int max) => error switch
    {
        TransferErrorCode.EmptyIdError => EmptyIdErrorStr,
        TransferErrorCode.NonAlphaNumericOrLenghtIdError => Fill(NonAlphaNumericOrLenghtIdErrorStr, min, max),
        TransferErrorCode.EmptyPasswordError => EmptyPasswordErrorStr,
        TransferErrorCode.NonAlphaNumericOrLenghtPasswordError => Fill(NonAlphaNumericOrLenghtPasswordErrorStr, min, max),
        _ => null,
    };

    static string Fill(string format, int min, int max) => format.Filled(min, max);

    /// <summary>
    /// Both limits are inclusive.
    /// </summary>
    static bool Fits(string text, int min, int max) => text.Length >= min && text.Length <= max && text.All(char.IsAsciiLetterOrDigit);
}
