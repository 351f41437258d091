/*
 * Holds flags, tied to an event's id, for the top screen's two animations and its popup; in a new
 * value they are false.
 */
using LumoCommon.Core.Local;

namespace Duzoru.Data.GvgBattleEvent;

// Which of the event's scenes the player has seen.
public class GvgBattleEventTopAnimationValue : ExcludeDeleteStoredValueBase
{
    public int gvgBattleEventMstId { get; set; }
    public bool isTopAnimation { get; set; }
    public bool isTopResultAnimation { get; set; }
}

public class GvgBattleEventShowGraduatedPopupValue : ExcludeDeleteStoredValueBase
{
    public int gvgBattleEventMstId { get; set; }
    /// <summary>
    /// The popup's flag is kept with both the event and this member.
    /// </summary>
    public int guildFavoriteQiraMemberMstId { get; set; }
    public bool isShowGraduatedPopup { get; set; }
}
