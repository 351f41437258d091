/*
 * Labels a day in the message list, keeping the day and its text in step.
 */
using System.Globalization;
using Engine;

namespace Duzoru.View.Chat;

/// <summary>The ribbon above a day's first message.</summary>
public sealed class DateChatPartsView : Component
{
    [Authored] Text updateDateValueText = null!;

    /// <summary>
    /// No leading zeros: 7 March 2024 gives 2024/3/7. The invariant culture keeps the slashes.
    /// </summary>
    public static string Words(DateTime date) => date.ToString("yyyy/M/d", CultureInfo.InvariantCulture);

    public DateTime Date { get; private set; }

    public void SetLastUpdateDate(DateTime date) => (Date, updateDateValueText.Content) = (date.Date, Words(date));

    public string GetLastUpdateDate() => updateDateValueText.Content;
}
