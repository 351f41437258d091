/*
 * Shows a phrase on a button and swaps in the text field on a tap. The popup copies a row, then
 * calls Init and SetInputText, so tab and id are known before anything is reported. What is typed
 * goes to the scene through Report; the row has no store of its own.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OptionSetting;
using Duzoru.View.Common;
using Engine;
using LumoCommon.View;
using static Duzoru.View.OptionSetting.OptionSettingChatPopupView;

namespace Duzoru.View.OptionSetting;

/// <summary>One phrase: a button that shows it, and becomes a field when it is tapped.</summary>
public sealed class OptionSettingChatPartsView : Component
{
    public const int TemplateLimitCount = 20, AutowordLimitCount = 15;

    int chatFixedMessageDataId;
    PageTabType pageTabType;

    [Authored] Text titleText = null!;
    [Authored] TextCountInputField inputParts = null!;
    [Authored] TextInput inputField = null!;
    [Authored] Node inputButton = null!;
    [Authored] Text inputButtonText = null!;

    /// <summary>
    /// The scene measures edited texts by this too, so the field's limit and the OK button agree:
    /// 15 for Autoword, 20 for the other tab.
    /// </summary>
    public static int LimitOf(PageTabType tab) => tab == PageTabType.Autoword ? AutowordLimitCount : TemplateLimitCount;

    public void Init(PageTabType tab, string title, bool isLast)
    {
        (pageTabType, titleText.Content) = (tab, title);
        inputParts.SetMaxCharacterLimit(LimitOf(tab));
        ShowButton();
    }

    public void SetInputText(int id, string text)
    {
        (chatFixedMessageDataId, inputParts.Text) = (id, text);
        // The button copies the field's value, so the text must be set first.
        ShowButton();
    }

    public void OnClickInputButton()
    {
        (inputButton.Active, inputField.Node.Active) = (false, true);
        // The field is made active before it takes the focus.
        inputField.Focus();
    }

    public void EditText()
    {
        ShowButton();
        Report(inputField.Value);
    }

    /// <summary>Also while the player types, so that OK is ready when she turns to it.</summary>
    public void Report(string text) =>
        BaseController.Tell<IOptionSettingEventHandler>(scene => scene.OnEditText(pageTabType, chatFixedMessageDataId, text));

    void ShowButton()
    {
        (inputButton.Active, inputField.Node.Active) = (true, false);
        inputButtonText.SetLine(inputField.Value);
    }
}
