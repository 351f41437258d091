/*
 * Finds the bundle and file names of a landscape and leaves the loading to
 * QuestMenuPartsAssetLoader. A map's group number is put into both name formats, while an event
 * brings its own two names. Both have to be filled: with one of them empty, or with no event,
 * group 1 is loaded. The caller runs the returned enumerator and gets the picture through the
 * callback.
 */
using System.Collections;
using Duzoru.AssetBundle.Quest;
using Duzoru.Model.QuestOutBattle;
using Engine;

namespace Duzoru.View.QuestMenu;

/// <summary>The landscape behind a map's areas and stages.</summary>
static class WorldPicture
{
    public static IEnumerator Load(int mapGroup, Action<Sprite?> loaded) => QuestMenuPartsAssetLoader.Instance.LoadQuestWorldBackground(
        QuestMenuPartsAssetLoader.QuestWorldBackgroundAssetbundleFormat.Filled(mapGroup),
        QuestMenuPartsAssetLoader.QuestWorldBackgroundFileNameFormat.Filled(mapGroup), loaded);

    /// <summary>An event that names none stands before the first map's.</summary>
    public static IEnumerator Load(QuestEventMstModel? held, Action<Sprite?> loaded) =>
        held is { worldBackgroundAssetBundleName: not "" and var bundle, worldBackgroundResourceName: not "" and var resource }
            ? QuestMenuPartsAssetLoader.Instance.LoadQuestWorldBackground(bundle, resource, loaded)
            : Load(mapGroup: 1, loaded);
}
