using Duzoru.EventHandler.Common;
using Duzoru.Model.Banner;
using Duzoru.Model.Card;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.Common;

/// <summary>One picture of a banner strip.</summary>
public sealed class CommonBannerDetailParts : BaseButton<ICommonBannerEventHandler>
{
    int bannerMstId;

    [Authored] Image image = null!;

    /// <summary>Stands in for a picture that didn't come, so that the player sees what she taps.</summary>
    [Authored(Optional = true)] Node? standIn;

    /// <summary>Of the card that is shown, where it is one.</summary>
    public int seriesMstId { get; private set; }
    public int qiraMemberMstId { get; private set; }

    public void Setup(BannerDataModel banner) => bannerMstId = banner.BannerMstId;

    public void cardSetup(CardMstModel card)
    {
        seriesMstId = card.SeriesMstId;
        qiraMemberMstId = card.QiraMemberMstId;
    }

    public void SetImage(Sprite? sprite) => SetImage(new MixImageHolder(sprite));

    public void SetImage(MixImageHolder picture)
    {
        picture.SetImage(image);
        image.Enabled = picture.ImageSprite != null;
        standIn?.Active = !image.Enabled;
    }

    public override void Execute(ICommonBannerEventHandler controller) => controller.OnBanner(bannerMstId);
}
