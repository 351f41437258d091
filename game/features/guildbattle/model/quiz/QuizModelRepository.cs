using Duzoru.Data.Mst;
using Duzoru.Util;
using Engine;
using LumoCommon.Core.Extension;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Quiz;

/// <summary>Draws questions for the battle and for the wait during a download.</summary>
public sealed class QuizModelRepository() : MstModelRepository<QuizModelRepository, QuizMstRecord, QuizModel>(
    static row => QuizModelFactory.Instance.Create(row), static row => row.quizMstId)
{
    /// <summary>Those about members who are still in the group, or about nobody.</summary>
    public new List<QuizModel> GetAll() => Current(base.GetAll());

    public QuizModel? FindByQuizMstId(int quizMstId) => Find(quizMstId);

    /// <param name="before">The question that was shown last, which doesn't come twice in a row.</param>
    public QuizModel? FindByDifficultyRandom(int difficulty, int before) =>
        Draw(Current(Read(row => row.difficulty == difficulty && row.quizMstId != before)));

    /// <summary>One without a picture, which can be asked before any is here.</summary>
    public QuizModel? FindByNonRelationQiraMember(int before) =>
        Draw(Read(row => row.resourceName == QuizModel.noResourceName && row.quizMstId != before));

    static List<QuizModel> Current(List<QuizModel> quizzes)
    {
        var members = QiraMemberUtil.getWithoutGraduatedQiraMemberMstIdList();
        return quizzes.FindAll(quiz => members.Contains(quiz.qiraMemberMstId));
    }

    static QuizModel? Draw(List<QuizModel> quizzes)
    {
        if (quizzes.Count > 0) return quizzes.Random();
        Log.Debug("<Color = red>No Result Qiuz</Color>");
        return null;
    }
}
