/*
 * Holds one set of logger settings for the running game, which the static methods change. Apply
 * replaces the whole set, while the other setters write into the one that is current.
 */
namespace Zephan.Logger;

/// <summary>
/// The settings for sending the log to a collector. This game has no collector and writes through <see cref="Engine.Log"/>
/// alone, so they are kept and nothing is ever sent.
/// </summary>
public static class LoggerManager
{
    public sealed record Setting
    {
        public string? FluentdHost { get; set; }
        public int FluentdPort { get; set; }
        public bool EnableEngineLogger { get; set; }
        public bool EnableNativeLogger { get; set; }
        public bool AddsEngineStackTrace { get; set; }
        public bool AddsNativeStackTrace { get; set; }
        public int EngineStackTraceDepth { get; set; }
        public string? DeviceId { get; set; }
    }

    /// <summary>
    /// Hands out the live object, so a change made through it counts as a change to the settings.
    /// </summary>
    public static Setting Current => kept;

    static ref Setting kept => ref RunningGame.Keeps(static () => new Setting());

    public static void init() => Apply(new Setting());
    /// <summary>
    /// Stores a copy, so that later changes to the caller's object don't reach the kept settings.
    /// </summary>
    public static void Apply(Setting setting) => kept = setting with { };
    public static void ManageConnection(string? host, int port) => (Current.FluentdHost, Current.FluentdPort) = (host, port);
    /// <summary>
    /// Clears only host and port; the switches, the depth and the device id stay as they were.
    /// </summary>
    public static void Disconnect() => ManageConnection(null, 0);
    public static void EnableEngineLogger(bool enable) => Current.EnableEngineLogger = enable;
    public static void EnableNativeLogger(bool enable) => Current.EnableNativeLogger = enable;
    public static void AddsEngineStackTrace(bool adds) => Current.AddsEngineStackTrace = adds;
    public static void EngineStackTraceDepth(int depth) => Current.EngineStackTraceDepth = depth;
    public static void AddsNativeStackTrace(bool adds) => Current.AddsNativeStackTrace = adds;
    public static void SetDeviceId(string deviceId) => Current.DeviceId = deviceId;
}
