using LumoCommon.Core.Local;

namespace LumoCommon.Data.Error;

// Once set, the next start deletes all databases and settings.
public class AppSQLiteExceptionValue : StoredValueBase
{
    public bool uncheckedSQLiteExceptionOccured { get; set; }
}
