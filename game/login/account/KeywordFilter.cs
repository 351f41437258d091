using HarkinGameLib.KeywordFilter;
using Zephan.Chat;

namespace Zephan.GameLib;

/// <summary>
/// Judges every text that players type for others. Whoever asks hears just once, in a later frame; while the list is being
/// loaded, the answers wait for it.
/// </summary>
public static class KeywordFilter
{
    enum updateStatus { none, loading, loaded, error }

    static List<(Action? Success, Action? Failure)> loads => RunningGame.Owns<List<(Action? Success, Action? Failure)>>();
    static List<(string Text, Action<Result> Callback)> pending => RunningGame.Owns<List<(string Text, Action<Result> Callback)>>();
    static ref updateStatus status => ref RunningGame.Keeps<updateStatus>();
    static ref (int Code, string Description) lastError => ref RunningGame.Keeps(static () => (0, ""));

    /// <summary>Why the list couldn't be loaded the last time.</summary>
    public static int ErrorCode => lastError.Code;
    [Spare] public static string ErrorDescription => lastError.Description;

    /// <summary>Joins a load that is under way.</summary>
    public static void Load(Action? onSuccess, Action? onFailure)
    {
        loads.Add((onSuccess, onFailure));
        if (status == updateStatus.loading) return;
        status = updateStatus.loading;
        Service.UpdateKeywordList(() =>
        {
            Service.SetCacheEnabled(true);
            End(updateStatus.loaded, static load => load.Success);
        }, (code, description) =>
        {
            lastError = (code, description);
            End(updateStatus.error, static load => load.Failure);
        });
    }

    public static void Unload()
    {
        if (status == updateStatus.loaded) Service.SetCacheEnabled(false);
    }

    public static bool IsRestricted() => Service.isRestricted(Service.RestrictionNameChat);

    /// <returns>False when the player may not speak at all; the callback hears of an error then.</returns>
    public static bool Filter(string text, Action<Result> callback)
    {
        var restricted = IsRestricted();
        if (status == updateStatus.loading && !restricted) pending.Add((text, callback));
        else if (status == updateStatus.loaded && !restricted) Service.Filter(text, callback);
        else ZephanCoroutine.OnNextFrame(() => callback(Result.ERROR));
        return !restricted;
    }

    static void End(updateStatus outcome, Func<(Action? Success, Action? Failure), Action?> choose)
    {
        status = outcome;
        var (waiting, texts) = (loads.ToArray(), pending.ToArray());
        loads.Clear();
        pending.Clear();
        foreach (var (text, callback) in texts) Filter(text, callback);
        foreach (var load in waiting) choose(load)?.Invoke();
    }
}

/// <summary>The same for the parts of the framework that must not know the SDK.</summary>
public sealed class GameLibKeywordFilter : IKeywordFilter
{
    public bool Filter(string targetString, Action<Result> onComplete) => KeywordFilter.Filter(targetString, onComplete);
}
