using Duzoru.Data.Guild;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The four tabs of the management, in the order of <see cref="GuildManagementMenu"/>.</summary>
public sealed partial class GuildManagementMenuParts : GuildTabs
{
    public void SetButtonData() => Number<GuildManagementTabButton>(static (button, id) => button.SetData(id));
    public void GuildManagementMenuSetting(GuildManagementMenu menu) => Select((int)menu);
}
