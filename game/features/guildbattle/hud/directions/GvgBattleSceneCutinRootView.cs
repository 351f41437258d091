/*
 * Starts the battle's cut-ins by copying a template under its own node and filling the copy with a
 * member's picture or name. The templates stay as they are, so several cut-ins can run at once.
 */
using System.Numerics;
using Duzoru.Manager.GvgBattle;
using Engine;
using static Duzoru.Config.ConversationConfig;

namespace Duzoru.View.GvgBattle;

/// <summary>Makes the cut-ins. Each ends by itself.</summary>
public sealed class GvgBattleSceneCutinRootView : Component
{
    // templates
    [Authored] Node ownCutinSprite = null!, enemyCutinSprite = null!;
    [Authored] Node gvgBattleRecoveryCutinLeft = null!, gvgBattleRecoveryCutinRight = null!;
    [Authored] Node startStatueAnimation = null!, startRecoveryAnimation = null!;

    public void CutinPlayOwn(int qiraMemberMstId) => Play<GvgBattleArtCutinView>(ownCutinSprite).SetMemberSprite(qiraMemberMstId);
    public void CutinPlayEnemy(int qiraMemberMstId) => Play<GvgBattleArtCutinView>(enemyCutinSprite).SetMemberSprite(qiraMemberMstId);

    public void PlayStartStatue(int qiraMemberMstId) => PlayWithFace(startStatueAnimation, qiraMemberMstId, EmotionType.Glad);
    public void PlayStartRecovery(int qiraMemberMstId) => PlayWithFace(startRecoveryAnimation, qiraMemberMstId, EmotionType.Sad);

    /// <summary>
    /// The side picks the template, and the position given to it has only a height, with x left at
    /// 0.
    /// </summary>
    public void PlayRecoveryCutin(bool isLeft, float positionY, int qiraMemberId, string userName, Vector2 effectMoveEndPosition) =>
        Play<GvgBattleRecoveryCutinView>(isLeft ? gvgBattleRecoveryCutinLeft : gvgBattleRecoveryCutinRight)
            .Init(qiraMemberId, userName, new Vector2(0, positionY), effectMoveEndPosition);

    /// <summary>
    /// The view must sit on the template's top node, as Get does not look below it.
    /// </summary>
    T Play<T>(Node template) where T : class => template.Copy(Node).Get<T>()!;

    /// <summary>
    /// The copy is made while the arguments are worked out, so the cut-in is there before its face
    /// has loaded. Asking for MemberCutin finds whichever subclass the template carries.
    /// </summary>
    void PlayWithFace(Node template, int qiraMemberMstId, EmotionType face) =>
        GvgBattleResourceCacheManager.Instance.LoadQiraMemberEmotion(qiraMemberMstId, face, Play<MemberCutin>(template).SetMemberImage);
}
