/*
 * Separates the views for finding, founding and joining guilds from the controllers that act on
 * their taps: a view calls an interface, and a screen implements those it needs.
 */
using Duzoru.Model.Guild;
using Duzoru.View.Guild;
using static Duzoru.Config.AppDefine;

namespace Duzoru.EventHandler.Guild;

public interface IGuildCreateEventHandler
{
    void OnClickGuildCreate(string? guildName, string? guildDescription);
}

public interface IGuildTransitionEventHandler
{
    /// <summary>
    /// GuildFinderController by default follows this only to GuildTop, with a negative id raised to
    /// 0.
    /// </summary>
    void OnClickTransition(int guildDataId, SceneType sceneType);
}

public interface IGuildJoinRequestEventHandler
{
    /// <summary>
    /// GuildFinderController logs a null and stops there; a guild leads to a question before
    /// anything is sent.
    /// </summary>
    void OnClickJoinRequest(GuildDataModel? guildDataModel);
}

public interface IMemberProfileEventHandler
{
    void OnClickLeaderCard(int targetUserId, bool isMine);
}

public interface IOtherGuildViewEventHandler
{
    void OnClickOtherGuildView();
}

public interface IGuildTopProfileEventHandler
{
    void OnClickLeaderInformationButton();
}

public interface IGuildNameSearchViewClickEventHandler
{
    void OnClickGuildNameSearch(string? guildName);
}

public interface IGuildConditionSearchEventHandler
{
    void OnClickGuildConditionSearch(int[] gvgTimeTypeArray, int subscriptionStyleType, int subscriptionGvgJoinType,
        int favoriteQiraMember);
}

public interface IGuildSearchResetEventHandler
{
    void OnClickReset();
}

public interface IGuildInvitationDenyEventHandler
{
    void OnClickInvitationDeny(GuildDataModel? guildDataModel, RecommendedGuildParts? recommendedGuildParts);
}
