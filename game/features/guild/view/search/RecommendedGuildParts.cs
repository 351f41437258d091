/*
 * Fills the tile of one guild and readies its buttons for both views. Show writes the advert,
 * picks the view, chooses between joining and asking to join, and then gives the buttons their
 * guild. The buttons of the invitation are loaded even when the search view is up, and the
 * reverse, so SetGuildNormalOrScoutView can switch the view later without loading them again.
 */
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.Guild;

/// <summary>A guild's tile: as a search finds it, or as an invitation to accept or decline.</summary>
public sealed partial class RecommendedGuildParts : GuildAdvert
{
    [Authored] Node GuildNormalView = null!, GuildScoutView = null!;
    [Authored] GuildJoinRequestButton guildJoinButton = null!, guildJoinRequestButton = null!, guildJoinButtonFromScout = null!;
    [Authored] GuildInvitationDenyButton guildInvitationCancelButton = null!;

    /// <summary>With tomorrow's slots: who joins now fights by those.</summary>
    public void Show(GuildDataModel guild, bool isNormalView)
    {
        Node.Name = $"Guild{guild.GuildDataId}";
        Show(guild, guild.GvgTimeType);
        SetGuildNormalOrScoutView(isNormalView);
        SetGuildJoinButton(guild.IsAutoAccept);
        SetParameterJoinButton(guild);
        SetParameterJoinButtonFromScout(guild);
        SetParameterGuildInvitationCancel(guild, this);
    }

    public void SetGuildNormalOrScoutView(bool isNormalView)
    {
        GuildNormalView.Active = isNormalView;
        GuildScoutView.Active = !isNormalView;
    }

    /// <summary>
    /// True shows the button for joining at once, false the one that sends a request. Only one of
    /// them is active.
    /// </summary>
    public void SetGuildJoinButton(bool isJoin)
    {
        guildJoinButton.Node.Active = isJoin;
        guildJoinRequestButton.Node.Active = !isJoin;
    }

    /// <summary>
    /// Loads only the button that fits IsAutoAccept. SetGuildJoinButton must be given the same
    /// flag, or the visible button would hold no guild or that of an earlier Show.
    /// </summary>
    public void SetParameterJoinButton(GuildDataModel guild) =>
        (guild.IsAutoAccept ? guildJoinButton : guildJoinRequestButton).SetGuildDataId(guild);
    /// <summary>
    /// The invitation has a single button for accepting, so IsAutoAccept plays no part here.
    /// </summary>
    public void SetParameterJoinButtonFromScout(GuildDataModel guild) => guildJoinButtonFromScout.SetGuildDataId(guild);
    public void SetParameterGuildDetailButton(GuildDataModel guild) => SetParameterGuildDetailButton(guild.GuildDataId, SceneType.GuildTop);

    /// <summary>
    /// Show passes this tile itself, which the refusal then hands to its handler together with the
    /// guild.
    /// </summary>
    public void SetParameterGuildInvitationCancel(GuildDataModel guild, RecommendedGuildParts tile) =>
        guildInvitationCancelButton.SetGuildDataId(guild, tile);

    public void SetCardImage(Sprite? sprite) => cardImage.Fit(sprite);
}
