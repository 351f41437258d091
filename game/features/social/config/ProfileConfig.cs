/*
 * Keeps the counts and messages of the profile screens. Some texts hold {0}, which the caller
 * fills; SocialController does so for the question about following.
 */
namespace Duzoru.Config.Profile;

/// <summary>What the profile screens and the choice of home cards say and count by.</summary>
public static class ProfileConfig
{
    /// <summary>
    /// 0 is no favourite and 1 to 3 are the places, so FavoriteMemberCount has to change along with
    /// the enum.
    /// </summary>
    public enum Favorite { None = 0, God = 1, Second = 2, Third = 3 }

    public const int PlayerIdLength = 9;
    public const int FavoriteMemberCount = 3;

    public const string EditUserNameConfirmMessage = "クリスタルを消費して名前を変更しますか？";
    public const string EditUserNameCoinCountMessage = "クリスタル×{0}";
    public const string FollowBlockedFailedMessage = "ブロック中のためフォローできません";
    public const string BlockFailedMessage = "フォロー中の相手をブロックリスト登録することはできません";
    /// <summary>
    /// Shown by AskToFollow when the player already follows the coach; a blocked coach gets
    /// FollowBlockedFailedMessage.
    /// </summary>
    public const string FollowFailedMessage = "フォローできませんでした";

    /// <summary>
    /// {0} takes the coach's name. TrimEnd in SocialController.Ask cuts off the closing line break.
    /// </summary>
    public const string FollowConfirmMessage = "{0}さんを\r\nフォローしますか？\r\n";
    public const string FollowDeleteConfirmMessage = "{0}さんを\r\nフォロー解除しますか？\r\n";
    public const string BlockConfirmMessage = "{0}さんを\r\nブロックしますか？\r\n";
    public const string UnblockConfirmMessage = "{0}さんを\r\nブロック解除しますか？\r\n";
    public const string GuildInviteConfirmMessage = "{0}さんを\r\nギルドに勧誘しますか？\r\n";
    public const string GuildInviteErrorMessage = "ギルドマスター又はサブマスター\r\nではないため勧誘ができません\r\n";

    public const string EditUserNameErrorMessage = "未入力には出来ません。\r\n1文字以上入力してください";
    public const string NotEditUserNameErrorMessage = "変更箇所がありません";
    public const string CopyIdMessage = "コーチIDをコピーしました";
    public const string NoMemberText = "未設定";

    public const string HomeCardUpdateConfirmMessage = "変更は保存されませんが\nよろしいですか?";
    /// <summary>
    /// {0} is a number of cards here, not a name.
    /// </summary>
    public const string ErrorEditCardNumMessage1 = "{0}枚以上の編成はできません";
    public const string ErrorEditCardNumMessage2 = "残り1枚のため、カードを外せません";
}
