/*
 * Keeps a popup flag and a resource name as one stored value.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.StoreReview;

public class ReviewDataValue : StoredValueBase
{
    public bool isReviewPopup { get; set; }
    public string? resourceName { get; set; }
}
