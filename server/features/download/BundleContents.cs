using Duzoru.Data.Mst;
using Engine;

namespace Server.Download;

/// Something in a bundle, under the name that clients ask for.
sealed record Piece(string Bundle, string Asset, PictureRecipe Picture)
{
    public Piece(string bundle, string asset, string drawing, PictureFrame? frame = null)
        : this(bundle, asset, new PictureRecipe(drawing, frame)) { }

    /// The name is that of a template of the game instead.
    public bool IsTemplate { get; init; }
}

/// Says what lies in which bundle. Most of it follows from the rows: whoever names a bundle and a picture finds it there.
static class BundleContents
{
    const string White = "common/white", NoPicture = "0000";
    const int FavoriteMember = (int)Duzoru.Config.ConversationConfig.CharacterType.FavoriteMember;

    /// Figures, the halves of a costume, which are drawn for each skin, and speakers, who are drawn for each face.
    static readonly string[] ofOtherKinds = ["skeletonResourceName", "leftResourceName", "rightResourceName", "memberResourceName"];

    static readonly string[] faces =
        ["smile", "talk", "angry", "sad", "surprised", "puzzled", "scared", "smug", "shy", "laugh", "calm", "hurt", "cross"];
    static readonly string[] attributes = ["void", "fire", "water", "wind"];
    static readonly string[] moods =
        ["smile", "laugh", "angry", "sad", "surprised", "think", "scared", "smug", "shy", "star", "talk", "sleep", "wink"];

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

    static IEnumerable<Piece> Member(QiraMemberMstRecord row)
    {
        var (bundle, id) = ($"Common/{row.assetBundleName}", row.qiraMemberMstId);
        yield return new(bundle, $"QiraMemberS{row.resourceName}", $"member/face/{id}");
        yield return new(bundle, $"QiraMemberL{row.resourceName}", $"member/{id}");
        yield return new(bundle, $"QiraMemberL{row.resourceName}Mask", $"member/outline/{id}");
        var plate = new PictureRecipe($"member/plate/{id}", null, ("name", row.name!), ("roman", row.romanizationName!));
        yield return new(bundle, $"QiraMemberName{row.resourceName}", plate);
        yield return new(bundle, $"BbsIcon{row.resourceName}", $"member/face/{id}", new(120, 120));
        yield return new(bundle, $"AvatarHead{id:D3}", $"avatar/head/{id}");
        foreach (var (face, i) in faces.Select((face, i) => (face, i + 1)))
        {
            yield return new($"Common/qiramemberemotion{id:D3}", $"QiraMemberEmotion{id:D3}{i:D3}", $"member/{id}/{face}");
            yield return new($"Common/qiramemberemotion{id:D3}", $"QiraMemberEmotion{id:D3}{i:D3}Mask", White);
        }
    }

    /// A member in the clothes of a story: "story_yukata" is the costume "yukata". The favourite may be any of them.
    static IEnumerable<Piece> Speaker(QuestStoryMstRecord row, Master master) =>
        from member in master.Rows<QiraMemberMstRecord>()
        let id = member.qiraMemberMstId
        where !string.IsNullOrEmpty(row.memberResourceName) && (row.characterType == FavoriteMember || row.qiraMemberMstId == id)
        let bundle = $"Common/{row.memberAssetBundleName}_{id:D3}"
        let asset = $"{row.memberResourceName}{id:D3}{row.emotionType:D3}"
        let picture = $"member/{id}/{faces[row.emotionType - 1]}/{row.memberResourceName!.Split('_')[^1]}"
        from piece in new Piece[] { new(bundle, asset, picture), new(bundle, asset + "Mask", White) }
        select piece;

    static IEnumerable<Piece> Costume(CostumeMstRecord row)
    {
        var bundle = $"Common/{row.assetBundleName}";
        yield return new(bundle, $"CostumeIcon{row.resourceName}", NameOf(row.resourceName), new(256, 336));
        yield return new("Common/costumerewardicon001", $"CostumeRewardIcon{row.costumeMstId:D3}", NameOf(row.resourceName), new(256, 336));
        // "avatar_body_rowan_left_" and a skin: the picture avatar/body/rowan/2/left
        foreach (var side in new[] { row.leftResourceName!, row.rightResourceName! })
            for (var skin = 1; skin <= 4; skin++)
                yield return new(bundle, $"{side}{skin:D2}",
                    side.Split('_') is var words ? $"avatar/body/{words[2]}/{skin}/{words[3]}" : "");
    }

    static IEnumerable<Piece> Card(CardMstRecord row)
    {
        var picture = NameOf(row.img);
        var withoutFrame = row.qira > 0 ? $"card/simple/{picture["card/".Length..]}" : picture;
        yield return new($"Card/{row.asset}", $"CardS{row.img}", picture, new(240, 320));
        yield return new($"Card/cardl{row.id:D6}", $"CardL{row.img}", picture, new(750, 1024, 1000));
        yield return new($"Card/cardsimplel{row.id:D6}", $"CardSimpleL{row.img}", withoutFrame, new(750, 1024, 1000));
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
        var bundle = $"Common/{row.skeletonAssetBundleName}";
        var words = row.resourceName!.Split('_');
        yield return new(bundle, $"QuestEnemy{row.kind:D2}", char.ToUpperInvariant(words[1][0]) + words[1][1..]) { IsTemplate = true };
        yield return new(bundle, $"QuestEnemy{row.skeletonResourceName![^5..]}", $"enemy/{words[1]}-parts/{words[2]}");
    }

    /// Rows name effects in lists such as "AttackEvent@Rot@ShadowRoar", the template last.
    static IEnumerable<Piece> EnemyEffects(Master master) => master.Rows<QuestEnemyMstRecord>().Select(row => row.effectName)
        .Concat(master.Rows<QuestEnemySkillMstRecord>().SelectMany(row => new[] { row.actionEffectName, row.hitEffectName }))
        .SelectMany(cell => (cell ?? "").Split(',', StringSplitOptions.RemoveEmptyEntries)).Select(entry => entry.Split('@')[^1]).Distinct()
        .Select(effect => new Piece("Common/questenemyskilleffect", effect, effect) { IsTemplate = true });

    static IEnumerable<Piece> Banner(BannerMstRecord row) =>
    [
        new($"Common/{row.assetBundleName}", $"{row.resourceName}LImage", NameOf(row.resourceName)),
        new($"Common/{row.assetBundleName}", $"{row.resourceName}SImage", NameOf(row.resourceName), new(336, 84)),
    ];

    static IEnumerable<Piece> World(int group) =>
    [
        new($"Common/questworldmonitor{(group - 1) / 10 + 1:D3}", $"questworldmonitor{group:D3}", $"quest/monitor/{group}"),
        new($"Common/questworldbackground{group:D3}", $"QuestWorldBackground{group:D3}", $"quest/world/{group}"),
    ];

    /// What lists show of cards before they are opened, and of money.
    static IEnumerable<Piece> Rewards()
    {
        const string bundle = "Common/object001";
        var icon = new PictureFrame(192, 256);
        yield return new(bundle, "Gold", "common/gold", new(256, 256));
        yield return new(bundle, "Crystal", "common/crystal", new(256, 256));
        for (var rarity = 1; rarity <= 5; rarity++)
        {
            yield return new(bundle, $"MemberCard{rarity:D3}", $"card/sign/member/void/{rarity}", icon);
            var materials = new[] { ("PowerUp", "power"), ("SkillPowerUp", "skill"), ("LimitBreak", "limit"), ("Sell", "sell") };
            foreach (var (kind, use) in materials)
                yield return new(bundle, $"{kind}Card{rarity:D3}", $"material/{use}/{rarity}", icon);
            for (var attribute = 0; attribute < attributes.Length; attribute++)
                yield return new(bundle, $"FavoriteCard{attribute:D2}{rarity:D2}",
                    $"card/sign/favorite/{attributes[attribute]}/{rarity}", icon);
        }
    }

    static IEnumerable<Piece> Fixed()
    {
        yield return new("Common/questworldmonitorcommon", "QuestWorldMonitorCommon001", "quest/monitor/more");
        yield return new("Common/worldintroductionanimation", "WorldIntroductionAnimationContainer", "WorldIntroduction")
        { IsTemplate = true };
        yield return new("Common/appbackground", "DefaultDaytime", "home/hall/day");
        yield return new("Common/appbackground", "Festival", "home/hall/festival");
        yield return new($"Common/{Home.DailyPacks.FrameBundle}", Home.DailyPacks.Frame, NameOf(Home.DailyPacks.Frame));
        yield return new($"Common/{Home.DailyPacks.PosterBundle}", Home.DailyPacks.Poster, NameOf(Home.DailyPacks.Poster));
        yield return new("Common/appbackground", "DefaultNight", "home/hall/night");
        yield return new("Common/appbackground", "TutorialWorld", "quest/world/1");
        foreach (var (i, tip) in new[] { "gauge", "attribute", "team", "hand", "supply" }.Index())
            yield return new("Common/questminitutorialtips", $"QuestTutorialInfo{i + 1:D3}Image", $"quest/tips/{tip}");
        for (var i = 1; i <= faces.Length; i++)
        {
            yield return new("Common/navicharacteremotion", $"NaviCharacter{i:D3}", $"story/navi/{moods[i - 1]}");
            yield return new("Common/navicharacteremotion", $"NaviCharacter{i:D3}Mask", White);
            yield return new("Common/navimemberemotion", $"NaviMember{i:D3}", $"member/19/{faces[i - 1]}");
            yield return new("Common/navimemberemotion", $"NaviMember{i:D3}Mask", White);
        }
    }

    /// A resource name is a picture's name with _ in place of /.
    static string NameOf(string? resourceName) => (resourceName ?? "").Replace('_', '/');
}
