using System.Globalization;
using Duzoru.Config;
using Duzoru.View.Common;
using Engine;
using Zephan.Http.Util;

namespace Duzoru.View.Bbs.Common;

/// <summary>Who wrote a post, when, and what.</summary>
public class BbsThreadSummaryView : Component
{
    [Authored] Text replyUserNameAndNumberText = null!;
    [Authored] Text createdTimeText = null!;
    [Authored] protected Text replyText = null!;

    public void SetUserName(string? name) => replyUserNameAndNumberText.SetLine(name);
    public void SetDescription(string text) => replyText.Content = text.Literal();

    /// <summary>What is a year old tells its year in place of its hour.</summary>
    public void SetCreatedTime(DateTime time)
    {
        var format = time <= ServerTime.Now.AddYears(-1) ? BbsConfig.BBS_DATE_FORMAT_FULL : BbsConfig.BBS_DATE_FORMAT_SHORT;
        createdTimeText.Content = time.ToString(format, CultureInfo.InvariantCulture);
    }
}
