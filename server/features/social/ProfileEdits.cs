/*
 * Changes a coach's name, comment and appeal card. Each call makes its checks first and writes
 * afterwards, so a refused wish changes none of the three. Name and comment share Checked, which
 * either returns usable text or throws; the card is looked up in the caller's own cards.
 */
using Duzoru.Config.Profile;
using Duzoru.Model.Card;
using Server.Cards;
using Server.Config;
using Server.Decks;
using Server.User;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Social;

/// What a coach changes about her own profile.
static class ProfileEdits
{
    const int NamesKept = 20;

    sealed record NameWish(string? UserName);
    sealed record CommentWish(string? Comment);
    sealed record CardWish(int CardDataId);

    [Answers("/api/profile/set_user_name", Changes = true)]
    static object Rename(Call call, NameWish wish)
    {
        var user = call.User;
        var name = Checked(call, wish.UserName, GameRules.User.userNameNum, PROFILE_NEW_NAME_FAILED);
        Require.That(name != user.name, ProfileConfig.NotEditUserNameErrorMessage, PROFILE_NAME_NOT_CHANGE);
        Require.That(!call.IsLockedForBattle, "ギルドバトルの準備中や開戦中は\n名前を変更できません", SET_USER_NAME_FAILED_GVG_ACTIVE);
        // Payment stands after the checks, so that a refused name costs nothing, and before the
        // log and the name are touched.
        call.Pay(Reward.Crystals(GameRules.User.changeNameCoin), "名前の変更", ITEM_SHOP_COIN_SHORTAGE);

        var log = call.Player.Get<NameChanges>().Log;
        // Counts on from the last entry and not from the log's length, because old entries fall
        // out: after 21 changes the log holds ids 2 to 21, and the next is 22.
        var id = (log.LastOrDefault()?.userNameChangeLogId ?? 0) + 1;
        // Must run while user.name still holds the old name.
        log.Add(new() { userNameChangeLogId = id, fromName = user.name, toName = name, createdTime = call.Now.DateTime });
        if (log.Count > NamesKept) log.RemoveAt(0);
        user.name = name;
        return new { success = true, message = $"名前を「{name}」に\n変更しました", userData = user, userNameChangeLogList = log };
    }

    [Answers("/api/profile/set_comment", Changes = true)]
    static object SetComment(Call call, CommentWish wish)
    {
        call.User.comment = Checked(call, wish.Comment, GameRules.User.userCommentNum, PROFILE_NEW_COMMENT_FAILED);
        return new { success = true, message = "コメントを変更しました", userData = call.User };
    }

    [Answers("/api/profile/set_leader_card", Changes = true)]
    static object SetAppealCard(Call call, CardWish wish)
    {
        var cards = new Cards.Cards(call);
        var before = cards.Find(cards.Box.Leader);
        var chosen = cards.Find(wish.CardDataId).OrRefuse("そのカードは持っていません");
        Require.That(cards.Kind(chosen).type == (int)CardType.Weapon, "素材カードはアピールカードにできません", LEADER_CARD_NOT_MATERIAL);
        Require.That(chosen != before, "すでにアピールカードです");
        cards.Box.Leader = chosen.Id;
        cards.NoteLeader();
        // OfType drops the former card when none was found, which leaves just the chosen one.
        var changed = new[] { before, chosen }.OfType<OwnedCard>().Select(cards.Show).ToArray();
        return new { success = true, message = "アピールカードを変更しました", userData = call.User, cardDataList = changed };
    }

    /// <summary>
    /// The given code answers for faults of length or form; forbidden words have a code of their
    /// own. TextFault.None must mean that the text isn't null, as text! relies on it.
    /// </summary>
    static string Checked(Call call, string? text, int longest, int code)
    {
        Require.That(!call.IsPenalised, "機能が制限されているため利用できません", IS_PENALTY_TIME);
        return call.FaultOf(text, longest) switch
        {
            TextFault.None => text!,
            TextFault.Forbidden => throw new Refusal(COMMON_NGWORD, TypedText.Unfit),
            _ => throw new Refusal(code, FormattableString.Invariant($"1〜{longest}文字の1行で入力してください")),
        };
    }
}
