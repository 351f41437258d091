/*
 * Ties a member's user id and side to the node and views on the map, which start as null despite
 * their types and must be set before use.
 */
using Duzoru.Config.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using Engine;

namespace Duzoru.Data.GvgBattle;

// One member as placed on the battle map.
public class GvgBattleStageCharacterData
{
    public int userId { get; set; }
    public SideType side { get; set; }
    public Node characterObject { get; set; } = null!;
    public CharacterSlotView characterSlotView { get; set; } = null!;
    public GvgCharacterActionView charActionView { get; set; } = null!;
}
