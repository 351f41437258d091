using Duzoru.View.Battle;
using Engine;
using static Duzoru.Config.Battle.BattleConfig;

namespace Duzoru.View.Character;

// Falling and getting up. The server decides both; the figure only sees to it that she doesn't fall before the blow has arrived.
public sealed partial class GvgCharacterActionView
{
    /// <summary>Whose blow is still on its way to fell the figure.</summary>
    int slayerUserId = UnknownAttackerId;

    public void SetSlayerUserId(int userId) => slayerUserId = userId;
    public int GetSlayerUserId() => slayerUserId;
    public void ResetSlayerUserId() => slayerUserId = UnknownAttackerId;

    /// <returns>1 if that is who fells the figure, 0 if it is somebody else, -1 if nobody does.</returns>
    public int CompSlayerUser(int userId) => slayerUserId == UnknownAttackerId ? -1 : slayerUserId == userId ? 1 : 0;

    public void PlayerDeadProcess(int slayerUserId)
    {
        if (IsDeadStatus()) ResetSlayerUserId();
        else if (CompSlayerUser(slayerUserId) != 0) ApplyDeadCondition(true, force: false);
    }

    public void PlayerRecoveryProcess() => ApplyDeadCondition(false, force: false);

    /// <param name="force">The figure falls also in the middle of a motion.</param>
    public void ApplyDeadCondition(bool isDead, bool force)
    {
        if (isDead && (force || IsDamageMotionModifiableState()))
        {
            ResetSlayerUserId();
            SetDeadPose(true);
        }
        else if (!isDead && IsDeadStatus()) SetDeadPose(false);
    }

    public void ActionRevive() => Rise(Resources.ReviveEffect.FirstOrDefault(), triggerNum: 0);
    [Spare] public void ActionRecovery(int triggerNum) => Rise(GetRecoveryEffectObj(), triggerNum);

    void Rise(Node? effect, int triggerNum)
    {
        SetDeadPose(false);
        EffectView(AttackType.Skill, AttackPattern.Heal, triggerNum, effect, Node.WorldPosition, 1);
    }

    void SetDeadPose(bool isDead)
    {
        if (!Node.ActiveInTree) return;
        if (isDead) skeletonAvatar.EyeClose();
        else skeletonAvatar.EyeOpen();
        Animator.SetBool(nameof(AvatarMotionFlag.Dead), isDead);
    }

    /// <summary>That blow won't lay the figure down, so the next check of the poses may.</summary>
    void ForgetSlayer(int userId)
    {
        if (CompSlayerUser(userId) == 1) ResetSlayerUserId();
    }
}
