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

    public static IEnumerable<(string Title, Vector2 Cell, IEnumerable<Load> Pictures)> All()
    {
        var members = QiraMemberMstModelRepository.Instance.GetAll();
        yield return ("メンバー", new(96, 96), members.Select(member => Sprite(done => QiraMemberAssetLoader.Instance.LoadQiraMemberSSprite(member, done))));
        yield return ("立ち絵", new(205, 273), members.Where(member => member.QiraMemberMstId % 10 is 3 or 9).Select(member => Mixed(done =>
            QiraMemberAssetLoader.Instance.CoroutineLoadQiraMemberLImage(member.AssetBundleName, QiraMemberAssetLoader.QiraMemberLImagePrefix + member.ResourceName, MixImageHolder.ImageMode.Image, done))));
        yield return ("名札", new(204, 54), members.Select(member => Sprite(done => QiraMemberAssetLoader.Instance.LoadQiraMemberNameSprite(member, done))));
        yield return ("表情", new(118, 158), Numbers(Emotions).Select(emotion => Mixed(done => EmotionAssetLoader.Instance.LoadQiraMemberEmotionSprite(ConversationMember, emotion, done))));
        yield return ("ピコさん", new(118, 158), Numbers(Emotions).Select(emotion => Mixed(done => EmotionAssetLoader.Instance.LoadNaviCharacterEmotionSprite(emotion, done))));

        var cards = CardMstModelRepository.Instance.GetAll();
        yield return ("カード", new(118, 158), cards.Where((_, i) => i % 7 == 0).Select(card => Sprite(done => CardAssetLoader.Instance.LoadCardSSprite(card, done))));
        yield return ("大きなカード", new(314, 419), cards.Where(card => card.Rarity == 5).Take(2)
            .SelectMany(card => new[] { Mixed(done => CardAssetLoader.Instance.LoadCardLSprite(card, done)), Mixed(done => CardAssetLoader.Instance.LoadCardSimpleLSprite(card, done)) }));
        yield return ("衣装", new(150, 197), CostumeMstModelRepository.Instance.GetAll().Select(costume => Sprite(done => CostumeAssetLoader.Instance.LoadCostumeIconSprite(costume, done))));
        yield return ("アイテム", new(96, 96), ItemMstModelRepository.Instance.GetAll().Select(item => Sprite(done => ItemAssetLoader.Instance.LoadItemSSprite(item, done))));
        yield return ("リング", new(96, 96), JobMstModelRepository.Instance.GetAll().Select(job => Sprite(done => JobAssetLoader.Instance.LoadJobSprite(job, done))));
        yield return ("ごほうび", new(96, 128), Rewards().Select(reward => Sprite(done => ObjectAssetLoader.Instance.LoadObjectSprite(reward, done))));

        yield return ("背景", new(205, 444), new[] { "DefaultDaytime", "DefaultNight", "TutorialWorld" }
            .Select(name => Sprite(done => AppBackgroundAssetLoader.Instance.LoadAppBackground(name, done))));
        yield return ("クエストの地図", new(205, 145), Numbers(6).Select(group => Sprite(done => QuestMenuPartsAssetLoader.Instance.LoadQuestWorldMonitor(group, done))));
        yield return ("バトルの舞台", new(205, 205), Rows<QuestAreaMstRecord>().DistinctBy(area => area.bgResourceName)
            .Select(area => Texture(done => QuestBackgroundAssetLoader.Instance.LoadQuestBackgroundTextureByAreaMst(area, done))));
        yield return ("シャドウ", new(118, 118), Rows<QuestEnemyMstRecord>().DistinctBy(enemy => enemy.iconResourceName)
            .Select(enemy => Sprite(done => EnemyIconAssetLoader.Instance.LoadEnemyIconSpriteByResourceName(enemy.assetBundleName, enemy.iconResourceName, done))));

        yield return ("おしらせ", new(314, 79), Rows<BannerMstRecord>().DistinctBy(banner => banner.resourceName).Select(banner => Sprite(done => BannerAssetLoader.Instance.LoadBannerLSprite(banner, done))));
        yield return ("ヒント", new(96, 96), TipsMstModelRepository.Instance.GetAll().DistinctBy(tip => tip.ResourceName).Select(tip => Sprite(done => TipsAssetLoader.Instance.LoadTipsSprite(tip, done))));
        yield return ("あそびかた", new(205, 179), "award battle costume deck evolution guild limit love merge profile quiz rest ring sell together".Split(' ')
            .Select(name => new MiniTutorialTipsMstRecord { assetBundleName = "minitutorial", resourceName = $"common_page_{name}" })
            .Select(page => Sprite(done => MiniTutorialAssetLoader.Instance.LoadTipsSprite(page, done))));
    }

    static IEnumerable<string> Rewards() => ["Gold", "Crystal", "MemberCard003", "FavoriteCard0104", "PowerUpCard001", "SkillPowerUpCard002", "LimitBreakCard004", "SellCard005"];

    static IEnumerable<int> Numbers(int last) => Enumerable.Range(1, last);
    static List<T> Rows<T>() where T : RecordBase => Rdb.Instance.GetDataSync<T>();

    static Load Mixed(Func<Action<MixImageHolder>, IEnumerator> load) => done => load(done);
    static Load Sprite(Func<Action<Sprite?>, IEnumerator> load) => done => load(sprite => done(new MixImageHolder(sprite)));
    static Load Texture(Func<Action<Texture?>, IEnumerator> load) => done => load(texture => done(texture == null ? null : new MixImageHolder(new Sprite(texture))));
}
