/*
 * Colours the two follow arrows and switches the friend and guild badges on or off.
 * UpdateFriendStatus and SetupStatusBadge are called when the relation is drawn; OnFrame then
 * crossfades the badges as long as both are active, and leaves a single badge alone.
 */
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>Who follows whom, as two arrows, and badges for a friend and a guild mate. Two badges take turns in one place.</summary>
public sealed class CoachRelationParts : Component
{
    public enum StatusBadgeType { Friend, Guild }

    public enum FriendIconStatus { On, Off }

    const float fadeTime = 1, fadeWaitTime = 1.5f;

    /// <summary>
    /// Runs on only while both badges are active, and isn't reset when the relation changes.
    /// </summary>
    float age;

    /// <summary>By <see cref="StatusBadgeType"/>.</summary>
    [Authored] Image[] statusBadgeImage = [];

    [Authored] Image mineArrowImage = null!;
    [Authored] Image followerArrowImage = null!;

    /// <summary>By <see cref="FriendIconStatus"/>.</summary>
    [Authored] Color[] arrowColors = [];

    public void UpdateFriendStatus(RelatioShip relation)
    {
        mineArrowImage.Color = ColorOf(relation is RelatioShip.Follow or RelatioShip.Friend);
        followerArrowImage.Color = ColorOf(relation is RelatioShip.Followed or RelatioShip.Friend);
    }

    public void SetupStatusBadge(RelatioShip relation, bool isGuild)
    {
        statusBadgeImage[(int)StatusBadgeType.Friend].Node.Active = relation == RelatioShip.Friend;
        statusBadgeImage[(int)StatusBadgeType.Guild].Node.Active = isGuild;
        // A fade may have left a badge half transparent; alone, it would stay so, as OnFrame no
        // longer touches it.
        foreach (var badge in statusBadgeImage) badge.Color = Color.White;
    }

    protected override void OnFrame()
    {
        if (statusBadgeImage is not [{ Node.Active: true } friend, { Node.Active: true } guild]) return;
        // One turn lasts 2.5 seconds: 1 to fade, 1.5 to rest. At age 3 it is turn 1, half a second
        // in, so the guild badge leaves and the friend badge comes, both at half. Each turn starts
        // where the last one ended, without a jump.
        var turns = (int)((age += World.Delta) / (fadeTime + fadeWaitTime));
        var within = age % (fadeTime + fadeWaitTime);
        var (leaving, coming) = turns % 2 == 0 ? (friend, guild) : (guild, friend);
        var faded = MathF.Min(within / fadeTime, 1);
        leaving.Color = Color.White.WithAlpha(1 - faded);
        coming.Color = Color.White.WithAlpha(faded);
    }

    Color ColorOf(bool isOn) => arrowColors[(int)(isOn ? FriendIconStatus.On : FriendIconStatus.Off)];
}
