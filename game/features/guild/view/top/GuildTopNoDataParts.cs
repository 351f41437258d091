/*
 * Shows a recommended guild on top of what GuildAdvert fills in, and switches the parts around it.
 * Show lets the base write the facts first, then reveals the join button, words it by whether the
 * guild accepts automatically and hands it the guild. The other setters are separate switches:
 * showing the empty search result does not hide the recommended guild, so a caller has to set
 * both.
 */
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The hall of a guild that is recommended to a player who has none.</summary>
public sealed class GuildTopNoDataParts : GuildAdvert
{
    [Authored] Node recommendGuildParts = null!, SearchResultEmpty = null!, scoutButton = null!, scoutDisableButton = null!;
    [Authored] Button otherGuildViewButton = null!;
    [Authored] GuildJoinRequestButton JoinRequestButton = null!;
    [Authored] Text JoinRequestText = null!;

    public override void Show(GuildDataModel guild, int slots)
    {
        base.Show(guild, slots);
        SetJoinRequestButton(true);
        SetJoinRequestButtonText(GuildWords.Joining(guild.IsAutoAccept));
        // Repeated on each Show, so that the button is given the same guild that its words
        // describe.
        SetParameterJoinRequestButton(guild);
    }

    /// <summary>
    /// Counts of 12 and 30 give "12/30"; a null member count passes null on instead of a lone
    /// slash.
    /// </summary>
    public void SetGuildMemberValueText(string? guildMemberValueString, string? guildMemberMaxValueString) =>
        guildMemberValueText.Write(guildMemberValueString == null ? null : $"{guildMemberValueString}/{guildMemberMaxValueString}");

    [Spare] public void SetGvgPlayStyleValueText(string? text) => SetPlayStyleValueText(text);
    public void SetGuildFavoriteMemberSprite(Sprite? sprite) => cardImage.Fit(sprite);
    public void SetRecommendGuildParts(bool isView) => recommendGuildParts.Active = isView;
    public void SetSearchResultEmpty(bool isView) => SearchResultEmpty.Active = isView;

    /// <summary>
    /// One of the two nodes is active at a time, since both follow the same flag in opposite
    /// senses.
    /// </summary>
    public void SetScoutBadgeIcon(bool isInvited)
    {
        scoutButton.Active = isInvited;
        scoutDisableButton.Active = !isInvited;
    }

    public void SetOtherGuildViewButton(bool isEnable) => otherGuildViewButton.Interactable = isEnable;
    public void SetJoinRequestButton(bool isView) => JoinRequestButton.Node.Active = isView;
    public void SetJoinRequestButtonText(string text) => JoinRequestText.Content = text;
    public void SetParameterJoinRequestButton(GuildDataModel guild) => JoinRequestButton.SetGuildDataId(guild);
}
