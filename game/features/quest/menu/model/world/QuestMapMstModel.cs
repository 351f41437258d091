using Duzoru.Data.Mst;
using Zephan;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>A map of the quest world. A map that doesn't exist has a model too, which only tells that.</summary>
public sealed class QuestMapMstModel(QuestMapMstRecord? record)
{
    QuestMapMstRecord Row => record ?? throw new InvalidOperationException("There is no such map: ask IsNullRecord first");

    public bool IsNullRecord => record == null;
    public bool IsEvent => record?.eventFlg == 1;
    public int QuestMapMstId => Row.questMapMstId;
    public string Name => Row.name ?? "";
    public string Description => Row.description ?? "";

    /// <summary>The maps of a group are one map in its difficulties.</summary>
    public int MapGroup => Row.mapGroup;

    public int MapGroupLv => Row.mapGroupLv;
}

public sealed class QuestMapMstModelFactory : ZephanSingleton<QuestMapMstModelFactory>
{
    public QuestMapMstModel Create(QuestMapMstRecord? record) => new(record);
}
