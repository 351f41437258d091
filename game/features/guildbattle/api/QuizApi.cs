/*
 * Posts the answer a player gives to a quiz during a guild battle. AnswerForGvg packs its
 * arguments into the request and sends it without covering the screen. Nothing of the reply is
 * stored here, so the callback has to take up recoverSp and gvgSp itself.
 */
using Duzoru.Net.Common;
using Zephan.Http;

namespace Duzoru.Net.Http.Quiz;

public sealed class QuizAnswerForGvgReq : AppReqBase
{
    public int quizMstId { get; set; }

    /// <summary>1 for yes, 2 for no.</summary>
    public int[]? quizAnswerIdList { get; set; }

    /// <summary>What the client thinks; the server judges for itself.</summary>
    public bool isRightAnswer { get; set; }
}

public sealed class QuizAnswerForGvgRes : AppResBase
{
    public int recoverSp { get; set; }
    public int gvgSp { get; set; }
}

public static class QuizApi
{
    public const string AnswerForGvgUrl = "/api/quiz/answer_for_gvg";

    /// <summary>
    /// A caller may leave out onError, which the calls of GvgBattleApi require.
    /// </summary>
    public static INubboAPI AnswerForGvg(int quizMstId, int[] quizAnswerIdList, bool isRightAnswer, Action<QuizAnswerForGvgRes>? callback,
        Errors? onError = null)
    {
        var request = new QuizAnswerForGvgReq { quizMstId = quizMstId, quizAnswerIdList = quizAnswerIdList, isRightAnswer = isRightAnswer };
        return FeatureApi.Post(AnswerForGvgUrl, request, callback, onError, isWithoutMask: true);
    }
}
