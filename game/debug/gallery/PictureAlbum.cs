/*
 * Composes the chapters of the picture gallery from master data and fixed names. Asset loaders
 * differ in their arguments and results, so two helpers bring them to one shape: a function that
 * takes a callback and returns a coroutine. No picture is asked for while the album is composed;
 * that begins when the gallery calls such a function and runs its coroutine. The master data has
 * to be there before.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle.Background;
using Duzoru.AssetBundle.Banner;
using Duzoru.AssetBundle.Card;
using Duzoru.AssetBundle.Costume;
using Duzoru.AssetBundle.Emotion;
using Duzoru.AssetBundle.Enemy;
using Duzoru.AssetBundle.Item;
using Duzoru.AssetBundle.Job;
using Duzoru.AssetBundle.Object;
using Duzoru.AssetBundle.QiraMember;
using Duzoru.AssetBundle.Quest;
using Duzoru.AssetBundle.Tips;
using Duzoru.AssetBundle.Tutorial;
using Duzoru.Data.Mst;
using Duzoru.Model.Card;
using Duzoru.Model.Costume;
using Duzoru.Model.Item;
using Duzoru.Model.Job;
using Duzoru.Model.QiraMember;
using Duzoru.Model.Tips;
using Duzoru.Util;
using Engine;
using LumoCommon.Core.Local;
using Load = System.Func<System.Action<Duzoru.Util.MixImageHolder?>, System.Collections.IEnumerator>;

namespace Duzoru.Controller.Common;

/// <summary>What the picture gallery shows: a title, the room for each picture, and how each is loaded.</summary>
static class PictureAlbum
{
    const int ConversationMember = 19, Emotions = 13;
    const string Pages = "award battle costume deck evolution guild limit love merge profile quiz rest ring sell together";

    static readonly string[] rewards =
    [
        "Gold", "Crystal", "MemberCard003", "FavoriteCard0104", "PowerUpCard001", "SkillPowerUpCard002", "LimitBreakCard004", "SellCard005",
    ];

    public sealed record Chapter(string Title, Vector2 Cell, IEnumerable<Load> Pictures);

    /// <summary>
    /// The spreads run all four methods to their end before this returns, so the repositories are
    /// read here. The pictures within a chapter are still lazy and are listed when the gallery
    /// walks them.
    /// </summary>
    public static IEnumerable<Chapter> All() => [.. People(), .. Things(), .. Places(), .. Reading()];

    static IEnumerable<Chapter> People()
    {
        var members = QiraMemberMstModelRepository.Instance.GetAll();
        var loader = QiraMemberAssetLoader.Instance;
        var faces = EmotionAssetLoader.Instance;
        yield return new("メンバー", new(96, 96), Sprites(members, loader.LoadQiraMemberSSprite));
        // Keeps members whose id ends in 3 or 9, such as 13 and 19.
        yield return new("立ち絵", new(205, 273), Mixed(members.Where(member => member.QiraMemberMstId % 10 is 3 or 9), Portrait));
        yield return new("名札", new(204, 54), Sprites(members, loader.LoadQiraMemberNameSprite));
        yield return new("表情", new(118, 158),
            Mixed(Numbers(Emotions), (emotion, done) => faces.LoadQiraMemberEmotionSprite(ConversationMember, emotion, done)));
        yield return new("ピコさん", new(118, 158), Mixed(Numbers(Emotions), faces.LoadNaviCharacterEmotionSprite));

        // Fits a loader that wants names to one that gets a member: the resource name needs its
        // prefix, and the bundle name goes as it is.
        IEnumerator Portrait(QiraMemberMstModel member, Action<MixImageHolder> done) => loader.CoroutineLoadQiraMemberLImage(
            member.AssetBundleName, QiraMemberAssetLoader.QiraMemberLImagePrefix + member.ResourceName, default, done);
    }

    static IEnumerable<Chapter> Things()
    {
        var cards = CardMstModelRepository.Instance.GetAll();
        var loader = CardAssetLoader.Instance;
        // The first two of rarity 5 in the repository's order, or fewer if there aren't as many.
        // The query runs again for each use and finds the same cards.
        var rarest = cards.Where(card => card.Rarity == 5).Take(2);
        // Every seventh card stands for the rest: indexes 0, 7, 14 and so on, so 100 cards give 15
        // pictures.
        yield return new("カード", new(118, 158),
            Sprites(cards.Where((_, i) => i % 7 == 0), (card, done) => loader.LoadCardSSprite(card, done)));
        // The same cards twice, first all in the full form, then all in the simple one.
        yield return new("大きなカード", new(314, 419), Mixed(rarest, (card, done) => loader.LoadCardLSprite(card, done))
            .Concat(Mixed(rarest, (card, done) => loader.LoadCardSimpleLSprite(card, done))));
        yield return new("衣装", new(150, 197),
            Sprites(CostumeMstModelRepository.Instance.GetAll(), CostumeAssetLoader.Instance.LoadCostumeIconSprite));
        yield return new("アイテム", new(96, 96), Sprites(ItemMstModelRepository.Instance.GetAll(), ItemAssetLoader.Instance.LoadItemSSprite));
        yield return new("リング", new(96, 96), Sprites(JobMstModelRepository.Instance.GetAll(), JobAssetLoader.Instance.LoadJobSprite));
        yield return new("ごほうび", new(96, 128), Sprites(rewards, ObjectAssetLoader.Instance.LoadObjectSprite));
    }

    static IEnumerable<Chapter> Places()
    {
        // Several rows may name the same picture. Only the first of them is kept, so it's loaded
        // and counted once.
        var areas = Rows<QuestAreaMstRecord>().DistinctBy(area => area.bgResourceName);
        var enemies = Rows<QuestEnemyMstRecord>().DistinctBy(enemy => enemy.iconResourceName);
        yield return new("背景", new(205, 444),
            Sprites(["DefaultDaytime", "DefaultNight", "TutorialWorld"], AppBackgroundAssetLoader.Instance.LoadAppBackground));
        yield return new("クエストの地図", new(205, 145), Sprites(Numbers(6), QuestMenuPartsAssetLoader.Instance.LoadQuestWorldMonitor));
        // This loader brings a texture, which is wrapped in a sprite. A missing one stays null, so
        // that the gallery can count it as missing.
        yield return new("バトルの舞台", new(205, 205), Sprites(areas, (area, done) => QuestBackgroundAssetLoader.Instance
            .LoadQuestBackgroundTextureByAreaMst(area, texture => done(texture == null ? null : new Sprite(texture)))));
        yield return new("シャドウ", new(118, 118), Sprites(enemies, (enemy, done) =>
            EnemyIconAssetLoader.Instance.LoadEnemyIconSpriteByResourceName(enemy.assetBundleName, enemy.iconResourceName, done)));
    }

    static IEnumerable<Chapter> Reading()
    {
        var banners = Rows<BannerMstRecord>().DistinctBy(banner => banner.resourceName);
        var tips = TipsMstModelRepository.Instance.GetAll().DistinctBy(tip => tip.ResourceName);
        // These records come from no table. They carry just the two names that are set here, for
        // example common_page_award for the first.
        var pages = Pages.Split(' ')
            .Select(name => new MiniTutorialTipsMstRecord { assetBundleName = "minitutorial", resourceName = $"common_page_{name}" });
        yield return new("お知らせ", new(314, 79), Sprites(banners, BannerAssetLoader.Instance.LoadBannerLSprite));
        yield return new("ヒント", new(96, 96), Sprites(tips, TipsAssetLoader.Instance.LoadTipsSprite));
        yield return new("遊び方", new(205, 179), Sprites(pages, MiniTutorialAssetLoader.Instance.LoadTipsSprite));
    }

    /// <summary>
    /// Range takes a count, which equals the last number because it begins at 1: Numbers(6) gives 1
    /// to 6.
    /// </summary>
    static IEnumerable<int> Numbers(int last) => Enumerable.Range(1, last);
    static List<T> Rows<T>() where T : RecordBase => Rdb.Instance.GetDataSync<T>();

    /// <summary>
    /// Each thing is bound to its own function, and load is called only when that function gets its
    /// callback.
    /// </summary>
    static IEnumerable<Load> Mixed<T>(IEnumerable<T> things, Func<T, Action<MixImageHolder>, IEnumerator> load) =>
        things.Select<T, Load>(thing => done => load(thing, done));

    /// <summary>
    /// A sprite that is null arrives as a holder around null, not as a null holder, so the receiver
    /// has to check both.
    /// </summary>
    static IEnumerable<Load> Sprites<T>(IEnumerable<T> things, Func<T, Action<Sprite?>, IEnumerator> load) =>
        Mixed(things, (thing, done) => load(thing, sprite => done(new MixImageHolder(sprite))));
}
