/*
 * Shows a character of the player's side: name, role, CPU icon, HP number and gauge. Init binds
 * the bar through the base class, whose one-second routine then calls UpdateHpDataFromModel to
 * follow the model. While blows wait to be played, the base's queue moves the HP instead, and both
 * ways can lead to ShowAutoWord, which decides whether the coach speaks.
 */
using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.Chat;
using Engine;

namespace Duzoru.View.QuestBattle;

/// <summary>A coach's bar. It also lets her speak up when she is badly hurt or falls.</summary>
public sealed class QuestCharacterStatusPartsView : QuestCharacterStatusPartsViewBase
{
    const double Danger = 0.3;
    const float RetireTime = 2;

    static readonly Color OwnName = new(1, 114 / 255f, 0), OtherName = new(43 / 255f, 78 / 255f, 145 / 255f);
    static readonly Vector2 RetireTo = new(0, -150);

    [Authored] Text hpText = null!;
    [Authored] Node cpuIconImage = null!, retireTextImage = null!;
    [Authored] Image roleIconImage = null!;

    // of attack, recovery and support
    [Authored] Sprite roleIcon01 = null!, roleIcon02 = null!, roleIcon03 = null!;

    bool isHp30Under;

    public override void Init(int uid, Node? parentObject)
    {
        // Bind has already set the name, HP number and gauge; without a model the icons below stay
        // as they were.
        if (Bind(uid, SideType.Lhs, parentObject, "StatusPartsOwn") is not { } coach) return;
        cpuIconImage.Active = coach.IsCpu;
        roleIconImage.ShowOneOf([roleIcon01, roleIcon02, roleIcon03], coach.RoleType - 1);
        SetupNameColor(coach.IsOwn());
    }

    public void SetupNameColor(bool isOwnUser)
    {
        nameText.Color = isOwnUser ? OwnName : OtherName;
        nameText.Get<Outline>()!.Color = Color.White;
    }

    public override void UpdateHpDataFromModel()
    {
        // Waiting blows own the gauge; following the model now would show their damage before they
        // land.
        if (IsWaitUpdateHpVariation() || Model is not { } coach) return;
        cpuIconImage.Active = coach.IsCpu;
        if (coach.Hp == LastHpValue) return;
        // Stored at once, so the next pass finds no difference and starts no second tween; the
        // words wait for the gauge to arrive.
        UpdateHpValue(coach.Hp);
        MoveGauge(coach.Hp, coach.MaxHp, Ease.InOutQuad).OnComplete(() => ShowAutoWord(coach.Hp));
    }

    public override void UpdateHpValue(int value)
    {
        base.UpdateHpValue(value);
        hpText.Content = $"{value}";
    }

    /// <summary>The coach calls for help once, and again only when she has been out of danger meanwhile.</summary>
    public override void ShowAutoWord(int currentHp)
    {
        if (Model is not { } coach) return;
        var threshold = Danger * coach.MaxHp;
        // With MaxHp 1000 the threshold is 300: 299 speaks once, 300 changes nothing, 301 allows
        // the next call, and 0 falls through to the last branch.
        if (currentHp < threshold && currentHp >= 1 && !isHp30Under)
        {
            isHp30Under = true;
            CharacterChatPartsListView.Instance?.ShowAutoWord(UserId, AutoWordMessage.Hp30);
        }
        else if (currentHp > threshold) isHp30Under = false;
        else if (currentHp == 0) CharacterChatPartsListView.Instance?.ShowAutoWord(UserId, AutoWordMessage.Hp0);
    }

    public void ShowRetireText(Action callback)
    {
        retireTextImage.Active = true;
        retireTextImage.Area!.SlideTo(RetireTo, RetireTime).OnComplete(callback);
    }
}
