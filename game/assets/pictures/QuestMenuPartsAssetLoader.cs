using System.Collections;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Quest;

/// <summary>The map of the quest menu: a monitor for each group of maps, and what stands behind it.</summary>
public sealed class QuestMenuPartsAssetLoader : ZephanSingleton<QuestMenuPartsAssetLoader>
{
    public const string QuestWorldBackgroundAssetbundleFormat = "questworldbackground{0:D3}";
    public const string QuestWorldBackgroundFileNameFormat = "QuestWorldBackground{0:D3}";

    /// <summary>For events that bring no background.</summary>
    public const string DefaultAssetBundleName = "questworldbackground001";
    public const string DefaultFileName = "QuestWorldBackground001";

    /// <summary>Ten groups share a bundle.</summary>
    public IEnumerator LoadQuestWorldMonitor(int mapGroup, Action<Sprite?>? callback) =>
        Pictures.LoadSprite($"questworldmonitor{(mapGroup - 1) / 10 + 1:D3}", $"questworldmonitor{mapGroup:D3}", callback);

    public IEnumerator LoadQuestWorldBackground(string assetBundleName, string fileName, Action<Sprite?>? callback) =>
        Pictures.LoadSprite(assetBundleName, fileName, callback);

    public IEnumerator LoadQuestCommonMonitor(int mapGroup, Action<Sprite?>? callback) =>
        Pictures.LoadSprite("questworldmonitorcommon", $"QuestWorldMonitorCommon{mapGroup:D3}", callback);
}
