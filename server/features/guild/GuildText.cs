/*
 * Checks the texts that a guild's leaders write, with one instance for each kind of text holding
 * its limits and refusal code. Checked returns the accepted text or throws a Refusal, so callers
 * can use it while they build a changed guild, before anything is saved.
 */
using Duzoru.Config.Guild;
using Server.Config;
using static Duzoru.Net.Common.NetErrorCode;

namespace Server.Halls;

/// One of the texts that a guild's leaders write, with its limits.
sealed record GuildText(string Title, int Shortest, int Longest, int Code, bool MayBreakLines = true)
{
    public static readonly GuildText
        Name = new("ギルド名", GuildConfig.ShortestName, GameRules.Guild.maxGuildNameLength, NOT_SET_GUILD_NAME_LENGTH, MayBreakLines: false),
        Description = new("ギルドコメント", 1, GameRules.Guild.maxGuildDescriptionLength, NOT_SET_GUILD_DESCRIPTION_LENGTH),
        RecruitComment = new("募集コメント", 1, GameRules.Guild.maxSubscriptionCommentLength, GUILD_SUBSUBSCRIPTION_FAILED),
        BattleCall = new("通知メッセージ", 1, GameRules.Guild.maxGvgPushCallCommentLength, GUILD_IS_GVG_PUSH_CALL_SET_FAILED),
        Plan = new("バトルプラン", 1, GameRules.Guild.maxTacticsDescriptionLength, GUILD_TACTICS_DESCRIPTION_SET_FAILED);

    /// A text that comes back as it stood wasn't written by the caller, so it passes even under a penalty.
    public string Checked(Call call, string? text, string? standing = null)
    {
        // The null test matters: without it a missing text would equal a missing standing one and
        // skip the checks.
        if (text != null && text == standing) return text;
        Require.That(!call.IsPenalised, "現在、文章の投稿が制限されています", IS_PENALTY_TIME);
        // A text of nothing but spaces gets its own message, and for Name its own code. Null or
        // empty text falls through to the last arm, which names the allowed lengths.
        return call.FaultOf(text, Longest, Shortest, MayBreakLines) switch
        {
            TextFault.None => text!,
            TextFault.Forbidden => throw new Refusal(COMMON_NGWORD, TypedText.Unfit),
            TextFault.LineBreak => throw new Refusal(Code, $"{Title}に改行は使えません"),
            TextFault.Blank when text is { Length: > 0 } =>
                throw new Refusal(this == Name ? CREATE_GUILD_FAILED_IN_SPACE : Code, $"空白だけの{Title}は使えません"),
            _ => throw new Refusal(Code, FormattableString.Invariant($"{Title}は{Shortest}文字以上{Longest}文字以内で入力して下さい")),
        };
    }
}
