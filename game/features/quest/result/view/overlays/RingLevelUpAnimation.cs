/*
 * Shows a ring's new level with the arts learned on the way, plays the animation and reports its
 * end. SetData writes the content, StartAnimation shows the node and starts the animator, and
 * leaving the state leads through OnStateExit to EndAnimation, which tells the scene.
 */
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestOutBattleResult;
using Duzoru.Model.Job;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;
using static Duzoru.View.QuestOutBattleResult.LevelUpWords;

namespace Duzoru.View.QuestOutBattleResult;

/// <summary>Tells of a ring's new level and of what it has taught, and goes by itself.</summary>
public sealed class RingLevelUpAnimation : Component, IAnimatorStateExitHandler
{
    [Authored] Text levelupText = null!;
    [Authored] RewardIcon ring = null!;
    [Authored, Asks("state CommonRingLevelUp01")] Animator animator = null!;

    public void SetData(int beforeLevel, int afterLevel, JobModel jobModel)
    {
        // The old level is left out and the new one counts: going from 3 to 5 lists arts learned
        // at 4 and 5.
        var learned = jobModel.artMstRecordList.Where(art => art.learnLevel > beforeLevel && art.learnLevel <= afterLevel);
        levelupText.Content = Reached("リングLv.", afterLevel) + string.Concat(learned.Select(static art => $"\n{Strong(art.name)}"));
        ring.Show(new(ObjectType.Job, jobModel.JobMstId));
    }

    public void StartAnimation() => Node.Active = animator.Enabled = true;

    public void OnStateExit(StateInfo state, int layer)
    {
        if (state.Name == "CommonRingLevelUp01") EndAnimation();
    }

    public void EndAnimation()
    {
        // Only the animator stops here; the node stays active.
        animator.Enabled = false;
        BaseController.Tell<IRingLevelUpEventHandler>(static scene => scene.EndRingLevelUpAnimation());
    }
}
