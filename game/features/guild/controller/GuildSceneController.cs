using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Controller.Common;
using Duzoru.Controller.Profile;
using Duzoru.Data.Guild;
using Duzoru.EventHandler.Guild;
using Duzoru.Model.Guild;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.Controller.Guild;

/// <summary>
/// What the guilds' screens share: the own guild, and the way of every change, which is filtered, confirmed, sent and told.
/// Whatever they say may quote a player, so it is never markup.
/// </summary>
public abstract class GuildSceneController : MemberSceneController, IMemberProfileEventHandler
{
    protected GuildDataModel? guildDataModel;
    protected UserModel? userModel;

    /// <summary>The filter is judging. Before and after it, a popup or the mask of a call keeps second taps away.</summary>
    bool onProcess;

    /// <summary>All of the page but its title: hidden until there is something to show.</summary>
    [Authored] protected Node body = null!;

    protected static GuildDataModelRepository Guilds => GuildDataModelRepository.Instance;
    protected static GuildUserDataModelRepository Members => GuildUserDataModelRepository.Instance;

    /// <summary>The player among the stored members.</summary>
    protected GuildUserDataModel? Me => Members.GetByUserId(userModel?.UserId ?? 0);

    public void OnClickLeaderCard(int targetUserId, bool isMine) =>
        GoTo(SceneType.Profile, new ProfileController.InitialData(isMine, targetUserId));

    /// <summary>Loads and shows; when a call fails that it can't do without, it gives up.</summary>
    protected abstract IEnumerator Begin();

    protected override void OnStarted()
    {
        userModel = UserModelRepository.Instance.GetOwn();
        Run(ShowBackground());
        Run(Begin());
    }

    /// <summary>Fetches and stores a guild and its members; 0 is the player's own.</summary>
    protected IEnumerator Fetch(int guildDataId)
    {
        yield return guildDataId < 1
            ? Guilds.GetGuildDataModel(guild => guildDataModel = guild, user => userModel = user, GiveUp)
            : Guilds.GetGuildDataModel(guildDataId, guild => guildDataModel = guild, user => userModel = user ?? userModel, GiveUp);
        if (!HasGivenUp && guildDataModel != null)
            yield return Members.GetByGuildDataId(guildDataModel.GuildDataId, static _ => { }, GiveUp);
    }

    /// <summary>The store holds whichever guild was looked at last, perhaps by way of a profile: only the player's own is taken.</summary>
    protected IEnumerator LoadOwnGuild()
    {
        if (Guilds.GetGuildDataModelFromKvs() is { IsOwnGuild: true } stored && Me?.guildMemberData.guildDataId == stored.GuildDataId
            && Guilds.GetOwnGuildDataModelFromCache()?.GuildDataId == stored.GuildDataId) guildDataModel = stored;
        else yield return Fetch(0);
    }

    /// <summary>For screens that are nothing without a guild: a player who has none is led to the top.</summary>
    protected IEnumerator WithOwnGuild(Action show)
    {
        yield return LoadOwnGuild();
        ShowOrLeave(show);
    }

    protected void ShowOrLeave(Action show)
    {
        if (HasGivenUp) return;
        body.Active = guildDataModel != null;
        if (body.Active) show();
        else OnTransitionSceneStart(SceneType.GuildTop);
    }

    /// <summary>Goes on only if every text passes the keyword filter; of one that doesn't the player is told.</summary>
    protected IEnumerator CheckKeywordFilter(string[] texts, Action accepted)
    {
        if (onProcess) yield break;
        onProcess = true;
        bool? isFit = true;
        for (var i = 0; i < texts.Length && isFit == true; i++)
        {
            isFit = null;
            TypedText.Judge(texts[i], verdict => isFit = verdict);
            yield return Wait.Until(() => isFit != null);
        }
        onProcess = false;
        if (isFit == true) accepted();
        else Say(TypedText.Unfit);
    }

    /// <summary>Tells the player when one of the two isn't as long as it must be.</summary>
    protected bool AreOfRightLength([NotNullWhen(true)] string? guildName, [NotNullWhen(true)] string? guildDescription)
    {
        var fault = FaultOf("ギルド名", guildName, GuildConfig.ShortestName, LoadedConfig.MaxGuildNameLength)
            ?? FaultOf("ギルドコメント", guildDescription, 1, LoadedConfig.MaxGuildDescriptionLength);
        if (fault != null) Say(fault);
        return fault == null;

        static string? FaultOf(string what, string? text, int least, int most) =>
            text?.Length >= least && text.Length <= most ? null : $"{what}は{least}文字以上{most}文字以内で入力して下さい";
    }

    protected void Ask(string question, Action agreed, Action? declined = null) =>
        OnShowConfirmPopup(question.Literal(), agreed, declined, null);

    protected override void Say(string? message, Action? then = null) => OnShowOkPopup(message.Literal(), then, null);

    /// <summary>After a change on one of its screens. The way back from there shall not lead through that screen again.</summary>
    protected void ReturnToManagement(GuildManagementMenu tab)
    {
        if (SceneBefore == nameof(SceneType.GuildManagement))
        {
            ForgetSceneBefore();
            RemoveLastInitialData();
        }
        GoTo(SceneType.GuildManagement, new GuildManagementController.InitialData((int)tab));
    }
}
