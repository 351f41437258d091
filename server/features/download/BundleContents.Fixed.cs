/*
 * Lists pieces whose bundles and asset names are set in code instead of being read from rows.
 * Rewards yields the icons of money and unopened cards, Fixed the backgrounds, tips and faces of
 * the guides. Both are iterators, so pieces come into being only as a caller walks through them.
 * Names are built from counters, and the order of the arrays here decides which picture each name
 * gets.
 */
using Engine;

namespace Server.Download;

// What no row names: clients know these by heart.
static partial class BundleContents
{
    /// <summary>
    /// The position is the number in the asset name, so the order must stay: fire is 1, and with
    /// rarity 3 it gives FavoriteCard0103 from card/sign/favorite/fire/3.
    /// </summary>
    static readonly string[] attributes = ["void", "fire", "water", "wind"];
    /// <summary>
    /// Paired by position with faces, whose length drives the loop in Fixed, so there must be at
    /// least as many moods as faces.
    /// </summary>
    static readonly string[] moods =
        ["smile", "laugh", "angry", "sad", "surprised", "think", "scared", "smug", "shy", "star", "talk", "sleep", "wink"];

    /// What lists show of cards before they are opened, and of money.
    static IEnumerable<Piece> Rewards()
    {
        const string bundle = "Common/object001";
        var icon = new PictureFrame(192, 256);
        yield return new(bundle, "Gold", "common/gold", new(256, 256));
        yield return new(bundle, "Crystal", "common/crystal", new(256, 256));
        // Each rarity yields nine pieces: one member card, four materials and four favorites. With
        // gold and crystal that makes 47 in all.
        for (var rarity = 1; rarity <= 5; rarity++)
        {
            yield return new(bundle, $"MemberCard{rarity:D3}", $"card/sign/member/void/{rarity}", icon);
            var materials = new[] { ("PowerUp", "power"), ("SkillPowerUp", "skill"), ("LimitBreak", "limit"), ("Sell", "sell") };
            // The asset name and the picture's path use different words: SkillPowerUpCard002 comes
            // from material/skill/2.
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
        // Index counts from 0 and the names from 1, so gauge becomes QuestTutorialInfo001Image.
        foreach (var (i, tip) in new[] { "gauge", "attribute", "team", "hand", "supply" }.Index())
            yield return new("Common/questminitutorialtips", $"QuestTutorialInfo{i + 1:D3}Image", $"quest/tips/{tip}");
        // Each number yields four pieces, a picture and a white mask for both guides. The names
        // count from 1, the arrays from 0.
        for (var i = 1; i <= faces.Length; i++)
        {
            yield return new("Common/navicharacteremotion", $"NaviCharacter{i:D3}", $"story/navi/{moods[i - 1]}");
            yield return new("Common/navicharacteremotion", $"NaviCharacter{i:D3}Mask", White);
            yield return new("Common/navimemberemotion", $"NaviMember{i:D3}", $"member/19/{faces[i - 1]}");
            yield return new("Common/navimemberemotion", $"NaviMember{i:D3}Mask", White);
        }
    }
}
