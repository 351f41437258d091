/*
 * Prepares and plays the change from portrait to figure on the result screen. InitializeAvatar
 * sets off the loading of the standard portrait, the emotion picture and the dressed figure, and
 * each adds its own entry to completeLoadFlg when it is ready, in whatever order they finish. The
 * figure's callback also starts TransitionIn. StartAvatarAnimation later plays the change, and its
 * end leads on to CheckTutorial.
 */
using System.Collections;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.Manager.QuestBattle;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.QuestOutBattleResult;
using Engine;

namespace Duzoru.Controller.QuestOutBattleResult;

// The curtain call: the portrait of the player's favourite turns into the small figure.
public sealed partial class QuestOutBattleResultController : IQuestOutBattleChangeAvatarEventHandler
{
    const int Glad = 2, ThatWasItVoice = 23;
    const float VoiceDelay = 1.7f;

    /// <summary>
    /// Null until the standard portrait has loaded.
    /// </summary>
    MixImageHolder? favoriteMemberImageHolder;

    /// <summary>Has the animator of the change.</summary>
    [Authored] Node avatarPosition = null!;
    [Authored] Node avatarParts = null!;
    [Authored] SkeletonAvatar skeletonAvatar = null!;
    [Authored] Image animationQiraMemberImage = null!;
    [Authored] Image animationQiraMemberEffectImage = null!;

    public IEnumerator InitializeAvatar()
    {
        var member = userModel.FavoriteQiraMember1;
        QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(member, picture =>
        {
            favoriteMemberImageHolder = picture;
            completeLoadFlg.Add(AsyncLoadDataType.FavoriteStandard);
        });
        SetAvatar(member, userModel.CurrentCostumeMstId);
        // The emotion is the one load handed back for the caller to run; the other two are started
        // above.
        return EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(member, Glad, picture =>
        {
            picture.SetImage(animationQiraMemberImage);
            // The same picture goes on a second image with the shader of IntimacyLevelUpAnimation,
            // so both layers show the same pose.
            picture.SetImage(animationQiraMemberEffectImage, IntimacyLevelUpAnimation.ShaderName);
            completeLoadFlg.Add(AsyncLoadDataType.FavoriteEmotion);
        });
    }

    /// <summary>The figure is dressed unseen; the change shows her.</summary>
    public void SetAvatar(int qiraMemberMstId, int costumeMstId)
    {
        skeletonAvatar.Node.Active = true;
        skeletonAvatar.Setup(qiraMemberMstId, costumeMstId, () =>
        {
            skeletonAvatar.Node.Active = false;
            skeletonAvatar.Get<SkeletonAvatarQuestResult>()!.Enabled = true;
            // Noted before TransitionIn is started, so that it finds the figure counted as loaded.
            // Once hasEnded is set, a late figure no longer starts it.
            completeLoadFlg.Add(AsyncLoadDataType.Avatar);
            if (!hasEnded) Run(TransitionIn());
        });
    }

    public void StartAvatarAnimation()
    {
        BattleSounds.Play(soundConfig.SeAvatarChange);
        // Enabling the animator is what sets the change going. The voice follows 1.7 seconds after
        // the sound.
        avatarPosition.Get<Animator>()!.Enabled = true;
        Later(VoiceDelay, () => Say(ThatWasItVoice));
    }

    public void EndAvatarChangeAnimation() => CheckTutorial();
}
