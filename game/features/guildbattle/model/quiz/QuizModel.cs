using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Quiz;

/// <summary>A question about the group and its town.</summary>
public sealed class QuizModel(QuizMstRecord quiz)
{
    public const string noResourceName = "0000";

    public int quizMstId { get; set; } = quiz.quizMstId;

    /// <summary>1 is answered with yes or no, 2 to 4 with one of so many answers.</summary>
    public int quizType { get; set; } = quiz.quizType;

    public int difficulty { get; set; } = quiz.difficulty;
    public string question { get; set; } = quiz.question ?? "";

    /// <summary>Why the answer is what it is.</summary>
    public string description { get; set; } = quiz.description ?? "";

    public string? answer1 { get; set; } = quiz.answer1;
    public int isRightAnswer1 { get; set; } = quiz.isRightAnswer1;
    public string? answer2 { get; set; } = quiz.answer2;
    public int isRightAnswer2 { get; set; } = quiz.isRightAnswer2;
    public string? answer3 { get; set; } = quiz.answer3;
    public int isRightAnswer3 { get; set; } = quiz.isRightAnswer3;
    public string? answer4 { get; set; } = quiz.answer4;
    public int isRightAnswer4 { get; set; } = quiz.isRightAnswer4;

    /// <summary>Whom it is about; 0 for nobody.</summary>
    public int qiraMemberMstId { get; set; } = quiz.qiraMemberMstId;

    public string? resourceName { get; set; } = quiz.resourceName;
    public string? assetBundleName { get; set; } = quiz.assetBundleName;

    // a question is asked also outside its period
    public DateTime startTime { get; set; } = quiz.startTime;
    public DateTime endTime { get; set; } = quiz.endTime;
    public DateTime createdTime { get; set; } = quiz.createdTime;

    public bool HaveResourceAssetBundle => resourceName != noResourceName;
}

public sealed class QuizModelFactory() : ModelFactory<QuizModelFactory, QuizMstRecord, QuizModel>(static row => new(row));
