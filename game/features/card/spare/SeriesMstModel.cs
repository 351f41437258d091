/*
 * Wraps a series' master row in a read-only model, which the repository makes through the factory
 * and finds by seriesMstId.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;

namespace Duzoru.Model.Series;

public sealed class SeriesMstModel(SeriesMstRecord seriesMstRecord)
{
    public int SeriesMstId => seriesMstRecord.seriesMstId;
    /// <summary>
    /// A row without a name reads as an empty text, so callers needn't test for null.
    /// </summary>
    public string Name => seriesMstRecord.name ?? "";
}

public sealed class SeriesMstModelFactory() : ModelFactory<SeriesMstModelFactory, SeriesMstRecord, SeriesMstModel>(static row => new(row));

public sealed class SeriesMstModelRepository() : MstModelRepository<SeriesMstModelRepository, SeriesMstRecord, SeriesMstModel>(
    static row => SeriesMstModelFactory.Instance.Create(row), static row => row.seriesMstId)
{
    public SeriesMstModel? GetBySeriesMstId(int seriesMstId) => Find(seriesMstId);
    public void DebugDeleteSeriesRecord() => Rdb.Instance.DeleteAll<SeriesMstRecord>();
}
