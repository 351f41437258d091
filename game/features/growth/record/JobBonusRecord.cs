/*
 * Carries three whole-number bonuses, each 0 until it is filled.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Job;

public class JobBonusRecord : RecordBase
{
    public int hpBonus { get; set; }
    public int attackBonus { get; set; }
    public int defenceBonus { get; set; }
}
