using System.Collections;
using Duzoru.Data.Mst;
using Engine;
using LumoCommon.AssetBundles;
using Zephan;

namespace Duzoru.AssetBundle.Background;

/// <summary>The background of a quest battle: one picture in three strips, which move apart as the camera does. One at a time.</summary>
public sealed class QuestBackgroundAssetLoader : ZephanSingleton<QuestBackgroundAssetLoader>
{
    /// <summary>Sky, scenery and ground, from the picture's lower left.</summary>
    static readonly Rect[] ImageRect = [new(0, 768, 1024, 256), new(0, 512, 1024, 256), new(0, 0, 1024, 512)];

    readonly List<Sprite> spriteList = [];
    string assetBundleName = "";
    int created;

    public IEnumerator LoadQuestBackgroundTexture(string? assetBundleName, string? bgResourceName, Action<Texture?>? callback) =>
        Pictures.LoadTexture(assetBundleName, bgResourceName, callback);

    public IEnumerator LoadQuestBackgroundTextureByAreaMst(QuestAreaMstRecord area, Action<Texture?>? callback) =>
        LoadQuestBackgroundTexture(area.assetBundleName, area.bgResourceName, callback);

    public void UnloadQuestBackgroundTexture(string assetBundleName) => AssetBundleManager.UnloadAssetBundle($"Common/{assetBundleName}");

    /// <summary>Lets go of the one before. Without such a picture there are no strips.</summary>
    public IEnumerator CreateImage(string assetBundleName, string fileName, Action? callback)
    {
        ReleaseImage();
        this.assetBundleName = assetBundleName;
        var mine = ++created;
        yield return LoadQuestBackgroundTexture(assetBundleName, fileName, texture =>
        {
            // another one was asked for meanwhile
            if (texture != null && mine == created) CreateSprite(texture, fileName);
        });
        callback?.Invoke();
    }

    public List<Sprite> GetSpriteImages() => spriteList;

    public void ReleaseImage()
    {
        spriteList.Clear();
        if (assetBundleName != "") UnloadQuestBackgroundTexture(assetBundleName);
        assetBundleName = "";
    }

    public void Destroy() => ReleaseImage();

    void CreateSprite(Texture textureSource, string fileName) =>
        spriteList.AddRange(ImageRect.Select((strip, i) => new Sprite(textureSource, strip, new(0.5f)) { Name = $"{fileName}_{i:D2}" }));
}
