/*
 * Base of a row that shows one coach. A subclass calls Fill, which hands her data to the shared
 * CoachRowView, sets the login time and aims the picture's button at her profile.
 */
using Duzoru.Config;
using Duzoru.Config.Job;
using Duzoru.Controller.Profile;
using Duzoru.Model.Card;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;

namespace Duzoru.View.Chat;

/// <summary>A coach in one of the chat's lists.</summary>
public abstract class ChatCoachRow : Component
{
    [Authored] CoachRowView coach = null!;
    [Authored] Text loginTimeText = null!;
    /// <summary>The coach's picture, where it leads to her profile.</summary>
    [Authored(Optional = true)] TransitionSceneButtonWithValue? userCardSSpriteImageButton;

    /// <summary>
    /// Is 0 until Fill has run.
    /// </summary>
    public int GetUserId { get; private set; }

    protected void Fill(int jobRole, string? name, int level, int power, string memberName, int userId,
        string loginTime, CardMstModel? card)
    {
        GetUserId = userId;
        // Without a favourite the note stays empty, instead of showing the prefix alone.
        var favourite = memberName == "" ? "" : "推し：" + memberName;
        var role = (JobConfig.JobRoleType)jobRole;
        coach.Show(new(userId, name, level) { Role = role, Figure = power, Note = favourite, CardMstId = card?.CardMstId ?? 0 });
        loginTimeText.Content = loginTime;
        userCardSSpriteImageButton?.SetSceneName(nameof(AppDefine.SceneType.Profile));
        // The first argument is true when the row is the player's own.
        userCardSSpriteImageButton?.SetData(new ProfileController.InitialData(userId == NubboUserInfo.UserId, userId));
    }
}
