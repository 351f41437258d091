/*
 * Announces the prepared transfer, which `MissionCounting` keeps as a mark of 1, however often it
 * comes.
 */
namespace Server.Mission;

static class TransferMissionCall
{
    [Answers("/api/mission/count_up_data_transfer_mission", Changes = true)]
    static object Count(Call call)
    {
        call.Announce(Deed.TransferPrepared);
        return new { success = call.UserId > 0, message = "" };
    }
}
