namespace Duzoru.EventHandler.Common;

public interface ICommonBannerEventHandler
{
    void OnBanner(int bannerMstId);
}

/// <summary>Shows a list in its other form.</summary>
public interface ICommonListViewChangeEventHandler
{
    void OnChangeView();
}

public interface IMovieEventHandler
{
    void OnClickMovieButton(string moviePath);
}
