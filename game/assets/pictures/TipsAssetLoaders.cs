/*
 * Loads the pictures of loading tips and of tutorial pages. Tips are sprites of their own, while
 * tutorial pages are cut out of a larger texture by Pictures.LoadCut. The caller runs the returned
 * routine, and the callback gets null when there is no such picture.
 */
using System.Collections;
using Duzoru.Data.Mst;
using Duzoru.Model.Tips;
using Engine;
using Zephan;

namespace Duzoru.AssetBundle.Tips
{
    /// <summary>Pictures of the tips on loading screens.</summary>
    public sealed class TipsAssetLoader : ZephanSingleton<TipsAssetLoader>
    {
        public IEnumerator LoadTipsSprite(TipsMstModel tip, Action<Sprite?>? callback) =>
            Pictures.LoadSprite(tip.AssetBundleName, tip.ResourceName, callback);
        public IEnumerator LoadTipsSprite(TipsMstRecord tip, Action<Sprite?>? callback) =>
            Pictures.LoadSprite(tip.assetBundleName, tip.resourceName, callback);
    }
}

namespace Duzoru.AssetBundle.Tutorial
{
    /// <summary>Pages of the first explanations of a screen.</summary>
    public sealed class MiniTutorialAssetLoader : ZephanSingleton<MiniTutorialAssetLoader>
    {
        const string TipsImagePrefix = "MiniTutorialTips";

        /// <summary>A page ends above the texture's lower edge.</summary>
        static readonly Rect ImageRect = new(0, 64, 512, 448);

        /// <summary>
        /// The record holds just the end of the name: "003" loads MiniTutorialTips003. The cut
        /// begins 64 above the lower edge and is 448 high, so it reaches up to 512.
        /// </summary>
        public IEnumerator LoadTipsSprite(MiniTutorialTipsMstRecord page, Action<Sprite?>? callback) =>
            Pictures.LoadCut(page.assetBundleName, TipsImagePrefix + page.resourceName, ImageRect, callback);
    }

    /// <summary>The same within a quest battle.</summary>
    public sealed class QuestMiniTutorialAssetLoader : ZephanSingleton<QuestMiniTutorialAssetLoader>
    {
        static readonly Rect imageRect = new(0, 0, 512, 512);

        /// <summary>
        /// Takes the resource name as it stands, without the prefix of the other tutorial loader,
        /// and cuts the full 512 by 512 from the corner.
        /// </summary>
        public IEnumerator LoadQuestInTutorialTipsSprite(string assetBundleName, string resourceName, Action<Sprite?>? callback) =>
            Pictures.LoadCut(assetBundleName, resourceName, imageRect, callback);
    }
}
