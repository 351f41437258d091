/*
 * Lists achievements by copying an authored row for each entry and filling its named children.
 * GameServices opens it with the loaded entries and its own SignOut, which the button receives.
 */
using System.Globalization;
using Duzoru.View.Common;
using Engine;

namespace Zephan.Social;

/// <summary>All achievements, the won ones in colour and with their date.</summary>
public sealed class AchievementsPopupView : PopupView
{
    public static readonly Popup<InitData> Popup = new("AchievementsPopup");

    public sealed record InitData(AchievementEntry[] Achievements, Action SignOut);

    [Authored] Node list = null!;
    [Authored] Node row = null!;
    [Authored] Text tally = null!;
    [Authored] HidePagePopupButton signOutButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        // Data of another type ends here, before the base method is called.
        if (data is not InitData(var achievements, var signOut)) return;
        tally.Content = $"{achievements.Count(static entry => entry.IsWon)} / {achievements.Length} 達成";
        foreach (var entry in achievements)
        {
            var line = row.Copy(list);
            line.Find("Badge")!.Get<Image>()!.Sprite = entry.Badge;
            Write(line, "Name", entry.name);
            Write(line, "Line", entry.line);
            // The invariant culture keeps the slashes and the Gregorian year; under another
            // culture "/" would become that culture's own separator.
            Write(line, "Date", entry.IsWon ? entry.wonTime.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture) : "");
            line.Get<Group>()!.Alpha = entry.IsWon ? 1 : 0.62f;
        }
        signOutButton.SetAction(signOut);
        base.Show(container, data, action);
    }

    /// <summary>
    /// The part must be a child of the row under that name and carry a Text, or this throws.
    /// </summary>
    static void Write(Node line, string part, string words) => line.Find(part)!.Get<Text>()!.Content = words;
}
