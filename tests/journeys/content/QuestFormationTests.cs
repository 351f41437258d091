/*
 * Checks that the battle stage's formations have one that fits the enemy sizes of each wave, for
 * each boss that a stage names.
 */
using App;
using Duzoru.Data.Mst;
using Duzoru.Manager.QuestBattle;
using Server;

namespace Tests.Content;

public class QuestFormationTests
{
    /// <summary>By the last digits of their rows; the boss is 0.</summary>
    static readonly int[][] waves = [[1, 1, 2], [1, 2, 2], [1, 2, 2, 3], [0, 1, 1]];

    [Fact]
    public void Every_wave_of_every_stage_has_a_formation()
    {
        var master = new Master(GameContent.Folder);
        var formations = GameContent.Open().BuildScene("QuestPlayBattleStage")
            .Select(root => root.FindDown<QuestBattleFormationManager>()).Single(found => found != null)!.FormationData;
        var sizeOf = master.Rows<QuestEnemyMstRecord>().ToDictionary(row => row.questEnemyMstId, row => row.size);

        // For boss 1234 the family is 1230, so the wave 0, 1, 1 takes the sizes of 1234, 1231 and
        // 1231. A digit without a row takes the size of the family's first enemy, whose row must
        // exist in any case, as it is looked up each time.
        Assert.Empty(
            from boss in master.Rows<QuestStageMstRecord>().Select(stage => stage.questBossEnemyMstId).Distinct()
            from wave in waves
            let family = boss / 10 * 10
            let sizes = wave.Select(digit => sizeOf.GetValueOrDefault(digit == 0 ? boss : family + digit, sizeOf[family + 1])).ToList()
            where formations.Fitting(sizes) == null
            select $"boss {boss}: sizes {string.Join(' ', sizes)}");
    }
}
