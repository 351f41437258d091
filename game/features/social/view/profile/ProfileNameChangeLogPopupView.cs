/*
 * Lists a coach's name changes, one row for each. InitData turns the models into plain texts, Show
 * passes them to the RowList, and each NameChangeLogParts puts its texts into sentences.
 */
using System.Globalization;
using Duzoru.Config;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Profile;

/// <summary>The names that a coach has had.</summary>
public sealed class ProfileNameChangeLogPopupView : PopupView
{
    public const string Name = "ProfileNameChangeLogPopup";

    public sealed record NameChangeLogData(string? fromName, string? toName, string createdTimeString);

    public sealed record InitData(List<NameChangeLogData> dataList)
    {
        /// <summary>
        /// The time becomes text here, so the rows need no formatting. Month, day and hour get no
        /// leading zero: the fifth of March at 9:07 ends in 3月5日 9:07. The invariant culture keeps
        /// the Gregorian year whatever the device's settings.
        /// </summary>
        public InitData(List<UserNameChangeLogModel> log) : this(log.ConvertAll(static change =>
            new NameChangeLogData(change.FromName, change.ToName,
                change.CreatedTime.ToString("yyyy年M月d日 H:mm", CultureInfo.InvariantCulture))))
        {
        }
    }

    [Authored] RowList list = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not InitData log) return;
        base.Show(container, data, action);
        list.Show(log.dataList, static (NameChangeLogParts row, NameChangeLogData change) =>
            row.SetView(change.fromName, change.toName, change.createdTimeString));
    }
}

public sealed class NameChangeLogParts : Component
{
    [Authored] Text fromNameText = null!, toNameText = null!, createdTimeText = null!;

    public void SetView(string? fromName, string? toName, string createdTimeString)
    {
        var culture = CultureInfo.InvariantCulture;
        var yellow = TextColorConfig.GetHtmlColor(TextColorConfig.TextColor.Yellow);
        fromNameText.Content = "名前を「{0}」から".Filled(fromName.Literal());
        // The new name lands inside a colour tag, so it goes through Literal before Filled; keep
        // that call when changing the wording.
        toNameText.Content = "「<color={0}>{1}</color>」に変更".Filled(yellow, toName.Literal());
        createdTimeText.Content = "変更日時：{0}".Filled(createdTimeString);
    }
}
