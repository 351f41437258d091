using System.Collections;
using Duzoru.Config;
using Duzoru.Config.Login;
using Engine;
using Zephan;

namespace Duzoru.Core.Login;

/// <summary>A part of loading that nobody may enter without.</summary>
public static class LoadingStep
{
    /// <summary>Offers another try after each failure, as often as it takes. An earlier try that ends well after all counts too.</summary>
    /// <param name="load">Calls one of the two actions; none when the player was sent to the title.</param>
    public static IEnumerator Insist(Func<Action, Action, IEnumerator?> load)
    {
        for (var done = false; !done;)
        {
            var again = false;
            yield return load(() => done = true, () => Ask(() => again = true));
            yield return Wait.Until(() => done || again);
        }
    }

    static void Ask(Action retry) =>
        DefaultContainer.Resolve<IFailureScreens>().OnShowErrorRetryPopup(LoginConstConfig.RetryMessage, retry, isLock: false);
}
