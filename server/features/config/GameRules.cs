/*
 * Holds the rule values that ConfigCall sends to clients. Most are static and built once, while
 * Gvg is built for each call because it puts the battle hours on the day it is given. Numbers that
 * other server code owns are taken from there, such as CardBox, Referee and BattleSlot, so that
 * clients and server go by the same ones. Talent holds the strength of each role in percent, and
 * Parameters turns it into the differences that clients show.
 */
using Duzoru.Data.AssetBundle;
using Duzoru.Data.Avatar;
using Duzoru.Data.Campaign;
using Duzoru.Data.Deck;
using Duzoru.Data.Guild;
using Duzoru.Data.Gvg;
using Duzoru.Data.Item;
using Duzoru.Data.Job;
using Duzoru.Data.Quest;
using Duzoru.Data.TeamChange;
using Duzoru.Data.Tutorial;
using Duzoru.Data.User;
using Server.Cards;
using Server.GuildBattle;

namespace Server.Config;

/// The numbers that clients are told at login, and that the server's own functions go by.
static class GameRules
{
    /// <summary>
    /// Gvg reuses maxComboSeconds, so changing it here changes guild battles too.
    /// </summary>
    public static readonly QuestConfigValue Quest = new()
    {
        attackUseSp = 1,
        chargeUseSp = 0,
        totalComboCountMax = 100,
        maxComboSeconds = 10,
        maxMedalNumEachDay = 50,
        towerQuestAreaMstId = 331,
        towerMedalItemMstId = 7,
        eventCardBonusRatioLimit = 300,
    };

    public static readonly AvatarConfigValue Avatar = new() { defaultCostumeMstId = 1 };

    public static readonly UserConfigValue User = new()
    {
        staminaRecoverSec = 180,
        userNameNum = 10,
        userCommentNum = 30,
        changeNameCoin = 100,
        // all: cards that find no room wait for ever, and would hide what came before them
        presentMaxViewNum = int.MaxValue,
        homeCardMaxNum = CardBox.HomeSlots,
    };

    public static readonly DeckConfigValue Deck = new() { deckChangeLevel = 10 };

    /// <summary>
    /// The list has one entry for each of the 30 levels: 0, 100, 300, 600 and so on up to 43500,
    /// each step 100 larger than the one before. The count in Range must change together with
    /// maxJobLevel.
    /// </summary>
    public static readonly JobConfigValue Job =
        new() { maxJobLevel = 30, jobLevelExp = [.. Enumerable.Range(0, 30).Select(level => 50 * level * (level + 1))] };

    /// <summary>
    /// Parameters is a property, so it can be used here although it is declared further down, and
    /// each use gets its own array. For role 1, Talent gives 120, 90 and 90, which clients receive
    /// as 20, -10 and -10. The roleType numbers here must agree with those that Talent compares.
    /// </summary>
    public static readonly JobRoleConfigValue JobRole = new()
    {
        jobRole =
        [
            new() { roleType = 1, type = "attack", roleName = "アタッカー", description = "シャドウに歌をぶつけるのが得意" },
            new() { roleType = 2, type = "recovery", roleName = "ヒーラー", description = "仲間の元気を取り戻すのが得意" },
            new() { roleType = 3, type = "support", roleName = "サポーター", description = "仲間を応援して力を引き出すのが得意" },
        ],
        questParameter = Parameters,
        gvgParameter = Parameters,
    };

    /// <summary>
    /// Inside this class the plain name Guild means this field, so the type with MostMembers has to
    /// be written as Server.Guild. The names in the action lists stand in the order of the role
    /// types, 1 to 3, after an entry 0 for no preference; reordering them would give the numbers
    /// another meaning.
    /// </summary>
    public static readonly GuildConfigValue Guild = new()
    {
        maxGuildNameLength = 10,
        maxGuildDataNum = Server.Guild.MostMembers,
        maxGuildDescriptionLength = 50,
        maxSubscriptionCommentLength = 50,
        maxGvgPushCallCommentLength = 30,
        maxTacticsDescriptionLength = 300,
        guildRank = ["E", "D", "C", "B", "A", "S"],
        subscriptionPowerType = [0, 1000, 5000, 10000, 30000, 50000, 100000],
        subscriptionGvgJoinType = ["自由参加", "1日1回", "1日2回"],
        // action types count from 1
        subscriptionActionType = ["指定なし", "攻撃", "回復", "支援"],
        subscriptionStyleType = ["まったり", "クエスト重視", "バトル重視", "どちらも重視"],
        invitationGvgJoinType = ["自由参加", "1日1回", "1日2回"],
        invitationGuildRankType = ["こだわらない", "Eランク以上", "Dランク以上", "Cランク以上", "Bランク以上", "Aランク以上"],
        invitationActionType = ["指定なし", "攻撃", "回復", "支援"],
    };

    public static readonly TutorialConfigValue Tutorial = new() { questStageMstIdList = [1, 2, 3] };
    public static readonly CampaignConfigValue Campaign =
        new() { staminaStartTime = new(2024, 1, 1), staminaEndTime = new(2024, 1, 8), staminaRecoverSecList = [] };
    public static readonly MedalTradeConfigValue MedalTrade = new() { maxTradeNum = 99 };
    public static readonly TeamChangeConfigValue TeamChange =
        new() { message = "すべてのデッキのサブデッキを\nおすすめのカードで編成し直します", rewardNum = 1 };
    public static readonly AssetBundleConfigValue AssetBundle = new() { cardRepositoryDivisionCount = 1 };

    /// Clients read the hours and put them on the day they need.
    public static GvgConfigValue Gvg(DateTimeOffset now) => new()
    {
        mainMatchingTimeTable = new() { startTime = now.Date + Calendar.MainMatchingStart, endTime = now.Date + Calendar.MainMatchingEnd },
        timetable = [.. BattleSlot.All.Select(slot => new GvgTimetable
        {
            battleTerm = slot.Index + 1,
            matchingStartTime = now.Date + slot.MatchingStart,
            battleStartTime = now.Date + slot.Start,
            battleEndTime = now.Date + slot.End,
        })],
        battleWaitTime = -Meeting.DoorsOpen,
        partySequenceChangeUseSp = Referee.SwapSp,
        recoveryUseSp = Referee.RaiseSp,
        attackUseSp = Referee.AttackSp,
        chargeUseSp = 0,
        totalComboCountMax = Referee.MostCombo,
        maxComboSeconds = Quest.maxComboSeconds,
        effectValueQiracombo = Referee.GroupComboPercent,
    };

    /// How well a role does each kind of thing, in percent.
    public static (int Attack, int Recovery, int Buff) Talent(int roleType) =>
        (roleType == 1 ? 120 : 90, roleType == 2 ? 120 : 90, roleType == 3 ? 120 : 90);

    /// Clients print these as differences: "+20％".
    static JobRoleParameterRecord[] Parameters => [.. Enumerable.Range(1, 3).Select(role => new JobRoleParameterRecord
    {
        roleType = role,
        attack = Talent(role).Attack - 100,
        recovery = Talent(role).Recovery - 100,
        buff = Talent(role).Buff - 100,
    })];
}
