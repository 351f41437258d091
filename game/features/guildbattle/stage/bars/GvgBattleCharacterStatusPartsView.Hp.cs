using Duzoru.Data.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using Engine;

namespace Duzoru.View.GvgBattle;

// A member's HP. It moves when a hit is seen to land, and catches up with her model whenever no hit is on its way.
public sealed partial class GvgBattleCharacterStatusPartsView
{
    public const int NoHpVariation = HpVariationQueue<GvgBattleHpVariationData>.NoIndex;

    [Authored] Text ownHpText = null!, enemyHpText = null!;
    [Authored] Image ownHpGaugeImage = null!, enemyHpGaugeImage = null!;
    [Authored] Node hpGaugeBaseImage = null!, fallenMark = null!;

    Image myHpGaugeImage = null!;
    int shownHp;

    HpVariationQueue<GvgBattleHpVariationData> HpChanges => field ??= new(() => myHpGaugeImage, ShowHp);

    public void StatusUpdateNow()
    {
        if (Member is { } member) UpdateHpDataFromModel(member);
    }

    /// <param name="actionValue">Below zero for damage.</param>
    /// <param name="beforeHp">Not needed here: the model holds the HP after the change already, and the one before follows from it.</param>
    /// <returns>What to play it by; <see cref="NoHpVariation"/> if there is nothing left to show.</returns>
    public int RegistHpVariationData(int actionValue, int beforeHp, int questHistoryId)
    {
        if (actionValue == 0) return NoHpVariation;
        var index = HpChanges.NextIndex();
        if (Member is not { } member || member.Hp == shownHp) return NoHpVariation;
        return HpChanges.Add(new(index, questHistoryId, actionValue, member.Hp - actionValue, member.MaxHp));
    }

    public void StartUpdateHpFromVariationData(int executeDataIndex) => HpChanges.Play(executeDataIndex, smooth: Node.ActiveInTree);

    public void ResetVariationDataEntry() => HpChanges.DropAll();
    public void ClearHpVariationData() => HpChanges.Clear();

    void SetupHp(GvgBattleGuildMemberModel member)
    {
        var (isFront, isOurs) = (member.IsFront(), member.IsOurSide());
        hpGaugeBaseImage.Active = ownHpText.Node.Active = enemyHpText.Node.Active = isFront;
        ownHpGaugeImage.Node.Active = isFront && isOurs;
        enemyHpGaugeImage.Node.Active = isFront && !isOurs;
        myHpGaugeImage = isOurs ? ownHpGaugeImage : enemyHpGaugeImage;
        ShowHp(member.Hp);
        HpChanges.SetGauge(member.Hp, member.MaxHp);
        ClearHpVariationData();
    }

    void UpdateHpDataFromModel(GvgBattleGuildMemberModel memberModel)
    {
        if (HpChanges.IsBusy || memberModel.Hp == shownHp) return;
        // who has been raised is seen to get up first
        if (!memberModel.IsDie && characterObj?.Get<GvgCharacterActionView>()?.IsDeadStatus() == true) return;
        ShowHp(memberModel.Hp);
        HpChanges.MoveGauge(memberModel.Hp, memberModel.MaxHp, Ease.InOutQuad);
    }

    void ShowHp(int hp)
    {
        shownHp = hp;
        (isLhs ? ownHpText : enemyHpText).Content = $"{hp}";
        fallenMark.Active = hp <= 0 && hpGaugeBaseImage.Active;
    }
}
