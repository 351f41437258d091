/*
 * Keeps the host selector's configuration in DefaultContainer, bound and resolved as
 * IHostSelectorConfig.
 */
namespace Zephan.DebugUtilities;

public static class HostSelectorConfigManager
{
    public static void SetConfig(IHostSelectorConfig config) => DefaultContainer.Bind(config);
    public static IHostSelectorConfig GetConfig() => DefaultContainer.Resolve<IHostSelectorConfig>();
}
