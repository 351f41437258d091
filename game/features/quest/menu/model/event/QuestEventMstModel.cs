/*
 * Describes quest events from master data: where and when each one runs, for which levels, and
 * with which background and sound. The repository finds an event by id, by area or simply as the
 * one running now, and judges the time by the server's clock, not the device's. EventBand reads
 * the levels to decide whether a player fits.
 */
using Duzoru.Data.Mst;
using LumoCommon.Core.Local;
using Zephan.Http.Util;

namespace Duzoru.Model.QuestOutBattle;

public sealed class QuestEventMstModel(QuestEventMstRecord record)
{
    public enum EventType { None, RankingEvent, GetEvent }

    public int QuestEventMstId => record.questEventMstId;
    public int QuestAreaMstId => record.questAreaMstId;
    public int Type => record.type;
    public string Name => record.name ?? "";
    public string Description => record.description ?? "";
    /// <summary>
    /// EventBand takes 0 in both levels as open to everyone, and a MaxLevel of 0 alone as no upper
    /// bound. With 10 and 0, level 9 is too low and level 50 fits.
    /// </summary>
    public int MinLevel => record.minLevel;
    public int MaxLevel => record.maxLevel;
    public DateTime StartTime => record.startTime;
    public DateTime EndTime => record.endTime;
    public string worldBackgroundAssetBundleName => record.worldBackgroundAssetBundleName ?? "";
    public string worldBackgroundResourceName => record.worldBackgroundResourceName ?? "";
    public string CueSheetName => record.cueSheetName ?? "";
    public string CueName => record.cueName ?? "";

    /// <summary>
    /// The start counts and the end doesn't: an event from 10:00 to 12:00 runs at 10:00:00 and no
    /// longer at 12:00:00.
    /// </summary>
    public bool IsEventPeriod() => StartTime <= ServerTime.Now && ServerTime.Now < EndTime;

    public override string ToString() =>
        $"[QuestEventMstModel: QuestEventMstId={QuestEventMstId}, QuestAreaMstId={QuestAreaMstId}, Type={Type}, Name={Name}, "
        + $"Description={Description}, StartTime={StartTime}, EndTime={EndTime}]";
}

public sealed class QuestEventMstModelFactory()
    : ModelFactory<QuestEventMstModelFactory, QuestEventMstRecord, QuestEventMstModel>(static row => new(row));

public sealed class QuestEventMstModelRepository()
    : MstModelRepository<QuestEventMstModelRepository, QuestEventMstRecord, QuestEventMstModel>(
        static row => new(row), static row => row.questEventMstId)
{
    public QuestEventMstModel? GetOne(int questEventMstId) => Find(questEventMstId);
    /// <summary>
    /// If several events run at once, the first in the list wins; null if none does.
    /// </summary>
    public QuestEventMstModel? GetOpenEvent() => GetAll().Find(static quest => quest.IsEventPeriod());

    /// <summary>The event that runs in an area. Unlike <see cref="GetOpenEvent"/> it still counts the moment of the end.</summary>
    public QuestEventMstModel? GetByQuestAreaMstId(int questAreaMstId)
    {
        // Read once, so that every row and both bounds are held against the same moment.
        var now = ServerTime.Now;
        return GetAll().Find(quest => quest.QuestAreaMstId == questAreaMstId && quest.StartTime <= now && now <= quest.EndTime);
    }
}
