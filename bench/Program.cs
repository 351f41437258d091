/*
 * Picks a measurement by the first word of the command line and runs it with the words that
 * follow. The table holds both the names and the help: Measure.Takes reads the needed words from
 * the usage text, and the same text is printed when nothing fits. The exit code is the
 * measurement's own, or 0 where it gives none.
 */
using System.Globalization;
using Bench;

// The first entry that takes the words is run, so names must differ. Words in brackets are
// optional and aren't checked here: "frame 100 64" lacks the third, so its entry falls back to 200
// frames. Changing a usage text changes what is accepted.
Measure[] all =
[
    new("screen FILE.steps [OPTIONS]", "any journey in a window, in yardsticks", words => ScreenBench.Run(words)),

    new("frame COUNT SIZE [FRAMES]", "moving sprites",
        words => { FrameBench.Run(Number(words[0]), Number(words[1]), words.Length > 2 ? Number(words[2]) : 200); }),
    new("beside PROGRAM", "the same, as parts of another program's frames", words => BesideBench.Run(words[0])),
    new("figures COUNT", "members that all move; 60 are the yardstick", words => { FiguresBench.Run(Number(words[0])); }),
    new("tree", "a thousand busy objects, without drawing", _ => TreeBench.Run()),
    new("copy", "reading and copying templates", _ => CopyBench.Run()),
    new("list", "10,000 rows, without drawing", _ => ListBench.Run()),
    new("rest", "a screen on which nothing changes", _ => RestBench.Run()),
    new("sound", "loading sheets, playing music", _ => SoundBench.Run()),

    new("start", "from the start to the title and home; memory there", _ => StartBench.Run()),
    new("hidden", "the game while its window is put away", _ => HiddenBench.Run()),
    new("tour [windowless]", "memory after three rounds of all scenes", words => TourBench.Run(inWindow: words is not ["windowless"])),
    new("shell", "scene changes and popups", _ => ShellBench.Run()),
    new("album", "pictures that come from the server", _ => AlbumBench.Run()),
    new("records", "5,000 cards to the wire and back", _ => Task.FromResult(RecordsBench.Run())),
    new("store", "5,000 cards to the disk and back", _ => Task.FromResult(StoreBench.Run())),
    new("masters", "master tables into the store", _ => MasterBench.Run()),
    new("town", "the server's rules and its save", _ => TownBench.Run()),

    Feature("board", () => ScreenBench.Run(["bench/steps/board.steps"])),
    Feature("cards", CardsBench.Run),
    Feature("chat", ChatBench.Run),
    Feature("debug", DebugBench.Run),
    new("decks", "", _ => DecksBench.Run()),
    Feature("growth", GrowthBench.Run),
    Feature("guild-battle", GuildBattleBench.Run),
    new("guild-events [server]", "", words => GuildEventsBench.Run(withScreens: words is not ["server"])),
    new("guild-referee", "", _ => GuildRefereeBench.Run()),
    Feature("guilds", GuildsBench.Run),
    Feature("home", HomeBench.Run),
    Feature("lottery", LotteryBench.Run),
    Feature("members", MembersBench.Run),
    new("missions", "", _ => MissionsBench.Run()),
    Feature("profiles", ProfilesBench.Run),
    new("quest-battle [ten]", "", words => words is ["ten"] ? QuestBattleBench.TenBattles() : QuestBattleBench.Run()),
    Feature("quest-menu", QuestMenuBench.Run),
    Feature("quest-results", () => ScreenBench.Run(["bench/steps/quest-results.steps"])),
    Feature("settings", SettingsBench.Run),
    Feature("shop", ShopBench.Run),

    new("pictures OUT.png [NAME|FOLDER ...] [@SCALE]", "lays drawings on a sheet", words => ContactSheet.Write(words[0], words[1..])),
    new("motions TEMPLATE OUT.png ZOOM [CLIP ...]", "lays a figure's motions on a sheet",
        words => MotionSheet.Write(words[0], words[1], Fraction(words[2]), words[3..])),
    new("tune SHEET CUE SECONDS OUT.wav", "writes a tune", words => SoundBench.Tune(words[0], words[1], Fraction(words[2]), words[3])),
];

// Must come before the measurement, so that it holds for all of it.
Engine.LargeMemory.ReturnAtOnce();
// Takes counts the name among the needed words, so "frame 100" has two of three and ends at the
// help below. With no words at all nothing fits either. The name is cut off before Run, so
// words[0] is the first word after it.
if (Array.Find(all, measure => measure.Takes(args)) is { } wanted) return await wanted.Run(args[1..]);
Console.WriteLine("From the repository's top: dotnet run -c Release --project bench -- NAME. Each figure is printed beside its goal.\n");
// Pads the usage to 46 characters so that the explanations line up; the trim takes the padding off
// where there is none.
foreach (var measure in all) Console.WriteLine($"{measure.Usage,-46}{measure.What}".TrimEnd());
// Asking for help by giving no words is a success; words that fit no entry answer 2.
return args.Length == 0 ? 0 : 2;

// For entries whose name says enough. Words after the name are ignored, and the exit code is
// passed on.
static Measure Feature(string name, Func<Task<int>> run) => new(name, "", _ => run());
// Reads numbers alike on every machine, whatever its language. This one refuses fractions, so
// "1.5" throws.
static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
static float Fraction(string text) => float.Parse(text, CultureInfo.InvariantCulture);
