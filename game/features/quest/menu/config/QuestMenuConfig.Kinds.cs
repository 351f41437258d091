/*
 * The kinds, states and filters that the quest menu tells apart. Several enums carry labels or
 * explicit numbers that other code relies on: QuestMenuConfig casts a campaign's number to
 * CampaignType, and joins the labels of CampaignType and CampaignValueFormat to a caption. Others
 * serve as positions in its lists of texts, so the order of their members matters as much as the
 * names.
 */
using LumoCommon.Util;

namespace Duzoru.Config.QuestMenu;

/// <summary>How the battle was entered.</summary>
public enum QuestStartType { None, CreateBattle, JoinBattle, RestartFromDisconnect }

public static partial class QuestMenuConfig
{
    public enum StageType { NormalMapLastStage, NormalAreaLastStage, NormalMapOtherStage, HardMapStage, ExtraMapStage, EventMapStage }

    public enum QuestMapGroupLv { Normal = 1, Hard = 2, Extra = 3 }

    public enum StageStatus { None, New, Clear, Complete }

    public enum QuestAreaStatus { None, New, Clear, Complete }

    [Spare] public enum QuestEventType { None, RankingEvent, GetEvent }

    public enum QuestEventTabType { EventQuest = 1, LimitedTimeQuest = 2, KeyQuest = 3 }

    /// <summary>
    /// GetCampaignText checks a number against these members first, so a new kind stays without a
    /// caption until it is added here.
    /// </summary>
    public enum CampaignType
    {
        [EnumString("消費体力")] HalfStamina = 1,
        [EnumString("ドロップ率")] DropProbabilityUp = 2,
        [EnumString("ドロップ数")] DropNumUp = 3,
        [EnumString("コーチExp.")] GainExpUp = 4,
        [EnumString("ゴールド獲得量")] GainGoldUp = 5,
        [EnumString("レア敵出現率")] RareEnemyProbabilityUp = 6,
    }

    public enum CampaignValueFormat
    {
        /// <summary>
        /// Type 3 with value 200 becomes "ドロップ数2倍": the value is divided by 100, then put into this
        /// pattern.
        /// </summary>
        [EnumString("{0:0.#}倍")] Multiplication,
        /// <summary>
        /// Takes a word, not a number: HalfStamina with value 0 gives "消費体力なし", with another value
        /// "消費体力半減".
        /// </summary>
        [EnumString("{0}")] Division,
    }

    /// <summary>
    /// Positions in JoinCoachRestrictionTypeName; a new member needs its text at the same place.
    /// </summary>
    public enum JoinCoachRestrictionType { None, Group, Coach }

    /// <summary>Who may join the player's battles.</summary>
    public enum JoinStatusType { Disable, Enable, OnlyGuildFriend, OnlyGuild, OnlyFriend, OnlyChoiceFriend }

    /// <summary>
    /// JoinGroupTypeMax is counted from these members, now 2, and grows with them.
    /// </summary>
    public enum JoinGroupType { Friend, Guild }

    /// <summary>The labels are what travels.</summary>
    public enum RelatioShip
    {
        [EnumString("NONE")] None,
        [EnumString("FOLLOW")] Follow,
        [EnumString("FOLLOWED")] Followed,
        [EnumString("FRIEND")] Friend,
        [EnumString("BLOCK")] Block,
    }

    public enum JoinFilterModeType { Normal, Friend, Guild }

    /// <summary>
    /// Positions in JoinQuestRestrictionsMessage: Level is 1 and picks "コーチLv.{0}以上". Reordering
    /// the members would pair them with the wrong texts.
    /// </summary>
    public enum JoinQuestRestrictionsType { None, Level, AttackPower, LimitStage }
}
