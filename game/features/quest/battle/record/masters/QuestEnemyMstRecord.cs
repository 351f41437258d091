/*
 * Master row that describes an enemy: its looks, music, figures and change of form. The member
 * model factory looks it up by questEnemyMstId for members on the Rhs side and hands it to their
 * model.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.Mst;

public class QuestEnemyMstRecord : CachedRecordBase
{
    public int questEnemyMstId { get; set; }
    public string? name { get; set; }
    public string? iconResourceName { get; set; }
    public string? skeletonResourceName { get; set; }
    public string? skeletonAssetBundleName { get; set; }
    public string? resourceName { get; set; }
    public string? assetBundleName { get; set; }
    public string? effectName { get; set; }
    public string? bgm { get; set; }
    /// <summary>
    /// Flags such as this one are kept as int, so they must be compared with a number.
    /// </summary>
    public int isBoss { get; set; }
    public int isRare { get; set; }
    public int modeType { get; set; }
    public int modeChangeHpPercent { get; set; }
    /// <summary>
    /// An id of the same sort as questEnemyMstId: each form has a row of its own.
    /// </summary>
    public int modeChangeQuestEnemyMstId { get; set; }
    public int questEnemySkillSetMstId { get; set; }
    public int attribute { get; set; }
    public int attributeLevel { get; set; }
    public int kind { get; set; }
    public int kindDetail { get; set; }
    public int size { get; set; }
    public int hp { get; set; }
    public int attack { get; set; }
    public int magicAttack { get; set; }
    public int defence { get; set; }
    public int magicDefence { get; set; }
    public int actionInterval { get; set; }
    public DateTime createdTime { get; set; }
}
