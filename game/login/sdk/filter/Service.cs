/*
 * Judges what players write against two word lists fetched from the SDK, and keeps the names of
 * what the player is barred from. InitializeService has to run before Authorize, which sends the
 * app id stored there; Authorize then fills the restrictions that isRestricted looks up. Filter
 * uses the kept word list or has UpdateKeywordList fetch one first. Results come back through
 * callbacks, and the members about identity and signing pass straight on to Payment.
 */
using System.Text.Json.Nodes;
using Zephan;

namespace HarkinGameLib.KeywordFilter;

/// <summary>The SDK's judgement of what players write. It works on a list that the service hands out.</summary>
public static class Service
{
    public const string VERSION = "1.2.8";
    public const string RestrictionNameChat = "chat";

    static ref string appId => ref RunningGame.Keeps(static () => "");
    static ref bool isCached => ref RunningGame.Keeps<bool>();
    static ref WordList? words => ref RunningGame.Keeps<WordList?>();
    static ref string[] restrictions => ref RunningGame.Keeps<string[]>(static () => []);

    public static bool InitializeService(string appid, string appsecret, Dictionary<string, string> config)
    {
        appId = appid;
        return true;
    }

    public static void Authorize(string payload, Action onSuccess, Action<int, string> onFailure) =>
        Receiver.Call("authorizeModeration", new() { ["payload"] = payload, ["appId"] = appId }, answer =>
        {
            // The new names replace the old ones. An answer without a "restrictions" array leaves
            // the list empty, and isRestricted is then false for every name.
            restrictions = [.. (answer["restrictions"] as JsonArray ?? []).Select(static name => name!.ToString())];
            onSuccess();
        }, onFailure);

    public static void ResetAuthorization() => restrictions = [];

    public static void UpdateKeywordList(Action onSuccess, Action<int, string> onFailed) =>
        Receiver.Call("queryKeywordList", null, answer =>
        {
            // The list is built whole before it takes the old one's place, and onSuccess runs only
            // after that: Filter's callback relies on words being set.
            words = new WordList(Words("black"), Words("gray"));
            onSuccess();

            IEnumerable<string> Words(string kind) => answer[kind]!.AsArray().Select(static word => word!.ToString());
        }, onFailed);

    /// <summary>Without the cache, the list is fetched anew for each text.</summary>
    public static void SetCacheEnabled(bool enabled) => isCached = enabled;

    /// <summary>Whether the player was forbidden to speak.</summary>
    public static bool isRestricted(string name) => restrictions.Contains(name);

    public static void Filter(string text, Action<Result> onCompleted)
    {
        // The kept list answers on the next frame, so onCompleted doesn't run before Filter has
        // returned. With the cache off, or before a first list has come, a list is fetched; a
        // failed fetch gives Result.ERROR and no verdict.
        if (isCached && words is { } known) ZephanCoroutine.OnNextFrame(() => onCompleted(known.Judge(text)));
        else UpdateKeywordList(() => onCompleted(words!.Judge(text)), (_, _) => onCompleted(Result.ERROR));
    }

    // The moderation knows the player as the payment service does.
    public static string Version() => VERSION;
    public static bool isAuthorized() => Payment.isAuthorized();
    [Spare] public static string GetUUID() => Payment.getUUID();
    public static string Sign(string data) => Payment.sign(data);
    [Spare] public static void QueryXUID(Action<Xuid> onSuccess, Action<int, string> onFailure) => Payment.queryXuid(onSuccess, onFailure);

    [Spare]
    public static void RegisterXUID(string xuid, Action onSuccess, Action<int, string> onFailure) =>
        Payment.registerXuId(xuid, onSuccess, onFailure);
}
