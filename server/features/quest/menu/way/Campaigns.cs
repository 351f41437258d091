using Duzoru.Data.QuestOutBattle;
using Server.Tutorial;
using static Duzoru.Config.QuestMenu.QuestMenuConfig;

namespace Server.Quest;

/// <param name="DayOfWeek">From 0 for Sunday.</param>
sealed record QuestCampaignMstRecord(int QuestCampaignMstId, int DayOfWeek, int FromHour, int ToHour, int CampaignType, int CampaignValue);

/// The campaign of the hour. It holds on every stage of the story, but not for who is still in the tutorial.
sealed class Campaigns(Call call)
{
    readonly QuestCampaignMstRecord? running = new Way(call).Step != Step.Finished ? null : call.Master.Rows<QuestCampaignMstRecord>()
        .FirstOrDefault(row => row.DayOfWeek == (int)call.Now.DayOfWeek && row.FromHour <= call.Now.Hour && call.Now.Hour < row.ToHour);

    public bool IsRunning => running != null;

    /// A campaign of stamina halves the cost, rounded down, or with the value 0 takes it away.
    public static int Stamina(QuestStage stage, CampaignListRecord? campaign) =>
        campaign?.campaignType != (int)CampaignType.HalfStamina ? stage.Row.useStamina
        : campaign.campaignValue == 0 ? 0
        : stage.Row.useStamina / 2;

    public CampaignListRecord? On(QuestStage stage)
    {
        if (running == null || !stage.IsStory) return null;
        var end = call.Calendar.Today.AddHours(running.ToHour);
        return new()
        {
            questAreaMstId = stage.AreaId,
            questStageMstId = stage.Id,
            campaignType = running.CampaignType,
            campaignValue = running.CampaignValue,
            everydayEndTime = end,
            remainTime = (int)Math.Ceiling((end - call.Now.DateTime).TotalSeconds),
        };
    }

    public CampaignListRecord[] On(IEnumerable<QuestStage> stages) => [.. stages.Distinct().Select(On).OfType<CampaignListRecord>()];
}
