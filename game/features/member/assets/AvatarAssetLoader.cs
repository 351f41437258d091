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

    readonly Dictionary<string, Job> jobCache = [];

    public IEnumerator LoadAvatarHeadTeaxture(QiraMemberMstModel member, Action<Texture?>? callback) =>
        Load(member.AssetBundleName, $"{AvatarHeadPrefix}{member.QiraMemberMstId:D3}", callback);

    public IEnumerator LoadAvatarBodyTexture(CostumeMstModel costume, int skinColorType, bool isLeft, Action<Texture?>? callback) =>
        Load(costume.AssetBundleName, $"{(isLeft ? costume.LeftResourceName : costume.RightResourceName)}{skinColorType:D2}", callback);

    /// <summary>Forgets who is waiting: their scene is leaving.</summary>
    public void ReleaseCache()
    {
        foreach (var job in jobCache.Values) job.IsForgotten = true;
        jobCache.Clear();
    }

    /// <summary>Ends when its own caller has been answered, also if another one had asked first.</summary>
    IEnumerator Load(string? bundle, string asset, Action<Texture?>? callback)
    {
        var key = $"{bundle}#{asset}";
        if (!jobCache.TryGetValue(key, out var job))
        {
            job = jobCache[key] = new Job();
            // not within the caller's routine: the caller may be destroyed while others still wait
            ZephanCoroutine.Process(Pictures.LoadTexture(bundle, asset, texture =>
            {
                (job.Texture, job.IsDone) = (texture, true);
                if (!job.IsForgotten) jobCache.Remove(key);
            }));
        }
        yield return Wait.Until(() => job.IsDone);
        if (!job.IsForgotten) callback?.Invoke(job.Texture);
    }

    sealed class Job
    {
        public Texture? Texture;
        public bool IsDone, IsForgotten;
    }
}
