using System.Collections;
using Engine;
using Zephan.Http;

namespace Duzoru.Util;

/// <summary>Tries again until it works.</summary>
public static class Again
{
    const float Pause = 1;

    /// <summary>Makes a call of the server, and is told through one of the two handlers how it went.</summary>
    public delegate void Call(Action onSuccess, Errors onError);

    /// <summary>One call at a time, with a pause after each that was refused.</summary>
    /// <param name="onGivenUp">With the last refusal, when all attempts are used up.</param>
    public static IEnumerator UntilAnswered(Call call, int attempts = int.MaxValue, Action<NubboResError?>? onGivenUp = null)
    {
        while (true)
        {
            (bool? worked, NubboResError? refusal) = (null, null);
            call(() => worked = true, errors => (worked, refusal) = (false, errors?.FirstOrDefault()));
            while (worked == null) yield return null;
            if (worked == true) yield break;
            if (--attempts == 0)
            {
                onGivenUp?.Invoke(refusal);
                yield break;
            }
            yield return Wait.Seconds(Pause);
        }
    }

    /// <summary>For what tells of no failure: each attempt has so many seconds to show its effect.</summary>
    public static IEnumerator Until(Func<bool> hasWorked, Action attempt, float patience)
    {
        while (!hasWorked())
        {
            attempt();
            var waiting = Wait.Seconds(patience);
            while (waiting.Waiting && !hasWorked()) yield return null;
        }
    }
}
