using System.Collections;
using Duzoru.Config.Login;
using Engine;
using Zephan.NativeInterfaces;

namespace Duzoru.Controller.Login;

// The parts of loading that nobody may enter without. A load calls one of its last two arguments, or neither when the
// player was sent to the title.
public abstract partial class LoadingController
{
    const string NoRoom = "ディスクの空きが足りません。\n空きを作ってから、リトライしてください";

    /// <summary>In bytes: no file that is fetched takes more.</summary>
    const int LeastRoom = 1 << 20;

    protected void OnErrorRetry(Action okAct) => OnShowErrorRetryPopup(
        NativeUtilitiesPluginInterface.GetFreeStorageSize() < LeastRoom ? NoRoom : LoginConstConfig.RetryMessage, okAct, isLock: false);

    /// <summary>Offers another try after each failure, as often as it takes. An earlier try that ends well after all counts too.</summary>
    protected IEnumerator AsyncLoadRoutine(Func<Action, Action, IEnumerator?> load, Action? onSuccess)
    {
        for (var done = false; !done;)
        {
            var again = false;
            yield return load(() => done = true, () => OnErrorRetry(() => again = true));
            // most of a later login lies here already, and shall not take a frame for each picture
            if (!done) yield return Wait.Until(() => done || again);
        }
        onSuccess?.Invoke();
    }

    protected IEnumerator AsyncLoadRoutine<T>(Func<Action<T>, Action, IEnumerator> load, Action<T> onSuccess)
    {
        T loaded = default!;
        return AsyncLoadRoutine((done, failed) => load(value =>
        {
            loaded = value;
            done();
        }, failed), () => onSuccess(loaded));
    }

    protected IEnumerator AsyncLoad(Action<Action, Action> load, Action? onSuccess) => AsyncLoadRoutine((done, failed) =>
    {
        load(done, failed);
        return null;
    }, onSuccess);

    protected IEnumerator AsyncLoadRoutineWithParam<T>(Func<T, Action, Action, IEnumerator> load, T argument, Action? onSuccess) =>
        AsyncLoadRoutine((done, failed) => load(argument, done, failed), onSuccess);

    protected IEnumerator AsyncLoadRoutineWithParam2<T1, T2>(
        Func<T1, T2, Action, Action, IEnumerator> load, T1 first, T2 second, Action? onSuccess) =>
        AsyncLoadRoutine((done, failed) => load(first, second, done, failed), onSuccess);

    /// <summary>One step of the gauge.</summary>
    protected IEnumerator Load(Func<Action, Action, IEnumerator?> step) => AsyncLoadRoutine(step, Advance);
}
