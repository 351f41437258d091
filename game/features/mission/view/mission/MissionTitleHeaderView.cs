using Engine;

namespace Duzoru.View.Mission;

/// <summary>What the missions below it belong to, and until when.</summary>
public sealed class MissionTitleHeaderView : Component
{
    const string dateTemplateStr = "{0}/{1} {2:D2}:{3:D2} まで";

    [Authored] Text titleHeaderText = null!;
    [Authored] Text titleHeaderDate = null!;
    [Authored] Image banner = null!;

    /// <summary>The daily one's, then those of the titles in turn.</summary>
    [Authored] Sprite[] banners = [];

    public int TitleMstId { get; private set; }

    public void SetUI(int mstId, string? headerText, DateTime headerDate)
    {
        TitleMstId = mstId;
        banner.Sprite = banners[mstId < 1 ? 0 : 1 + (mstId - 1) % (banners.Length - 1)];
        titleHeaderText.Content = headerText ?? "";
        titleHeaderDate.Node.Active = headerDate != DateTime.MinValue;
        titleHeaderDate.Content = dateTemplateStr.Filled(headerDate.Month, headerDate.Day, headerDate.Hour, headerDate.Minute);
    }
}
