/*
 * Shows one favourite's picture, team and name, with a sparkle only for a filled frame. The active
 * flag of the picture's node doubles as the memory of whether there is a member: SetView writes it
 * and ShowEffect reads it.
 */
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Profile;

/// <summary>One of a coach's three favourites in her frame. An empty frame doesn't sparkle.</summary>
public sealed class ProfileFavoriteMemberView : Component
{
    [Authored] Image qiraMemberSImage = null!;
    [Authored] Text favoriteMemberTeamValueText = null!;
    [Authored] Text favoriteMemberNameValueText = null!;
    [Authored] Node effFavoriteMemberParticle = null!;

    public void SetView(string memberTeam, string? memberName, bool hasMember)
    {
        qiraMemberSImage.Node.Active = effFavoriteMemberParticle.Active = hasMember;
        favoriteMemberTeamValueText.SetLine(memberTeam);
        favoriteMemberNameValueText.SetLine(memberName);
    }

    /// <summary>
    /// Call SetView first, as this copies the flag it left on the picture's node. Hiding that node
    /// for another reason would keep the sparkle off too.
    /// </summary>
    public void ShowEffect() => effFavoriteMemberParticle.Active = qiraMemberSImage.Node.Active;
    public void HideEffect() => effFavoriteMemberParticle.Active = false;
    public void SetMemberImage(Sprite? sprite) => qiraMemberSImage.Fit(sprite);
}
