using Duzoru.Data.PresentBox;

namespace Server.Items;

/// What waits for the player until she takes it, the oldest first. `Presents` has the rules.
sealed class PresentBox
{
    public int LastId { get; set; }
    public List<PresentBoxDataRecord> Presents { get; set; } = [];
}

/// A part of its own, so that sending a present doesn't write it again.
sealed class PresentHistory
{
    public List<PresentHistoryRecord> Lines { get; set; } = [];
}
