using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.Net.Http.QuestBattle;
using LumoCommon.Core.Extension;
using static Duzoru.Controller.QuestBattle.QuestBattleFsm.QuestBattleFsmBase;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>What several states do alike. Here: whom the player aims at, and whether the server plays for her.</summary>
public static partial class QuestBattleFsmBaseExt
{
    static QuestBattleController Controller => QuestBattleFsmBase.Controller;

    public static void ChangeTarget(this QuestBattleFsmBase fsm, int memberRank, bool isTargetOwnSide, bool fromUserAction)
    {
        var target = Members.FindBySideAndMemberRank(memberRank, isTargetOwnSide ? SideType.Lhs : SideType.Rhs);
        if (memberRank == 0 || target == null || target.IsDead()) return;
        Aim(memberRank, isTargetOwnSide);
        if (fromUserAction) BattleSounds.Play(sounds => sounds.SeChangeTargeting);
    }

    public static void SetRandomTargetEnemySide(this QuestBattleFsmBase fsm) => AimAtAny(Members.FindBySideIsAlive(SideType.Rhs));

    public static void SetRandomTargetOwnSide(this QuestBattleFsmBase fsm) =>
        AimAtAny(Members.FindBySideIsAlive(SideType.Lhs).FindAll(coach => !coach.IsRetire && !coach.IsDead()));

    /// <param name="isAi">Nothing for the other mode than now.</param>
    public static void ToggleAiMode(this QuestBattleFsmBase fsm, bool? isAi) => fsm.SetAiMode(isAi ?? !Own.IsAi);

    /// <summary>The member's own flag follows with the next push.</summary>
    public static void SetAiMode(this QuestBattleFsmBase fsm, bool isAi)
    {
        Ui.HideTeamBurstUi(0);
        QuestBattleApi.ChangeAiMode(isAi ? 1 : 0, answer =>
        {
            if (!answer.success) return;
            ChangeLocalConfig(config => config.isAiMode = isAi);
            if (fsm.IsBattleOn) Ui.ChangeAiMode(isAi ? 1 : 0, Own);
        }, null);
    }

    /// <summary>With nobody left the markers go, and the old rank stays.</summary>
    static void AimAtAny(List<QuestBattleMemberModel> candidates)
    {
        if (candidates.Random() is { } target) Aim(target.MemberRank, target.IsOurSide);
        else Ui.HideTargetIcon();
    }

    static void Aim(int memberRank, bool isOwnSide)
    {
        if (isOwnSide) Own.OwnTargetMemberRank = memberRank;
        else
        {
            Own.EnemyTargetMemberRank = memberRank;
            Session.Room?.SetSharedFromUser(new() { user = new() { userId = Own.UserId, enemyTargetMemberRank = memberRank } });
        }
        Ui.ChangeOwnTarget(memberRank, isOwnSide);
    }

    /// <summary>Both marks again. On auto they stay hidden until the next target.</summary>
    internal static void ShowAim()
    {
        if (LocalConfig.isAiMode) return;
        Mark(Own.OwnTargetMemberRank, SideType.Lhs);
        Mark(Own.EnemyTargetMemberRank, SideType.Rhs);

        static void Mark(int memberRank, SideType side)
        {
            if (Members.FindBySideAndMemberRank(memberRank, side)?.IsDead() == false) Ui.ChangeOwnTarget(memberRank, side == SideType.Lhs);
        }
    }
}
