/*
 * Fills one cell of the thread list, which is used again for other threads. The list's owner calls
 * Reset, then Setup, and for an official thread adds the postcard, badge and face itself. Setup
 * sets only what both kinds of thread share and the icon of an ordinary one, so what Reset clears
 * must be cleared before it.
 */
using System.Globalization;
using System.Numerics;
using Duzoru.Model.Bbs;
using Duzoru.View.Bbs.Common;
using Engine;

namespace Duzoru.View.Bbs.ThreadList;

/// <summary>A slip of paper under its pin or, for an official thread, a postcard with its member's face.</summary>
public sealed class BbsThreadListItemView : Component
{
    [Authored] Text threadTitleText = null!;
    [Authored] Text replyCountText = null!;
    [Authored] Text updatedTimeText = null!;
    [Authored] Image threadListIconImage = null!;
    [Authored] Image postcard = null!;
    [Authored] BbsThreadFavoriteButton favoriteButton = null!;
    [Authored] BbsShowReplyButton showReplyButton = null!;

    /// <summary>For the first, second and third favourite.</summary>
    [Authored] Node[] favoriteMemberBadges = [];

    [Authored] Sprite[] iconSpriteList = [];

    /// <summary>
    /// Changes with each Setup; a late picture or a favourite update finds its cell by comparing
    /// it.
    /// </summary>
    public new int Id { get; private set; }

    public void Reset()
    {
        SetIcon(null);
        ShowBadge(FavoriteType.None);
        postcard.Node.Active = false;
    }

    public void Setup(BbsThreadModel thread)
    {
        Id = thread.Id;
        ResetTransform();
        SetTitle(thread.Title);
        updatedTimeText.Content = thread.UpdatedTime.ToString("M/d H:mm", CultureInfo.InvariantCulture);
        replyCountText.Content = $"{thread.ReplyCount}";
        favoriteButton.Setup(Id, thread.IsFavorite);
        showReplyButton.Setup(Id);
        // An official thread's IconId names a member, not a place in iconSpriteList, so its face
        // is loaded elsewhere.
        if (thread.IsOfficial) return;
        // An index out of range gives null, which hides the image and logs the warning instead of
        // throwing.
        SetIcon(iconSpriteList.ElementAtOrDefault(thread.IconId));
        if (!threadListIconImage.Enabled) Log.Warning("no icon image");
    }

    public void SetFavorite(bool isFavorite)
    {
        favoriteButton.Setup(Id, isFavorite);
        if (isFavorite) favoriteButton.Pop();
    }

    public void SetTitle(string title) => threadTitleText.Content = title.Literal();

    public void SetIcon(Sprite? sprite)
    {
        threadListIconImage.Sprite = sprite;
        threadListIconImage.Enabled = sprite != null;
    }

    public void SetPostcard(Color team) => (postcard.Node.Active, postcard.Color) = (true, team);
    public void SetFavoriteQiraMemberFirst() => ShowBadge(FavoriteType.God);
    public void SetFavoriteQiraMemberSecond() => ShowBadge(FavoriteType.Second);
    public void SetFavoriteQiraMemberThread() => ShowBadge(FavoriteType.Third);

    /// <summary>A cell that is used again may still be where an entrance left it.</summary>
    void ResetTransform() => (Node.Scale, Node.Position) = (Vector3.One, Vector3.Zero);

    void ShowBadge(FavoriteType rank)
    {
        // Places count from one: a rank of 2 lights the badge at index 1 and puts the others out.
        foreach (var (index, badge) in favoriteMemberBadges.Index()) badge.Active = index + 1 == (int)rank;
    }
}
