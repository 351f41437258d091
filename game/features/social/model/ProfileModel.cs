/*
 * Gathers what a profile screen shows of one coach: user, guild, job, deck, name changes and the
 * relation in both directions. It starts with just an id; Initialize then turns one server answer
 * into the models that the properties read. After a change, the small setters replace single parts
 * without loading the whole profile again. The user model is required, while guild, job and deck
 * may be missing and have fallbacks.
 */
using Duzoru.Config.Job;
using Duzoru.Config.Profile;
using Duzoru.Data.User;
using Duzoru.Model.Deck;
using Duzoru.Model.Guild;
using Duzoru.Model.Job;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Net.Http.Profile;
using Duzoru.Net.Http.RelationShip;

namespace Duzoru.Model.Profile;

/// <summary>A coach as her profile shows her. Until <see cref="Initialize"/> it only knows who she is.</summary>
public sealed partial class ProfileModel(int userId, bool isSelfProfile)
{
    /// <summary>
    /// Null until Initialize despite the declaration, so name, level, comment and favorites can't
    /// be read before.
    /// </summary>
    UserModel userModel = null!;
    GuildDataModel? guildDataModel;
    JobModel? jobModel;
    JobBonusModel? jobBonusModel;
    DeckModel? deckModel;
    UserNameChangeLogRecord[]? userNameChangeLogList;

    // how the player stands to the coach, and the coach to the player
    string? selfRelationship, targetRelationship;

    public int UserId => userId;
    public bool IsSelfProfile => isSelfProfile;

    public int PlayerId => userModel.PlayerId;
    public string? UserName => userModel.Name;
    public int UserLevel => userModel.Level;
    public string? Comment => userModel.Comment;
    public int CurrentCostumeMstId => userModel.CurrentCostumeMstId;

    /// <summary>
    /// Without a deck this is the role with the value 0.
    /// </summary>
    public JobConfig.JobRoleType RoleType => (JobConfig.JobRoleType)(deckModel?.RoleType ?? 0);
    public string? JobName => jobModel?.JobName;

    /// <summary>
    /// The addition comes before ??, and a sum with a null part is null, so a missing deck or bonus
    /// counts as 0 as a whole. Attack 300 and defence 200 without a job bonus give 500.
    /// </summary>
    public int CurrentTotalPower =>
        (deckModel?.TotalAttack + deckModel?.TotalDefence ?? 0) + (jobBonusModel?.AttackBonus + jobBonusModel?.DefenceBonus ?? 0);

    public bool IsGuildJoined => guildDataModel != null;
    /// <summary>
    /// Is 0 without a guild; IsGuildJoined is the test for that.
    /// </summary>
    public int GuildDataId => guildDataModel?.GuildDataId ?? 0;
    public string GuildName => guildDataModel?.GuildName ?? "";

    /// <summary>The player may invite coaches to a guild.</summary>
    public bool IsGuildInvitation { get; private set; }

    /// <summary>
    /// Comes from the player's side of the relation only. The own profile gives NONE, whatever the
    /// server has sent.
    /// </summary>
    public RelationShipEnum Relationship => isSelfProfile ? RelationShipEnum.NONE : RelationShips.Read(selfRelationship);

    /// <summary>The coach blocks the player.</summary>
    public bool IsBlocked => !isSelfProfile && targetRelationship == nameof(RelationShipEnum.BLOCK);

    /// <summary>
    /// Can run again with a fresh answer: a relationship that is missing from it clears the old
    /// text. The user model alone may outlast the call, as SetUserModel explains.
    /// </summary>
    public void Initialize(ProfileApi.GetProfileDataRes profileData)
    {
        SetUserModel(profileData.userData);
        guildDataModel = GuildDataModelFactory.Instance.Create(profileData.guildData, null);
        jobModel = JobModelFactory.Instance.GetByJobDataRecord(profileData.jobData);
        jobBonusModel = JobBonusModelRepository.Instance.GetByRecord(profileData.jobBonus);
        deckModel = DeckModelRepository.Instance.GetByDeckRecord(profileData.deckData);
        selfRelationship = profileData.relationshipData?.relationship;
        targetRelationship = profileData.targetRelationshipData?.relationship;
        userNameChangeLogList = profileData.userNameChangeLogList;
        IsGuildInvitation = profileData.isGuildInvitation;
    }

    /// <summary>
    /// When the repository gives no model for the record, the former one stays, so an answer
    /// without user data doesn't empty the profile. On the first call there is nothing to keep, and
    /// the field remains null.
    /// </summary>
    public void SetUserModel(UserDataRecord? record) => userModel = UserModelRepository.Instance.GetByRecord(record) ?? userModel;
    /// <summary>
    /// Changes the player's side only. IsBlocked reads the coach's side, which is set by Initialize
    /// alone.
    /// </summary>
    public void SetRelationship(string? relationship) => selfRelationship = relationship;
    public void SetUserNameChangeLogModelList(UserNameChangeLogRecord[]? records) => userNameChangeLogList = records;

    public DeckModel? GetDeckModel() => deckModel;
    public JobBonusModel? GetJobBonusModel() => jobBonusModel;

    /// <summary>
    /// A value outside the three slots gives 0.
    /// </summary>
    public int GetFavoriteQiraMemberId(ProfileConfig.Favorite favorite) => favorite switch
    {
        ProfileConfig.Favorite.God => userModel.FavoriteQiraMember1,
        ProfileConfig.Favorite.Second => userModel.FavoriteQiraMember2,
        ProfileConfig.Favorite.Third => userModel.FavoriteQiraMember3,
        _ => 0,
    };

    /// <summary>
    /// An id that the repository doesn't know can end in null, so callers have to expect a slot
    /// without a member.
    /// </summary>
    public QiraMemberMstModel? GetFavoriteQiraMemberMstModel(ProfileConfig.Favorite favorite) =>
        QiraMemberMstModelRepository.Instance.GetByQiraMemberId(GetFavoriteQiraMemberId(favorite));

    /// <summary>The latest first.</summary>
    public List<UserNameChangeLogModel> GetUserNameChangeLogModelList()
    {
        // A log that was never set or came as null is treated as empty.
        var log = UserNameChangeLogModelRepository.Instance.GetByRecord(userNameChangeLogList ?? []);
        // Sorted by id and not by a date, so the highest id counts as the latest: 3, 9, 5 come out
        // as 9, 5, 3.
        return [.. log.OrderByDescending(static change => change.UserNameChangeLogId)];
    }
}
