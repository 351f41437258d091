using Duzoru.Controller.Common;
using Duzoru.Net.Socket.QuestBattle.Response;

namespace Duzoru.Controller.QuestBattle.QuestBattleFsm;

/// <summary>The battle is decided: whatever was open closes, and it is too late to retire.</summary>
public abstract class QuestBattleEndingFsm : QuestBattleDramaFsm
{
    public override void OnStateBegin()
    {
        if (!Controller.IsTopOfPopup(BaseController.CommonBackToTopPopupName)) Controller.OnHidePopupAll(null);
        Ui.HideRetireOnDeathPopup();
        Ui.HideTeamBurstUi(0);
        Ui.MenuButtonDisable();
        base.OnStateBegin();
    }

    public override void OnClickRetire() { }

    public override void OnUserRetire(QuestBattleUserRetireRes res)
    {
        if (res.userId != Own.UserId) base.OnUserRetire(res);
    }
}
