using Engine;
using LumoCommon.View;

namespace Duzoru.View.Login;

/// <summary>The fields for a transfer code and its password, with what is wrong with them. Screens use one or both.</summary>
public class TransferCommonView : Component
{
    public const string EmptyIdErrorStr = "IDを入力してください。";
    public const string NonAlphaNumericOrLenghtIdErrorStr = "{0}〜{1}文字の半角英数で入力してください";
    public const string EmptyPasswordErrorStr = "パスワードを入力してください";
    public const string NonAlphaNumericOrLenghtPasswordErrorStr = "{0}〜{1}文字の半角英数字混在で入力してください";

    [Authored(Optional = true)] TextCountInputField? transferIdInputField;
    [Authored(Optional = true)] TextCountInputField? transferPassInputField;

    /// <summary>Shows the code that was issued.</summary>
    [Authored(Optional = true)] Text? idTextField;

    [Authored(Optional = true)] Text? transferIdInputErrorText;
    [Authored(Optional = true)] Text? transferPassInputErrorText;
    [Authored] Node okEnabledButton = null!;
    [Authored] Node okDisabledButton = null!;

    /// <summary>On the device that takes over.</summary>
    [Authored(Optional = true)] bool isTransferInput;

    /// <summary>However it was copied: codes have no blanks and no small letters.</summary>
    string Code => (transferIdInputField?.Text ?? "").Trim().ToUpperInvariant();

    string Password => transferPassInputField?.Text ?? "";

    public static bool IsForbiddenPatternErrorCode(TransferErrorCode code) =>
        code is TransferErrorCode.ForbiddenPatternIdError or TransferErrorCode.ForbiddenPatternPasswordError;

    public void SetId(string? id)
    {
        if (id != null && idTextField != null) idTextField.Content = id;
    }

    /// <summary>The code first: its mistake hides the password's.</summary>
    public bool CheckInputFields(out string id, out string password, bool isInputMigration)
    {
        password = Password;
        return CheckIdField(out id) && CheckPasswordField(out password, isInputMigration);
    }

    public bool CheckIdField(out string id)
    {
        id = Code;
        return Show(transferIdInputErrorText, transferIdInputField, id, TransferRules.CheckId);
    }

    /// <param name="isInputMigration">The password is an issued one, not a new one.</param>
    public bool CheckPasswordField(out string password, bool isInputMigration)
    {
        password = Password;
        return Show(transferPassInputErrorText, transferPassInputField, password,
            (text, min, max) => TransferRules.CheckPassword(text, min, max, isInputMigration));
    }

    /// <summary>What only the service could find out.</summary>
    public void SetTransferErrorView(TransferErrorCode code, string message)
    {
        if (!IsForbiddenPatternErrorCode(code)) return;
        Tell(code == TransferErrorCode.ForbiddenPatternIdError ? transferIdInputErrorText : transferPassInputErrorText, message);
    }

    public void OnIdInputFieldValueChanged(string text) => UpdateOkButtonEnabled();
    public void OnPasswordInputFieldValueChanged(string text) => UpdateOkButtonEnabled();

    protected override void OnStarted() => Init();

    public void Init()
    {
        Tell(transferIdInputErrorText, null);
        Tell(transferPassInputErrorText, null);
        UpdateOkButtonEnabled();
    }

    void UpdateOkButtonEnabled()
    {
        var enabled = (isTransferInput || Fits(transferPassInputField, Password)) && Fits(transferIdInputField, Code);
        okEnabledButton.Active = enabled;
        okDisabledButton.Active = !enabled;
    }

    static bool Fits(TextCountInputField? field, string text) =>
        field == null || text.Length >= field.MinCharacterLimit && text.Length <= field.MaxCharacterLimit;

    static bool Show(Text? told, TextCountInputField? field, string text, Func<string, int, int, TransferErrorCode> check)
    {
        if (field == null) return true;
        var (min, max) = (field.MinCharacterLimit, field.MaxCharacterLimit);
        var error = check(text, min, max);
        Tell(told, TransferRules.Tell(error, min, max));
        return error == TransferErrorCode.NoError;
    }

    static void Tell(Text? field, string? message)
    {
        if (field == null) return;
        field.Content = message ?? "";
        field.Node.Active = message != null;
    }
}

/// <summary>On the old device: the code that was issued, and a field for the password that shall go with it.</summary>
public sealed class TransferSettingView : TransferCommonView
{
    public bool CheckInputFields(out string password) => CheckPasswordField(out password, isInputMigration: false);
}
