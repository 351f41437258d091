using LumoCommon.Core.Local;

namespace Duzoru.Data.Login;

// Which record types a login clears, worked out once per build.
public class LocalUserRecordTypesValue : ExcludeDeleteStoredValueBase
{
    public string? version { get; set; }
    public List<Type>? localUserRecordTypes { get; set; }
}

public class LocalStoredValueTypesValue : ExcludeDeleteStoredValueBase
{
    public string? version { get; set; }
    public List<Type>? localStoredValueTypes { get; set; }
}
