/*
 * Checks the queue that plays battle actions: those of one character in turn, those of different
 * characters side by side. The nested Player describes its actions by the Kind enum, judges each
 * entry, and writes to Heard when an action starts and, with a slash, when its end callback runs.
 * The tests queue entries, run frames and compare that record.
 */
using System.Collections;
using Duzoru.View.Battle;
using Engine;

namespace Tests.Features.Battle;

public sealed class BattleActionQueueTests : IDisposable
{
    enum Kind
    {
        /// <summary>
        /// Names the method to run and the limit on its time, which cuts off "endless" and falls
        /// together with the end of "just".
        /// </summary>
        [BattleActionInfo(nameof(Player.Play), 2)] Play,
        Undescribed,
    }

    sealed class Player : BattleActionBehaviour
    {
        public readonly List<string> Heard = [];

        protected override void SetInformation()
        {
            actionInfoEnumType = typeof(Kind);
            // Args holds what EnqueueAction was given after the callback, so index 0 is the name
            // and 1 the seconds.
            runJudgementFunc = entry =>
                entry.Args[0] is "dropped" ? BattleActionManager.ActionStatus.Delete : BattleActionManager.ActionStatus.Run;
            deleteJudgementFunction = entry => entry.ActionIdent is Kind.Undescribed;
        }

        public void Queue(int user, string name, float seconds) =>
            EnqueueAction(Kind.Play, 1, user, () => Heard.Add($"/{name}"), name, seconds);

        public IEnumerator Play(BattleActionExecParam param)
        {
            Heard.Add((string)param.Args[0]);
            // The cast unboxes, so the argument must have been passed as a float; a boxed int
            // would throw. With 0 the action ends at its first step.
            if ((float)param.Args[1] > 0) yield return Wait.Seconds((float)param.Args[1]);
        }
    }

    readonly GameWorld game = new();
    readonly Player player;

    public BattleActionQueueTests() => player = game.Scene.Add("Player").Add<Player>();

    public void Dispose() => game.Dispose();

    [Fact]
    public void One_character_acts_in_turn_while_others_act_beside_her()
    {
        player.Queue(1, "a", 1);
        player.Queue(1, "dropped", 1);
        player.Queue(1, "b", 0.2f);
        player.Queue(2, "c", 0.5f);
        game.Frames(20);
        // "a" and "c" start together, "b" waits for "a", and the dropped entry is heard neither
        // starting nor ending.
        Assert.Equal("a c /c /a b /b", string.Join(' ', player.Heard));
        Assert.False(player.IsRunningAction());
    }

    [Fact]
    public void An_action_ends_once_whether_at_its_first_step_or_at_its_limit()
    {
        player.Queue(1, "instant", 0);
        player.Queue(1, "endless", 99);
        player.Queue(1, "just", 2);
        game.Frames(60);
        Assert.Equal("instant /instant endless /endless just /just", string.Join(' ', player.Heard));
        Assert.False(player.IsRunningAction());
    }

    [Fact]
    public void An_action_without_a_description_waits_until_it_is_purged()
    {
        var dropped = 0;
        player.ActionManager.Dropped += _ => dropped++;
        player.EnqueueAction(Kind.Undescribed, 1, 1, null, "never");
        game.Frames(3);
        Assert.True(player.IsRunningAction());
        player.DeleteEntryActionQueue();
        Assert.Equal((false, 1), (player.IsRunningAction(), dropped));
    }
}
