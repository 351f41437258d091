using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QiraMember;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.QuestBattle;

/// <summary>The face of a coach who joins, over the place that she will take.</summary>
public sealed class QuestBattleDirectionJoinMemberView : Component, IAnimationEventReceiver
{
    [Authored] Image entryCharaBase = null!;
    [Authored, Asks("event OnShowWarp", "event OnFinish")] Animator animator = null!;

    Action? callback;

    /// <param name="callback">Called when the coach may appear, whether or not her picture has come.</param>
    public void Play(int qiraMemberMstId, Action? callback)
    {
        (this.callback, animator.Enabled) = (callback, true);
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(qiraMemberMstId) is not { } member) return;
        Run(QuestBattleResourceCacheManager.Instance.LoadQiraMemberSSprite(member,
            face => (entryCharaBase.Sprite, entryCharaBase.Enabled) = (face, face != null)));
    }

    public void OnAnimationEvent(string eventName)
    {
        if (eventName == "OnShowWarp") callback?.Invoke();
        else if (eventName == "OnFinish") Node.Destroy();
    }
}
