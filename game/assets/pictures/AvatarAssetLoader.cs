using System.Collections;
using Duzoru.Model.Costume;
using Duzoru.Model.QiraMember;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Avatar;

/// <summary>The sheets of parts that figures are put together from. Whoever asks for the same one meanwhile waits for one load.</summary>
public sealed class AvatarAssetLoader : ZephanSingleton<AvatarAssetLoader>
{
    const string AvatarHeadPrefix = "AvatarHead";

    readonly Dictionary<string, List<Action<Texture?>?>> jobCache = [];

    public IEnumerator LoadAvatarHeadTeaxture(QiraMemberMstModel member, Action<Texture?>? callback) =>
        Load(member.AssetBundleName, $"{AvatarHeadPrefix}{member.QiraMemberMstId:D3}", callback);

    public IEnumerator LoadAvatarBodyTexture(CostumeMstModel costume, int skinColorType, bool isLeft, Action<Texture?>? callback) =>
        Load(costume.AssetBundleName, $"{(isLeft ? costume.LeftResourceName : costume.RightResourceName)}{skinColorType:D2}", callback);

    /// <summary>Forgets who is waiting: their scene is leaving.</summary>
    public void ReleaseCache() => jobCache.Clear();

    IEnumerator Load(string? bundle, string asset, Action<Texture?>? callback)
    {
        var key = $"{bundle}#{asset}";
        if (jobCache.TryGetValue(key, out var waiting))
        {
            waiting.Add(callback);
            yield break;
        }
        var job = jobCache[key] = [callback];
        yield return Pictures.LoadTexture(bundle, asset, texture =>
        {
            if (jobCache.GetValueOrDefault(key) != job) return;
            // first, so that a callback may ask for the same again
            jobCache.Remove(key);
            foreach (var tell in job) tell?.Invoke(texture);
        });
    }
}
