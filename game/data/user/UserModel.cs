/*
 * Gathers the player's record, the stamina settings and the row of level limits into one object
 * for display. Most properties read through to the record at each call, so a later change to that
 * object shows here too. The config and the level row may be missing, and what is taken from them
 * then counts as zero. Elapsed days and stamina are worked out anew at each read, so two reads can
 * differ.
 */
using Duzoru.Config.Campaign;
using Duzoru.Data.Coin;
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Zephan.Http.Util;

namespace Duzoru.Model.User;

/// <summary>The player as every screen sees them. Made for the moment: ask the repository again for fresh data.</summary>
public sealed class UserModel(UserDataRecord userDataRecord, UserConfigValue? config, UserLevelupMstRecord? levelup)
{
    const int TutorialFinished = 10;

    public int UserId => userDataRecord.userId;
    public int PlayerId => userDataRecord.playerId;

    /// <summary>Setting these two changes what is shown, not what is stored: that comes back from the server.</summary>
    public string? Name { get => userDataRecord.name; set => userDataRecord.name = value; }
    public string? Comment { get => userDataRecord.comment; set => userDataRecord.comment = value; }

    public int Level => userDataRecord.level;
    public int CoachLevel => userDataRecord.level;
    public int Exp => userDataRecord.exp;
    public int LevelupExp => levelup?.levelupExp ?? 0;

    public int Money => userDataRecord.money;
    public int Coin => CoinData.balance?.getTotal() ?? 0;

    public int MaxCard => userDataRecord.maxCard;
    [Spare] public int MaxItem => userDataRecord.maxItem;
    public int MaxFriend => userDataRecord.maxFriend;
    public int DeckCost => userDataRecord.deckCost;
    public int MaxDeckNum => userDataRecord.maxDeckNum;
    public int MaxDeckCardNum => userDataRecord.maxDeckCardNum;
    public int MaxTeamSubDeckCardNum => levelup?.maxTeamSubDeckCardNum ?? 0;

    public int LeaderCardMstId => userDataRecord.leaderCardMstId;
    public int CurrentCostumeMstId => userDataRecord.currentCostumeMstId;
    public int CurrentJobMstId => userDataRecord.currentJobMstId;
    public int CurrentTotalPower => userDataRecord.currentTotalPower;
    public bool IsFrontRowChange => userDataRecord.isFrontRowChange;

    public int FavoriteQiraMember1 => userDataRecord.favoriteQiraMember1;
    public int FavoriteQiraMember2 => userDataRecord.favoriteQiraMember2;
    public int FavoriteQiraMember3 => userDataRecord.favoriteQiraMember3;
    [Spare] public bool IsSetFirstFavoriteMember => FavoriteQiraMember1 > 0;
    public bool IsSetSecondFavoriteMember => FavoriteQiraMember2 > 0;
    public bool IsSetThirdFavoriteMember => FavoriteQiraMember3 > 0;

    public int GameStatus => userDataRecord.gameStatus;
    public bool IsFinishTutorial => GameStatus == TutorialFinished;
    public DateTime TutorialFinishTime => userDataRecord.tutorialFinishTime;
    /// <summary>
    /// Whole days, cut off rather than rounded: 47 hours give 1.
    /// </summary>
    public int ElapsedDaysSinceTutorialFinish => (ServerTime.Now - TutorialFinishTime).Days;

    public int MaxStamina => userDataRecord.staminaMax;
    public int StaminaMax => userDataRecord.staminaMax;
    public DateTime StaminaUpdatedTime => userDataRecord.staminaUpdatedTime;

    /// <summary>What the server last told and what has come back since. An item may lift it above the limit; there it stays.</summary>
    public int Stamina
    {
        get
        {
            var stamina = userDataRecord.stamina;
            // With a limit of 100, a stored 120 stays 120 and the regained points aren't asked
            // for; 95 with 20 regained gives 100. The sum is made as long, because an int sum
            // beyond its range would turn negative and win as the minimum.
            return stamina >= StaminaMax ? stamina : (int)Math.Min((long)stamina + RegainedStamina, StaminaMax);
        }
    }

    /// <summary>
    /// These three aren't in the record: they start as false or null and hold only what a caller
    /// sets on this very instance.
    /// </summary>
    public bool IsInvitationRequest { get; set; }
    public bool IsJoinRequest { get; set; }
    public GuildUserConfigValue? GuildUserConfigRecord { get; set; }

    /// <summary>
    /// The time of the last stamina update is what gets tested for a campaign. Outside one, the
    /// seconds since then and the recovery setting are passed on, the latter as zero without a
    /// config.
    /// </summary>
    int RegainedStamina => CampaignConfig.IsStaminaCampaignEvent(StaminaUpdatedTime)
        ? CampaignConfig.GetCampaignRecoveryStamina(Level, StaminaUpdatedTime)
        : CampaignConfig.Points((ServerTime.Now - StaminaUpdatedTime).TotalSeconds, config?.staminaRecoverSec ?? 0);
}
