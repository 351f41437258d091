/*
 * Gathers the fixed texts of login and loading, with a few names and the numbers for a player's
 * progress. All are compile-time constants, so assemblies that use them must be rebuilt when one
 * changes.
 */
namespace Duzoru.Config.Login;

/// <summary>What the title says while the game is being loaded.</summary>
public static class LoginConstConfig
{
    /// <summary>How far a player has come, as the server tells it.</summary>
    public enum GameStatus { Initial = 0, Tutorial = 1, Normal = 10 }

    public const string TutorialIntroductionUrl = "/web/tutorial/introduction";
    public const string AppBackgroundNameForDownloadAssetBundle = "DefaultNight";
    public const string BackToTitleMessage = "ログインに失敗しました。タイトルへ戻ります。";
    /// <summary>
    /// Both LoadingStep and LoadingController ask with this text; the latter replaces it when
    /// storage is short.
    /// </summary>
    public const string RetryMessage = "エラーが発生しました\nリトライしますか？";
    public const string ProgressMsgLogin = "ログイン中";
    public const string ProgressMsgLoadUserData = "コーチデータダウンロード中";
    public const string ProgressMsgComplete = "ロード終了";
    public const string ProgressMsgInitAssetBundle = "データ準備中";
    public const string ProgressMsgDownloadAssetBundle = "データチェック中";
    public const string ProgressMsgDownloadMemberImage = "メンバーデータダウンロード中";
    public const string ProgressMsgDownloadTipsImage = "ゲームデータダウンロード中";
    public const string ProgressMsgDownloadBackgroundImage = "イメージデータダウンロード中";
    /// <summary>
    /// Alternates with ProgressMsgDownloadResourceFile, as each download is followed by another
    /// check.
    /// </summary>
    public const string ProgressMsgCheckResourceFile = "ファイルチェック中";
    public const string ProgressMsgDownloadResourceFile = "ファイルダウンロード中";
    public const string LoginSuccess = "ログイン成功";
}
