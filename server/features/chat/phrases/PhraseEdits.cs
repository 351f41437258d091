/*
 * Changes and resets the player's own wording of fixed and automatic phrases. The setters and
 * Prepare go through Reword, which checks the id, the kind and the text before writing to the
 * RewordedPhrases dictionary. The resets remove entries from it, so that the master text shows
 * again. Phrases reads the same dictionary, so the lists built for the replies already hold the
 * change.
 */
using Duzoru.Net.Common;
using Duzoru.Net.Http.Chat;
using Duzoru.View.OptionSetting;

namespace Server.Chat;

/// Rewording phrases. They are the player's own until she says them, so a penalty doesn't stop it.
static class PhraseEdits
{
    const int LongestFixed = OptionSettingChatPartsView.TemplateLimitCount;
    const int LongestAutomatic = OptionSettingChatPartsView.AutowordLimitCount;

    sealed record FixedEntry(int ChatFixedMessageDataId, string FixedMessage);
    sealed record AutomaticEntry(int ChatAutoWordDataId, string Message);
    sealed record FixedWish(FixedEntry[] ChatFixedMessageList);
    sealed record AutomaticWish(AutomaticEntry[] ChatAutoWordList);

    [Answers(ChatApi.SetFixedMessageUrl, Changes = true)]
    static object SetFixed(Call call, FixedWish wish)
    {
        foreach (var (id, text) in wish.ChatFixedMessageList) Reword(call, id, text, isAutomatic: false);
        return FixedList(call);
    }

    [Answers(ChatApi.SetAutoWordUrl, Changes = true)]
    static object SetAutomatic(Call call, AutomaticWish wish)
    {
        foreach (var (id, text) in wish.ChatAutoWordList) Reword(call, id, text, isAutomatic: true);
        return AutomaticList(call);
    }

    [Answers(ChatApi.ResetFixedMessageUrl, Changes = true)]
    static object ResetFixed(Call call)
    {
        // Both kinds share one dictionary, so only the ids of fixed phrases are removed, not the
        // whole cleared. Ids that were never reworded are simply passed over.
        foreach (var phrase in new Phrases(call).Fixed) Reworded(call).Remove(phrase.chatFixedMessageDataId);
        return FixedList(call);
    }

    [Answers(ChatApi.ResetAutoWordUrl, Changes = true)]
    static object ResetAutomatic(Call call)
    {
        foreach (var phrase in new Phrases(call).Automatic) Reworded(call).Remove(phrase.chatAutoWordDataId);
        return AutomaticList(call);
    }

    [Prepares(Stage.Play)]
    static void Prepare(Call call, Account account)
    {
        // Only veterans get these two samples. Taking the last fixed and the first automatic
        // phrase needs at least one master row of each kind.
        if (!account.IsVeteran) return;
        var phrases = new Phrases(call);
        Reword(call, phrases.Fixed[^1].chatFixedMessageDataId, "今夜もホールで待ってるよ", isAutomatic: false);
        Reword(call, phrases.Automatic[0].chatAutoWordDataId, "さあ、開演だ！", isAutomatic: true);
    }

    static void Reword(Call call, int id, string text, bool isAutomatic)
    {
        // The comparison reads from the left: a row with AutoWordType 3 gives true, which differs
        // from an isAutomatic of false, so an automatic phrase can't be reworded as a fixed one.
        Require.That(call.Master.Find<ChatPhraseMstRecord>(id) is { } row && row.AutoWordType != 0 == isAutomatic, "定型文が見つかりません");
        // A refusal is thrown before the entry is set, so the earlier wording stays.
        Reworded(call)[id] = call.FaultOf(text, isAutomatic ? LongestAutomatic : LongestFixed) switch
        {
            TextFault.None => text,
            TextFault.Forbidden => throw new Refusal(NetErrorCode.COMMON_NGWORD, TypedText.Unfit),
            TextFault.TooLong => throw new Refusal(NetErrorCode.COMMON_OVER_WORDS, "文字数が多すぎます"),
            _ => throw new Refusal(NetErrorCode.COMMON_NOT_TEXT, "1行の言葉を入力してください"),
        };
    }

    static Dictionary<int, string> Reworded(Call call) => call.Player.Get<RewordedPhrases>().ById;
    static object FixedList(Call call) => new { chatFixedMessageDataList = new Phrases(call).Fixed, message = "" };
    static object AutomaticList(Call call) => new { chatAutoWordDataList = new Phrases(call).Automatic, message = "" };
}
