/*
 * Holds one entry for each known error code: the category that decides how the game reacts, a
 * reason for developers and, for some, a text for the player. Find is the way in, and
 * GameLibErrorClassification builds its error models from what it returns. The dictionary is
 * filled once, when the class is initialised, and only read afterwards. Keys are the SDK's enum
 * values, apart from one code of the game's own network layer that is cast to the same type, so
 * that both kinds are found by the same lookup.
 */
using System.Collections.Frozen;
using Duzoru.Config.Common;
using Duzoru.Net.Common;
using static HarkinGameLib.PaymentError;
using static HarkinGameLib.PaymentError.ErrorCodeType;
using static Zephan.GameLib.GameLibErrorCategory;

namespace Zephan.GameLib;

/// <summary>What is known of each of the SDK's codes.</summary>
static class GameLibErrorTable
{
    /// <param name="PlayerText">Only where the player can do something about it.</param>
    public sealed record Entry(GameLibErrorCategory Category, string Reason, string? PlayerText = null);

    /// <summary>
    /// The cast accepts any integer, whether or not the enum has a name for it, so no check is
    /// needed first. Entry is a reference type, so a code without a row gives null and not an
    /// exception; the caller has to supply its own fallback, as GetPaymentErrorModel does with its
    /// unknown entry. The cast also lets DB_REGISTER_ERROR be found, since its row is stored under
    /// the same number.
    /// </summary>
    public static Entry? Find(int code) => entries.GetValueOrDefault((ErrorCodeType)code);

    /// <summary>
    /// The rows use the indexer, so a key given twice doesn't throw: the later row silently
    /// replaces the earlier one. Check for an existing row before adding a code, and mind that the
    /// last row's number comes from another enum. Choose the category by the reaction wanted, as it
    /// also selects the player's instruction: VERIFY_MIGRATION_INCORRECT_PASSWORD is a
    /// ValidationError and gives VALIDATION_ERROR, while VERIFY_MIGRATION_LOCKED is an ExpireToken
    /// and gives EXPIRE_TOKEN. A row without a third argument has null as its PlayerText. Freezing
    /// costs time once and makes the later lookups quick.
    /// </summary>
    static readonly FrozenDictionary<ErrorCodeType, Entry> entries = new Dictionary<ErrorCodeType, Entry>
    {
        [COMMON_INVALID_PARAMETER] =
            new(ValidationError, "引数が、APIで受け付けない型または範囲外の値である。", "入力した引数が正しくありません。"),
        [COMMON_MISSING_PARAMETER] = new(ImplError, "必要な引数が欠損している。"),
        [COMMON_APP_VERSION_IS_OLD] = new(OldVersionAppError, "アプリのバージョンが古くバージョンアップが必要である。"),
        [COMMON_INVALID_SIGNATURE] = new(ClientError, "signatureの値が不正である。"),
        [COMMON_INVALID_SERVER_INFO] = new(ClientError, "$_SERVERの値が不正である。"),
        [COMMON_INVALID_AUTHORIZATION_HEADER] = new(ClientError, "Authorizationヘッダが不正である。"),
        [COMMON_INVALID_JSON] = new(ClientError, "jsonの書式が不正である。"),
        [COMMON_INVALID_HTTP_METHOD] = new(ClientError, "APIで受け付けないHTTP methodである。"),
        [COMMON_INVALID_GAMELIB_HEADER] = new(ClientError, "X-GAMELIB-HEADERが不正である。"),
        [COMMON_AUTHORIZE_APP_ERROR] = new(Retriable, "Application認証中にサーバエラーが発生した。"),
        [COMMON_AUTHORIZE_USER_ERROR] = new(Retriable, "User認証にサーバエラーが発生した。"),
        [COMMON_AUTHORIZE_SERVER_ERROR] = new(Retriable, "Server認証にサーバエラーが発生した。"),
        [COMMON_ALREADY_RECIEVED_SAME_REQUEST] = new(Wait, "5分以内に同じリクエストを送信した。"),
        [COMMON_INVALID_USER_STATUS] = new(InvalidUser, "ユーザが無効になっている。", "ユーザが無効になっています。"),
        [COMMON_NOT_EXIST_USER] = new(Reboot, "ユーザが存在しない。"),
        [COMMON_INVALID_BODY_HASH] = new(ClientError, "body hashの値が不正である。"),
        [COMMON_INVALID_APPLICATION_STATUS] = new(ServerError, "アプリケーションが無効になっている。"),
        [COMMON_NOT_EXIST_APPLICATION] = new(ServerError, "アプリケーションが存在しない。"),
        [COMMON_INTERNAL_SERVER_ERROR] = new(Retriable, "内部設定が不正である。"),
        [COMMON_MIGRATED_DEVICE] = new(ResetAuth, "引継ぎ済みの端末である。", "引き継ぎ済みの端末のため使用できません。"),
        [COMMON_NETWORK_ERROR] = new(Retriable, "通信エラーが発生した", "通信エラーが発生しました。"),
        [COMMON_OAUTH_SIGNATURE_ERROR] = new(ClientError, "不正OAuth署名を検知した"),
        [COMMON_MISSING_OAUTH_PRIVATE_KEY] = new(ImplError, "OAuth認証用の秘密鍵がない（普段はiOS復元直後の状態）"),
        [COMMON_JSON_PARSING_ERROR] = new(ClientError, "レスポンスのJSONパースに失敗した"),
        [AUTHORIZE_ERROR] = new(ClientError, "認証に失敗した"),
        [QUERY_XUID_OVER_MAX_RETRY_COUNT] = new(ServerError, "(iOSのみ)x_uid, x_app_idの取得失敗がリトライ回数上限に達した"),
        [QUERY_XUID_ERROR] = new(ServerError, "x_uid, x_app_idの取得に失敗した"),
        [REGISTER_XUID_ERROR] = new(Reinstall, "x_uid, x_app_idの登録に失敗した"),
        [REGISTER_XUID_REGISTERED_UUID_XUID] = new(Reinstall, "既に同じuuid(uuid+app_id)とx_uidのペアが登録されている"),
        [REGISTER_XUID_REGISTERED_UUID] = new(Reinstall, "既に同じuuid(uuid+app_id)が登録されている"),
        [REGISTER_XUID_REGISTERED_AS_OTHER_UUID] = new(Reinstall, "既に同じx_uid(x_uid+app_id)がほかのuuidに登録されている"),
        [REQUEST_MIGRATION_CODE_ERROR] = new(ServerError, "引継ぎコード生成に失敗した"),
        [REQUEST_MIGRATION_CODE_CAN_NOT_RENEW] =
            new(ServerError, "引継ぎコードを更新できない（パスワードなしが設定されている状態でrenew=1に指定された）"),
        [REQUEST_MIGRATION_PASSWORD_ERROR] = new(Retriable, "引継ぎパスワード登録に失敗した"),
        [REQUEST_MIGRATION_PASSWORD_CODE_NOT_EXIST] = new(ServerError, "引継ぎコードが生成されていない"),
        [VERIFY_MIGRATION_ERROR] = new(ServerError, "引継ぎコードとパスワードの検証に失敗した"),
        [VERIFY_MIGRATION_CODE_NOT_EXIST] = new(ClientError, "引継ぎコードが生成されていない", "引き継ぎコードが登録されていません。"),
        [VERIFY_MIGRATION_PASSWORD_NOT_EXIST] = new(ValidationError, "パスワードが未設定", "引き継ぎパスワードが登録されていません。"),
        [VERIFY_MIGRATION_INCORRECT_PASSWORD] =
            new(ValidationError, "引継ぎコードとパスワードの検証に失敗した", "引継ぎコードとパスワードの検証に失敗しました。"),
        [VERIFY_MIGRATION_LOCKED] =
            new(ExpireToken, "同一migration_codeに対するパスワード失敗が規定回数に達して、migration_codeがロックされた", "引継ぎコードとパスワードの検証失敗が規定回数に達しました。"),
        [VERIFY_MIGRATION_USER_ACCOUNT_ERROR] = new(ServerError, "サーバー側で何らかの問題が発生した場合"),
        [VERIFY_MIGRATION_USER_ACCOUNT_PASSWORD] =
            new(ValidationError, "アカウントまたはパスワードが一致しない場合", "アカウントまたはパスワードが一致しません。"),
        [VERIFY_MIGRATION_USER_ACCOUNT_LOCKED] =
            new(ExpireToken, "同一extra_accountに対するパスワード失敗が規定回数(3時間で5回)に達し、アカウントがロックされている場合", "アカウントとパスワードの検証失敗が規定回数に達しました。"),
        [MIGRATION_ERROR] = new(ServerError, "引継ぎに失敗した"),
        [MIGRATION_INCORRECT_TOKEN] = new(ExpireToken, "migration_tokenが存在しない"),
        [MIGRATION_EXPIRED_TOKEN] = new(ExpireToken, "migration_tokenが有効期限切れ"),
        [MIGRATION_USER_LOCKED] = new(ExpireToken, "引き継ぎ対象のユーザに対してロックされていた場合", "引き継ぎがロックされています。"),
        [UPDATE_USER_TOKEN_ERROR] = new(ServerError, "Server で何かしらの問題が発生した場合"),
        [UPDATE_USER_TOKEN_INVALID_USER] = new(ServerError, "uuidの検証が失敗した場合"),
        [UPDATE_USER_TOKEN_KEY_GEN_FAILED] = new(ServerError, "keypairの作成に失敗した場合"),
        [UPDATE_USER_TOKEN_SAVE_KEYPAIR_FAILED] = new(ServerError, "keypairの保存に失敗した場合"),
        [UPDATE_USER_TOKEN_MISSING_UUID] = new(Reinstall, "UUIDが存在しない場合"),
        [UPDATE_USER_TOKEN_MISSING_FINGERPRINT] = new(Reinstall, "fingerprintが存在しない場合"),
        [REGISTER_MIGRATION_ACCOUNT_ERROR] = new(ServerError, "サーバー側で何らかの問題が発生した場合"),
        [REGISTER_MIGRATION_ACCOUNT_INVALID_ACCOUNT] =
            new(ServerError, "extra_accountのフォーマットが不正", "アカウントのフォーマットが不正です。"),
        [COMMON_PAYMENT_INVALID_PARAMETER] =
            new(ValidationError, "引数が、APIで受け付けない型または範囲外の値である", "入力した引数が正しくありません。"),
        [COMMON_PAYMENT_MISSION_PARAMETER] = new(ImplError, "必要な引数が欠損している。"),
        [COMMON_PAYMENT_API_TOKEN_CHECK_ERROR] = new(ClientError, "Payment API Tokenチェックでエラーと判定された。"),
        [COMMON_PAYMENT_INVALID_REGION] = new(RegionOutOfService, "サービス提供地域外からのアクセスである。"),
        [COMMON_PAYMENT_INVALID_SCHEME] = new(ClientError, "受け付けていないURIスキームである。"),
        [COMMON_PAYMENT_UNDER_MAINTENANCE] = new(Maintenance, "メンテナンス中。", "システムがメンテナンス中です。"),
        [COMMON_PAYMENT_INACTIVATED_USER] = new(InvalidUser, "ユーザが無効になっている。", "ユーザが無効になっています。"),
        [QUERY_BALANCE_ERROR] = new(ServerError, "残高の取得に失敗した"),
        [QUERY_BALANCE_LIST_ERROR] = new(ServerError, "残高リストの取得に失敗した"),
        [QUERY_TRANSACTION_HISTORY_ERROR] = new(ServerError, "履歴の取得に失敗した"),
        [QUERY_PRODUCT_LIST_ERROR] = new(ServerError, "プロダクトリストの取得に失敗した"),
        [QUERY_ORDER_PRODUCT_ID_NOT_EXIST] = new(ImplError, "存在しないproduct_idが指定された"),
        [QUERY_ORDER_EXCEEDED_MAX_AMOUNT] =
            new(ImplError, "ユーザーの課金上限を超過する為、購入を行えない", "課金上限を超過するため、購入できません。"),
        [QUERY_ORDER_ERROR] = new(ServerError, "ジェムの獲得準備に失敗した"),
        [QUERY_ORDER_EXCEEDED_MAX_GEM_BALAMCE] =
            new(ImplError, "保持可能なジェム残高を超過するため、購入を行えない", "ジェム残高を超過するため、購入できません。"),
        [QUERY_ORDER_REFUSED_IN_CLOSED_APP] = new(ImplError, "クローズによる獲得停止状態のアプリ"),
        [QUERY_ORDER_NOT_SUPPORTED_COUNTRY] =
            new(RegionOutOfService, "サポートされていない国または通貨です", "サポートされていない国または通貨です。"),
        [QUERY_ORDER_EXPIRED_TICKET] =
            new(ImplError, "指定したproduct_idのチケットは、同一の特典権のチケットがまだ有効な為、購入できない", "チケットは同一の特典権のチケットがまだ有効な為、購入できません。"),
        [QUERY_ORDER_TICKET_OVER_MAX_VALID_DAYS] =
            new(ImplError, "指定したproduct_idのチケットを購入すると、通算のチケット有効期間が180日を超えてしまう為、購入できない", "通算のチケット有効期間が180日を超えてしまう為、購入できません。"),
        [RESTORE_ORDER_NO_REMAIN_ORDER] = new(ImplError, "復旧が必要な決済注文が存在しない"),
        [SUBMIT_PRODUCT_ID_IS_NOT_EXIST] = new(ImplError, "存在しないPurchase IDが指定された"),
        [SUBMIT_DUPLICATE_PURCHASE_ID] =
            new(ServerError, "既にジェム付与済みのPurchase IDが指定された", "そのジェムはすでに付与済みです。"),
        [SUBMIT_INVALID_RECEIPT] = new(ClientError, "レシートを照合した結果、不正なレシートだと判定された"),
        [SUBMIT_RECEIPT_VERIFICATION] = new(ClientError, "レシートの照合に失敗した"),
        [SUBMIT_ERROR] = new(ServerError, "ジェムの付与に失敗した"),
        [SUBMIT_DUMP_INVALID_PURCHASE] = new(Retriable, "獲得が無効であるとサポツから指定された"),
        [SUBMIT_FAMILY_DEFFERED] = new(Retriable, "(iOSのみ) Ask to Buy で Ask が押された", "その課金は保護者ユーザの許可待ちの状態です。"),
        [SUBMIT_CANCELED] = new(Retriable, "ユーザーが課金プロセスをキャンセルした", "課金がキャンセルされました。"),
        [SUBMIT_STORE_TRANSACTION_FAILED] = new(Retriable, "(iOSのみ)課金する権限がない場合"),
        [SUBMIT_STORE_GET_RECEIPT_FAILED] = new(ServerError, "システムエラーが発生しました。"),
        [QUERY_PRODUCT_LIST_STORE_LIST_IS_EMPTY] = new(ServerError, "(iOSのみ)appleから取得したプロダクトリストの中身が空の場合"),
        [QUERY_ORDER_RESTORE_FAILED] = new(ServerError, "(iOSのみ)未完了トランザクションの復旧処理に失敗した"),
        [SUBMIT_INVALID_ORDER] = new(ServerError, "(iOSのみ)iOS7でレシート取得URLの取得に失敗した"),
        [SUBMIT_FAILED_IN_DEBUG] = new(ImplError, "(iOSのみ)（非公開機能の）課金デバッグ設定時の専用エラー"),
        [SUBMIT_INVALID_PRODUCT_ID] = new(ImplError, "(iOSのみ)itunes connect上に存在しないproduct_idが指定された"),
        [PAYMENT_NOT_PERMITTED] = new(Retriable, "(iOSのみ)端末設定で課金が制限されている", "端末の課金機能は使えません。"),
        [PAYMENT_INVALID_ARGUMENT] = new(ClientError, "(iOSのみ)APIの必須パラメータが渡されていない"),
        [PAYMENT_LOCAL_HISTORY_DB_NOT_FOUND] = new(ClientError, "課金のローカルDBからの読み込みに失敗した"),
        [COMMON_PROCESSING_IS_PROGRESS] = new(Reboot, "すでに処理中です。。", "すでに処理中です。"),
        [COMMON_INTERNAL_CLIENT_ERROR] = new(ClientError, "端末内部設定が不正である。"),
        [VERIFY_AGE_CONTRADICT_AGE_GROUP_BIRTHDAY] =
            new(ValidationError, "ユーザに紐づく年齢帯と、誕生日が矛盾している", "指定した年齢帯と誕生日が合っていません。 "),
        [VERIFY_AGE_ERROR] = new(ServerError, "年齢帯が取得できなかった"),
        [REGISTER_AGE_CONTRADICT_AGE_GROUP_BIRTHDAY] =
            new(ValidationError, "指定の年齢帯と、誕生日が矛盾している", "指定した年齢帯と誕生日が合っていません。"),
        [REGISTER_AGE_ERROR] = new(ServerError, "年齢帯の登録に失敗した"),
        [QUERY_COUNTRY_ERROR] = new(ServerError, "gamelibに問題が発生した"),
        [QUERY_COUNTRY_UNKNOWN_COUNTRY] = new(ServerError, "与えられた情報では判定できなかった"),
        [QUERY_DEFAULT_PRODUCT_LIST_ERROR] = new(ServerError, "ジェムのリストの取得に失敗した"),
        [QUERY_TICKET_STATUS_ERROR] = new(ServerError, "チケットの情報の取得に失敗した"),
        [QUERY_TICKET_STATUS_GET_AMENITY_FAILED] = new(ServerError, "特典権情報の取得に失敗した"),
        [QUERY_PURCHASE_ALERT_PRODUCT_ID_NOT_EXIST] = new(ImplError, "存在しないproduct_idが指定された"),
        [QUERY_PURCHASE_ALERT_ERROR] = new(ServerError, "課金アラート情報の取得に失敗した"),
        [QUERY_PURCHASE_ALERT_REFUSED_IN_CLOSED_APP] = new(ServerError, "クローズによる獲得停止状態のアプリ"),
        [QUERY_PURCHASE_ALERT_NOT_SUPPORTED_COUNTRY] = new(RegionOutOfService, "サポートされていない国または通貨です"),
        [UPDATE_PURCHASE_ALERT_SETTING_ERROR] = new(ServerError, "課金アラート設定情報の更新処理に失敗した"),
        [GET_PURCHASE_ALERT_SETTING_ERROR] = new(ServerError, "課金アラート設定情報の取得に失敗した"),
        // no code of the SDK's own: the disk beneath it takes nothing
        [(ErrorCodeType)NetErrorCode.DB_REGISTER_ERROR] = new(Retriable, CommonMessageConfig.NotSaved, CommonMessageConfig.NotSaved),
    }.ToFrozenDictionary();
}
