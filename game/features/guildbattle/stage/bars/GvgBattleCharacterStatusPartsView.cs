using System.Collections;
using System.Numerics;
using Duzoru.Manager.Common;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>The name and the HP at a member's feet. The server tells of a blow before it is seen: the gauge waits for it to land.</summary>
public sealed class GvgBattleCharacterStatusPartsView : Component
{
    const float UpdateStatusTime = 1, GaugeTime = 0.2f;
    const float ShowDamageDelay = 0.8f, ShowDamageDuration = 0.5f, ShowDamageHeight = 30, ShowDamageDomoveYposition = 40, FirstNumberY = 50;

    /// <summary>A change whose act was never played, because its actor left the stage, must not hold the gauge for ever.</summary>
    const int PollsOfPatience = 5;

    [Authored] Text nameText = null!, hpText = null!;
    [Authored] Image ownHpGaugeImage = null!, enemyHpGaugeImage = null!, roleIconImage = null!;
    [Authored] Node hpParts = null!, gvgBackPositionIconImage = null!, cpuIconImage = null!, damageObject = null!;
    [Authored] Node ownTargetMarker = null!, enemyTargetMarker = null!;
    [Authored] Sprite[] roleIcons = [];
    [Authored] Color playerColor, othersColor, recoveryColor;
    [Authored] CharacterStateContainerView stateContainer = null!;
    [Authored] GvgBattleMemberCardBonusView bonusRankFrame = null!;

    readonly Dictionary<int, (int Change, int Poll)> eventHpVariationDataList = [];
    readonly int[] lastBuffLevels = new int[2];

    Image myHpGaugeImage = null!;
    Tween? gaugeTween;
    Vector3 standPoint;
    int hpVariationDataIndex, shownHp, polls, numbersUp;

    public int UserId { get; private set; }

    GvgBattleGuildMemberModel? Member => Members.FindByUserId(UserId);

    public void Init(int uid)
    {
        UserId = uid;
        if (Member is not { } member) return;
        Node.Name = $"StatusParts{(member.IsLhs() ? "Own" : "Enemy")}{member.MemberRank}";
        nameText.SetLine(member.Name);
        nameText.Color = member.IsOwn() ? playerColor : othersColor;
        roleIconImage.Sprite = roleIcons[Math.Clamp(member.RoleType, 1, roleIcons.Length) - 1];
        (hpParts.Active, gvgBackPositionIconImage.Active) = (member.IsFront(), member.IsOwn() && !member.IsFront());
        (ownHpGaugeImage.Enabled, enemyHpGaugeImage.Enabled) = (member.IsOurSide(), !member.IsOurSide());
        myHpGaugeImage = member.IsOurSide() ? ownHpGaugeImage : enemyHpGaugeImage;
        stateContainer.Init(member.IsOurSide());
        TargetMarkerHide(isOwn: true, isAll: true);
        ClearHpVariationData();
        ShowHp(member.Hp, member.MaxHp);
        gaugeTween?.Finish();
        ShowMarks(member);
    }

    public void ReInit() => Init(UserId);

    public void StatusUpdateNow()
    {
        if (eventHpVariationDataList.Count == 0 && Member is { } member && member.Hp != shownHp) ShowHp(member.Hp, member.MaxHp);
    }

    /// <param name="actionValue">Below zero for damage.</param>
    /// <returns>What to play it by; -1 for a change of nothing.</returns>
    public int RegistHpVariationData(int actionValue)
    {
        if (actionValue == 0) return -1;
        eventHpVariationDataList[++hpVariationDataIndex] = (actionValue, polls);
        return hpVariationDataIndex;
    }

    /// <summary>Changes add up, so they may land in any order.</summary>
    public void StartUpdateHpFromVariationData(int executeDataIndex)
    {
        if (eventHpVariationDataList.Remove(executeDataIndex, out var entry) && Member is { } member)
            ShowHp(eventHpVariationDataList.Count == 0 ? member.Hp : Math.Clamp(shownHp + entry.Change, 0, member.MaxHp), member.MaxHp);
    }

    public void ClearHpVariationData() => eventHpVariationDataList.Clear();
    public void SetEnableCardBonusEffect(bool isEnable) => bonusRankFrame.SetEnableEffect(isEnable);
    public void UserTargetMarkerShow(bool isOwn) => (isOwn ? ownTargetMarker : enemyTargetMarker).Active = true;

    public void TargetMarkerHide(bool isOwn, bool isAll)
    {
        if (isAll || isOwn) ownTargetMarker.Active = false;
        if (isAll || !isOwn) enemyTargetMarker.Active = false;
    }

    public void ShowDamage(int damage, DamageType damageType, float scale)
    {
        var number = damageObject.Copy(Node);
        var text = number.Get<Text>()!;
        text.Content = $"{damage}";
        if (damageType == DamageType.Recovery) text.Color = recoveryColor;
        (number.Position, number.Scale) = (new(0, FirstNumberY + ShowDamageHeight * (numbersUp++ % 3), 0), new(scale * 1.6f));
        number.ScaleTo(new Vector3(scale), GaugeTime).Ease(Ease.OutBack);
        number.MoveTo(number.Position + Vector3.UnitY * ShowDamageDomoveYposition, ShowDamageDelay + ShowDamageDuration).Ease(Ease.InSine);
        number.Add<Group>().FadeTo(0, ShowDamageDuration).Delay(ShowDamageDelay);
        number.Destroy(ShowDamageDelay + ShowDamageDuration);
    }

    public void UpdatePosition(Vector3 spritePosition)
    {
        standPoint = spritePosition;
        FollowCamera();
    }

    public void FollowCamera()
    {
        if (CameraManager.Instance is not { FrontSpriteCamera: { } stage, MainUiCamera: { } hud }) return;
        if (hud.On(Node.Parent!, stage.ToScreen(standPoint)) is { } place) Node.Position = new Vector3(place, 0);
    }

    protected override void OnCreated() => stateContainer.Setup();

    protected override void OnEnabled()
    {
        StopRoutines();
        Run(StatusUpdate());
    }

    void ShowHp(int hp, int maxHp)
    {
        (shownHp, hpText.Content) = (hp, $"{hp}");
        gaugeTween?.Stop();
        gaugeTween = myHpGaugeImage.FillTo((float)hp / Math.Max(maxHp, 1), GaugeTime).Ease(Ease.OutCubic);
    }

    void ShowMarks(GvgBattleGuildMemberModel member)
    {
        cpuIconImage.Active = member.IsOurSide() && member.IsCpu;
        bonusRankFrame.SetLevel(member.IsOurSide() ? member.CardBonusEffectLevel : 0);
    }

    IEnumerator StatusUpdate()
    {
        for (; ; polls++)
        {
            yield return Wait.Seconds(UpdateStatusTime);
            if (Member is not { } member) continue;
            if (eventHpVariationDataList.Values.Any(entry => polls - entry.Poll > PollsOfPatience)) ClearHpVariationData();
            StatusUpdateNow();
            ShowMarks(member);
            UpdateStatesIcon(member.AttackEffectLevel, member.DefenceEffectLevel);
        }
    }

    /// <summary>With both kinds the icons take turns.</summary>
    void UpdateStatesIcon(int attack, int defence)
    {
        var (type, level) = attack != 0 && (defence == 0 || polls % 2 == 0) ? (BuffType.Attack, attack) : (BuffType.Defence, defence);
        if (level == 0) stateContainer.HideAll();
        else stateContainer.SetActiveBuffType(type, level, lastBuffLevels[(int)type]);
        (lastBuffLevels[0], lastBuffLevels[1]) = (attack, defence);
    }
}
