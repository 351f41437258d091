using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Text.RegularExpressions;
using Duzoru.Data.User;
using LumoCommon.Util;
using Server;
using Server.Masters;

namespace Tests;

/// Holds what the client can call against what the server answers, so that no player is the first to try a path.
public sealed partial class ClientPathsTests
{
    [Fact]
    public void Every_path_that_the_client_can_call_has_its_rule()
    {
        var paths = WholePaths().Concat(PathsMadeOfParts()).Concat(RelayPaths()).Distinct().ToList();
        // the relay lets a member go by itself; only a room that cares has a rule for it
        paths.Remove("/json/lumo/leave_room");
        Assert.Contains("/api/login", paths);
        Assert.Contains("/api/bbs/new_thread", paths);
        Assert.Contains("/json/gvg/attack_siege", paths);
        Assert.Contains("/json/quest_battle/user_retire", paths);
        // by its own name: the rule for a whole folder would also take a table that it doesn't have
        Assert.Empty(paths.Where(static path => !CallBook.All.ContainsKey(path) && !MasterTables.ByPath.ContainsKey(path)).ToList());
    }

    /// Read from the compiled client, where constants are joined and those that no code uses are gone.
    static unsafe List<string> WholePaths()
    {
        Assert.True(typeof(UserDataRecord).Assembly.TryGetRawMetadata(out var start, out var length));
        var metadata = new MetadataReader(start, length);
        var paths = new List<string>();
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = metadata.GetNextHandle(text))
            if (WholePath().Match(metadata.GetUserString(text)) is { Success: true } found) paths.Add(found.Groups[1].Value);
        return paths;
    }

    /// Some api classes name their folder once, and each call by its last word.
    static IEnumerable<string> PathsMadeOfParts() =>
        from file in Directory.EnumerateFiles(Path.Combine(Running.Repository, "game"), "*.cs", SearchOption.AllDirectories)
        let code = File.ReadAllText(file)
        let folder = FolderBeforeCall().Match(code)
        where folder.Success
        from call in CallName().Matches(code)
        select folder.Groups[1].Value + call.Groups[1].Value;

    /// The battles name their calls by members of an enumeration, of which their rooms send only some.
    static IEnumerable<string> RelayPaths() =>
        SentBy("guildbattle/wire/GvgBattleReflectorRoom.cs", "/json/gvg/")
            .Concat(SentBy("quest/battle/wire/QuestBattleReflectorRoom.cs", "/json/quest_battle/"));

    static IEnumerable<string> SentBy(string room, string folder) =>
        SentMember().Matches(File.ReadAllText(Path.Combine(Running.Repository, "game", "features", room)))
            .Select(sent => folder + StringUtil.ToSnake(sent.Groups[1].Value));

    [GeneratedRegex(@"Send\(Url\.(\w+)")]
    private static partial Regex SentMember();

    [GeneratedRegex(@"^(/(?:api|json)/[a-z_/]*[a-z])(?:$|\?)")]
    private static partial Regex WholePath();

    [GeneratedRegex("""(/api/[a-z_]+/)(?:" \+ call|\{call\})""")]
    private static partial Regex FolderBeforeCall();

    [GeneratedRegex("""\("([a-z]+(?:_[a-z]+)+)",""")]
    private static partial Regex CallName();
}
