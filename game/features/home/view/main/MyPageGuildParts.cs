/*
 * Fills the guild's panel from the player's guild, or from its absence. SetupGuildParts does it in
 * one pass: the name is set in either case, then a missing guild ends the method early with the
 * empty emblem and a button to the guild scene. The panel also tells the tutorial where to put its
 * marker.
 */
using System.Numerics;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Duzoru.View.Tutorial;
using Engine;
using static Duzoru.Config.AppDefine;

namespace Duzoru.View.MyPage;

/// <summary>The player's guild and her place in it, or the way to find one.</summary>
public sealed class MyPageGuildParts : Component, ITutorialMarker
{
    const string NoGuild = "未所属　　", guildMemberRankFormat = "{0}位";

    /// <summary>The place is the player's among its members, not the guild's.</summary>
    const string WithinGuild = "ギルド内";

    [Authored] Text headingText = null!;
    [Authored] Text guildNameText = null!;
    [Authored] GuildRankImage guildRankImage = null!;
    [Authored] Node guildMemberRankButton = null!;
    [Authored] Text guildMemberRankText = null!;
    [Authored] TransitionSceneButtonWithValue transitionToGuildButton = null!;
    [Authored] Node tutorialMarkerPosition = null!;

    public void SetupGuildParts(GuildDataModel? guild, int guildMemberRanking)
    {
        guildNameText.SetLine(guild?.GuildName ?? NoGuild);
        // Returning here keeps the lines below from reading a null guild; the heading and the
        // place are not touched.
        if (guild == null)
        {
            guildRankImage.SetEmptyImage();
            transitionToGuildButton.SetSceneName(nameof(SceneType.GuildTop));
            return;
        }
        guildRankImage.SetImage(guild.GuildRank);
        headingText.Content = WithinGuild;
        guildMemberRankButton.Active = true;
        // A ranking of 3 reads "3位".
        guildMemberRankText.Content = guildMemberRankFormat.Filled(guildMemberRanking);
    }

    public Vector3 GetTutorialMarkerPosition() => tutorialMarkerPosition.WorldPosition;
}
