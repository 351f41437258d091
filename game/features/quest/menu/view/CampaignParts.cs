using Duzoru.Config.QuestMenu;
using Duzoru.Data.QuestOutBattle;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>Names the campaign of a stage and counts down to its end. Without one it isn't there.</summary>
public sealed class CampaignParts : Component
{
    Action? ended;

    [Authored] Text title = null!;
    [Authored] RemainingTime remaining = null!;

    /// <summary>Where a campaign that has ended shall stay, this says so.</summary>
    [Authored(Optional = true)] Node? endedMark;

    /// <param name="ended">Called when the campaign is over, or comes to its end while this is shown.</param>
    public void Show(CampaignListRecord? campaign, SpanWords? words = null, Action? ended = null)
    {
        this.ended = ended;
        Node.Active = campaign != null;
        endedMark?.Active = false;
        if (campaign == null) return;
        title.Content = QuestMenuConfig.GetCampaignText(campaign.campaignType, campaign.campaignValue);
        remaining.Show(campaign.remainTime == 0 ? default : campaign.everydayEndTime, words, End);
        if (campaign.remainTime != 0 && !remaining.Node.Active) End();
    }

    void End()
    {
        if (endedMark != null) endedMark.Active = true;
        else Node.Active = false;
        ended?.Invoke();
    }
}
