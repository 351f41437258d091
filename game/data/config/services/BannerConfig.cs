namespace Duzoru.Config;

/// <summary>How many banners a page shows at most.</summary>
public interface IBannerConfig
{
    int MypageBannerMaxNum { get; }
    int QuestpageBannerMaxNum { get; }
    int GvgpageBannerMaxNum { get; }
    int MissionpageBannerMaxNum { get; }
    int GachapageBannerMaxNum { get; }
    int CampaignBannerMaxNum { get; }
    int RankingBannerMaxNum { get; }
}

public class BannerConfig : IBannerConfig
{
    public int MypageBannerMaxNum => 8;
    public int QuestpageBannerMaxNum => 15;
    public int GvgpageBannerMaxNum => 10;
    public int MissionpageBannerMaxNum => 10;
    public int GachapageBannerMaxNum => 10;
    public int CampaignBannerMaxNum => 10;
    public int RankingBannerMaxNum => 10;
}
