/*
 * Starts the same avatar load from two coroutines, the first owned by a scene object that is
 * destroyed before any frame runs, and checks that the second still receives its texture while the
 * first caller's callback stays silent.
 */
using Duzoru.AssetBundle.Avatar;
using Duzoru.Model.QiraMember;
using Engine;
using Zephan;

namespace Tests.Assets;

public sealed class AvatarLoadTests
{
    [Fact]
    public void Who_joins_a_load_has_the_texture_when_his_task_ends_even_if_the_first_caller_is_gone()
    {
        using var game = new GameWorld();
        Downloaded.Put("Common/member007", "AvatarHead007");
        var member = QiraMemberMstModelFactory.Instance.Create(
            new Duzoru.Data.Mst.QiraMemberMstRecord { qiraMemberMstId = 7, assetBundleName = "member007" })!;
        var (loader, first) = (AvatarAssetLoader.Instance, game.Scene.Add("First"));
        Texture? head = null, atEnd = null;
        var isFirstTold = false;

        ZephanCoroutine.Process(first, loader.LoadAvatarHeadTeaxture(member, _ => isFirstTold = true));
        // The end callback copies head at that very moment, so a texture handed over only after
        // the task had ended would leave atEnd null.
        ZephanCoroutine.Process(loader.LoadAvatarHeadTeaxture(member, texture => head = texture), () => atEnd = head);
        first.Destroy();
        game.Frames(10);

        Assert.NotNull(atEnd);
        Assert.False(isFirstTold);
    }
}
