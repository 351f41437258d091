/*
 * Gives the rest of the game read access to the configuration that the server sends with the
 * login. SetLoadedConfig puts the whole answer into one slot kept by RunningGame, and the
 * properties read their section of it anew at each call, so a later answer takes effect at once
 * for whoever asks again. Nearly all go through Loaded, which throws while the slot is empty;
 * SetLoadedConfig must therefore run first. The exception is GetNewMessageApiIntervalSec, which
 * falls back to 30 seconds without an answer, but passes on whatever number a loaded one holds.
 */
using Duzoru.Data.Campaign;
using Duzoru.Data.Gvg;
using Duzoru.Data.Job;
using Duzoru.Net.Http.Config;
using Zephan;

namespace Duzoru.Config;

/// <summary>The numbers that the server fixes for the game, as of the last login.</summary>
public static class LoadedConfig
{
    /// <summary>
    /// Returned by reference, so that the assignment in SetLoadedConfig writes into the slot
    /// itself. This class has no field of its own to hold the answer.
    /// </summary>
    static ref GetConfigRes? getConfigRes => ref RunningGame.Keeps<GetConfigRes?>();

    /// <summary>
    /// Turns a read that comes too early into a clear error, instead of a zero that would pass for
    /// a real limit.
    /// </summary>
    static GetConfigRes Loaded => getConfigRes ?? throw new InvalidOperationException("The server's configuration comes with the login");

    /// <summary>
    /// Replaces the answer as a whole and merges nothing. Null empties the slot: Loaded throws
    /// again and the chat interval is back at 30.
    /// </summary>
    public static void SetLoadedConfig(GetConfigRes? configRes)
    {
        getConfigRes = configRes;
    }

    /// <summary>
    /// The exclamation marks here and below only quiet the compiler. If the answer came without its
    /// gvgConfig section, this read would raise a NullReferenceException; if only the timetable
    /// were missing, the caller would get null.
    /// </summary>
    public static GvgTimetable[] Timetable => Loaded.gvgConfig!.timetable!;
    public static GvgMatchingTime MainMatchingTimeTable => Loaded.gvgConfig!.mainMatchingTimeTable!;
    public static int BattleWaitTime => Loaded.gvgConfig!.battleWaitTime;
    /// <summary>
    /// The gvg and quest sections use the same field names, such as totalComboCountMax, attackUseSp
    /// and chargeUseSp, for separate numbers. Take care to read the right section when adding a
    /// property.
    /// </summary>
    public static int GvgTotalComboCountMax => Loaded.gvgConfig!.totalComboCountMax;
    [Spare] public static int GvgMaxComboLimitSeconds => Loaded.gvgConfig!.maxComboSeconds;
    /// <summary>
    /// The server's field has a different name, effectValueQiracombo; search for that one when
    /// following the value back.
    /// </summary>
    public static int ComboQiraeffect => Loaded.gvgConfig!.effectValueQiracombo;
    public static int GvgRecoveryUserSp => Loaded.gvgConfig!.recoveryUseSp;
    [Spare] public static int GvgPartySequenceChangeUseSp => Loaded.gvgConfig!.partySequenceChangeUseSp;
    public static int GvgNormalAttackUseSp => Loaded.gvgConfig!.attackUseSp;
    /// <summary>
    /// What the game calls supplying a card is chargeUseSp in the answer, here as well as for
    /// quests.
    /// </summary>
    public static int GvgSupplyCardUseSp => Loaded.gvgConfig!.chargeUseSp;

    public static int QuestTotalComboCountMax => Loaded.questConfig!.totalComboCountMax;
    public static int QuestMaxComboLimitSeconds => Loaded.questConfig!.maxComboSeconds;
    public static int QuestMaxMedalNumEachDay => Loaded.questConfig!.maxMedalNumEachDay;
    public static int TowerQuestAreaMstId => Loaded.questConfig!.towerQuestAreaMstId;
    public static int TowerMedalItemMstId => Loaded.questConfig!.towerMedalItemMstId;
    /// <summary>
    /// Read from eventCardBonusRatioLimit. It is only handed out here; holding a bonus down to it
    /// is up to the caller.
    /// </summary>
    public static int QuestEventMaxBonus => Loaded.questConfig!.eventCardBonusRatioLimit;
    public static int QuestNormalAttackUseSp => Loaded.questConfig!.attackUseSp;
    public static int QuestSupplyCardUseSp => Loaded.questConfig!.chargeUseSp;

    [Spare] public static int DefaultCostumeMstId => Loaded.avatarConfig!.defaultCostumeMstId;

    public static int StaminaRecoverSec => Loaded.userConfig!.staminaRecoverSec;
    /// <summary>
    /// This and the comment length come from fields that end in Num, not Length. Nothing is cut or
    /// checked here.
    /// </summary>
    public static int UserNameLength => Loaded.userConfig!.userNameNum;
    public static int UserCommentLength => Loaded.userConfig!.userCommentNum;
    public static int ChangeNameCoin => Loaded.userConfig!.changeNameCoin;
    public static int PresentMaxViewNum => Loaded.userConfig!.presentMaxViewNum;
    public static int HomeCardMaxNum => Loaded.userConfig!.homeCardMaxNum;

    public static int DeckChangeUserLevel => Loaded.deckConfig!.deckChangeLevel;

    [Spare] public static int MaxJobLevel => Loaded.jobConfig!.maxJobLevel;
    public static int[] JobLevelExp => Loaded.jobConfig!.jobLevelExp!;

    public static JobRoleRecord[] JobRole => Loaded.jobRoleConfig!.jobRole!;
    [Spare] public static JobRoleParameterRecord[] QuestParameter => Loaded.jobRoleConfig!.questParameter!;
    [Spare] public static JobRoleParameterRecord[] GvgParameter => Loaded.jobRoleConfig!.gvgParameter!;

    public static int MaxGuildNameLength => Loaded.guildConfig!.maxGuildNameLength;
    public static int MaxGuildDataNum => Loaded.guildConfig!.maxGuildDataNum;
    public static int MaxGuildDescriptionLength => Loaded.guildConfig!.maxGuildDescriptionLength;
    public static int MaxSubscriptionCommentLength => Loaded.guildConfig!.maxSubscriptionCommentLength;
    public static int MaxGvgPushCallCommentLength => Loaded.guildConfig!.maxGvgPushCallCommentLength;
    public static int MaxTacticsDescriptionLength => Loaded.guildConfig!.maxTacticsDescriptionLength;
    public static string[] GuildRank => Loaded.guildConfig!.guildRank!;
    public static int[] SubscriptionPowerType => Loaded.guildConfig!.subscriptionPowerType!;
    public static string[] SubscriptionGvgJoinType => Loaded.guildConfig!.subscriptionGvgJoinType!;
    public static string[] SubscriptionActionType => Loaded.guildConfig!.subscriptionActionType!;
    public static string[] SubscriptionStyleType => Loaded.guildConfig!.subscriptionStyleType!;
    public static string[] InvitationGvgJoinType => Loaded.guildConfig!.invitationGvgJoinType!;
    public static string[] InvitationGuildRankType => Loaded.guildConfig!.invitationGuildRankType!;
    public static string[] InvitationActionType => Loaded.guildConfig!.invitationActionType!;

    /// <summary>Asked for before the login too.</summary>
    public static int GetNewMessageApiIntervalSec => getConfigRes?.chatConfig!.getNewMessageApiIntervalSec ?? 30;
    /// <summary>
    /// Unlike the interval above, the other chat limits have no fallback and throw before the
    /// login.
    /// </summary>
    public static int MaxChatJoinRoomNum => Loaded.chatConfig!.maxChatJoinRoomNum;
    public static int MaxFreeMessageLength => Loaded.chatConfig!.maxFreeMessageLength;
    public static int MaxChatCreateRoomNum => Loaded.chatConfig!.maxChatCreateRoomNum;
    public static int MaxChatRoomJoinUserNum => Loaded.chatConfig!.maxChatRoomJoinUserNum;

    [Spare] public static int[] TutorialQuestStageMstIdList => Loaded.tutorialConfig!.questStageMstIdList!;

    /// <summary>
    /// The times come as they were sent. Whether the campaign is running now is for the caller to
    /// compare.
    /// </summary>
    public static DateTime StaminaCampaignStartTime => Loaded.campaignConfig!.staminaStartTime;
    public static DateTime StaminaCampaignEndTime => Loaded.campaignConfig!.staminaEndTime;
    /// <summary>
    /// In this line StaminaRecoverSec is the campaign's type, a pair of user level and seconds, and
    /// not the int property of the same name above.
    /// </summary>
    public static StaminaRecoverSec[] StaminaCampaignRecoverSecList => Loaded.campaignConfig!.staminaRecoverSecList!;

    public static int MaxMedalTradeNum => Loaded.medalTradeConfig!.maxTradeNum;

    public static string TeamChangeSubDeckMessage => Loaded.teamChangeConfig!.message!;
    public static int TeamChangeSubDeckRewardNum => Loaded.teamChangeConfig!.rewardNum;

    /// <summary>
    /// Has no fallback, so code that needs it to find a card picture can't run before the login.
    /// </summary>
    public static int CardRepositoryDivisionCount => Loaded.assetBundleConfig!.cardRepositoryDivisionCount;
}
