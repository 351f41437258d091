/*
 * Announces what the last quest has opened, one popup after the other: the end of the difficulty's
 * animation closes its popup and brings the new map's, for which newMapId is kept.
 */
using Duzoru.EventHandler.QuestMenu;
using Duzoru.Model.QuestOutBattle;
using Duzoru.Net.Http.QuestOutBattle;
using Duzoru.View.Common;

namespace Duzoru.Controller.QuestMenu;

public sealed partial class QuestMenuWorldSelectController : IQuestNewAreaOpenEventHandler
{
    const int nonEffectMapMstId = 0;

    static readonly Popup<QuestMapMstModel> NewModePopup = new("NewModeOpenPopup"), NewMapPopup = new("NewMapOpenPopup");

    int newMapId;

    public void EndNewModeOpenAnimation(PopupView view) => OnHidePopup(view, () => Announce(NewMapPopup, newMapId));
    public void EndNewMapOpenAnimation(PopupView view) => OnHidePopup(view, null);

    /// <summary>A new difficulty comes before a new map.</summary>
    void Announce(QuestOutBattleApi.EffectList opened)
    {
        // Stored first, because the difficulty's popup reads it only when its animation ends.
        newMapId = opened.newQuestMapMstId;
        var harder = opened.extraOpenQuestMapMstId;
        // The extra map goes before the hard one; if both are set, only the extra one is
        // announced.
        if (harder == nonEffectMapMstId) harder = opened.hardOpenQuestMapMstId;
        if (harder != nonEffectMapMstId) Announce(NewModePopup, harder);
        else Announce(NewMapPopup, newMapId);
    }

    /// <summary>
    /// An id that leads to no real map opens nothing.
    /// </summary>
    void Announce(Popup<QuestMapMstModel> popup, int mapId)
    {
        if (QuestModelRepository.Instance.GetMapMstByQuestMapMstId(mapId) is { IsNullRecord: false } map) Open(popup, map);
    }
}
