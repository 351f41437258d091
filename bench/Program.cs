using System.Globalization;

switch (args)
{
    case ["frame", var count, var size]: Bench.FrameBench.Run(Number(count), Number(size)); break;
    case ["figures", var count]: Bench.FiguresBench.Run(Number(count)); break;
    case ["frame", var count, var size, var frames]: Bench.FrameBench.Run(Number(count), Number(size), Number(frames)); break;
    case ["screen", _, ..]: return await Bench.ScreenBench.Run(args[1..]);
    case ["home"]: return await Bench.HomeBench.Run();
    case ["settings"]: return await Bench.SettingsBench.Run();
    case ["chat"]: return await Bench.ChatBench.Run();
    case ["profiles"]: return await Bench.ProfilesBench.Run();
    case ["tour", .. var how]: return await Bench.TourBench.Run(inWindow: how is not ["windowless"]);
    case ["tree"]: Bench.TreeBench.Run(); break;
    case ["rest"]: Bench.RestBench.Run(); break;
    case ["hidden"]: return await Bench.HiddenBench.Run();
    case ["beside", var peer]: Bench.BesideBench.Run(peer); break;
    case ["start"]: Bench.StartBench.Run(); break;
    case ["pictures", var output, .. var names]: Bench.ContactSheet.Write(output, names); break;
    case ["motions", var template, var output, var zoom, .. var clips]:
        Bench.MotionSheet.Write(template, output, float.Parse(zoom, CultureInfo.InvariantCulture), clips);
        break;
    case ["copy"]: Bench.CopyBench.Run(); break;
    case ["list"]: Bench.ListBench.Run(); break;
    case ["shell"]: Bench.ShellBench.Run(); break;
    case ["cards"]: return await Bench.CardsBench.Run();
    case ["records"]: return Bench.RecordsBench.Run();
    case ["store"]: return Bench.StoreBench.Run();
    case ["sound"]: Bench.SoundBench.Run(); break;
    case ["masters"]: return await Bench.MasterBench.Run();
    case ["town"]: await Bench.TownBench.Run(); break;
    case ["guild-battle"]: return await Bench.GuildBattleBench.Run();
    case ["debug"]: return await Bench.DebugBench.Run();
    case ["guild-referee"]: await Bench.GuildRefereeBench.Run(); break;
    case ["guild-events", .. var only]: return await Bench.GuildEventsBench.Run(withScreens: only is not ["server"]);
    case ["missions"]: await Bench.MissionsBench.Run(); break;
    case ["decks"]: await Bench.DecksBench.Run(); break;
    case ["quest-menu"]: return await Bench.QuestMenuBench.Run();
    case ["lottery"]: return await Bench.LotteryBench.Run();
    case ["board"]: return await Bench.ScreenBench.Run(["bench/board.steps"]);
    case ["quest-results"]: return await Bench.ScreenBench.Run(["bench/quest-results.steps"]);
    case ["quest-battle", "ten"]: return await Bench.QuestBattleBench.TenBattles();
    case ["quest-battle"]: return await Bench.QuestBattleBench.Run();
    case ["guilds"]: return await Bench.GuildsBench.Run();
    case ["album"]: await Bench.AlbumBench.Run(); break;
    case ["growth"]: return await Bench.GrowthBench.Run();
    case ["shop"]: return await Bench.ShopBench.Run();
    case ["members"]: return await Bench.MembersBench.Run();
    case ["tune", var sheet, var cue, var seconds, var output]:
        Bench.SoundBench.Tune(sheet, cue, double.Parse(seconds, CultureInfo.InvariantCulture), output);
        break;
    default:
        Console.WriteLine("""
            frame COUNT SIZE
            screen FILE.steps [OPTIONS]
            figures COUNT
            tour [windowless]
            tree
            copy
            list
            rest
            hidden
            beside PROGRAM
            start
            shell
            cards
            decks
            records
            store
            home
            settings
            chat
            profiles
            masters
            town
            guild-battle
            debug
            guild-referee
            guild-events [server]
            missions
            quest-menu
            lottery
            board
            quest-results
            quest-battle [ten]
            guilds
            album
            growth
            shop
            members
            pictures OUT.png [NAME|FOLDER ...] [@SCALE]
            motions TEMPLATE OUT.png ZOOM [CLIP ...]
            sound
            tune SHEET CUE SECONDS OUT.wav
            """);
        break;
}
return 0;

static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
