using System.Collections;
using Duzoru.View.Common;
using Engine;

namespace Duzoru.Controller.Common;

public abstract partial class BaseController
{
    /// <summary>Puts a background behind the scene, and waits until it is seen.</summary>
    public IEnumerator SetBackground(Node page, Action? callback)
    {
        // on no canvas yet, it would be drawn in the world's units and cover everything
        page.Active = false;
        yield return Wait.Until(static () => IsLoadCommonScene);
        page.Active = true;
        var shown = false;
        BackCanvas.Instance!.Add(page, () => shown = true);
        yield return Wait.Until(() => shown);
        callback?.Invoke();
    }

    /// <summary>Calls back each time the target's animator enters a state of that name.</summary>
    [Spare]
    public void SetAnimationEnterCallBack(Node target, string state, Action callback) =>
        target.Get<Animator>()?.Entered.Add(entered => { if (entered.Is(state)) callback(); });

    public void SetAnimationExitCallBack(Node target, string state, Action callback) =>
        target.Get<Animator>()?.Exited.Add(left => { if (left.Is(state)) callback(); });
}
