using Duzoru.Config.QuestBattle;
using Engine;

namespace Duzoru.Data.GvgBattle;

// One member as placed on the battle map.
public class GvgBattleStageCharacterData
{
    public int userId { get; set; }
    public SideType side { get; set; }
    public Node? characterObject { get; set; }
    public Component? characterSlotView { get; set; }
    public Component? charActionView { get; set; }
}
