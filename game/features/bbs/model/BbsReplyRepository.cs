/*
 * Reads stored replies as models and writes back their report mark. A query is an expression, from
 * Between, Quoting or written in place; Rows runs it, and Find turns the rows into models through
 * the factory. Ranges of numbers include their lower end and not their upper. Find reads the rows
 * at once but makes the models, with a lookup of the author for each, only while the result is
 * walked, and again on a second walk.
 */
using Duzoru.Data.Bbs;
using LumoCommon.Core.Local;
using Zephan;
using Which = System.Linq.Expressions.Expression<System.Func<Duzoru.Data.Bbs.BbsReplyDataRecord, bool>>;

namespace Duzoru.Model.Bbs;

/// <summary>The replies that were fetched since the login. A thread's are numbered from 1, in the order of their posting.</summary>
public sealed class BbsReplyRepository : ZephanSingleton<BbsReplyRepository>
{
    /// <summary>
    /// The range from 5 to 6 holds reply 5 alone, since the upper end is left out.
    /// </summary>
    public BbsReplyModel? GetByNumber(int bbsThreadDataId, int number) =>
        FindByNumber(bbsThreadDataId, number, number + 1).FirstOrDefault();
    public BbsReplyModel? FindByNumber(int bbsThreadDataId, int number) => GetByNumber(bbsThreadDataId, number);
    public BbsReplyModel? GetByBbsReplyDataId(int replyDataId) => Find(row => row.bbsReplyDataId == replyDataId).FirstOrDefault();

    /// <summary>
    /// Picks the highest number among the rows before it makes a model, so one author is looked up
    /// and not the whole thread's. Null when no reply of the thread is stored.
    /// </summary>
    public BbsReplyModel? GetLast(int bbsThreadDataId) =>
        Rows(row => row.bbsThreadDataId == bbsThreadDataId).MaxBy(static row => row.number) is { } last
            ? BbsReplyFactory.Instance.Create(last)
            : null;

    [Spare]
    public IEnumerable<BbsReplyModel> GetNewerByNumber(int bbsThreadDataId, int number) =>
        Find(row => row.bbsThreadDataId == bbsThreadDataId && row.number > number);

    [Spare] public IEnumerable<BbsReplyModel> GetOlderByNumber(int bbsThreadDataId, int number) => FindByNumber(bbsThreadDataId, 0, number);

    /// <param name="max">The first number that is not wanted.</param>
    public IEnumerable<BbsReplyModel> FindByNumber(int bbsThreadDataId, int min, int max) => Find(Between(bbsThreadDataId, min, max));

    [Spare] public IEnumerable<BbsReplyModel> FindByToNumber(int bbsThreadDataId, int toNumber) => Find(Quoting(bbsThreadDataId, toNumber));
    [Spare] public long CountByToNumber(int bbsThreadDataId, int number) => Rdb.Instance.GetCountSync(Quoting(bbsThreadDataId, number));
    [Spare]
    public IEnumerable<BbsReplyModel> FindByThreadDataId(int bbsThreadDataId) =>
        Find(row => row.bbsThreadDataId == bbsThreadDataId);

    /// <summary>
    /// Compares the count with the width of the range: 1 to 21 needs 20 rows. This relies on a
    /// number occurring once in a thread. An empty range counts as complete.
    /// </summary>
    public bool IsExistAll(int bbsThreadDataId, int minNumber, int maxNumber) =>
        Rdb.Instance.GetCountSync(Between(bbsThreadDataId, minNumber, maxNumber)) == maxNumber - minNumber;

    /// <summary>Never adds a reply. All that a model can change is that it was reported.</summary>
    public void Save(BbsReplyModel model)
    {
        var id = model.Id;
        // The row is read anew and only its mark is changed, so the other columns keep what the
        // store has.
        if (Rows(row => row.bbsReplyDataId == id) is not [var stored, ..]) return;
        stored.isReported = model.IsReported;
        Rdb.Instance.LocalInsertData(stored);
    }

    static Which Between(int thread, int min, int max) => row => row.bbsThreadDataId == thread && row.number >= min && row.number < max;
    static Which Quoting(int thread, int number) => row => row.bbsThreadDataId == thread && row.toNumber == number;
    static List<BbsReplyDataRecord> Rows(Which which) => Rdb.Instance.GetDataSync(which);
    static IEnumerable<BbsReplyModel> Find(Which which) => Rows(which).Select(BbsReplyFactory.Instance.Create);
}
