/*
 * Stores a room's quest, battle number and stage, which QuestBattleValue carries too.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.QuestBattle;

[Dump]
public class QuestBattleRoomValue : StoredValueBase
{
    public int questDataId { get; set; }
    public int battleNum { get; set; }
    public int questStageMstId { get; set; }
}
