/*
 * Lists the banners that lead to the rankings. InitRankingBanner fetches the banner data,
 * CreateRankingBanner copies the template button once for each banner, and each copy loads its own
 * picture and, when pressed, tells the scene where to go.
 */
using Duzoru.AssetBundle.Banner;
using Duzoru.EventHandler.Ranking;
using Duzoru.Model.Banner;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.View.Ranking;

public sealed class RankingTopParts : Component
{
    [Authored] Node rankingVisitButtonListContent = null!;
    [Authored] RankingVisitButton rankingVisitButtonParts = null!;

    public void InitRankingBanner() => Run(BannerDataModelRepository.Instance.GetRankingBannerDataModelList(CreateRankingBanner, null));

    /// <summary>
    /// Adds to the list without clearing it, so a second call puts its banners below the first
    /// ones.
    /// </summary>
    public void CreateRankingBanner(IEnumerable<BannerDataModel> bannerList)
    {
        foreach (var banner in bannerList)
            rankingVisitButtonParts.Node.Copy(rankingVisitButtonListContent).Get<RankingVisitButton>()!.SetData(banner);
    }
}

/// <summary>A banner that leads to its ranking.</summary>
public sealed class RankingVisitButton : BaseButton<IRankingVisitEventHandler>
{
    BannerDataModel bannerDataModel = null!;

    [Authored] Image bannerImage = null!;

    public void SetData(BannerDataModel banner)
    {
        // Stored first, since both SetBannerImage and a later press read it.
        bannerDataModel = banner;
        Node.Name = banner.TransitionSceneName + "Banner";
        SetBannerImage();
    }

    public void SetBannerImage() => Run(BannerAssetLoader.Instance.LoadBannerLSprite(bannerDataModel.BannerMst, bannerImage.Fit));

    public override void Execute(IRankingVisitEventHandler controller) =>
        controller.OnVisitRanking(bannerDataModel.TransitionSceneName, bannerDataModel.ObjectId);
}
