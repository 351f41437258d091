using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.EventHandler.QuestBattle;
using Duzoru.Model.QuestBattle;
using Engine;
using LumoCommon;
using static Duzoru.View.QuestBattle.QuestBattleConfirmRecoveryPopupView;

namespace Duzoru.View.QuestBattle;

/// <summary>
/// Takes the place of the cards while the player is down. It is a part of the HUD, so that the stage and the menu stay in reach.
/// </summary>
public sealed class QuestBattleRetireOnDeathPopupView : SceneSingleton<QuestBattleRetireOnDeathPopupView>
{
    const float FadeTime = 0.1f, ScaleTime = 0.2f;

    [Authored] Text crystalValueText = null!;
    [Authored] Node memberAliveParts = null!, allMemberDeathParts = null!;
    [Authored] Node RecoverEnableButton = null!, RecoverOtherMemberLiveButton = null!, RecoverLackCrystalButton = null!;

    /// <summary>Given by the scene: it lies behind the panel, and doesn't grow with it.</summary>
    [Authored(Optional = true)] Image? backGroundImage;

    long crystals;
    bool isOpen;

    /// <summary>Shows the player's crystals as they are now.</summary>
    public void Init() => crystalValueText.Content = (crystals = Crystals).Grouped();

    public void ShowBackGround() => backGroundImage?.FadeTo(1, FadeTime);
    public void HideBackGround() => backGroundImage?.FadeTo(0, FadeTime);

    internal void Open()
    {
        // after a continue the player may fall again before her new balance has come
        Init();
        if (isOpen) return;
        Tween.Stop(Node);
        isOpen = true;
        Node.Scale = Vector3.Zero;
        Node.Active = true;
        ShowBackGround();
        Node.ScaleTo(1, ScaleTime).Ease(Ease.InOutQuad);
    }

    internal void Close()
    {
        if (!isOpen) return;
        Tween.Stop(Node);
        isOpen = false;
        HideBackGround();
        Node.ScaleTo(0, ScaleTime).Ease(Ease.InOutQuad).OnComplete(() => Node.Active = false);
    }

    protected override void OnFrame()
    {
        var members = QuestBattleMemberModelRepository.Instance;
        if (members.FindOwn()?.IsDead() != true)
        {
            BaseController.Tell<IQuestBattleUIEventHandler>(static handler => handler.OnClickRetireOnDeathPopupClose());
            return;
        }
        var somebodyStands = members.FindBySide(SideType.Lhs).Exists(static coach => !coach.IsRetire && !coach.IsDead());
        memberAliveParts.Active = RecoverOtherMemberLiveButton.Active = somebodyStands;
        allMemberDeathParts.Active = !somebodyStands;
        RecoverEnableButton.Active = !somebodyStands && crystals >= Price;
        RecoverLackCrystalButton.Active = !somebodyStands && crystals < Price;
    }
}
