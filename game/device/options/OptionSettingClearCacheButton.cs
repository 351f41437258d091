/*
 * Hands its press to the scene's OnClearCache; what is cleared is decided there.
 */
using Duzoru.EventHandler.OptionSetting;
using Duzoru.View.Common;

namespace Duzoru.View.OptionSetting;

public sealed class OptionSettingClearCacheButton : BaseButton<IOptionSettingEventHandler>
{
    public override void Execute(IOptionSettingEventHandler controller) => controller.OnClearCache();
}
