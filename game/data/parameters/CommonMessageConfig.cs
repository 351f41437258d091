namespace Duzoru.Config.Common;

/// <summary>Texts that several screens show.</summary>
public static class CommonMessageConfig
{
    public const string NgWordIncluded = "不適切な文言が含まれています";
    public const string ForceUpdateError = "新しいバージョンがあります";
    public const string MaintenanceError = "ただいまメンテナンス中のため、\nサービスをご利用になれません\n\nご迷惑をお掛けしますが、\nしばらくお待ちください";
    public const string MstUpdateAttension = "データの更新がありました\nタイトル画面に戻ります";
    public const string InitAccountError = "データの更新がありました\nタイトル画面に戻ります";
    public const string OnRetryExpiredError = "サーバへの接続に失敗しました";
    public const string UnauthorizedError = "しばらく操作されなかったためタイトルに戻ります";
    public const string NotFound = "送信データが処理されませんでした\nタイトル画面に戻ります";
    public const string OnNetworkError = "サーバーへの接続に失敗しました\nリトライしますか？";
    public const string OnNonRecoverableError = "エラーが発生しました\nタイトル画面に戻ります";
    public const string RestrationConfirmMessage =
        "データの移行が完了すると、\n元の端末でゲームを継続することはできなくなります\nよろしいですか？\n※ 元の端末で新しくゲームを開始したり\n再度データを移行してプレイすることは可能です";
    public const string NotSaved = "セーブデータを保存できませんでした。\nディスクの空きと書き込みの許可を確かめて、\nもう一度お試しください";
    public const string ChatDeletedMessage = "該当の発言は削除されました";
    public const string AskToDiscard = "編集中の内容は破棄されますが、\nよろしいですか？";
    public const string SpaceErrorMessage = "スペースのみの入力はできません";

    /// <summary>Finds one white-space character or one markup tag.</summary>
    public const string TagAndSpace = @"\s|<.*?>";
}
