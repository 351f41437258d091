/*
 * Answers with the caller's fixed and automatic phrases, which Phrases builds from the master rows
 * and her own rewordings.
 */
using Duzoru.Net.Http.Chat;

namespace Server.Chat;

static class PhraseCalls
{
    [Answers(ChatApi.GetFixedMessageListUrl)]
    static GetFixedMessageListRes Fixed(Call call) => new() { chatFixedMessageDataList = new Phrases(call).Fixed };

    [Answers(ChatApi.GetAutoWordListUrl)]
    static GetAutoWordListRes Automatic(Call call) => new() { chatAutoWordDataList = new Phrases(call).Automatic };
}
