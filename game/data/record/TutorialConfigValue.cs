/*
 * Keeps the tutorial's quest stage ids; the list is null until one is set.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Tutorial;

public class TutorialConfigValue : StoredValueBase
{
    public int[]? questStageMstIdList { get; set; }
}
