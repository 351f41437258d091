/*
 * Lists every piece that the bundles hold, as a bundle, an asset name and the recipe of its
 * picture. All joins what NamedByRows finds by reflection, in any record type with a bundle name
 * and a resource name, with pieces whose names need rules of their own. Bundles then groups the
 * result by bundle and keeps the first piece of each asset name, so the order within All decides
 * between duplicates. NameOf links both ways of naming, by turning a resource name into a
 * picture's path.
 */
using Duzoru.Data.Mst;

namespace Server.Download;

/// Says what lies in which bundle. Most of it follows from the rows: whoever names a bundle and a picture finds it there.
static partial class BundleContents
{
    /// <summary>
    /// White serves as the mask of faces, which leaves nothing of them cut away by shape. A
    /// resource name of "0000" makes NamedByRows skip the row.
    /// </summary>
    const string White = "common/white", NoPicture = "0000";
    const int FavoriteMember = (int)Duzoru.Config.ConversationConfig.CharacterType.FavoriteMember;

    /// Figures, the halves of a costume, which are drawn for each skin, and speakers, who are drawn for each face.
    static readonly string[] ofOtherKinds = ["skeletonResourceName", "leftResourceName", "rightResourceName", "memberResourceName"];

    /// <summary>
    /// The order is part of the names: a face's position plus one is its number in Member and the
    /// emotionType in Speaker. Insert only at the end, or all later faces change their numbers. An
    /// emotionType outside 1 to 13 throws in Speaker.
    /// </summary>
    static readonly string[] faces =
        ["smile", "talk", "angry", "sad", "surprised", "puzzled", "scared", "smug", "shy", "laugh", "calm", "hurt", "cross"];

    /// <summary>
    /// NamedByRows comes first, so where a later source gives the same asset in the same bundle,
    /// the piece from the rows wins. Repeats that come from several rows needn't be removed here,
    /// since Bundles drops them.
    /// </summary>
    public static IEnumerable<Piece> All(Master master) =>
    [
        .. NamedByRows(master),
        .. master.Rows<Login.CoinProductMstRecord>().Select(Thumbnail).Distinct(),
        .. master.Rows<QiraMemberMstRecord>().SelectMany(Member),
        .. master.Rows<CostumeMstRecord>().SelectMany(Costume),
        .. master.Rows<CardMstRecord>().SelectMany(Card),
        .. master.Rows<ItemMstRecord>().SelectMany(Item),
        .. master.Rows<QuestEnemyMstRecord>().SelectMany(Enemy),
        .. EnemyEffects(master),
        .. master.Rows<BannerMstRecord>().SelectMany(Banner),
        .. master.Rows<MiniTutorialTipsMstRecord>()
            .Select(row => new Piece($"Common/{row.assetBundleName}", $"MiniTutorialTips{row.resourceName}", NameOf(row.resourceName))),
        .. master.Rows<QuestMapMstRecord>().Select(row => row.mapGroup).Distinct().SelectMany(World),
        .. master.Rows<QuestStoryMstRecord>().SelectMany(row => Speaker(row, master)).DistinctBy(piece => (piece.Bundle, piece.Asset)),
        .. Lottery.LotteryPieces.All(master),
        .. master.Rows<GuildBattle.GvgEventPageMstRecord>().Select(page => page.Picture).OfType<string>()
            .Where(name => name != "").Distinct().Select(name => new Piece("Common/gvgeventhowto", name, NameOf(name))),
        .. GuildBattle.EventPieces.All(master),
        .. GuildBattle.ArenaPieces.All,
        .. Rewards(),
        .. Fixed(),
    ];

    /// <summary>
    /// The cell holds a bundle and an asset with a colon between: "shop001:coin_pack" gives the
    /// asset coin_pack in Common/shop001, drawn by coin/pack. Without a colon there is no second
    /// name and this throws.
    /// </summary>
    static Piece Thumbnail(Login.CoinProductMstRecord pack)
    {
        var names = pack.Thumbnail.Split(':');
        return new($"Common/{names[0]}", names[1], NameOf(names[1]));
    }

    /// "bgResourceName" belongs to "bgAssetBundleName" where there is one, else to the row's only bundle.
    static IEnumerable<Piece> NamedByRows(Master master) =>
        from type in typeof(CardMstRecord).Assembly.GetTypes()
        where type.Name.EndsWith("MstRecord", StringComparison.Ordinal)
        let members = Shape.Of(type).Members
        let bundles = members.Where(m => m.Name.EndsWith("ssetBundleName", StringComparison.Ordinal)).ToArray()
        where bundles.Length > 0
        from resource in members
        where resource.Name.EndsWith("esourceName", StringComparison.Ordinal) && !ofOtherKinds.Contains(resource.Name)
        let bundle = bundles.MaxBy(b => b.Name.Zip(resource.Name).TakeWhile(pair => pair.First == pair.Second).Count())
        from object row in master.Rows(type)
        where resource.Get(row) is string and not ("" or NoPicture) && bundle.Get(row) is string and not ""
        select new Piece($"Common/{bundle.Get(row)}", (string)resource.Get(row)!, NameOf((string)resource.Get(row)!));

    /// <summary>
    /// One card yields three pieces, or four with a figure. The small one lies in the bundle that
    /// the row names, the others each in a bundle named by the card's id.
    /// </summary>
    static IEnumerable<Piece> Card(CardMstRecord row)
    {
        var picture = NameOf(row.img);
        // The slice takes off "card/", so img has to start with "card_": card_12 becomes card/12
        // and then card/simple/12. Cards with qira at 0 use the same picture for both large forms.
        var withoutFrame = row.qira > 0 ? $"card/simple/{picture["card/".Length..]}" : picture;
        yield return new($"Card/{row.asset}", $"CardS{row.img}", picture, new(240, 320));
        yield return new($"Card/cardl{row.id:D6}", $"CardL{row.img}", picture, new(750, 1024, 1000));
        yield return new($"Card/cardsimplel{row.id:D6}", $"CardSimpleL{row.img}", withoutFrame, new(750, 1024, 1000));
        // Only cards of rarity 5 with evoLv above 0 have a figure, so its bundle doesn't exist for
        // others.
        if (row is { rare: 5, evoLv: > 0 })
            yield return new($"Card/cardfigure{row.id:D6}", $"CardFigure{row.img}", $"card/figure/{picture["card/".Length..]}",
                new(900, 1200));
    }

    static IEnumerable<Piece> Item(ItemMstRecord row) =>
    [
        new($"Common/{row.assetBundleName}", $"ItemS{row.resourceName}", NameOf(row.resourceName)),
        new($"Common/{row.assetBundleName}", $"ItemL{row.resourceName}", NameOf(row.resourceName), new(256, 256)),
    ];

    /// Their figures differ by kind, the pieces that they are made of by attribute too.
    static IEnumerable<Piece> Enemy(QuestEnemyMstRecord row)
    {
        // Both pieces go into the skeleton's bundle, though their names come from two different
        // columns.
        var bundle = $"Common/{row.skeletonAssetBundleName}";
        var words = row.resourceName!.Split('_');
        // The second word of the resource name, capitalised, names the template: enemy_slime_red
        // gives Slime. Enemies of one kind repeat this piece, and only the first in a bundle is
        // kept.
        yield return new(bundle, $"QuestEnemy{row.kind:D2}", char.ToUpperInvariant(words[1][0]) + words[1][1..]) { IsTemplate = true };
        // The asset takes the last five characters of the skeleton's name, which must have at
        // least that many. The third word chooses the parts: enemy/slime-parts/red.
        yield return new(bundle, $"QuestEnemy{row.skeletonResourceName![^5..]}", $"enemy/{words[1]}-parts/{words[2]}");
    }

    /// Rows name effects in lists such as "AttackEvent@Rot@ShadowRoar", the template last.
    static IEnumerable<Piece> EnemyEffects(Master master) => master.Rows<QuestEnemyMstRecord>().Select(row => row.effectName)
        .Concat(master.Rows<QuestEnemySkillMstRecord>().SelectMany(row => new[] { row.actionEffectName, row.hitEffectName }))
        .SelectMany(cell => (cell ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries)).Select(entry => entry.Split('@')[^1]).Distinct()
        .Select(effect => new Piece("Common/questenemyskilleffect", effect, effect) { IsTemplate = true });

    /// <summary>
    /// Both sizes come from the same drawing; only the small one is given a frame.
    /// </summary>
    static IEnumerable<Piece> Banner(BannerMstRecord row) =>
    [
        new($"Common/{row.assetBundleName}", $"{row.resourceName}LImage", NameOf(row.resourceName)),
        new($"Common/{row.assetBundleName}", $"{row.resourceName}SImage", NameOf(row.resourceName), new(336, 84)),
    ];

    /// <summary>
    /// Ten groups share a monitor bundle, while each has a background bundle of its own. Taking 1
    /// off before dividing keeps group 10 in questworldmonitor001 and starts 002 with group 11.
    /// </summary>
    static IEnumerable<Piece> World(int group) =>
    [
        new($"Common/questworldmonitor{(group - 1) / 10 + 1:D3}", $"questworldmonitor{group:D3}", $"quest/monitor/{group}"),
        new($"Common/questworldbackground{group:D3}", $"QuestWorldBackground{group:D3}", $"quest/world/{group}"),
    ];

    /// A resource name is a picture's name with _ in place of /.
    static string NameOf(string? resourceName) => (resourceName ?? "").Replace('_', '/');
}
