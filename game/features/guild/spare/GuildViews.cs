/*
 * Adds setters and accessors to five guild views under further names. Nearly all pass straight on
 * to members of the same view, so a change there shows here too. Some do a little more: they turn
 * a menu number into an index, flip a check or leave a value alone when the input is empty.
 */
using Engine;
using static Duzoru.Config.Job.JobConfig;

namespace Duzoru.View.Guild;

// Kept for callers by name. The work is done in the views themselves.

public sealed partial class GuildManagementMenuParts
{
    /// <summary>
    /// The same numbers as in GuildManagementMenu, counted from 1.
    /// </summary>
    const int Basics = 1, Recruiting = 2, Roles = 3, BattleCall = 4;

    /// <summary>
    /// The views count from 0, so menu number 3 is found at index 2.
    /// </summary>
    public Node RoleSettingView => views[Roles - 1];

    /// <summary>
    /// Each entry has one node for its enabled look and one for its disabled look. They are
    /// switched independently, so a caller has to set both, with opposite values, to show just one.
    /// </summary>
    public void SetBaseSettingEnableButton(bool isView) => EnableButton(Basics).Active = isView;
    public void SetBaseSettingDisableButton(bool isView) => DisableButton(Basics).Active = isView;
    public void SetSubscriptionSettingEnableButton(bool isView) => EnableButton(Recruiting).Active = isView;
    public void SetSubscriptionSettingDisableButton(bool isView) => DisableButton(Recruiting).Active = isView;
    public void SetRoleSettingEnablButton(bool isView) => EnableButton(Roles).Active = isView;
    public void SetRoleSettingDisableButton(bool isView) => DisableButton(Roles).Active = isView;
    public void SetNotificationSettingEnablButton(bool isView) => EnableButton(BattleCall).Active = isView;
    public void SetNotificationSettingDisableButton(bool isView) => DisableButton(BattleCall).Active = isView;
}

public sealed partial class RecommendedGuildParts
{
    /// <summary>
    /// This and the next method write the same text, so the later call wins.
    /// </summary>
    public void SetGuildSubscriptionCommentValueText(string? comment) => SetGuildCommentValueText(comment);
    public void SetGuildSubscriptionCommentScoutViewValueText(string? comment) => SetGuildCommentValueText(comment);
    public void SetGuildMemberCountValueText(int joinMemberNum, int maxMemberNum) => SetGuildMemberValueText(joinMemberNum, maxMemberNum);
    public void SetGuildRankingNumValueText(int ranking) => SetGuildRankNumValueText(ranking);
    public void SetGvgSetTimeValueText(string? text) => SetGvgTimeValueText(text);
    public void SetGuildFavoriteQiraMemberValueText(string? name) => SetGuildFavoriteValueText(name);
    public void SetGuildFavoriteQiraMemberImage(string? name) => cardImage.ShowSample(name);
}

public sealed partial class MemberSubscriptionSetting
{
    public Text SubScriptionCommentPlaceholderText => guildSubscriptionInputField.PlaceholderText!;
    public List<Text> SubScriptionActionTypeTextList => Actions.Labels;
    /// <summary>
    /// Flips the check and does not simply set it: a second call with the same type turns it off
    /// again. The type is used directly as an index, so it counts from 0.
    /// </summary>
    public void SetSubscriptionActionType(int actionType) => SubscriptionActionCheckList[actionType].On ^= true;
    public void SetSubScriptionCommentText(string? text) => SubScriptionCommentText.WriteLines(text);
    public void SetMaskImage(bool isView) => maskImage.Active = isView;
}

public sealed partial class GuildMemberListParts
{
    /// <summary>
    /// A null name leaves the level unchanged as well, even though a level was passed.
    /// </summary>
    public void SetGuildMemberNameValueText(string? name, int level) =>
        Amend(coach => name == null ? coach : coach with { Name = name, Level = level });
    /// <summary>
    /// Replaces the figure in a copy of the coach, so name, level and role stay.
    /// </summary>
    public void SetGuildMemberPowerValueText(int power) => Amend(coach => coach with { Figure = power });

    /// <summary>
    /// Zero or a negative number keeps the role shown so far; a positive one is cast without
    /// checking that the enum defines it.
    /// </summary>
    public void SetGuildMemberActionTypeIconImage(int jobRoleType) =>
        Amend(coach => jobRoleType > 0 ? coach with { Role = (JobRoleType)jobRoleType } : coach);
    public void SetOwnBackgroundImage(bool isView) => ownBackgroundImage.Active = isView;
}

public sealed partial class PersonalSetting
{
    /// <summary>
    /// Hands out the view's own toggles, so switching one here switches it on screen.
    /// </summary>
    public List<Toggle> RearguardGvgTimeToggleList => Slots.Toggles;
    public List<Toggle> ActionTypeToggleList => Actions.Toggles;
    public List<Text> GvgTimeTextList => Slots.Labels;
    public List<Text> ActionTypeTextList => Actions.Labels;
}
