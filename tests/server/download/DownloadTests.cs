/*
 * Drives the client's asset bundle, resource file and address token loading against a test server
 * whose Trouble makes chosen paths fail. The constructor writes the served files first, so a
 * client started afterwards finds them. Start, Load and Fetch each hand a coroutine to
 * ZephanCoroutine and then let client.Until run until a callback has set a local variable. A test
 * sets Trouble, checks the failure, puts an empty Trouble in its place and checks the recovery, or
 * opens a second client to see what outlives the first.
 */
using System.Collections;
using System.Security.Cryptography;
using Duzoru.AssetBundle.Item;
using Duzoru.Config;
using Duzoru.Model.Item;
using Duzoru.Net.Http.Config;
using Engine;
using LumoCommon.AssetBundles;
using LumoCommon.Manager;
using LumoCommon.Manager.ResourceFile;
using Server;
using Zephan;

namespace Tests;

/// <summary>The client's pictures and files, over lines that break.</summary>
[Collection("client")]
public class DownloadTests : Running
{
    /// <summary>
    /// Has to agree with the row the constructor writes to item.csv: the same id, resource name and
    /// bundle name.
    /// </summary>
    static readonly ItemMstModel drink = new(new() { itemMstId = 1, resourceName = "item_drink", assetBundleName = "items" });

    public DownloadTests()
    {
        Directory.CreateDirectory(Path.Combine(Content, "pictures", "item"));
        // The view box of 40 by 30 is the very size the picture test expects of the loaded sprite,
        // so the two change together.
        File.WriteAllText(Path.Combine(Content, "pictures", "item", "drink.svg"),
            """<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><rect width="40" height="30" fill="#ff0000"/></svg>""");
        Directory.CreateDirectory(Path.Combine(Content, "master"));
        Directory.CreateDirectory(Path.Combine(Content, "sounds"));
        File.WriteAllText(Path.Combine(Content, "master", "item.csv"), "itemMstId,resourceName,assetBundleName\n1,item_drink,items\n");
    }

    [Theory]
    [InlineData("")]
    [InlineData("/assetbundle/Android/Common/items=wrong")]
    [InlineData("/assetbundle/Android/Common/items=lost")]
    [InlineData("/assetbundle/Android/Common/items=silent")]
    [InlineData("/assetbundle/Android/Common/items=403")]
    // which the bundle of the items needs
    [InlineData("/assetbundle/Android/Common/drawings=403")]
    public void A_picture_comes_whole_or_is_told_missing_and_comes_once_the_line_is_mended(string trouble)
    {
        using var client = new ApiClient(Server);
        Start(client);
        Server.Trouble = Trouble.Parse(trouble);
        // A failed load must still call back, with null, or the waiting in Load would not end. The
        // empty case has no trouble and goes straight to the good load.
        if (trouble != "") Assert.Null(Load(client));
        Server.Trouble = new Trouble();
        // The same client asks again without a new start, so a failure must not be remembered as
        // the answer.
        Assert.Equal(new System.Numerics.Vector2(40, 30), Load(client)!.Size);
    }

    [Fact]
    public void Who_asks_meanwhile_waits_for_one_download_and_the_next_start_needs_none()
    {
        using (var client = new ApiClient(Server))
        {
            Start(client);
            // All three requests are begun before Until is called, so the later ones meet the
            // first still on its way. One distinct texture then shows that they share its result.
            var sprites = new List<Sprite?>();
            for (var i = 0; i < 3; i++)
                ZephanCoroutine.Process(AssetLoader.Instance.LoadSpriteFromAssetBundle("Common/items", "ItemSitem_drink", sprites.Add));
            client.Until(() => sprites.Count == 3);
            Assert.Single(sprites.Select(sprite => sprite!.Texture).Distinct());
            // Select is lazy, so the unloading happens inside the comparison below, while the
            // client is still open. Three loads allow three unloads, and the fourth finds nothing
            // left to release.
            var unloads = Enumerable.Range(0, 4).Select(_ => AssetBundleManager.UnloadAssetBundle("Common/items"));
            Assert.Equal([true, true, true, false], unloads);
        }
        using var later = new ApiClient(Server);
        Start(later);
        // Set only after Start, so the start itself is not disturbed. From here each bundle path
        // is refused, and a sprite can come only from what the first client left behind.
        Server.Trouble = Trouble.Parse("/assetbundle/*=403");
        Assert.NotNull(Load(later));
    }

    [Theory]
    [InlineData("wrong")]
    [InlineData("lost")]
    [InlineData("cut")]
    public void A_file_is_replaced_only_by_what_its_hash_promises(string trouble)
    {
        File.WriteAllText(Path.Combine(Content, "sounds", "sounds.txt"), "category 0 music");
        using var client = new ApiClient(Server);
        // Taken from the same text as the served file, so an undisturbed download matches and a
        // spoilt one does not.
        var hash = Convert.ToHexString(MD5.HashData("category 0 music"u8));
        var model = new ResourceFileMstModel(new() { resourceName = SoundFiles.Settings, androidHash = hash, type = 1 });
        var file = ResourceFileManager.Instance.GetLocalPath(SoundFiles.Settings);
        // An older file lies there beforehand, which shows whether a failed download touches it.
        Engine.WholeFile.Write(file, "old"u8);

        Server.Trouble = Trouble.Parse($"/resource-files/*={trouble}");
        Assert.Single(Fetch(client, model));
        Assert.Equal("old", File.ReadAllText(file));
        Server.Trouble = new Trouble();
        Assert.Empty(Fetch(client, model));
        Assert.Equal("category 0 music", File.ReadAllText(file));
        Assert.False(ResourceFileManager.Instance.IsRequireDownload(model));
        // The line is mended by now, so the one error is owed to this model and not to Trouble.
        Assert.Single(Fetch(client, new(new() { resourceName = "../../elsewhere", androidHash = "00" })));
    }

    static IReadOnlyList<string> Fetch(ApiClient client, ResourceFileMstModel model)
    {
        // Null means still running; an empty list means that the load ended without errors.
        IReadOnlyList<string>? errors = null;
        ZephanCoroutine.Process(ResourceFileManager.Instance.Load([model], null, told => errors = told));
        client.Until(() => errors != null);
        return errors!;
    }

    [Fact]
    public void One_pass_serves_all_who_ask_at_once_and_the_next_start()
    {
        List<string> built = [];
        using (var client = new ApiClient(Server))
        {
            CdnManager.Instance.BuildShortTimeTokenUrl("http://a/b", built.Add);
            CdnManager.Instance.BuildShortTimeTokenUrl("http://a/b", built.Add);
            client.Until(() => built.Count == 2);
        }
        using var later = new ApiClient(Server);
        Server.Trouble = Trouble.Parse("/api/akamai/create_token=30000");
        CdnManager.Instance.BuildShortTimeTokenUrl("http://a/b", built.Add);
        // Nothing waits between the request and this count, so the kept pass must be handed over
        // within the call itself.
        Assert.Equal(3, built.Count);
        Assert.StartsWith("http://a/b?name=st=", Assert.Single(built.Distinct()), StringComparison.Ordinal);
    }

    static void Start(ApiClient client)
    {
        // Null while the steps run, empty after success, otherwise the reason, which the failed
        // assertion then prints.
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
        // The end needs a flag of its own, because a null sprite is also a valid answer.
        var (ended, sprite) = (false, (Sprite?)null);
        ZephanCoroutine.Process(ItemAssetLoader.Instance.LoadItemSSprite(drink, found => (ended, sprite) = (true, found)));
        client.Until(() => ended, speed: 20);
        return sprite;
    }
}
