/*
 * Shows the favourite member's face, line and voice for a few seconds after a statue falls, glad
 * or sad by who won it; Init has to supply the member first.
 */
using Duzoru.Config;
using Duzoru.Manager.GvgBattle;
using Engine;
using LumoCommon;

namespace Duzoru.View.GvgBattle;

/// <summary>The guild's favourite member has a word to say about the points that a broken statue has moved.</summary>
public sealed class GvgBattleHeaderStatueBrokenCommentPartsView : SceneSingleton<GvgBattleHeaderStatueBrokenCommentPartsView>
{
    /// <summary>By the numbers of the member's voices.</summary>
    public enum EmotionType { Grad = 15, Sad = 10 }

    const string siegeWinText = "エールを奪ったよ♪", siegeLoseText = "エールが奪われちゃった…";
    const float ShowTime = 3;

    [Authored] Image qiraMemberImage = null!;
    [Authored] Text memberComment = null!;
    [Authored] Node headerStatueBrokenCommentAnimator = null!;

    int qiraMemberMstId;
    Routine? hiding;

    public void Init(int qiraMemberMstId) => this.qiraMemberMstId = qiraMemberMstId;

    public void ShowStatueBrokenComment(bool isSiegeWin)
    {
        var face = isSiegeWin ? ConversationConfig.EmotionType.Glad : ConversationConfig.EmotionType.Sad;
        // The face comes through a callback, perhaps after the image is gone, which ShowOn checks.
        GvgBattleResourceCacheManager.Instance.LoadQiraMemberEmotion(qiraMemberMstId, face, picture => picture.ShowOn(qiraMemberImage));
        memberComment.Content = isSiegeWin ? siegeWinText : siegeLoseText;
        headerStatueBrokenCommentAnimator.Replay();
        GvgSounds.Say(qiraMemberMstId, (int)(isSiegeWin ? EmotionType.Grad : EmotionType.Sad));
        // Without this, the countdown of an earlier comment would hide the new one too soon.
        hiding?.Stop();
        hiding = After(ShowTime, () => headerStatueBrokenCommentAnimator.Active = false);
    }
}
