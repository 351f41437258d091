/*
 * Gives read access to a stage's master row: its cost, its rewards and the area it belongs to.
 * Unlike the models of maps and areas it has no IsNullRecord, so a wrong id goes unnoticed until
 * the first property is read, which then throws.
 */
using Duzoru.Data.Mst;
using Zephan;

namespace Duzoru.Model.QuestOutBattle;

/// <summary>A stage of an area. Ask only for stages that the master data or the server named.</summary>
public sealed class QuestStageMstModel(QuestStageMstRecord? record)
{
    QuestStageMstRecord Row => record ?? throw new InvalidOperationException("There is no such stage");

    public int QuestStageMstId => Row.questStageMstId;
    public int QuestAreaMstId => Row.questAreaMstId;
    public string Name => Row.name ?? "";
    public string Description => Row.description ?? "";
    public int UseStamina => Row.useStamina;
    [Spare] public int UseItemMstId => Row.useItemMstId;
    [Spare] public int LimitSecond => Row.limitSecond;
    public int LimitTotalPower => Row.limitTotalPower;
    [Spare] public int QuestBossEnemyMstId => Row.questBossEnemyMstId;
    public int ObjectType => Row.objectType;
    public int ObjectId => Row.objectId;
    public int Num => Row.num;
    public int Exp => Row.exp;
    public int Money => Row.money;
    [Spare] public int ContinueCount => Row.continueCount;
    public DateTime CreatedTime => Row.createdTime;
}

/// <summary>
/// Takes null as well, so a failed lookup passes through here without an error.
/// </summary>
public sealed class QuestStageMstModelFactory : ZephanSingleton<QuestStageMstModelFactory>
{
    public QuestStageMstModel Create(QuestStageMstRecord? record) => new(record);
}
