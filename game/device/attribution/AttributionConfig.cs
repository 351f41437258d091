/*
 * The settings and callbacks that ZephanAttribution takes from the container and
 * AttributionService works with. The default classes let a game override only what it needs: the
 * settings have plain values, and the callbacks do nothing.
 */
namespace Zephan.Attribution;

public interface IZephanAttributionConfig
{
    string GetAppToken();
    int GetAttributionLogLevel { get; }

    /// <summary>0 to try it out, 1 in earnest.</summary>
    int GetAttributionEnvironment { get; }

    bool GetStartManually();
    bool GetEventBuffering();
    bool GetSendInBackground();
    bool GetLaunchDeferredDeeplink();
}

public class ZephanAttributionDefaultConfig : IZephanAttributionConfig
{
    /// <summary>
    /// With an empty token the service starts no session and reports a failure, so a game has to
    /// override this for anything to be counted.
    /// </summary>
    public virtual string GetAppToken() => "";
    /// <summary>
    /// The service logs its lines at levels up to 3, so this default shows them and 4 would silence
    /// them.
    /// </summary>
    public virtual int GetAttributionLogLevel => 3;
    public virtual int GetAttributionEnvironment => 0;
    public virtual bool GetStartManually() => true;
    public virtual bool GetEventBuffering() => false;
    public virtual bool GetSendInBackground() => false;
    public virtual bool GetLaunchDeferredDeeplink() => true;
}

/// <summary>What a service would report about installs and sessions.</summary>
public interface IZephanAttributionCallback
{
    /// <summary>
    /// Comes once, after the start that counts the install, and before that start's session report.
    /// </summary>
    void AttributionChangedCallback(object attribution);
    /// <summary>
    /// The argument is the line written to the journal, such as "event abc"; the failure callbacks
    /// get the reason as text.
    /// </summary>
    void EventSuccessCallback(object success);
    void EventFailureCallback(object failure);
    void SessionSuccessCallback(object success);
    void SessionFailureCallback(object failure);
    void DeferredDeeplinkCallback(string deeplinkURL);
}

public class ZephanAttributionDefaultCallback : IZephanAttributionCallback
{
    public virtual void AttributionChangedCallback(object attribution) { }
    public virtual void EventSuccessCallback(object success) { }
    public virtual void EventFailureCallback(object failure) { }
    public virtual void SessionSuccessCallback(object success) { }
    public virtual void SessionFailureCallback(object failure) { }
    public virtual void DeferredDeeplinkCallback(string deeplinkURL) { }
}
