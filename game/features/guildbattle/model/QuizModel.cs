using Duzoru.Data.Mst;
using Duzoru.Util;
using LumoCommon.Core.Extension;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Quiz;

/// <summary>A question about the group and its town.</summary>
public sealed class QuizModel(QuizMstRecord quiz)
{
    public const string noResourceName = "0000";

    public int quizMstId => quiz.quizMstId;

    /// <summary>1 is answered with yes or no, 2 to 4 with one of so many answers.</summary>
    public int quizType => quiz.quizType;

    public int difficulty => quiz.difficulty;
    public string question => quiz.question ?? "";

    /// <summary>Why the answer is what it is.</summary>
    public string description => quiz.description ?? "";

    public string? answer1 => quiz.answer1;
    public int isRightAnswer1 => quiz.isRightAnswer1;
    public string? answer2 => quiz.answer2;
    public int isRightAnswer2 => quiz.isRightAnswer2;
    public string? answer3 => quiz.answer3;
    public int isRightAnswer3 => quiz.isRightAnswer3;
    public string? answer4 => quiz.answer4;
    public int isRightAnswer4 => quiz.isRightAnswer4;

    /// <summary>Whom it is about; 0 for nobody.</summary>
    public int qiraMemberMstId => quiz.qiraMemberMstId;

    public string? resourceName => quiz.resourceName;
    public string? assetBundleName => quiz.assetBundleName;
    public bool HaveResourceAssetBundle => quiz.resourceName != noResourceName;
}

public sealed class QuizModelRepository()
    : MstModelRepository<QuizModelRepository, QuizMstRecord, QuizModel>(static row => new(row), static row => row.quizMstId)
{
    /// <summary>Those about members who are still in the group, or about nobody.</summary>
    public new List<QuizModel> GetAll() => [.. Current(base.GetAll())];

    public QuizModel? FindByQuizMstId(int quizMstId) => Find(quizMstId);

    /// <param name="before">The question that was shown last; it comes again only when there is no other.</param>
    public QuizModel? FindByDifficultyRandom(int difficulty, int before) =>
        Choose(Current(Read(row => row.difficulty == difficulty)), before);

    /// <summary>One without a picture, which can be asked before any is here.</summary>
    public QuizModel? FindByNonRelationQiraMember(int before) =>
        Choose(Read(static row => row.resourceName == QuizModel.noResourceName), before);

    static IEnumerable<QuizModel> Current(List<QuizModel> quizzes)
    {
        var members = QiraMemberUtil.getWithoutGraduatedQiraMemberMstIdList();
        return quizzes.Where(quiz => members.Contains(quiz.qiraMemberMstId));
    }

    static QuizModel? Choose(IEnumerable<QuizModel> quizzes, int before)
    {
        var all = quizzes.ToList();
        var others = all.FindAll(quiz => quiz.quizMstId != before);
        return (others.Count > 0 ? others : all).Random();
    }
}
