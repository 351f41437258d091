using LumoCommon.Core.Local;

namespace Duzoru.Data.Campaign;

// While it lasts, stamina comes back faster.
public class CampaignConfigValue : StoredValueBase
{
    public DateTime staminaStartTime { get; set; }
    public DateTime staminaEndTime { get; set; }
    public StaminaRecoverSec[]? staminaRecoverSecList { get; set; }
}

public class StaminaRecoverSec
{
    public int userLevel { get; set; }
    public int recoverSec { get; set; } // for one point of stamina
}
