/*
 * Loads an effect by its resource name from the one bundle that holds them; the caller runs the
 * routine and must expect null.
 */
using System.Collections;
using Engine;
using LumoCommon.AssetBundles;
using Zephan;

namespace Duzoru.AssetBundle.QuestBattle;

/// <summary>The effects that the shadows' rows name.</summary>
public sealed class QuestBattleEffectAssetLoader : ZephanSingleton<QuestBattleEffectAssetLoader>
{
    public IEnumerator LoadEnemySkillEffect(string resourceName, Action<Node?>? callback) =>
        AssetLoader.Instance.LoadPrefabFromAssetBundle("Common/questenemyskilleffect", resourceName, callback);
}
