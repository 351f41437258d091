/*
 * Holds one quiz question with room for four answers, each paired with a flag for being right, and
 * the time span of the question. quizType tells how many of the answers are in use.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

[Dump]
public class QuizMstRecord : CachedRecordBase
{
    public int quizMstId { get; set; }
    public int quizType { get; set; } // 1 right or wrong, 2 to 4 that many answers
    public int difficulty { get; set; }
    public string? question { get; set; }
    public string? description { get; set; } // said with the solution
    public string? answer1 { get; set; }
    /// <summary>
    /// Each answer has its own flag, so nothing in the record itself ensures that exactly one is
    /// right.
    /// </summary>
    public int isRightAnswer1 { get; set; }
    public string? answer2 { get; set; }
    public int isRightAnswer2 { get; set; }
    public string? answer3 { get; set; }
    public int isRightAnswer3 { get; set; }
    public string? answer4 { get; set; }
    public int isRightAnswer4 { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public int qiraMemberMstId { get; set; } // whom it is about; 0 for nobody
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public DateTime createdTime { get; set; }
}
