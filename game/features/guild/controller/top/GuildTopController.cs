/*
 * Shows a guild's hall in one of three forms. Begin fetches the guild, greets the player through
 * Welcome and then branches: ShowRecommendations without a guild, ShowOwn for her own, and
 * ShowOther for another, once the invitations are loaded. ShowOwn and ShowOther both start with
 * ShowCard, which sets the common parts, and then add their own. What ShowOther learns about
 * invitations is kept in isInvitationIn and later decides how Join proceeds.
 */
using System.Collections;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Config.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Manager.Tutorial;
using Duzoru.Model.Guild;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Duzoru.View.Guild;
using Engine;
using Zephan.Attribution;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>A guild's hall: the player's own, another one, or for a player without a guild one recommendation after the other.</summary>
public sealed partial class GuildTopController : GuildFinderController, IGuildTopProfileEventHandler
{
    public const string NotGuildTodayJoinMessege = "加入当日はギルドバトルに参加できません";
    public const string NotGuildCreatedJoinMessege = "ギルド作成日はギルドバトルに参加できません";

    const int entryVoiceId = 111;

    static readonly Popup<GuildFavoriteMemberDetailPopup.InitData> FavoritePopup = new(nameof(GuildFavoriteMemberDetailPopup));

    /// <param name="guildDataId">0 or less for the player's own.</param>
    public sealed record InitialData(int guildDataId = 0) : BaseInitialData
    {
        /// <summary>Whoever comes back from the members or the settings has been greeted already.</summary>
        internal bool IsGreeted { get; init; }
    }

    int guildDataId;
    /// <summary>
    /// The first is set by ShowOther, and Join must not rely on it earlier. The second comes in
    /// with the scene's data and suppresses the greeting.
    /// </summary>
    bool isInvitationIn, isGreeted;

    [Authored] GuildTopParts guildTopParts = null!;

    /// <summary>Visits are counted under this name.</summary>
    [Authored] string visitToken = "";

    public override void Initialize(BaseInitialData data)
    {
        if (data is InitialData start) (guildDataId, isGreeted) = (start.guildDataId, start.IsGreeted);
    }

    public override void OnClickTransition(int guildDataId, SceneType sceneType)
    {
        // Management is opened without data and the member list with fresh data, whose Shown of 0
        // lets it use the guild this hall has just stored. Other targets get the id through the
        // base class.
        if (sceneType == SceneType.GuildManagement) GoTo(sceneType, null);
        else if (sceneType == SceneType.GuildMemberList) GoTo(sceneType, new GuildMemberListController.InitialData());
        else base.OnClickTransition(guildDataId, sceneType);
    }

    public void OnClickLeaderInformationButton()
    {
        if (FavoriteOf(guildDataModel) is { } favorite) Open(FavoritePopup, new(favorite));
    }

    /// <summary>From the player's own hall the way leads home, unless she came from a profile.</summary>
    public override void OnTransitionSceneBackStart()
    {
        // A loaded guild answers this itself. Without one the requested id decides: 0 counts as
        // the player's own hall, 25 as another's.
        var isHers = guildDataModel?.IsOwnGuild ?? guildDataId < 1;
        // And binds more tightly than or: another guild's hall goes back the usual way, and her
        // own does so when a guild is loaded and she came from a profile.
        if (!isHers || guildDataModel != null && SceneBefore == nameof(SceneType.Profile))
        {
            base.OnTransitionSceneBackStart();
            return;
        }
        if (guildDataModel != null) RemoveLastInitialData();
        OnTransitionSceneStart(SceneType.MyPage);
    }

    protected override IEnumerator Begin()
    {
        yield return Fetch(guildDataId);
        // Has to precede the null check below, or a failed load would be taken for a player
        // without a guild.
        if (HasGivenUp) yield break;
        Welcome();
        body.Active = true;
        if (guildDataModel is not { } guild) yield return ShowRecommendations();
        else if (guild.IsOwnGuild) ShowOwn(guild);
        else yield return Guilds.GetInvitationGuildList(hosts => ShowOther(guild, hosts), GiveUp);
    }

    protected override void Join(GuildDataModel guild)
    {
        // An invitation from this guild is accepted; without one the base class handles the wish
        // to join.
        if (isInvitationIn) AcceptInvitation(guild);
        else base.Join(guild);
    }

    /// <summary>
    /// Without a guild the id 0 is looked up. Callers check the result for null and then leave out
    /// the favorite.
    /// </summary>
    static QiraMemberMstModel? FavoriteOf(GuildDataModel? guild) =>
        QiraMemberMstModelRepository.Instance.GetByQiraMemberId(guild?.FavoriteQiraMember ?? 0);

    /// <summary>Once today is matched, a change of slots is tomorrow's business.</summary>
    static int TodaysSlots(GuildDataModel guild) =>
        !GuildConfig.IsGuildTimeUpdated() && guild.GuildDataRecord.beforeGvgTimeType is >= 1 and var matched ? matched : guild.GvgTimeType;

    /// <summary>
    /// Gives the reason why the own guild has no battle today, or null. The age of the guild is
    /// tested first, so someone who joins on the day of its founding reads the message about the
    /// founding. A first join is exempt from the rule about the day of joining.
    /// </summary>
    static string? WhyNoBattleToday(GuildDataModel guild) => GuildConfig.IsGuildTimeUpdated() ? null
        : GuildConfig.IsTooNewForToday(guild.GuildCreatedTime) ? NotGuildCreatedJoinMessege
        : guild is { IsFirstJoin: false, IsTodayJoinGuild: true } ? NotGuildTodayJoinMessege
        : null;

    void Welcome()
    {
        ZephanAttribution.TrackEvent(visitToken);
        // the player may just have joined or left, which the header didn't know when the scene began
        Run(AsyncUpdateHeader());
        var tips = MiniTutorialManager.Instance;
        tips?.ShowMiniTutorialPopup(MiniTutorialManager.MiniTutorialType.Guild, () => tips.ShowConfirmMovie(PlayBgm));
        // The greeting is for those who arrive from their own page and haven't heard it in this
        // visit.
        if (isGreeted || SceneBefore != nameof(SceneType.MyPage) || userModel == null) return;
        Greet(userModel.FavoriteQiraMember1, entryVoiceId);
        // Writes the flag into the scene's data together with the same guild id, so a return finds
        // both in Initialize.
        UpdateCurrentInitialData(new InitialData(guildDataId) { IsGreeted = true });
    }

    void ShowOwn(GuildDataModel guild)
    {
        var isGuildMaster = Me?.IsSomePermission() == true;
        // Before today's update the earlier slots count if they are 1 or more: with 2 before and 3
        // now, the card shows 2, and after the update 3. An earlier value of 0 gives 3 at once.
        ShowCard(guild, TodaysSlots(guild));
        // These calls follow ShowCard because they replace what it has just written with the
        // reason and the player's current name.
        if (WhyNoBattleToday(guild) is { } reason) guildTopParts.SetGvgNoTimeTypeValueText(reason);
        if (guild.GuildMasterUserId == userModel?.UserId) guildTopParts.SetGuildMasterUserValueText(userModel.Name);
        guildTopParts.SetInvitationApprovalButton(isGuildMaster);
        guildTopParts.SetInvitationApprovalBadgeIcon(isGuildMaster && userModel?.IsJoinRequest == true);
        guildTopParts.SetGuildManagementButton(isGuildMaster);
        guildTopParts.SetParameterGuildManagementButton(SceneType.GuildManagement);
    }

    void ShowOther(GuildDataModel guild, List<GuildDataModel> invitationGuildList)
    {
        isInvitationIn = invitationGuildList.Exists(host => host.GuildDataId == guild.GuildDataId);
        // Another guild is shown with its current slots, not with those already matched for today.
        ShowCard(guild, guild.GvgTimeType);
        guildTopParts.SetParameterJoinRequestButton(guild);
        // Automatic acceptance and an invitation get the same wording, since neither needs the
        // guild's approval.
        guildTopParts.SetJoinRequestButtonText(GuildWords.Joining(guild.IsAutoAccept || isInvitationIn));
    }

    void ShowCard(GuildDataModel guild, int slots)
    {
        var (isOwn, isInvited) = (guild.IsOwnGuild, userModel?.IsInvitationRequest == true);
        guildTopParts.Node.Active = true;
        guildTopParts.Show(guild, slots);
        guildTopParts.SetTacticsDescriptionButton(isOwn);
        guildTopParts.SetPersonalSettingsButton(isOwn);
        guildTopParts.SetGuildSearchButton(isOwn);
        // In her own hall exactly one of the two scout buttons is on, depending on whether an
        // invitation is waiting. In another guild's hall both are off and the join button takes
        // their place.
        guildTopParts.SetScoutManagementButton(isOwn && isInvited);
        guildTopParts.SetScoutManagementDisableButton(isOwn && !isInvited);
        guildTopParts.SetJoinRequestButton(!isOwn);
        if (FavoriteOf(guild) is { } favorite)
            QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(favorite, guildTopParts.SetGuildFavoriteMemberSprite);
    }
}
