/*
 * Runs AssetBundleManager over bundles that Downloaded has put on disk. A ShellWorld made for each
 * test case settles the pending loads and tells which scenes are there.
 */
using LumoCommon.AssetBundles;

namespace Tests;

public sealed class BundleTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    [Theory]
    [InlineData(true, "Stage GachaEvent")]
    [InlineData(false, "GachaEvent")]
    public void A_scene_comes_with_its_bundle_beside_the_one_that_is_played_or_in_its_place(bool isAdditive, string scenes)
    {
        Downloaded.Put("Common/level", "Floor");
        var load = AssetBundleManager.LoadLevelAsync("Common/level", "GachaEvent", isAdditive);
        shell.Settle();
        Assert.Equal((true, scenes), (load.IsDone, shell.Scenes));
    }

    [Fact]
    public void A_selective_unload_takes_the_marked_bundles_and_a_whole_one_the_rest()
    {
        string[] bundles = ["Common/passing", "Common/staying"];
        foreach (var bundle in bundles)
        {
            Downloaded.Put(bundle, "Floor");
            // Only the first bundle is loaded with the deletion mark, by which the selective
            // unload chooses; the other has to survive until the whole unload.
            AssetBundleManager.LoadAssetAsync(bundle, "Floor", typeof(Engine.Texture), deletion: bundle == bundles[0]);
        }
        shell.Settle();
        AssetBundleManager.UnloadAssetSelectableForce();
        Assert.Equal(["Common/staying"], Loaded());
        AssetBundleManager.UnloadAssetWholeForce();
        Assert.Empty(Loaded());

        // The query is run anew at each call, so it shows what is loaded after each unload and not
        // what was loaded before.
        IEnumerable<string> Loaded() => bundles.Where(static bundle => AssetBundleManager.GetLoadedAssetBundle(bundle, out _) != null);
    }
}
