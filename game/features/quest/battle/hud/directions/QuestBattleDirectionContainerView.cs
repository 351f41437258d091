/*
 * Starts the battle's cut-ins on request. The five full directions share one slot, playing and
 * endAction, so a new one ends the one before it; QuestBattleDirectionView calls EndDirection when
 * its animation is over. Wave changes, skill cards, the tutorial step and joining members run
 * outside that slot and cut nothing short.
 */
using System.Numerics;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Manager.Sound;

namespace Duzoru.View.QuestBattle;

/// <summary>The short shows that mark the moments of a battle. Their timing lies in their templates.</summary>
public sealed class QuestBattleDirectionContainerView : Component
{
    [Authored] QuestBattleDirectionView questStart = null!, questClear = null!, gameOver = null!, questWarning = null!, win = null!;
    [Authored] QuestBattleDirectionSkillStartView questSkillStart = null!, questSkillStartRare = null!;
    [Authored] QuestBattleDirectionWaveChangeView questWaveChange = null!;
    [Authored] Node questJoinMemberPrefab = null!, questTutorialStep = null!;

    QuestBattleDirectionView? playing;
    Action? endAction;

    public void PlayQuestStart(Action action) => Play(questStart, action, null);
    public void PlayQuestClear(Action action) => Play(questClear, action, BattleSounds.Config.SeQuestClear);
    public void PlayGameOver(Action action) => Play(gameOver, action, BattleSounds.Config.SeQuestGameOver);
    public void PlayWarning(Action action) => Play(questWarning, action, BattleSounds.Config.SeWarning);
    public void PlayWin(Action action) => Play(win, action, BattleSounds.Config.SeQuestWin);

    /// <summary>
    /// The callback is taken out of the field before it runs, because it may start the next
    /// direction. Clearing the field afterwards would wipe out that direction's own callback, and
    /// its end would go unheard.
    /// </summary>
    public void EndDirection()
    {
        (var ended, endAction) = (endAction, null);
        ended?.Invoke();
    }

    public void InitWaveChange(int currentWaveNum, int totalWaveNum) => questWaveChange.Init(currentWaveNum, totalWaveNum);
    public void PlayWaveChange(int currentWaveNum, int totalWaveNum) => questWaveChange.PlayWaveChange(currentWaveNum, totalWaveNum);
    public void PlayTutorialCutin() => questTutorialStep.Active = true;

    public void PlaySkillStart(int cardDataId, Vector3 cardPosition, bool isSpeedUp, bool isRare)
    {
        // Without a model for the card there is no picture to load, and nothing is shown.
        if (QuestBattleCardModelRepository.Instance.FindById(cardDataId) is not { } card) return;
        Run(QuestBattleResourceCacheManager.Instance.LoadCardSSprite(card.CardMstId, picture =>
        {
            var view = isRare ? questSkillStartRare : questSkillStart;
            // The picture arrives through a routine, and the view may have been destroyed by then.
            if (!view.IsAlive()) return;
            view.Node.Active = true;
            view.Init(picture, cardPosition);
            view.MoveStartToCenter(isSpeedUp);
        }));
    }

    public void PlayJoinMember(int qiraMemberMstId, Node followPositionObject, Action callback)
    {
        BattleSounds.Play(static sounds => sounds.SeJoinMember);
        // Each member gets her own copy, which destroys itself when its animation finishes, so
        // several can join at once.
        var cutin = questJoinMemberPrefab.Copy(Node);
        cutin.Active = true;
        var follower = cutin.Get<FollowObjectPosition>()!;
        follower.SetRelativePosition(Vector3.UnitY);
        follower.SetFollowObject(followPositionObject);
        // The callback comes at the moment of the warp, before the cut-in is over.
        cutin.Get<QuestBattleDirectionJoinMemberView>()!.Play(qiraMemberMstId, callback);
    }

    /// <summary>One that still plays gives way, and whoever waits for it goes on: the player may retire in the middle of it.</summary>
    void Play(QuestBattleDirectionView direction, Action action, SoundPlayData? sound)
    {
        playing?.Node.Active = false;
        // Runs the old callback while endAction still holds it; after the assignment below, the
        // new action would be called before its show had begun.
        EndDirection();
        playing = direction;
        endAction = action;
        direction.Node.Active = true;
        BattleSounds.Play(sound);
    }
}
