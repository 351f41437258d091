using System.Collections;
using Duzoru.Config;
using Engine;
using Zephan;
using Zephan.Http;

namespace Duzoru.Core.Login;

/// <summary>A part of loading that nobody may enter without.</summary>
public static class LoadingStep
{
    const string RetryMessage = "エラーが発生しました\nリトライしますか？";

    /// <summary>Offers another try after each failure, as often as it takes.</summary>
    /// <param name="load">Calls one of the two actions; none when the player was sent to the title.</param>
    public static IEnumerator Insist(Func<Action, Action<IEnumerable<NubboResError>>, IEnumerator> load)
    {
        for (var done = false; !done;)
        {
            var again = false;
            yield return load(() => done = true, _ => Ask(() => again = true));
            yield return Wait.Until(() => done || again);
        }
    }

    static void Ask(Action retry) => DefaultContainer.Resolve<IFailureScreens>().OnShowErrorRetryPopup(RetryMessage, retry, isLock: false);
}
