/*
 * Shares the card, avatar and profile button among rows about a coach. A subclass calls Show for a
 * new coach and Amend to alter the one on display, which the row view remembers. The avatar's
 * looks come separately, through SetAvatar.
 */
using Duzoru.Model.Common;
using Duzoru.View.Avatar;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.View.Guild;

/// <summary>A coach in one of the guilds' lists. The row has two faces: one with her card and her figures, one with her avatar.</summary>
public abstract class GuildCoachRow : Component
{
    [Authored] CoachRowView row = null!;
    [Authored] Image favoriteQiraMemberCardView = null!;
    [Authored] SkeletonMeshGraphic skeleton = null!;
    [Authored] MemberProfileButton memberProfileButton = null!;
    [Authored] Node[] cardFace = [], avatarFace = [];

    /// <summary>
    /// Reads false until it is first set, whatever the authored nodes look like by then.
    /// </summary>
    protected bool ShowsAvatar
    {
        get;
        set
        {
            field = value;
            foreach (var part in cardFace) part.Active = !value;
            foreach (var part in avatarFace) part.Active = value;
        }
    }

    public void SetTargetUserId(int targetUserId, bool isMine) => memberProfileButton.Set(targetUserId, isMine);
    [Spare] public void SetFavoriteQiraMemberCardView(Sprite? sprite) => favoriteQiraMemberCardView.Fit(sprite);
    public void SetAvatar(int qiraMemberMstId, int costumeMstId) => skeleton.Setup(qiraMemberMstId, costumeMstId, null);
    public void DisableAvatar() => skeleton.SetActive(false);

    protected void Show(Coach coach)
    {
        row.Show(coach);
        // DisableAvatar may have switched it off for the coach before.
        skeleton.SetActive(true);
        SetTargetUserId(coach.UserId, coach.UserId == NubboUserInfo.UserId);
    }

    /// <summary>
    /// Starts from a blank coach with id 0 if none was shown. The profile button is not updated, so
    /// a change should leave the user id alone.
    /// </summary>
    protected void Amend(Func<Coach, Coach> change) => row.Show(change(row.Coach ?? new(0, "", 0)));
}
