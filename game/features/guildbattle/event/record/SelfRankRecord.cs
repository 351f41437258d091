/*
 * Holds a user's own standing in four separate rankings, each as a place, a score and the number
 * ranked. A ranking without data is null.
 */
namespace Duzoru.Data.GvgOutBattle;

public class SelfRankRecord
{
    public SelfRankDetail? guildPoint { get; set; }
    public SelfRankDetail? comboCount { get; set; }
    public SelfRankDetail? hpRecover { get; set; }
    public SelfRankDetail? buffTotal { get; set; }
}

public class SelfRankDetail
{
    public int rank { get; set; }
    public int point { get; set; }
    public int total { get; set; } // how many were ranked
}
