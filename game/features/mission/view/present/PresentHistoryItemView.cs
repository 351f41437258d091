/*
 * Fills one history row from plain strings.
 */
using System.Globalization;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.PresentBox;

/// <summary>A line of the history: when, what, and what it was for.</summary>
public sealed class PresentHistoryItemView : Component
{
    public sealed record HistoryData(string dateStr, string name, string comment);

    const string DateFormat = "yyyy年\nM月d日\nH:mm";

    [Authored] Text dateText = null!;
    [Authored] Text nameText = null!;
    [Authored] Text commentText = null!;

    public void SetView(HistoryData data)
    {
        // The string must be readable in the invariant culture, as the popup writes it; otherwise
        // Parse throws. Hours lose a leading zero and minutes keep it, so five past nine reads
        // 9:05.
        dateText.Content = DateTime.Parse(data.dateStr, CultureInfo.InvariantCulture).ToString(DateFormat, CultureInfo.InvariantCulture);
        nameText.Content = data.name;
        commentText.SetLine(data.comment);
    }
}
