/*
 * Leaves a developer's preferences behind in a player's first start, then checks in the second
 * that they are still stored but without effect. Meddle tells the two starts apart by the World
 * object, which is a new one after the restart. The scene is then asked to change to Top, and the
 * script waits for the home instead and for none of the tools.
 */
using Duzoru.Controller.Common;
using Duzoru.Development.View;
using Engine;
using Zephan.DebugUtilities;

namespace Tests;

[Collection(nameof(Watched))]
public sealed class DebugSwitchTests
{
    /// <summary>A developer's login would fail the steps by itself: this server doesn't know its first call.</summary>
    const string Steps = """
        wait scene AppMenu
        restart
        wait scene AppMenu
        key F12
        wait scene MyPage
        expect no object DebugConsole
        expect no object MemoryProfiler
        expect no object DebugParts
        """;

    [Fact]
    public async Task What_a_developer_has_left_behind_means_nothing_to_a_player_and_a_link_to_the_tools_leads_home()
    {
        World? firstStart = null;
        await Watched.Play("--show AppMenu --player regular", Steps, Meddle);

        void Meddle(World world)
        {
            // They are set during the first start so that the second finds them from its
            // beginning.
            if (firstStart == null) LeavePreferences((firstStart = world).Preferences);
            else if (world != firstStart && world.Main?.Name == "AppMenu" && world.Frame % 30 == 0)
            {
                // Shows that the preference did outlast the restart. Else the next assertion would
                // hold for want of anything to obey.
                Assert.Equal("lossy.localhost", world.Preferences.GetText(HostSelectorConfigDefault.DomainKey));
                Assert.Null(LocalHosts.Chosen);
                BaseController.Instance!.OnTransitionSceneStart("Top");
            }
        }
    }

    static void LeavePreferences(Preferences preferences)
    {
        preferences.Set(HostSelectorConfigDefault.DomainKey, "lossy.localhost");
        preferences.Set(HostSelectorConfigDefault.UuidKey, "somebody-else");
        preferences.Set("isDevVm", 1);
        preferences.Set(DebugMemoryProfilerText.EnabledKey, 1);
    }
}
