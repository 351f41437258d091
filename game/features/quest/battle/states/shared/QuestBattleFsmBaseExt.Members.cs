/*
 * Keeps the figures on the stage in step with the members of the battle, for the states that call
 * these routines. When IsNeedReInitMember finds a difference, ReInitMember fetches the coaches,
 * registers them, warps out those whose places are vacant and runs JoinRoomLhsMemberInit for the
 * newcomers. Members has to know a newcomer before that last step, which looks her up there. Both
 * JoinRoomLhsMemberInit and PlayJoinMemberDrama greet a coach, and ExecuteJoinInWaveMemberList
 * holds the ids already taken care of, so that one path doesn't repeat the other. ShowRetire marks
 * a leaving coach with IsRetiring, and ReInitMember waits for her.
 */
using System.Collections;
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Http.QuestBattle;
using Duzoru.Net.Socket.QuestBattle.Response;
using Duzoru.Util;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;
using static Duzoru.Controller.QuestBattle.QuestBattleFsm.QuestBattleFsmBase;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

// Who is on the stage: the shadows of a wave come in, coaches join and leave.
public static partial class QuestBattleFsmBaseExt
{
    /// <summary>
    /// Makes the figures of the current shadows and calls back when all of those routines have
    /// ended. StageInit brings them into view later.
    /// </summary>
    public static IEnumerator RhsMemberInit(this QuestBattleFsmBase fsm, Action? callback)
    {
        var shadows = Shadows;
        // The formation depends on the shadows, so it is set before their figures are made, and an
        // empty wave leaves it alone.
        if (shadows.Count > 0) QuestBattleFormationManager.Instance!.SetupEnemyFormationPosition(shadows);
        yield return fsm.RunAll(shadows.Select(shadow => Characters.CreateCharacter(shadow, null)));
        callback?.Invoke();
    }

    /// <summary>The shadows slide in from the right. A boss stays hidden: it has an entrance of its own.</summary>
    public static IEnumerator StageInit(this QuestBattleFsmBase fsm, Action? callback)
    {
        // With no list for that side there is nothing to slide in, and the callback still comes,
        // so a waiting caller goes on.
        if (Characters.GetCharacterListBySide(SideType.Rhs) is { } shadows)
        {
            // The whole container starts 10 units to the right, and the figures ride in with it:
            // one second of delay, then one second of easing to x = 0.
            Resources.EnemySkeletonContainer.Position = new Vector3(10, 0, 0);
            var slide = Resources.EnemySkeletonContainer.MoveXTo(0, 1).Delay(1).Ease(Ease.OutQuart);
            // A frame passes between the shift and the showing of the figures, which become
            // visible only after the container has been moved aside.
            yield return null;
            ShowEnemyCharacterOnWaveChange(shadows);
            yield return slide;
            // The bars wait for the end of the slide, about two seconds after the start, when the
            // figures stand in their places.
            ShowEnemyStatusPartsOnWaveChange(shadows);
        }
        callback?.Invoke();
    }

    /// <summary>
    /// Hides a boss as well as showing the others, so the result doesn't depend on what was visible
    /// before.
    /// </summary>
    public static void ShowEnemyCharacterOnWaveChange(IEnumerable<QuestBattleCharacterBase> shadows)
    {
        foreach (var shadow in shadows)
        {
            if (shadow.IsEnemyBoss) shadow.HideCharacter();
            else shadow.ShowCharacter();
        }
    }

    /// <summary>
    /// The same split as for the figures, kept apart because StageInit needs the two at different
    /// moments.
    /// </summary>
    public static void ShowEnemyStatusPartsOnWaveChange(IEnumerable<QuestBattleCharacterBase> shadows)
    {
        foreach (var shadow in shadows)
        {
            if (shadow.IsEnemyBoss) shadow.HideStatusParts();
            else shadow.ShowStatusParts();
        }
    }

    /// <summary>The push, the snapshot and the stage don't agree on who the coaches are.</summary>
    public static bool IsNeedReInitMember(this QuestBattleFsmBase fsm, QuestBattleSystemScheduleInfoRes res)
    {
        // A push without a member list says nothing about who is there, so it isn't a reason to
        // fetch.
        if (res.questSituationHistory?.member is not { } members) return false;
        var pushed = members.Where(member => member?.guildDataId == (int)SideType.Lhs).Select(member => member.userId).ToHashSet();
        // Sets are compared, so order and duplicates don't count. With 1 and 2 pushed and
        // registered but 1 and 3 on the stage, the second comparison differs and the answer is
        // true.
        return !pushed.SetEquals(Coaches.Select(coach => coach.UserId))
            || !pushed.SetEquals(Characters.On(SideType.Lhs).Select(coach => coach.UserId));
    }

    /// <summary>Fetches the coaches and makes the stage match. When that fails, the next push asks again.</summary>
    public static IEnumerator ReInitMember(this QuestBattleFsmBase fsm, Action? callback)
    {
        // whoever retires says goodbye before anybody takes her place
        yield return Wait.Until(static () => !Characters.On(SideType.Lhs).Exists(coach => coach.IsRetiring));
        // Stays null when the request fails. Both answers call done, so the routine goes on either
        // way, and the callback at the end lets the caller release its lock.
        QuestBattleMemberRecord[]? records = null;
        yield return Together.Await(done => QuestBattleApi.GetPlayerMemberInfo(answer =>
        {
            records = answer.member;
            done();
        }, _ => done()));
        if (records != null)
        {
            var present = records.Select(record => QuestBattleMemberModelFactory.Instance.Create(record))
                .Where(one => one.IsOurSide).ToList();
            // Who has gone is judged by user id, while the figures further down are judged by
            // rank, because a place can pass from one coach to another.
            var gone = Coaches.FindAll(coach => !present.Exists(one => one.UserId == coach.UserId));
            present.ForEach(Members.Regist);
            gone.ForEach(coach => coach.Retire());
            // Only figures whose place nobody takes over warp out here. With users 10, 20 and 30
            // at ranks 1, 2 and 3, and an answer of 10 at rank 1 and 40 at rank 2, user 30 leaves
            // now, while 20 stays until 40 replaces her.
            var left = Characters.On(SideType.Lhs)
                .FindAll(figure => !figure.IsRetiring && !present.Exists(one => one.MemberRank == figure.MemberRank));
            left.ForEach(figure => fsm.WarpOut(figure.UserId));

            // A newcomer is anyone whose place is empty or held by another user, so a coach who
            // merely changed her rank counts too. In the example above that is user 40 alone.
            var newcomers =
                present.FindAll(one => Characters.GetCharacterBySideAndMemberRank(SideType.Lhs, one.MemberRank)?.UserId != one.UserId);
            // Noted before the joining starts, because it takes a while and a push in the meantime
            // would otherwise greet them a second time.
            ExecuteJoinInWaveMemberList.AddRange(newcomers.Select(one => one.UserId));
            yield return fsm.RunAll(newcomers.Select(one => fsm.JoinRoomLhsMemberInit(one.MemberRank, one.UserId, null)));
        }
        callback?.Invoke();
    }

    /// <summary>Ends when the newcomer stands there and her predecessor has gone: until then a push would fetch her twice.</summary>
    public static IEnumerator JoinRoomLhsMemberInit(this QuestBattleFsmBase fsm, int memberRank, int newUserId, Action? callback)
    {
        // Read before the newcomer's figure is made, since the same rank would then lead to her.
        // An empty place gives 0.
        var replaced = Characters.GetCharacterBySideAndMemberRank(SideType.Lhs, memberRank)?.UserId ?? 0;
        var newcomer = Members.FindByUserIdAndSide(newUserId, SideType.Lhs)!;
        // The greeting has to finish before the stage changes.
        yield return Together.Await(done => Ui.PlayJoinMember(newcomer.FavoriteQiraMember1, memberRank, done));
        // When the place is already hers, no figure is made and no ward is shown, but the greeting
        // and the join action still play.
        if (replaced != newUserId)
        {
            // the newcomer may have stood in another place until now
            Characters.RemoveCharacterBySideAndUserId(SideType.Lhs, newUserId);
            yield return Characters.CreateCharacter(newcomer, null);
            // The mark of an aim belongs to a rank that may just have got a new figure, so the
            // marks are set again.
            ShowAim();
        }

        var join = new ActionSimpleParam
        {
            OwnerCharacterId = newUserId, OwnerSide = SideType.Lhs, TargetCharacterId = replaced, TargetSide = SideType.Lhs,
        };
        // The action gets both ids, the newcomer as owner and the predecessor as target. Its end
        // is awaited, which keeps the caller's routine busy until the exchange is over.
        var action = QuestBattleActionBehaviour.QuestActionType.ActionPlayerJoinRoomMember;
        yield return Controller.ActionBehaviour.Play(action, SideType.Lhs, newUserId, join);
        if (replaced != newUserId) CharacterChatPartsListView.Instance?.ShowJoinRoomAutoWard(newUserId);
        callback?.Invoke();
    }

    /// <summary>Those who have joined the room and stand on the stage, but haven't been greeted.</summary>
    public static List<int> GetNeedPlayJoinMemberList(this QuestBattleFsmBase fsm) =>
        [.. JoinNewMemberList.Except(ExecuteJoinInWaveMemberList)
            .Where(id => Characters.GetCharacterBySideAndUserId(SideType.Lhs, id) != null)];

    /// <summary>
    /// Greets without waiting, hence the empty callback. The figures have to stand on the stage
    /// already, which GetNeedPlayJoinMemberList sees to.
    /// </summary>
    public static void PlayJoinMemberDrama(this QuestBattleFsmBase fsm, IEnumerable<int> userIds)
    {
        // An id without a model is skipped and not noted as greeted, so a later push can try it
        // again.
        foreach (var coach in userIds.Select(id => Members.FindByUserIdAndSide(id, SideType.Lhs)).OfType<QuestBattleMemberModel>())
        {
            Ui.PlayJoinMember(coach.FavoriteQiraMember1, coach.MemberRank, static () => { });
            ExecuteJoinInWaveMemberList.Add(coach.UserId);
        }
    }

    /// <summary>
    /// Works for either side. The effect is placed where the figure stands, so it must be called
    /// while the figure is still there.
    /// </summary>
    public static void ShowLhsCharacterWarp(this QuestBattleFsmBase fsm, SideType side, int userId)
    {
        if (Characters.GetCharacterBySideAndUserId(side, userId) is not { } character)
        {
            Log.Warning($"cant show warp effect by side => {side}, userId => {userId}");
            return;
        }
        Resources.WarpEffect.ShowAt(Resources.EffectViewSlot, character.CharacterSlotView.RootPos.WorldPosition);
        BattleSounds.Play(sounds => sounds.SeWarp);
    }

    /// <summary>
    /// Shows the farewell of a coach and then takes her figure away. Without a figure there is
    /// nothing to do.
    /// </summary>
    public static IEnumerator ShowRetire(this QuestBattleFsmBase fsm, int userId)
    {
        if (Characters.GetCharacterBySideAndUserId(SideType.Lhs, userId) is not { } coach) yield break;
        // From here ReInitMember holds back, and doesn't count her among the figures that it warps
        // out itself.
        coach.IsRetiring = true;
        var shown = false;
        if (coach.StatusPartsView is QuestCharacterStatusPartsView bar) bar.ShowRetireText(() => shown = true);
        // a newcomer may have taken the coach's place meanwhile
        yield return Wait.Until(() => shown || !coach.IsAlive());
        // If her figure went while the text was up, there is nothing left to warp.
        if (coach.IsAlive()) fsm.WarpOut(userId);
    }

    /// <summary>
    /// The effect comes first because it reads its position from the figure that is then removed.
    /// </summary>
    static void WarpOut(this QuestBattleFsmBase fsm, int userId)
    {
        fsm.ShowLhsCharacterWarp(SideType.Lhs, userId);
        Characters.RemoveCharacterBySideAndUserId(SideType.Lhs, userId);
    }
}
