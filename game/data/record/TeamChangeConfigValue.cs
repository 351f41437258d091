/*
 * Keeps the team change message and its reward number together as one settings object.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.TeamChange;

public class TeamChangeConfigValue : StoredValueBase
{
    public string? message { get; set; }
    public int rewardNum { get; set; }
}
