/*
 * Builds a strip of pictures from banners or cards and turns its pages on a timer. SetData and
 * SetCardData differ in how they fill a part; both hand that step to Build, which copies the
 * prefab, loads the pictures one after another and only then shows the strip and calls
 * ScrollStart. The end of a drag calls ScrollStart too, so the timer begins again from the page
 * the finger left.
 */
using System.Collections;
using Duzoru.AssetBundle.Banner;
using Duzoru.AssetBundle.Card;
using Duzoru.Config;
using Duzoru.Model.Banner;
using Duzoru.Model.Card;
using Duzoru.View.Item;
using Engine;

namespace Duzoru.View.Common;

/// <summary>A strip of banners or cards that turns its pages by itself until a finger does.</summary>
public sealed class CommonBannerParts : Component
{
    public enum BannerSize { SSize = 0, LSize = 1 }

    const float SecondsForPage = 3;

    readonly List<Node> bannerList = [];
    Routine? scrollCoroutine;
    int viewIndex;

    [Authored] Node bannerPrefab = null!;
    [Authored] Node bannerContent = null!;
    [Authored] ScrollSnapSelector scrollSnapSelector = null!;
    [Authored] ScrollSnapPager scrollSnapPager = null!;

    /// <summary>Adds to what is there.</summary>
    public void SetData(IEnumerable<BannerDataModel>? banners, BannerSize bannerSize) => Build(banners, (banner, part) =>
    {
        part.Setup(banner);
        return bannerSize == BannerSize.SSize
            ? BannerAssetLoader.Instance.LoadBannerSSprite(banner.BannerMst, part.SetImage)
            : BannerAssetLoader.Instance.LoadBannerLSprite(banner.BannerMst, part.SetImage);
    });

    public void SetCardData(IEnumerable<CardMstModel>? cardMstModel, BannerSize bannerSize) => Build(cardMstModel, (card, part) =>
    {
        part.cardSetup(card);
        // Inactive buttons are filled too, so that they know their card once they are switched on.
        foreach (var button in part.Node.FindAllDown<ItemDetailButton>(inactiveToo: true))
            button.SetData((int)ObjectType.Card, card.CardMstId);
        return bannerSize == BannerSize.SSize
            ? CardAssetLoader.Instance.LoadCardSSprite(card, part.SetImage)
            : CardAssetLoader.Instance.LoadCardLSprite(card, part.SetImage);
    });

    public void ScrollStart()
    {
        // Without this stop a second timer would run beside the first and turn extra pages.
        scrollCoroutine?.Stop();
        viewIndex = scrollSnapSelector.HIndex;
        scrollCoroutine = Run(Scroll());
    }

    protected override void OnCreated() => SetShown(false);

    void Build<T>(IEnumerable<T>? items, Func<T, CommonBannerDetailParts, IEnumerator> fill)
    {
        // Null or empty input starts nothing, so a strip that has had no data stays hidden as
        // OnCreated left it.
        if (items?.ToList() is { Count: > 0 } all) Run(Steps());

        IEnumerator Steps()
        {
            foreach (var item in all)
            {
                var banner = bannerPrefab.Copy(bannerContent);
                bannerList.Add(banner);
                yield return fill(item, banner.Get<CommonBannerDetailParts>()!);
            }
            scrollSnapSelector.HorizontalPages = bannerList.Count;
            // Taken off before it is put on, so that a further SetData doesn't leave ScrollStart
            // subscribed twice.
            scrollSnapSelector.onDragEndDelegate -= ScrollStart;
            scrollSnapSelector.onDragEndDelegate += ScrollStart;
            SetShown(true);
            scrollSnapSelector.UpdateParPage();
            scrollSnapPager.UpdatePager();
            ScrollStart();
        }
    }

    IEnumerator Scroll()
    {
        while (bannerList.Count > 1)
        {
            yield return Wait.Seconds(SecondsForPage);
            // With three pages the index goes 0, 1, 2 and back to 0, where the pager is reset
            // instead of moved on.
            viewIndex = (viewIndex + 1) % bannerList.Count;
            if (viewIndex == 0) scrollSnapPager.Reset();
            else scrollSnapPager.Next();
        }
    }

    void SetShown(bool shown) => scrollSnapSelector.Node.Active = scrollSnapPager.Node.Active = shown;
}
