/*
 * Turns a map group's number into the bundle and file names of the quest menu's pictures and
 * leaves the loading to Pictures.LoadSprite. The caller runs the returned routine and gets the
 * sprite in the callback. Nothing is kept here.
 */
using System.Collections;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Quest;

/// <summary>The map of the quest menu: a monitor for each group of maps, and what stands behind it.</summary>
public sealed class QuestMenuPartsAssetLoader : ZephanSingleton<QuestMenuPartsAssetLoader>
{
    /// <summary>
    /// Names both the bundle and the sprite inside it, each time with a different number.
    /// </summary>
    public const string QuestWorldMonitorAssetbundleFormat = "questworldmonitor{0:D3}";
    public const string QuestWorldMonitorCommonAssetbundleFormat = "questworldmonitorcommon";
    public const string QuestWorldMonitorCommonFileNameFormat = "QuestWorldMonitorCommon{0:D3}";
    public const string QuestWorldBackgroundAssetbundleFormat = "questworldbackground{0:D3}";
    public const string QuestWorldBackgroundFileNameFormat = "QuestWorldBackground{0:D3}";

    /// <summary>For events that bring no background.</summary>
    public const string DefaultAssetBundleName = "questworldbackground001";
    public const string DefaultFileName = "QuestWorldBackground001";

    /// <summary>Ten groups share a bundle.</summary>
    public IEnumerator LoadQuestWorldMonitor(int mapGroup, Action<Sprite?>? callback)
    {
        // Groups count from 1, and the division drops the remainder: groups 1 to 10 give bundle 1,
        // and group 11 gives 10 / 10 + 1 = 2, so its sprite questworldmonitor011 lies in
        // questworldmonitor002.
        var bundle = QuestWorldMonitorAssetbundleFormat.Filled((mapGroup - 1) / 10 + 1);
        return Pictures.LoadSprite(bundle, QuestWorldMonitorAssetbundleFormat.Filled(mapGroup), callback);
    }

    public IEnumerator LoadQuestWorldBackground(string assetBundleName, string fileName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, fileName, callback);

    /// <summary>
    /// The bundle name has no placeholder despite its constant's name: the groups share one bundle,
    /// and the number goes into the file name alone, as in QuestWorldMonitorCommon003.
    /// </summary>
    public IEnumerator LoadQuestCommonMonitor(int mapGroup, Action<Sprite?>? callback) => Pictures.LoadSprite(
        QuestWorldMonitorCommonAssetbundleFormat, QuestWorldMonitorCommonFileNameFormat.Filled(mapGroup), callback);
}
