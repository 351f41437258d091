/*
 * Keeps the id of the default costume as a stored value.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Avatar;

public class AvatarConfigValue : StoredValueBase
{
    public int defaultCostumeMstId { get; set; }
}
