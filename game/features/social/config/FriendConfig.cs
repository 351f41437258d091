/*
 * Holds the page size, choices and words of the friend screens; the sorting enums carry their
 * labels in EnumString attributes.
 */
using LumoCommon.Util;

namespace Duzoru.Config.Friend;

/// <summary>
/// Counts from 1, so a default of 0 names no list and gets an empty heading.
/// </summary>
public enum FriendListSettingType { Follow = 1, Follower = 2, FollowerDeleted = 3, Block = 4, Recommend = 5 }

public enum FriendSortingType
{
    [EnumString("登録日")] AddTime = 0,
    [EnumString("ログイン期間")] LoginTime = 1,
    [EnumString("コーチLv.")] Level = 2,
    [EnumString("戦闘力")] TotalPower = 3,
    [EnumString("攻撃力")] AttackPower = 4,
    [EnumString("防御力")] DefencePower = 5,
}

public enum FriendOrderType
{
    [EnumString("昇順")] Ascending = 0,
    [EnumString("降順")] Descending = 1,
}

public static class FriendConfig
{
    /// <summary>Rows on a page.</summary>
    public const int MaxViewCount = 20;

    public const string UnblockConfirmMessage = "ブロック解除しますか？";
    public const string FriendDeleteConfirmMessage = "フォローを解除しますか？";
    public const string RegistFriendConfirmMessage = "フォロー追加しますか？";
    public const string FollowerDeleteConfirmMessage = "フォロワー削除しますか？\n※相手のフォローから削除されます";
    /// <summary>
    /// The nine digits here and the five in the next message have to agree with PlayerIdLength and
    /// PassNumbwerLength in FriendAddController, which does the checking.
    /// </summary>
    public const string SearchFriendErrorMessage = "コーチIDは数字9文字を\r\n入力してください";
    public const string FriendPassErrorMessage = "フレンドパスは数字5文字を\r\n入力してください";
    public const string FriendPassInputTitle = "フレンドパス入力";
    public const string FriendModalText = "対象のコーチがいません";

    /// <summary>
    /// Suggested coaches share the follow heading. FollowerDeleted gives an empty text, as does a
    /// number outside the enum.
    /// </summary>
    public static string GetFriendCountHeaderText(FriendListSettingType type) => type switch
    {
        FriendListSettingType.Follow or FriendListSettingType.Recommend => "フォロー",
        FriendListSettingType.Follower => "フォロワー",
        FriendListSettingType.Block => "ブロック",
        _ => "",
    };
}
