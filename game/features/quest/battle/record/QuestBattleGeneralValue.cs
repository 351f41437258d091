using LumoCommon.Core.Local;
using Zephan.Records;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleGeneralValue : StoredValueBase
{
    public DateTime time { get; set; } // the server's clock when it described the battle
    public DateTime startTime { get; set; }
    public DateTime endTime { get; set; }
    public string? reflectorServerId { get; set; } // the relay server and room of the battle
    public string? roomId { get; set; }
    public int clear { get; set; }
    public int gainGoldTreasureNum { get; set; }
    public int gainSilverTreasureNum { get; set; }
    public int gainBronzeTreasureNum { get; set; }

    public void LoadSituation(QuestBattleSituationGeneralData? situation) => this.Take(situation, nameof(time));
}
