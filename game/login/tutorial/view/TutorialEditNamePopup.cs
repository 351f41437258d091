using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;

namespace Duzoru.View.Tutorial;

/// <summary>Asks newcomers for their name.</summary>
public sealed class TutorialEditNamePopup : PopupView
{
    public sealed record InitData(Action<string> okAct, string name = "");

    [Authored] HidePagePopupButton okButton = null!;

    /// <summary>Takes the button's place while the name is too long.</summary>
    [Authored] Node disabledOkButton = null!;

    [Authored] TextCountInputField inputText = null!;
    [Authored] Text words = null!;

    Action<string>? okAct;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData naming) return;
        words.Content = "みんなが呼ぶ名前っす。\nあとで変えると、クリスタル{0}個っす！".Filled(LoadedConfig.ChangeNameCoin);
        inputText.SetMaxCharacterLimit(LoadedConfig.UserNameLength);
        inputText.Text = naming.name;
        okAct = naming.okAct;
        OnEndEdit();
        base.Show(container, data, action);
    }

    /// <summary>The button hands over whatever the field holds when it is pressed.</summary>
    public void OnEndEdit() => okButton.SetAction(() => okAct?.Invoke(inputText.Text ?? ""));

    public void OnInputFieldOverLimit() => SetUsable(false);
    public void OnInputFieldUnderLimit() => SetUsable(true);

    void SetUsable(bool usable)
    {
        okButton.Node.Active = usable;
        disabledOkButton.Active = !usable;
    }
}
