using System.Collections;
using Engine;
using Zephan.Http;

namespace Duzoru.Model.Profile;

static class Requests
{
    /// <summary>Tells the outcome within the caller's routine, so that a screen that has been left hears nothing.</summary>
    public static IEnumerator Ask<TWith, TRes>(TWith with, Func<TWith, Action<TRes>, Errors, INubboAPI> send,
        Action<TRes> onSuccess, Errors? onError)
    {
        Action? tell = null;
        yield return send(with, answer => tell = () => onSuccess(answer), errors => tell = () => onError?.Invoke(errors));
        yield return Wait.Until(() => tell != null);
        tell!();
    }
}
