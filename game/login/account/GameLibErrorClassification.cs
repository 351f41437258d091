/*
 * Translates an integer code of the payment SDK into a model that a screen can act on. The code is
 * looked up in GameLibErrorTable, which yields a category and a reason for developers; a code
 * without an entry gets a general server error. The category then selects the instruction for the
 * player, except for the network error, which is recognised by its code. Nothing is kept between
 * calls.
 */
using HarkinGameLib;

namespace Zephan.GameLib;

public enum GameLibSystem { Payment = 0, Moderation = 1 }

/// <summary>What the caller should do about an error.</summary>
public enum GameLibErrorCategory
{
    /// <summary>
    /// The category alone picks the player's text in Instruction. ClientError and ServerError have
    /// no arm there and share FATAL_ERROR, as would a new category until it gets its own arm.
    /// </summary>
    ImplError, ValidationError, OldVersionAppError, ClientError, ServerError, Retriable, Wait, InvalidUser, Reboot, ResetAuth,
    Maintenance, Reinstall, ExpireToken, RegionOutOfService, LoginError,
}

/// <param name="reason">For developers.</param>
/// <param name="instruction">For the player.</param>
public sealed record GameLibErrorModel(GameLibSystem system, GameLibErrorCategory category, PaymentError paymentError,
    string reason, string instruction);

/// <summary>Turns a code of the SDK into what a screen needs to react to it.</summary>
public static class GameLibErrorClassification
{
    public const string VALIDATION_ERROR = "入力値エラー";
    public const string IMPL_ERROR = "実装エラー";
    public const string OLD_VERSION_APP_ERROR = "アプリのバージョンアップが必要です。";
    public const string FATAL_ERROR = "システムに内部エラーが発生しました。";
    public const string RETRIABLE = "アプリサーバで処理が完了しませんでした。再試行";
    public const string WAIT = "5分以内に同じリクエストを送信した";
    public const string INVALID_USER = "お客様のアプリは問題があるため、課金機能が使用できません。";
    public const string REBOOT = "初期化に失敗しました。再起動";
    public const string RESET_AUTH = "このユーザーは別の端末に引継ぎ済みです。新しいユーザーでゲームを開始しますか？";
    /// <summary>
    /// Chosen by code and not by category, see GetPaymentErrorModel.
    /// </summary>
    public const string NETWORK_ERROR = "通信エラー";
    public const string INVALID_REGION = "サービス対象外の地域です。";
    public const string MAINTENANCE = "メンテナンス中です。";
    public const string REINSTALL = "再インストールが必要です。";
    public const string EXPIRE_TOKEN = "有効期限が切れました。";
    public const string LOGIN_ERROR = "ただいまアプリケーションを開始することができません。大変申し訳有りませんが 使用できるようになるまで お待ちください。。";

    /// <summary>
    /// Stands in for codes that the table lacks. As a ServerError it leads the player to
    /// FATAL_ERROR, while the reason here goes to developers.
    /// </summary>
    static readonly GameLibErrorTable.Entry unknown = new(GameLibErrorCategory.ServerError, "システムエラーが発生しました。", null);

    public static GameLibErrorModel GetPaymentErrorModel(int errorCode)
    {
        // The entry's own player text is left aside, since the instruction comes from the
        // category. COMMON_INVALID_USER_STATUS, for example, is InvalidUser and so gives
        // INVALID_USER.
        var (category, reason, _) = GameLibErrorTable.Find(errorCode) ?? unknown;
        // Must be tested before the category: the table files this code under Retriable, which
        // would otherwise give the RETRIABLE text.
        var instruction = errorCode == (int)GameLibCommonError.COMMON_NETWORK_ERROR ? NETWORK_ERROR : Instruction(category);
        // Gets the code as it came in, even where the table had no entry for it.
        return new(GameLibSystem.Payment, category, Payment.getError(errorCode), reason, instruction);
    }

    /// <summary>
    /// The last arm catches whatever is not listed, so this never throws for an unexpected
    /// category.
    /// </summary>
    static string Instruction(GameLibErrorCategory category) => category switch
    {
        GameLibErrorCategory.ValidationError => VALIDATION_ERROR,
        GameLibErrorCategory.ImplError => IMPL_ERROR,
        GameLibErrorCategory.OldVersionAppError => OLD_VERSION_APP_ERROR,
        GameLibErrorCategory.Retriable => RETRIABLE,
        GameLibErrorCategory.Wait => WAIT,
        GameLibErrorCategory.InvalidUser => INVALID_USER,
        GameLibErrorCategory.Reboot => REBOOT,
        GameLibErrorCategory.ResetAuth => RESET_AUTH,
        GameLibErrorCategory.Maintenance => MAINTENANCE,
        GameLibErrorCategory.Reinstall => REINSTALL,
        GameLibErrorCategory.ExpireToken => EXPIRE_TOKEN,
        GameLibErrorCategory.RegionOutOfService => INVALID_REGION,
        GameLibErrorCategory.LoginError => LOGIN_ERROR,
        _ => FATAL_ERROR,
    };
}
