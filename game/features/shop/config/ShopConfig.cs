/*
 * Holds what the shop's screens share: the kinds of sale, payment and limit, a few numbers, and
 * the messages shown to the player. Messages with placeholders are templates that the caller
 * fills, for instance with ShopText.Filled, and the order of the values must match the numbers in
 * the braces. HasBadge is the one rule that reads stored state, and it holds as long as no stored
 * setting says that the player has looked.
 */
using Duzoru.Data.Shop;
using Duzoru.Model.Common;
using Duzoru.Model.User;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Config.Shop;

/// <summary>The shop's kinds, limits and words.</summary>
public static class ShopConfig
{
    /// <summary>
    /// Has no member for 0, so an unset value matches neither kind; the enums below do name their
    /// 0.
    /// </summary>
    public enum SaleType { Normal = 1, Special = 2 }
    /// <summary>
    /// With None there is no purse to check: the shop scene skips its comparison with the price for
    /// it.
    /// </summary>
    public enum PaymentType { None = 0, Coin = 1, Money = 2 }
    public enum CountLimitType { None = 0, All = 1, Daily = 2 }
    public enum ExpendType { Card = 0, Room = 1 }
    public enum SpriteType { Defalut = 0, Limited = 1, None = 2 }

    /// <summary>
    /// The badge span is in hours, so 72 means three days, while DayOfWeek below counts days.
    /// </summary>
    public const int NewBadgeTimespanHours = 72, BuyingItemCountLimit = 99;

    /// <summary>For so many days after the tutorial a badge points to the crystals.</summary>
    public const int DayOfWeek = 7;

    /// <summary>Until the player has looked at them.</summary>
    public static bool HasBadge(UserModel user) => ServerTime.Now <= user.TutorialFinishTime.AddDays(DayOfWeek)
        && Kvs.Instance.GetDataSync<ShopSettingValue>() is not { isWatchShop: true };

    /// <summary>
    /// Has no separators and puts the year first, so keys made with it sort as text in the order of
    /// their days.
    /// </summary>
    public const string DailyKeyFormat = "yyyyMMdd";

    public const string ShopListNoneMessage = "現在販売中の商品はありません";
    public const string CoinErrorMessage = "クリスタルが足りません";
    public const string MoneyErrorMessage = "ゴールドが足りません";
    public const string MaxNumErrorMessage = "アイテムの所持上限数を超えるため\n購入できません";
    public const string ExpandCardErrorMessage = "カード枠はこれ以上拡張できません";
    /// <summary>
    /// The price goes in as text that is already grouped, since {0} has no number format of its
    /// own.
    /// </summary>
    public const string ExpandCardConfirmMessage = "クリスタル×{0}を使用して\r\nカード枠を<color=#FFF600>{1}枠</color>拡張しますか？";
    public const string ExpandCardCautionMessage = "※カード枠は最大で{0}枠まで拡張できます";
    /// <summary>
    /// Here the template does the grouping: 1200 becomes 1,200. Pass the number itself, because
    /// text would ignore the format.
    /// </summary>
    public const string BuyItemConfirmMessage = "{0}×{1:#,0}を使用して\r\nアイテムを購入しますか？";
    public const string RemainingCountStr = "残り <size=24>{0}</size> 個";
    public const string OverMaxNumMessage = "※所持上限数を超えるため、{0}個より多くは購入できません";
    public const string OverMaxNumZeroMessage = "※所持上限数を超えるため購入できません";

    public const string FailToRegistBirthday = "生年月日の登録ができません";
    public const string FailToVerifyBirthday = "年齢登録情報が取得できません";
    public const string CancelOrder = "購入がキャンセルされました。\n[エラーコード：{0}]";
    public const string UnstableNetworkTransaction = "通信環境が不安定のため、しばらくお待ち下さい";
    public const string InvalidBirthday = "生年月日が正しく入力されていません";
    public const string RestoreUncompleteOrder = "未反映のクリスタルを反映させました。\r\n詳細はクリスタル利用履歴からご確認ください";
    public const string FailOnAuthenticateGooglePlay = "Google Playのログイン情報が\r\n取得できません。\r\nログイン後再度お試しください";
    public const string NoticeForSendRequest = "保護者による承認後、「ショップページ」または「アプリ起動ページ」を表示することでゲーム内に\n購入内容が反映されます。";
    public const string NoProductList = "販売中商品がありません";
    public const string UnavailableProduct = "現在、こちらの商品は、購入できません";

    /// <summary>
    /// None and unknown values give an empty text rather than an exception, so the result can be
    /// put into a message as it is.
    /// </summary>
    public static string GetPaymentType(PaymentType paymentType) => paymentType switch
    {
        PaymentType.Coin => Reward.CoinName,
        PaymentType.Money => Reward.MoneyName,
        _ => "",
    };
}
