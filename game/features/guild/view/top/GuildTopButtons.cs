/*
 * Turns each press into one call on the matching event handler interface. GuildCreateButton also
 * carries the new guild's name and description: the creation popup writes them through the setters
 * as the player types and reads them back to check their lengths, so Execute hands over whatever
 * was stored last.
 */
using Duzoru.EventHandler.Guild;
using Duzoru.View.Common;

namespace Duzoru.View.Guild;

/// <summary>The favourite's poster.</summary>
public sealed class GuildTopProfileButton : BaseButton<IGuildTopProfileEventHandler>
{
    public override void Execute(IGuildTopProfileEventHandler controller) => controller.OnClickLeaderInformationButton();
}

public sealed class OtherGuildViewButton : BaseButton<IOtherGuildViewEventHandler>
{
    public override void Execute(IOtherGuildViewEventHandler controller) => controller.OnClickOtherGuildView();
}

public sealed class GuildCreateButton : BaseButton<IGuildCreateEventHandler>
{
    /// <summary>
    /// Empty rather than null at first, so the length check has a string before anything is typed.
    /// </summary>
    string guildName = "", guildDescription = "";

    public string GetGuildName() => guildName;
    public string GetGuildDescription() => guildDescription;
    public void SetGuildName(string name) => guildName = name;
    public void SetGuildDescription(string description) => guildDescription = description;
    public override void Execute(IGuildCreateEventHandler controller) => controller.OnClickGuildCreate(guildName, guildDescription);
}
