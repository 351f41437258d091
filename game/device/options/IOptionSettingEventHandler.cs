using Duzoru.View.OptionSetting;
using static Duzoru.View.OptionSetting.OptionSettingChatPopupView;

namespace Duzoru.EventHandler.OptionSetting;

/// <summary>The title understands it too, for the clearing alone: the phrases' operations do nothing there.</summary>
public interface IOptionSettingEventHandler
{
    void OnSetTab(OptionSettingChatPopupView optionPopupView, PageTabType pageTabType) { }
    void OnEditText(PageTabType pageTabType, int chatFixedMessageDataId, string inputString) { }
    void OnSendEditedText(PageTabType pageTabType) { }
    void OnResetText(PageTabType pageTabType) { }
    void OnEditCancel() { }
    void OnClearCache();
}
