using LumoCommon.Core.Local;

namespace Duzoru.Data.GooglePlayGameServices;

// Missing until the game has run once.
public class FirstBootValue : StoredValueBase
{
    public bool isFirstBoot { get; set; }
}

// Missing counts as true.
public class GPGSAutoLoginValue : StoredValueBase
{
    public bool isGPGSAutoLogin { get; set; }
}
