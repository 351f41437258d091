using System.Collections;
using Duzoru.Net.Socket.GvgBattle.Response;
using Duzoru.Util;
using Engine;

namespace Duzoru.Controller.GvgBattle.GvgBattleFsm;

/// <summary>A passage between two modes. It hears no acts; only the clock goes on.</summary>
public abstract class GvgBattleModeDramaFsm : GvgBattleFsmBase
{
    [Authored] GvgBattleFsmBase onFinish = null!;

    public override void OnStateBegin()
    {
        SetupSocketEvent();
        RunWhileCurrent(Steps());

        IEnumerator Steps()
        {
            yield return Play();
            Transition(onFinish);
        }
    }

    public override void OnSystemScheduleInfo(GvgBattleSystemScheduleInfoRes res) => Ui.UpdateLimitTimer();

    protected abstract IEnumerator Play();

    /// <summary>Starts something that tells of its end. If that is never heard, the battle goes on all the same.</summary>
    protected static IEnumerator Await(Action<Action> start)
    {
        var isDone = false;
        start(() => isDone = true);
        return Together.AwaitAtMost(Patience, () => isDone);
    }

    protected static void HideArtPopupIfExist()
    {
        Controller.OnHidePopup("ArtListPopup", null);
        Controller.OnHidePopup("ConfirmArtPopup", null);
    }
}
