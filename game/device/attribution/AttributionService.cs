/*
 * Start has to come first: it keeps the settings, notes the install if this machine hasn't counted
 * it yet, and then the session. Track notes events with the same settings. Reports go to the
 * receiver on the next frame, not within the call, so callers never get one before their own call
 * has returned.
 */
using Engine;
using Zephan.Services;

namespace Zephan.Attribution;

/// <summary>Notes the install, sessions and events in the journal, and reports each as a success. It never has a link.</summary>
sealed class AttributionService : ZephanSingleton<AttributionService>
{
    const string FileName = "attribution.json";
    const int Info = 3;

    public sealed record Settings(string AppToken, int Environment)
    {
        public int LogLevel { get; init; }
        public bool SendInBackground { get; init; }
        public bool LaunchDeferredDeeplink { get; init; }
        public required IZephanAttributionCallback Receiver { get; init; }
    }

    sealed class Install
    {
        public bool IsCounted { get; set; }
    }

    /// <summary>
    /// Null until Start was given a token; as long as it is, Track drops events without a report.
    /// </summary>
    Settings? settings;

    public void Start(Settings start)
    {
        if (start.AppToken == "")
        {
            ZephanCoroutine.OnNextFrame(() => start.Receiver.SessionFailureCallback("a session needs the app's token"));
            return;
        }
        settings = start;
        if (!DeviceFiles.Read<Install>(FileName).IsCounted)
        {
            // Stored before the install is noted, so that a crash in between loses one install and
            // doesn't count it again at the next start.
            DeviceFiles.Write(FileName, new Install { IsCounted = true });
            Note("install", start.Receiver.AttributionChangedCallback);
        }
        Note("attribution session", start.Receiver.SessionSuccessCallback);
    }

    public void Track(string token, string more)
    {
        if (settings is not { Receiver: var receiver }) return;
        // Unlike an event before Start, one with an empty token is reported, as a failure, and
        // stays out of the journal.
        if (token == "") ZephanCoroutine.OnNextFrame(() => receiver.EventFailureCallback("an event needs a token"));
        else Note($"event {token}{more}", receiver.EventSuccessCallback);
    }

    void Note(string line, Action<object> report)
    {
        // A lower level logs more here. The journal gets the line whatever the level is.
        if (settings!.LogLevel <= Info) Log.Debug($"Attribution: {line}");
        Journal.Instance.Add(line);
        ZephanCoroutine.OnNextFrame(() => report(line));
    }
}
