/*
 * Keeps a label in step with the join status held in the setting data. SetBridgeData takes the
 * status from the local store if there is one, or else asks the server and fills the label when
 * the answer comes. Both ways end in Take, which changes the data first and then the label.
 */
using Duzoru.Config.QuestMenu;
using Duzoru.Controller.Common;
using Duzoru.Data.QuestOutBattle;
using Duzoru.Net.Common;
using Duzoru.Net.Http.QuestOutBattle;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Net.Http.QuestOutBattle.QuestOutBattleApi;

namespace Duzoru.View.QuestMenu;

/// <summary>Names in the header the setting that the server has confirmed, never one that is only being chosen.</summary>
public sealed class QuestMenuJoinStruggleStatusPanel : Component
{
    QuestMenuJoinStruggleSettingData bridgeData = new();

    [Authored] Text joinSettingText = null!;

    public void SetBridgeData(QuestMenuJoinStruggleSettingData data)
    {
        bridgeData = data;
        SetupJoinStruggleStatus();
    }

    public void SetupJoinStruggleStatus()
    {
        // A missing record and a negative status both fail this pattern and lead to the request; a
        // stored 0 is used as it is.
        if (Kvs.Instance.GetDataSync<QuestOutBattleValue>() is { joinStatus: >= 0 } stored) Take(stored.joinStatus);
        else
            Run(FeatureApi.Await<GetUnitInfoRes>(
                static done => QuestOutBattleApi.GetUnitInfo(done, static errors => BaseController.Instance?.OnShowErrorPopup(errors)),
                answer => Take(answer.joinStatus)));
    }

    /// <summary>Drops the choice that was being made.</summary>
    public void SetJoinStruggleStatus() => Take(bridgeData.JoinStatus);

    public void UpdateJoinStruggleDisplayStatus() => joinSettingText.Content =
        QuestMenuConfig.JoinCoachRestrictionTypeName[(int)QuestMenuJoinStruggleSettingData.RestrictionOf(bridgeData.JoinStatus)];

    /// <summary>
    /// The order matters, because the label is worked out from the JoinStatus that the first call
    /// sets.
    /// </summary>
    void Take(int joinStatus)
    {
        bridgeData.SetJoinStruggleSetting(joinStatus);
        UpdateJoinStruggleDisplayStatus();
    }
}
