/*
 * Checks that an item picture can be loaded over a broken line: under trouble the load must end
 * with null, and once the trouble is lifted the same client must get the picture. The constructor
 * writes the picture and the item table into the content folder before the base class starts the
 * server. Start must come before Load, since it fetches the config and initializes the asset
 * bundles.
 */
using System.Collections;
using Duzoru.AssetBundle.Item;
using Duzoru.Config;
using Duzoru.Model.Item;
using Duzoru.Net.Http.Config;
using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Core.Local;
using Server;
using Zephan;

namespace Tests;

/// <summary>The client's pictures and files, over lines that break.</summary>
[Collection("client")]
public class DownloadTests : Running
{
    static readonly ItemMstModel drink = new(new() { itemMstId = 1, resourceName = "item_drink", assetBundleName = "items" });

    public DownloadTests()
    {
        Directory.CreateDirectory(Path.Combine(Content, "pictures", "item"));
        File.WriteAllText(Path.Combine(Content, "pictures", "item", "drink.svg"),
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><rect width="40" height="30" fill="#ff0000"/></svg>""");
        Directory.CreateDirectory(Path.Combine(Content, "master"));
        File.WriteAllText(Path.Combine(Content, "master", "item.csv"), "itemMstId,resourceName,assetBundleName\n1,item_drink,items\n");
    }

    [Theory]
    [InlineData("")]
    [InlineData("/assetbundle/Android/Common/items=wrong")]
    [InlineData("/assetbundle/Android/Common/items=lost")]
    [InlineData("/assetbundle/Android/Common/items=silent")]
    [InlineData("/assetbundle/Android/Common/items=403")]
    public void A_picture_comes_whole_or_is_told_missing_and_comes_once_the_line_is_mended(string trouble)
    {
        using var client = new ApiClient(Server);
        Start(client);
        Server.Trouble = Trouble.Parse(trouble);
        // The empty case skips this and checks the plain load alone. In the others the failed load
        // comes first, so a client that remembered the failure would fail below.
        if (trouble != "") Assert.Null(Load(client));
        Server.Trouble = new Trouble();
        // The size is that of the viewBox written in the constructor, 40 by 30.
        Assert.Equal(new System.Numerics.Vector2(40, 30), Load(client)!.Size);
    }

    static void Start(ApiClient client)
    {
        // Null means still under way, an empty text means success, and other text is the failure
        // that the assertion prints.
        string? outcome = null;
        ZephanCoroutine.Process(Steps());
        client.Until(() => outcome != null);
        Assert.Equal("", outcome);

        IEnumerator Steps()
        {
            yield return ConfigApi.GetConfig(LoadedConfig.SetLoadedConfig, _ => outcome = "no config");
            yield return AssetLoader.Instance.InitializeAssetBundle(() => outcome = "", error => outcome = "failed " + error);
        }
    }

    static Sprite? Load(ApiClient client)
    {
        // The end has a flag of its own, because a null sprite is a valid outcome.
        var (ended, sprite) = (false, (Sprite?)null);
        ZephanCoroutine.Process(ItemAssetLoader.Instance.LoadItemSSprite(drink, found => (ended, sprite) = (true, found)));
        client.Until(() => ended, speed: 20);
        return sprite;
    }
}
