/*
 * Keeps a single version number that survives the clearing at login.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Login;

public class ResourceFileCheckVersionValue : ExcludeDeleteStoredValueBase
{
    public int version { get; set; }
}
