/*
 * Keeps the board's sizes, date formats, text limits and messages as constants for its scenes.
 */
namespace Duzoru.Config;

public static class BbsConfig
{
    public const int ItemCountInPage = 20, FirstPage = 1;
    public const float DefaultCellHeight = 290, DefaultCellThreadHeight = 174;
    public const string BBS_DATE_FORMAT_FULL = "yyyy/M/d", BBS_DATE_FORMAT_SHORT = "M/d HH:mm";
    /// <summary>
    /// The text of ReasonLength repeats both reason limits, so they have to be changed together.
    /// </summary>
    public const int LongestTitle = 30, LongestOpeningPost = 400, LongestReply = 200, ShortestReason = 4, LongestReason = 100;

    public const string RestrictedFuntion = "機能が制限されているため利用できません";
    public const string NoSearchWord = "検索キーワードを入力してください";
    public const string ReasonLength = "通報理由は、\n4文字以上、100文字以内で\n記入してください";
}
