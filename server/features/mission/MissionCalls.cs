using Duzoru.Data.Mst;
using Server.Cards;
using Server.Login;
using Server.Tutorial;

namespace Server.Mission;

static class MissionCalls
{
    /// The one that newcomers collect in the tutorial. Their first visit clears it.
    const int FirstMission = 11;

    const int BeginnerBonus = 3, ItsLastDay = 7;

    sealed record Wish(int[] DistributeMstId);

    [Answers("/api/mission/get_data", Changes = true)]
    static object List(Call call)
    {
        MissionCounting.Visit(call);
        return new { missionDataRecordList = new Missions(call).Rows.ToArray() };
    }

    /// The rows come also when nothing is paid, and only those of the named chains: the client puts its list right with them.
    [Answers("/api/mission/get_mission_reward", Changes = true)]
    static object Collect(Call call, Wish wish)
    {
        MissionCounting.Visit(call);
        var missions = new Missions(call);
        var steps = wish.DistributeMstId.Distinct().Select(call.Master.Find<MissionMstRecord>).OfType<MissionMstRecord>().ToList();
        var paid = steps.FindAll(missions.Collect);
        // at once, or a game that is closed before its own report would come back to a button that is gone
        if (paid.Exists(step => step.missionMstId == FirstMission)) new Way(call).Pass(Step.Mission);
        var chains = steps.Select(step => missions.Chains.ById[step.missionUniqueId]).Distinct();
        return new
        {
            success = paid.Count > 0,
            message = paid.Count > 0 ? "" : "受け取り済みか、期間が過ぎたため\n報酬を受け取れませんでした",
            missionDataRecordList = chains.Select(missions.RowOf).ToArray(),
            presentBoxValue = new Presents(call).Value,
        };
    }

    /// The game reports it once the player has chosen the password.
    [Answers("/api/mission/count_up_data_transfer_mission", Changes = true)]
    static object CountTransfer(Call call)
    {
        Require.That(Parcel.Find(call.Server.Options, SdkAccount.OfPlayer(call).TransferCode) != null);
        call.Announce(Deed.TransferPrepared);
        return new { success = true, message = "" };
    }

    /// The two cards that the guide shows: the first mission's, and the one that a week of visits brings.
    [Answers("/api/tutorial/get_tutorial_mission_info")]
    static object TutorialInfo(Call call)
    {
        var day = call.Master.Rows<LoginBonusRewardMstRecord>()
            .First(row => row is { loginBonusMstId: BeginnerBonus, dayCount: ItsLastDay });
        return new
        {
            targetButtonMissionMstId = FirstMission,
            missionCardMstId = call.Master.Row<MissionMstRecord>(FirstMission).objectId,
            loginBonusCardMstId = PickupGoods.CardOf(call, day.objectId2)?.id ?? 0,
        };
    }
}
