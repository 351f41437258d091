/*
 * Answers the calls for the list of rooms that the caller may join, and those that read or change
 * her own join setting. QuestRooms works the rooms out anew at each pass and stores none, so List
 * and Badges both take one snapshot and build their whole answer from it. The parallel lists of
 * List belong together by questDataId, the room's id. Set writes through JoinSetting and answers
 * with what Setting then reads.
 */
using Duzoru.Data.QuestOutBattle;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Server.Quest;

static class QuestRoomCalls
{
    /// <summary>
    /// Compared with currentJobRoleType in Roles, where Support is reported as buff.
    /// </summary>
    const int Attack = 1, Recovery = 2, Support = 3;

    [Answers(GetUnitQuestListUrl)]
    static GetUnitQuestListRes List(Call call, GetUnitQuestListReq asked)
    {
        var quests = new Quests(call);
        var company = new Company(call);
        var filter = (JoinStatusType)asked.joinStatus;
        // The cast above accepts any number, and the filter's default branch lets every room
        // through, so other values have to be refused here.
        Require.That(filter is JoinStatusType.Enable or JoinStatusType.OnlyFriend or JoinStatusType.OnlyGuild);
        // An array, because Listed is lazy: each of the passes below would otherwise work out all
        // ten rooms again.
        QuestRoom[] rooms = [.. new QuestRooms(call).Listed.Where(room => filter switch
        {
            JoinStatusType.OnlyFriend => company.Follows(room.Host.Id),
            JoinStatusType.OnlyGuild => company.IsGuildMate(room.Host.Id),
            _ => true,
        })];
        // campaignList goes by stage, not by room: two rooms of one stage share an entry, and
        // without a running campaign it is empty.
        return new()
        {
            unitQuestStageList = [.. rooms.Select(room => Entry(call, quests, room))],
            inPossibleUnitQuestStageList = [.. rooms.Select(room => Terms(room, StageListCall.Terms(quests, room.Stage)))],
            jobRoleTypeNum = [.. rooms.Select(Roles)],
            campaignList = new Campaigns(call).On(rooms.Select(room => room.Stage)),
            leftFriendMedalNum = new FriendMedals(call).Left,
        };
    }

    /// For the footer: whether somebody whom the player follows has a room, and whether a guild mate has.
    public static (bool Followed, bool Guild) Badges(Call call)
    {
        var company = new Company(call);
        // With nobody known both answers are false, so the rooms needn't be worked out.
        if (company.Followed.Count + company.GuildMates.Count == 0) return (false, false);
        int[] hosts = [.. new QuestRooms(call).Listed.Select(room => room.Host.Id)];
        return (hosts.Any(company.Follows), hosts.Any(company.IsGuildMate));
    }

    [Answers(GetFriendListUrl)]
    static GetFriendListRes Candidates(Call call)
    {
        var company = new Company(call);
        return new() { friendList = [.. company.Candidates.Select(company.Describe)] };
    }

    [Answers(GetUnitInfoUrl)]
    static GetUnitInfoRes Setting(Call call)
    {
        var setting = new JoinSetting(call);
        return new()
        {
            joinStatus = (int)setting.Status,
            joinFriendList = [.. setting.Chosen.Select(coach => new JoinFriendRecord
            {
                userId = coach.Id,
                name = coach.Name,
                jobRoleType = coach.User.currentJobRoleType,
                totalPower = coach.User.currentTotalPower,
            })],
        };
    }

    [Answers(SetUnitInfoUrl, Changes = true)]
    static SetUnitInfoRes Set(Call call, SetUnitInfoReq wish)
    {
        new JoinSetting(call).Set(wish.joinStatus, [wish.joinFriend1, wish.joinFriend2, wish.joinFriend3, wish.joinFriend4]);
        // Read back after the change, so that the reply has the setting as JoinSetting gives it,
        // not as it was wished.
        var taken = Setting(call);
        return new() { isSuccess = true, joinStatus = taken.joinStatus, joinFriendList = taken.joinFriendList };
    }

    /// <summary>
    /// joinNum includes the host, while clearCount is the caller's own. remainTime drops fractions:
    /// with 389.5 seconds left it is 389.
    /// </summary>
    static UnitQuestStageListRecord Entry(Call call, Quests quests, QuestRoom room) => new()
    {
        battleNum = 1,
        questDataId = room.Id,
        questStageMstId = room.Stage.Id,
        questEventMstId = quests.EventOf(room.Stage.AreaId)?.questEventMstId ?? 0,
        userId = room.Host.Id,
        name = room.Host.Name,
        level = room.Host.Level,
        characterMstId = room.Host.User.currentCharacterMstId,
        jobRoleType = room.Host.User.currentJobRoleType,
        joinNum = room.Coaches.Count,
        remainTime = (int)(room.Closes - call.Now.DateTime).TotalSeconds,
        clearCount = quests.Clears(room.Stage),
    };

    /// <summary>
    /// Keyed by the room and not the stage, since several rooms may have the same stage.
    /// </summary>
    static InPossibleUnitQuestStageListRecord Terms(QuestRoom room, InPossibleStage terms) => new()
    {
        questDataId = room.Id,
        termsType1 = terms.termsType1,
        termsType2 = terms.termsType2,
        termsType3 = terms.termsType3,
        termsType3Flag = terms.termsType3Flag,
    };

    static JobRoleTypeNumRecord Roles(QuestRoom room)
    {
        // A lookup gives an empty group for a missing key, so a role that nobody has counts 0.
        var roles = room.Coaches.ToLookup(coach => coach.User.currentJobRoleType);
        return new()
        {
            questDataId = room.Id,
            attack = roles[Attack].Count(),
            recovery = roles[Recovery].Count(),
            buff = roles[Support].Count(),
        };
    }
}
