/*
 * Holds the join setting while it is edited, and translates between the server's single number and
 * the choice on screen. SetJoinStruggleSetting takes a number apart into a restriction and two
 * group flags; GetJoinStatus puts them together again. The confirmed status is kept apart from the
 * choice, so editing doesn't change it. The choice of helpers reads its candidates from here,
 * writes the chosen coaches back and runs the close action.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestMenu;

/// <summary>Who may join the player's quests: what the server has confirmed, and the choice that she is making.</summary>
public sealed class QuestMenuJoinStruggleSettingData
{
    /// <summary>As the server last told it.</summary>
    public int JoinStatus { get; private set; } = QuestMenuConfig.UnSelectNum;

    /// <summary>
    /// The source of the candidates for helpers; null until an answer is set.
    /// </summary>
    public GetFriendListRes? friendListRes { get; set; }
    public JoinCoachRestrictionType SelectRestrictionType { get; set; }

    /// <summary>By <see cref="JoinGroupType"/>.</summary>
    public bool[] SelectGroup { get; } = new bool[QuestMenuConfig.JoinGroupTypeMax];

    /// <summary>
    /// The list is changed in place, as other views fill and read this same one.
    /// </summary>
    public List<JoinFriendRecord> JoinFriendList { get; } = [];
    public Action? ActionCloaseJoinStruggleSetting { get; private set; }

    /// <summary>A restriction must let somebody in.</summary>
    public bool IsComplete => SelectRestrictionType switch
    {
        JoinCoachRestrictionType.Coach => JoinFriendList.Count > 0,
        JoinCoachRestrictionType.Group => SelectGroup.Contains(true),
        _ => true,
    };

    /// <summary>
    /// The three group statuses share one restriction, and the flags tell them apart. Every other
    /// number, known or not, counts as no restriction.
    /// </summary>
    public static JoinCoachRestrictionType RestrictionOf(int joinStatus) => (JoinStatusType)joinStatus switch
    {
        JoinStatusType.OnlyGuildFriend or JoinStatusType.OnlyGuild or JoinStatusType.OnlyFriend => JoinCoachRestrictionType.Group,
        JoinStatusType.OnlyChoiceFriend => JoinCoachRestrictionType.Coach,
        _ => JoinCoachRestrictionType.None,
    };

    public void Reset()
    {
        // Only the choice is reset. The confirmed status, the friend list and the close action
        // stay.
        SelectRestrictionType = JoinCoachRestrictionType.None;
        Array.Clear(SelectGroup);
        JoinFriendList.Clear();
    }

    /// <summary>Takes a status as confirmed, and begins the choice anew from it.</summary>
    public void SetJoinStruggleSetting(int joinStatus)
    {
        // Reset leaves the confirmed status alone and must come before the new choice is written,
        // or it would wipe it.
        StoreJoinStruggleSetting(joinStatus);
        Reset();
        // A number out of range is only logged; it goes on as no restriction, with both flags off.
        if ((JoinStatusType)joinStatus is < JoinStatusType.Enable or > JoinStatusType.OnlyChoiceFriend)
            Log.Debug($"[SetJoinStruggleSetting] Join Struggle Setting is {joinStatus}");
        SelectRestrictionType = RestrictionOf(joinStatus);
        // OnlyGuildFriend sets both flags, OnlyFriend just this one and OnlyGuild just the next.
        // GetJoinStatus turns the same pairs back into the same statuses.
        SelectGroup[(int)JoinGroupType.Friend] = (JoinStatusType)joinStatus is JoinStatusType.OnlyGuildFriend or JoinStatusType.OnlyFriend;
        SelectGroup[(int)JoinGroupType.Guild] = (JoinStatusType)joinStatus is JoinStatusType.OnlyGuildFriend or JoinStatusType.OnlyGuild;
    }

    /// <summary>
    /// Changes the confirmed status without touching the choice, unlike SetJoinStruggleSetting.
    /// </summary>
    public void StoreJoinStruggleSetting(int joinStatus) => JoinStatus = joinStatus;
    public void SetCloseAction(Action? action) => ActionCloaseJoinStruggleSetting = action;

    /// <summary>The choice as the server numbers it.</summary>
    public int GetJoinStatus() =>
        (SelectRestrictionType, SelectGroup[(int)JoinGroupType.Friend], SelectGroup[(int)JoinGroupType.Guild]) switch
        {
            (JoinCoachRestrictionType.Coach, _, _) => (int)JoinStatusType.OnlyChoiceFriend,
            (JoinCoachRestrictionType.Group, true, true) => (int)JoinStatusType.OnlyGuildFriend,
            (JoinCoachRestrictionType.Group, true, false) => (int)JoinStatusType.OnlyFriend,
            (JoinCoachRestrictionType.Group, false, true) => (int)JoinStatusType.OnlyGuild,
            (JoinCoachRestrictionType.Group, false, false) => QuestMenuConfig.UnSelectNum,
            _ => (int)JoinStatusType.Enable,
        };

    /// <summary>Always four ids, also for the places that are free.</summary>
    public int[] GetJoinFriend()
    {
        // Enough free ids for every place are appended and the surplus is cut: chosen ids 7 and 9
        // give 7, 9, 0, 0, and no choice gives four zeros.
        var free = Enumerable.Repeat(CoachPlayerInfoParts.JoinUnselectNum, QuestMenuConfig.JoinCoachMax);
        return [.. JoinFriendList.Select(static coach => coach.userId).Concat(free).Take(QuestMenuConfig.JoinCoachMax)];
    }

    /// <summary>It runs once.</summary>
    internal void RunCloseAction()
    {
        // Taken out before it runs, so a call from inside the action can't run it again, and a new
        // close action set by it isn't lost.
        var action = ActionCloaseJoinStruggleSetting;
        SetCloseAction(null);
        action?.Invoke();
    }
}
