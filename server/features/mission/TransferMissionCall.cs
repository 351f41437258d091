namespace Server.Mission;

static class TransferMissionCall
{
    [Answers("/api/mission/count_up_data_transfer_mission")]
    static object Count(Call call) => new { success = call.UserId > 0, message = "" };
}
