/*
 * Loads the pictures of guild battle events by name. Each loader fills a name pattern with the
 * event's id, and sometimes a second number, and hands bundle and name to Pictures or AssetLoader.
 * The methods return coroutines, so nothing arrives until the caller runs them; the sprite then
 * comes through the callback and may be null. The patterns must match the names of the pictures
 * exactly.
 */
using System.Collections;
using Duzoru.Config.GvgBattleEvent;
using Engine;
using LumoCommon.AssetBundles;
using Zephan;

namespace Duzoru.AssetBundle.GvgEvent;

/// <summary>The pictures of an event's how-to pages.</summary>
public sealed class GvgEventHowtoAssetLoader : ZephanSingleton<GvgEventHowtoAssetLoader>
{
    /// <summary>
    /// All events share this one bundle, so the caller's resourceName alone tells their pages
    /// apart.
    /// </summary>
    public const string AssetBundleName = "gvgeventhowto";

    public IEnumerator LoadGvgEventHowtoSprite(string resourceName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(AssetBundleName, resourceName, callback);
}

/// <summary>What an event puts on the guild battle's top.</summary>
public sealed class GvgEventResultAssetLoader : ZephanSingleton<GvgEventResultAssetLoader>
{
    /// <summary>
    /// D3 pads the id to three digits: event 7 gives GvgEventResultVisual007. An id of four digits
    /// is written out in full.
    /// </summary>
    public const string GvgEventResultVisualResourceName = "GvgEventResultVisual{0:D3}";
    /// <summary>
    /// The spelling is part of the name that is looked up, so a change here asks for another
    /// picture. Event 7 with schedule type 2 gives GvgEventReultBanner007_2; the second number
    /// isn't padded.
    /// </summary>
    public const string GvgEventResultBannerResourceName = "GvgEventReultBanner{0:D3}_{1}";

    public IEnumerator LoadGvgEventResultHeaderSprite(string assetBundleName, int eventMstId, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, GvgEventResultVisualResourceName.Filled(eventMstId), callback);

    public IEnumerator LoadGvgEventResultEventBanner(string assetBundleName, int eventMstId, int gvgEventScheduleType,
        Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, GvgEventResultBannerResourceName.Filled(eventMstId, gvgEventScheduleType), callback);
}

/// <summary>What an event puts on its own top, and into its ceremony.</summary>
public sealed class GvgEventTopAssetLoader : ZephanSingleton<GvgEventTopAssetLoader>
{
    public const string GvgEventLogoAssetName = "GvgEventLogo{0:D3}";
    /// <summary>
    /// Title and logo of the announcement share one stem and differ only in the fixed ending, _1
    /// here and _3 for the logo.
    /// </summary>
    public const string GvgEventAnnounceTitleAssetName = "GvgEventAnnounceText{0:D3}_1";
    public const string GvgEventAnnounceLogoAssetName = "GvgEventAnnounceText{0:D3}_3";
    public const string GvgEventRewardImageAssetName = "GvgEventRewardImage{0:D3}";
    public const string GvgEventResultTitleImageAssetName = "GvgEventResultTitle{0:D3}";

    /// <summary>
    /// Patterns for the numbered series, one for each phase of the event. Event 7, In, number 2
    /// gives GvgEventRewardImage007_02. A phase without an entry throws KeyNotFoundException, and
    /// does so when the loading method is called, before any coroutine runs.
    /// </summary>
    readonly Dictionary<GvgBattleScheduleType, string> GvgWarMootAssetDic = new()
    {
        [GvgBattleScheduleType.Before] = "GvgEventNoticeImage{0:D3}_{1:D2}",
        [GvgBattleScheduleType.In] = "GvgEventRewardImage{0:D3}_{1:D2}",
        [GvgBattleScheduleType.After] = "GvgEventEndImage{0:D3}_{1:D2}",
    };

    public IEnumerator LoadGvgEventLogo(string assetBundleName, int eventMstId, Action<Sprite?>? callback) =>
        Load(assetBundleName, GvgEventLogoAssetName, eventMstId, callback);

    public IEnumerator LoadGvgAnnounceLogo(string assetBundleName, int eventMstId, Action<Sprite?>? callback) =>
        Load(assetBundleName, GvgEventAnnounceLogoAssetName, eventMstId, callback);

    public IEnumerator LoadGvgAnnounceTitle(string assetBundleName, int eventMstId, Action<Sprite?>? callback) =>
        Load(assetBundleName, GvgEventAnnounceTitleAssetName, eventMstId, callback);

    /// <summary>
    /// Loads the one picture without a number. The overload below takes a phase and a number, and
    /// asks with LoadSpriteIfAny because a missing picture is expected there.
    /// </summary>
    public IEnumerator LoadGvgEventRewardImage(string assetBundleName, int eventMstId, Action<Sprite?>? callback) =>
        Load(assetBundleName, GvgEventRewardImageAssetName, eventMstId, callback);

    /// <param name="num">From 1. The first number without a picture ends the series.</param>
    public IEnumerator LoadGvgEventRewardImage(string assetBundleName, int eventMstId, GvgBattleScheduleType gvgBattleScheduleType, int num,
        Action<Sprite?>? callback) =>
        AssetLoader.Instance.LoadSpriteIfAny($"Common/{assetBundleName}",
            GvgWarMootAssetDic[gvgBattleScheduleType].Filled(eventMstId, num), callback);

    [Spare]
    public IEnumerator LoadGvgEventResultTitleImage(string assetBundleName, int eventMstId, Action<Sprite?>? callback) =>
        Load(assetBundleName, GvgEventResultTitleImageAssetName, eventMstId, callback);

    /// <summary>
    /// Fills in the event's id and nothing else, so only patterns with a single place can go
    /// through here. Those in GvgWarMootAssetDic need a second number.
    /// </summary>
    static IEnumerator Load(string bundle, string pattern, int eventMstId, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(bundle, pattern.Filled(eventMstId), callback);
}
