/*
 * Labels the reset button for its tab and passes a press on to the scene, which asks the player
 * before anything is reset.
 */
using Duzoru.Controller.Common;
using Duzoru.EventHandler.OptionSetting;
using Engine;
using static Duzoru.View.OptionSetting.OptionSettingChatPopupView;

namespace Duzoru.View.OptionSetting;

/// <summary>The last line of a tab: brings back its first texts.</summary>
public sealed class OptionSettingResetPartsView : Component
{
    const string buttonText = "{0}をリセット", templateButtonText = "定型文", autowordButtonText = "オートワード";

    PageTabType pageTabType;

    [Authored] Text resetButtonText = null!;

    public void Init(PageTabType tab)
    {
        pageTabType = tab;
        // Autoword gives オートワードをリセット, the other tab 定型文をリセット.
        resetButtonText.Content = buttonText.Filled(tab == PageTabType.Autoword ? autowordButtonText : templateButtonText);
    }

    /// <summary>
    /// The tab tells the scene which list to reset, so Init must have run first.
    /// </summary>
    public void ResetText() => BaseController.Tell<IOptionSettingEventHandler>(scene => scene.OnResetText(pageTabType));
}
