using Duzoru.Data.Bbs;
using LumoCommon.Core.Local;
using Zephan;

namespace Duzoru.Model.Bbs;

/// <summary>The threads of this visit to the board: those of all tabs and searches, side by side.</summary>
public sealed class BbsThreadRepository : ZephanSingleton<BbsThreadRepository>
{
    static BbsThreadFactory Factory => BbsThreadFactory.Instance;

    public BbsThreadModel? GetByBbsThreadDataId(int threadId) => Row(threadId) is { } row ? Factory.Create(row) : null;
    public IEnumerable<BbsThreadModel> FindByCategory(BbsThreadCategoryType category) => Of((int)category).Select(Factory.CreateBasic);
    [Spare] public int CountByCategory(BbsThreadCategoryType category) => Of((int)category).Count;
    public IEnumerable<BbsThreadModel> FindByFavorite() => Starred().Select(Factory.Create);
    [Spare] public int CountByFavorite() => Starred().Count;
    public IEnumerable<BbsThreadModel> FindByTitle(string title) => Titled(title).Select(Factory.Create);
    public int CountByTitle(string title) => Titled(title).Count;

    /// <summary>Never adds a thread. All that a model can change are its star and that it was reported.</summary>
    public void Save(BbsThreadModel model)
    {
        if (Row(model.Id) is not { } stored) return;
        stored.isFavorite = model.IsFavorite;
        stored.reportFlag = model.IsReport ? 1 : 0;
        Rdb.Instance.LocalInsertData(stored);
    }

    static BbsThreadDataRecord? Row(int id) =>
        Rdb.Instance.GetDataSync<BbsThreadDataRecord>(row => row.bbsThreadDataId == id).FirstOrDefault();
    static List<BbsThreadDataRecord> Of(int category) => Rdb.Instance.GetDataSync<BbsThreadDataRecord>(row => row.category == category);
    static List<BbsThreadDataRecord> Starred() => Rdb.Instance.GetDataSync<BbsThreadDataRecord>(static row => row.isFavorite == true);

    // the store's "like": % stands for any letters, _ for one
    static List<BbsThreadDataRecord> Titled(string word) =>
        Rdb.Instance.GetDataSync<BbsThreadDataRecord>(row => row.title!.StartsWith(word, StringComparison.OrdinalIgnoreCase));
}
