/*
 * Plays the closing attack of a burst, led by the events of its animation clip. Init must come
 * first: it copies the joiners' attributes, pads them to five and hangs a flare on each comet. The
 * clip's events then trigger the sounds, camera shakes and white-out, where the sound of each beam
 * depends on the same padded list. The completion event and the exit from the animator state both
 * lead to End, which reports to the manager and removes the node.
 */
using Duzoru.Manager.QuestBattle;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.Manager.Sound;
using LumoCommon.View;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.QuestBattle.TeamBurst;

/// <summary>The final attack: five comets of notes, each in its singer's colour. One that nobody sings fizzles.</summary>
public sealed class TeamBurstAttackEndEffectView : Component, IAnimationEventReceiver, IAnimatorStateExitHandler
{
    /// <summary>
    /// The padding reaches this length, which is what lets Beam read places 0 to 4 without a range
    /// check.
    /// </summary>
    const int teamBusrtJoinMemberMaxCount = 5;

    [Authored] Node[] onpuShootingStarEffectList = [];
    /// <summary>By attribute, from void on.</summary>
    [Authored] Node[] flares = [];
    [Authored] Node echoes = null!;
    /// <summary>Named here for the content check: the battle waits for its end.</summary>
    [Authored, Asks("event TeamBurstAttackEndEffectComplete")] Animator? animator;

    List<AttributeType> attributeTypeList = [];
    /// <summary>
    /// Stays null when there is no stage camera manager; the shakes are then skipped and the rest
    /// plays on.
    /// </summary>
    CameraEffectView? cameraEffectView;

    static QuestBattleTeamBurstManager Manager => QuestBattleTeamBurstManager.Instance!;

    /// <param name="attribute">Of the main attack, which has no comet of its own.</param>
    public void Init(IEnumerable<AttributeType> list, AttributeType attribute)
    {
        // A copy, because the padding below adds to it and must not change the caller's
        // collection.
        attributeTypeList = [.. list];
        AttachEffectPrefab();
        cameraEffectView = QuestBattleStageCameraManager.Instance?.Node.FindDown<CameraEffectView>();
    }

    public void AttachEffectPrefab()
    {
        while (attributeTypeList.Count < teamBusrtJoinMemberMaxCount) attributeTypeList.Add(AttributeType.Void);
        // Flares are indexed by the enum value itself, with Void at 0. Joiners of fire and wind
        // become 1, 3, 0, 0, 0, so three comets get the void flare. Zip stops at the shorter list,
        // so attributes beyond the comets are ignored.
        foreach (var (comet, attribute) in onpuShootingStarEffectList.Zip(attributeTypeList)) flares[(int)attribute].ShowOn(comet);
    }

    public void OnAnimationEvent(string eventName)
    {
        var sounds = BattleSounds.Config;
        switch (eventName)
        {
            case "CameraShake": cameraEffectView?.CameraShakePlay(0.1f, 0.3f, 1); break;
            case "CameraShakeLast":
                // The weaker shake starts when the strong one completes. The local keeps both on
                // the same camera, and without a camera neither runs.
                var camera = cameraEffectView;
                camera?.CameraShakePlay(0.2f, 1, 1, null, () => camera.CameraShakePlay(1, 0.3f, 1));
                break;
            case "OnPlayTeamBurstAttackFirstSe": BattleSounds.Play(sounds.SeTeamBurstAttackFirst); break;
            case "OnPlayTeamBurstAttackSe1": Beam(0, sounds.SeTeamBurstAttackBeamEffect1); break;
            case "OnPlayTeamBurstAttackSe2": Beam(1, sounds.SeTeamBurstAttackBeamEffect2); break;
            case "OnPlayTeamBurstAttackSe3": Beam(2, sounds.SeTeamBurstAttackBeamEffect3); break;
            case "OnPlayTeamBurstAttackSe4": Beam(3, sounds.SeTeamBurstAttackBeamEffect4); break;
            case "OnPlayTeamBurstAttackSe5": Beam(4, sounds.SeTeamBurstAttackBeamEffect5); break;
            case "OnPlayTeamBurstAttackLastSe": BattleSounds.Play(sounds.SeTeamBurstAttackLastEffect); break;
            case "TeamBurstAttackEndEffectPlayWhiteout":
                Manager.CutinSpriteCameraSetActive(true);
                Manager.PlayLastWhiteOut();
                break;
            case "TeamBurstAttackEndEffectComplete": End(); break;
        }

        // Place counts from 0, so the event Se1 asks for place 0. A padded place sounds the fail
        // effect in place of its own cue.
        void Beam(int place, SoundPlayData cue) =>
            BattleSounds.Play(attributeTypeList[place] == AttributeType.Void ? sounds.SeTeamBurstAttackBeamFailEffect : cue);
    }

    public void OnStateExit(StateInfo state, int layer)
    {
        if (state.Is("TeamBurstAttackEndEffect")) End();
    }

    /// <summary>Called by the clip. What is left in the air outlasts this.</summary>
    public void LeaveEchoes() => echoes.ShowAt(Node.Parent!, onpuShootingStarEffectList[0].Parent!.WorldPosition);

    void End()
    {
        // The manager is told before the node that carries this component goes.
        Manager.OnEndTeamBurstAttackEndEffectPlay();
        Node.Destroy();
    }
}
