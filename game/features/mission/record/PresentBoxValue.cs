/*
 * Keeps a number of presents as a stored value.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.PresentBox;

public class PresentBoxValue : StoredValueBase
{
    public int presentNum { get; set; }
}
