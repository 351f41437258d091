/*
 * Lets the player choose who may join, and sends that choice to the server. Show keeps the
 * caller's data object and hooks the group toggles to it, then UpdaqteStatus draws buttons,
 * toggles and coach slots from that object. The popup holds no copy of the choice, so code that
 * changes the data elsewhere has to call UpdaqteStatus for it to show. SendJoinStruggleSetting
 * reads the choice back from the same object.
 */
using Duzoru.Config.Job;
using Duzoru.Controller.Common;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;
using Engine;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Duzoru.View.QuestMenu;

/// <summary>Lets anybody help, or only some groups, or up to four coaches. The part that isn't in use is dimmed.</summary>
public sealed class QuestMenuJoinStruggleSettingPopupView : PopupView, IReads<QuestMenuJoinStruggleSettingData>
{
    public enum ButtonType { Reset, Change, Chancel, Accept }

    const float DimmedAlpha = 0.4f;

    static readonly Color ColorButtonTextEnabled = Color.White, ColorButtonTextDisabled = Color.Parse("#002269");

    QuestMenuJoinStruggleSettingData bridgeData = null!;

    /// <summary>In the order of <see cref="JoinCoachRestrictionType"/>.</summary>
    [Authored] Image[] restrictionButtons = [];

    [Authored] Sprite enabledButtonImage = null!;
    [Authored] Sprite disabledButtonImage = null!;
    [Authored] Group groupSettingParts = null!;
    [Authored] Group coachSettingParts = null!;

    /// <summary>In the order of <see cref="JoinGroupType"/>.</summary>
    [Authored] Toggle[] groupToggleList = [];

    [Authored] QuestMenuCoachInfoPanelParts[] coachInfoPanelList = [];
    [Authored] Button acceptButton = null!;

    public override void Show<T>(Node container, T data, Action? action)
    {
        if (data is not QuestMenuJoinStruggleSettingData given) return;
        bridgeData = given;
        // Each handler keeps its own index but reads bridgeData when it runs, and writes into the
        // caller's object before anything has been sent.
        foreach (var (index, toggle) in groupToggleList.Index())
        {
            toggle.OnChange.Add(isOn =>
            {
                bridgeData.SelectGroup[index] = isOn;
                ChangeAcceptButtonInteractable();
            });
        }
        base.Show(container, data, action);
        UpdaqteStatus();
    }

    public void UpdaqteStatus()
    {
        UpdateRestrictionStatus();
        UpdateGroupStatus();
        UpdateJoinCoachStatus();
    }

    /// <summary>
    /// The reverse of UpdateGroupStatus: the toggles are read and the data is overwritten.
    /// SelectGroup needs a place for each toggle.
    /// </summary>
    public void ReflectGroupStatus()
    {
        foreach (var (index, toggle) in groupToggleList.Index()) bridgeData.SelectGroup[index] = toggle.On;
    }

    /// <summary>Closes once the server has taken the choice. After a refusal it stays, for another try or to be cancelled.</summary>
    public void SendJoinStruggleSetting()
    {
        // The scene is taken before the request, so the answer and the error go to the controller
        // that was current at sending. GetJoinFriend must give at least four ids, however few
        // coaches are chosen.
        var (scene, ids) = (BaseController.Instance!, bridgeData.GetJoinFriend());
        QuestOutBattleApi.SetUnitInfo(bridgeData.GetJoinStatus(), ids[0], ids[1], ids[2], ids[3], answer =>
        {
            // The status that the answer carries is stored, not the one that was sent.
            if (answer.isSuccess) bridgeData.StoreJoinStruggleSetting(answer.joinStatus);
            ExecuteCloseAction();
            scene.OnHidePopup(this, null);
        }, scene.OnShowErrorPopup);
    }

    public void ExecuteCloseAction() => bridgeData.RunCloseAction();

    void UpdateRestrictionStatus()
    {
        var chosen = bridgeData.SelectRestrictionType;
        foreach (var (index, button) in restrictionButtons.Index())
        {
            var isChosen = index == (int)chosen;
            button.Sprite = isChosen ? enabledButtonImage : disabledButtonImage;
            button.Node.FindDown<Text>()!.Color = isChosen ? ColorButtonTextEnabled : ColorButtonTextDisabled;
        }
        // With a type that is neither Group nor Coach, both parts are dimmed and locked.
        Use(groupSettingParts, chosen == JoinCoachRestrictionType.Group);
        Use(coachSettingParts, chosen == JoinCoachRestrictionType.Coach);
        ChangeAcceptButtonInteractable();

        static void Use(Group part, bool isUsed)
        {
            part.Alpha = isUsed ? 1 : DimmedAlpha;
            part.Interactable = isUsed;
        }
    }

    void UpdateGroupStatus()
    {
        foreach (var (index, toggle) in groupToggleList.Index()) toggle.On = bridgeData.SelectGroup[index];
    }

    void UpdateJoinCoachStatus()
    {
        var icons = LocalImageAssetProvider.Provided;
        foreach (var (index, slot) in coachInfoPanelList.Index())
        {
            // Past the end of the list ElementAtOrDefault gives null: with two coaches and four
            // panels, the last two are blanked.
            if (bridgeData.JoinFriendList.ElementAtOrDefault(index) is not { } coach) slot.SetBlankStatus();
            else slot.SetAliveStatus(coach.name, icons?.GetRoleTypeImage((JobConfig.JobRoleType)coach.jobRoleType), coach.totalPower);
        }
    }

    /// <summary>
    /// Called after a toggle changes and after the restriction is redrawn, since IsComplete is not
    /// watched by itself.
    /// </summary>
    void ChangeAcceptButtonInteractable() => acceptButton.Interactable = bridgeData.IsComplete;
}
