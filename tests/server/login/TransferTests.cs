using System.Text.Json.Nodes;
using Duzoru.Net.Common;
using Duzoru.Net.Http.MyPage;
using HarkinGameLib;
using Server;
using Server.Login;
using Zephan.GameLib;

namespace Tests;

/// <summary>Players who move between data folders, each with a server of its own, by what the game's SDK asks of it.</summary>
[Collection("client")]
public sealed class TransferTests : IAsyncLifetime
{
    const string Password = "kodama2030";
    const int Moved = (int)GameLibCommonError.COMMON_MIGRATED_DEVICE;

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("kodama-transfer-");
    readonly List<LocalServer> servers = [];

    public async ValueTask InitializeAsync()
    {
        for (var place = 0; place < 3; place++) servers.Add(await Start(place));
    }

    public async ValueTask DisposeAsync()
    {
        foreach (var server in servers) await server.DisposeAsync();
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// There and back, swaps, rings, and back with one's own code: each player comes with all that she had when she was played last,
    /// whoever has taken her place since. Where she was, the game says that she has moved.
    /// </summary>
    [Fact]
    public async Task Whoever_has_a_code_is_found_again_whatever_her_folder_has_done_since()
    {
        var dice = Engine.Dice.Fixed("transfers", 0);
        var places = servers.Select((_, place) => (string?)Enter(place)).ToArray();
        var players = places.ToList();
        var codes = players.ToDictionary(player => player!, player => Offer(players.IndexOf(player)));
        var crystals = players.ToDictionary(player => player!, player => Earn(players.IndexOf(player)));
        for (var move = 0; move < 30; move++)
        {
            var (player, to) = (players[dice.Next(players.Count)]!, dice.Next(servers.Count));
            var from = Array.IndexOf(places, player);
            // a password serves once; nobody can choose a new one for a player whose place was taken
            if (from >= 0) codes[player] = Offer(from);
            if (from >= 0) crystals[player] = Earn(from);
            if (places[to] == null) BeginAnew(to);

            Assert.Equal((0, player), (Take(to, codes[player]), Enter(to)));
            Assert.Equal(crystals[player] + 1, crystals[player] = Earn(to));
            if (from >= 0) places[from] = null;
            places[to] = player;
            if (from >= 0 && from != to) Assert.Equal(Moved, Login(from));
            if (dice.Next(4) == 0) await Restart(to);
        }
    }

    /// <summary>The new device hears of the player by that answer, but not by that alone.</summary>
    [Theory]
    [InlineData("authorize")]
    [InlineData("verifyMigrationCode")]
    [InlineData("requestMigration")]
    [InlineData("requestMigration", true)]
    public void A_lost_answer_costs_no_more_than_another_try(string call, bool beginsAnew = false)
    {
        var player = Enter(0);
        var code = Offer(0);
        servers[1].Trouble = Trouble.Parse($"/gamelib/{call}=lost");
        var outcome = Login(1);
        if (outcome == 0) outcome = Take(1, code);
        Assert.Equal((int)GameLibCommonError.COMMON_NETWORK_ERROR, outcome);

        servers[1].Trouble = new();
        if (beginsAnew) BeginAnew(1);
        Assert.Equal(call == "requestMigration" && !beginsAnew, Enter(1) == player);
        Assert.Equal((0, player), (Take(1, code), Enter(1)));
        Assert.Equal(Moved, Login(0));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, (int)GameLibCommonError.COMMON_NOT_EXIST_USER)]
    public async Task A_code_outlives_its_folder_and_one_that_leads_nowhere_changes_nothing(bool hasCopy, int answer)
    {
        var (player, other) = (Enter(0), Enter(1));
        var code = Offer(0);
        await servers[0].DisposeAsync();
        Directory.Delete(servers[0].Options.Data, recursive: true);
        if (!hasCopy) File.Delete(Path.Combine(servers[0].Options.Transfers, $"{code}.db"));
        Assert.Equal((answer, hasCopy ? player : other), (Take(1, code), Enter(1)));
    }

    [Fact]
    public void Codes_that_come_back_from_a_backup_keep_nobody_out_who_has_moved_since()
    {
        var player = Enter(0);
        for (var to = 1; to < 3; to++)
        {
            var code = Offer(to - 1);
            var file = Path.Combine(servers[0].Options.Transfers, $"{code}.json");
            var backup = File.ReadAllBytes(file);
            Assert.Equal(0, Take(to, code));
            File.WriteAllBytes(file, backup);
            Assert.Equal((player, Moved), (Enter(to), Login(to - 1)));
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public async Task A_code_leads_to_the_folder_that_is_played_in_and_not_to_a_copy_that_was_opened_once(int played)
    {
        var player = Enter(0);
        var code = Offer(0);
        await CopyFolder(0, to: 2);
        Assert.Equal((player, servers[0].Options.Data), (Enter(2), Parcel.Find(servers[0].Options, code)!.Folder));
        Assert.Equal(player, Enter(played));
        var crystals = Earn(played);
        await Restart(played);
        Assert.Equal(player, Enter(2 - played));
        await Restart(2 - played);

        Assert.Equal((0, player), (Take(1, code), Enter(1)));
        // what the other one has, nobody else knows
        Assert.Equal((crystals + 1, Moved, 0), (Earn(1), Login(played), Login(2 - played)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_code_comes_back_from_a_backup_that_was_played_for_a_moment(bool isGone)
    {
        var player = Enter(0);
        var code = Offer(0);
        await CopyFolder(0, to: 2);
        Enter(2);
        Earn(2);
        await Restart(2);
        Assert.Equal((player, servers[2].Options.Data), (Enter(2), Parcel.Find(servers[0].Options, code)!.Folder));
        if (isGone) await TakeAway(2);
        Enter(0);
        Earn(0);
        var crystals = Earn(0);
        await Restart(0);
        Assert.Equal((0, player, crystals + 1, Moved), (Take(1, code), Enter(1), Earn(1), Login(0)));
    }

    /// <summary>
    /// The new folder's disk is away, so she is let into the old one again. From then on there are two of her, and each comes with her own
    /// password, whichever disk is there.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Whoever_was_let_in_again_keeps_what_she_has_played_in_either_folder(bool earns)
    {
        var player = Enter(0);
        var former = Offer(0);
        Assert.Equal((0, player), (Take(1, former), Enter(1)));
        var there = Earn(1);
        await TakeAway(1);
        Assert.Equal(player, Enter(0));
        if (earns) Earn(0);
        var code = Offer(0);
        await TakeAway(0);
        await BringBack(1);
        Assert.Equal(player, Enter(1));
        var later = Offer(1);

        await BringBack(0);
        Assert.Equal((player, player), (Enter(1), Enter(0)));
        var here = Earn(0);
        foreach (var (own, crystals) in new[] { (code, here), (later, there), (code, here + 1) })
            Assert.Equal((0, player, crystals + 1), (Take(1, own), Enter(1), Earn(1)));
    }

    [Fact]
    public async Task Saves_of_older_builds_are_judged_by_their_transfers_and_crystals()
    {
        var player = Enter(0);
        var code = Offer(0);
        Assert.Equal((0, player), (Take(1, code), Enter(1)));
        for (var place = 0; place < 2; place++) ForgetLogins(place);
        Assert.Equal((player, Moved), (Enter(1), Login(0)));
        ForgetLogins(1);
        await TakeAway(1);
        Assert.Equal((player, servers[1].Options.Data), (Enter(0), Parcel.Find(servers[0].Options, code)!.Folder));
        Earn(0);
        ForgetLogins(0);
        await BringBack(1);
        Assert.Equal((player, player), (Enter(1), Enter(0)));
    }

    [Fact]
    public async Task A_folder_that_is_reached_by_a_link_too_keeps_its_code()
    {
        var (player, code) = (Enter(0), Offer(0));
        await servers[0].DisposeAsync();
        await servers[2].DisposeAsync();
        Directory.Delete(servers[2].Options.Data, recursive: true);
        Directory.CreateSymbolicLink(servers[2].Options.Data, servers[0].Options.Data);
        servers[2] = await Start(2);
        Assert.Equal((player, code), (Enter(2), Offer(2)));
        var crystals = Earn(2);
        Assert.Equal((0, player, crystals + 1), (Take(1, code), Enter(1), Earn(1)));
    }

    /// <summary>Before the copy and its original part, the code may have followed to the copy.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public async Task A_password_that_was_chosen_in_a_copy_brings_what_was_played_there(bool hasFollowed, bool isAway)
    {
        var player = Enter(0);
        Offer(0);
        await CopyFolder(0, to: 2);
        Enter(2);
        if (hasFollowed) Earn(2);
        await Restart(2);
        var code = Offer(2);
        var crystals = Earn(2);
        Enter(0);
        for (var more = 0; more < 3; more++) Earn(0);
        await Restart(0);
        if (isAway) await TakeAway(2);
        Enter(0);
        await Restart(0);
        Assert.Equal((0, player, crystals + 1), (Take(1, code), Enter(1), Earn(1)));
        Assert.Equal(player, Enter(0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task Nobody_is_sent_to_a_folder_that_is_gone_or_knows_less_than_her_own(bool fails)
    {
        var player = Enter(0);
        await Restart(0);
        var backup = File.ReadAllBytes(SaveOf(0));
        Assert.Equal((0, player), (Take(1, Offer(0)), Enter(1)));
        Earn(1);
        var code = Offer(1);
        Assert.Equal((0, player), (Take(0, code), Enter(0)));
        await PutBack(0, backup);
        Assert.Equal(player, Enter(0));
        Earn(0);
        Assert.Equal((player, player), (Enter(1), Enter(0)));

        // what the folder that is gone had last still waits for whoever knows the password
        code = Offer(1);
        Assert.Equal((0, Moved), (Take(2, code), Login(1)));
        var crystals = Earn(2);
        await servers[2].DisposeAsync();
        File.Delete(SaveOf(2));
        // reading this fails as on a broken disk
        if (fails) File.CreateSymbolicLink(SaveOf(2), "/proc/self/mem");
        Assert.Equal(player, Enter(1));
        await Restart(1);
        Assert.Equal((0, player, crystals + 1), (Take(1, code), Enter(1), Earn(1)));
    }

    [Fact]
    public void Whose_place_is_taken_stays_among_the_copies_with_all_that_she_had()
    {
        Enter(0);
        var (code, other, crystals) = (Offer(0), Enter(1), Earn(1));
        Assert.Equal(0, Take(1, code));
        Assert.Contains(Directory.GetFiles(Path.Combine(servers[1].Options.Data, "copies")), file =>
        {
            using var copy = SaveFile.Open(file);
            return SdkAccounts.In(copy!).ByUuid.GetValueOrDefault(other)?.FreeGems == crystals;
        });
    }

    [Fact]
    public async Task A_code_serves_once_and_an_open_game_neither_plays_on_nor_calls_back_who_has_left_it()
    {
        var (player, other) = (Enter(0), Enter(2));
        using var open = await new Visitor(servers[0], player).Login();
        open.SessionId = servers[0].Sessions.Open(open.UserId, player).Id;
        var code = Offer(0);
        var former = Enter(1);
        Assert.Equal(200, (await open.Call(MyPageApi.GetMyPageInfoUrl)).Status);
        Assert.Equal((0, player), (Take(1, code), Enter(1)));
        Assert.Contains(Directory.GetFiles(Path.Combine(servers[1].Options.Data, "copies")), copy => Has(copy, former));
        Assert.Equal(40001, (await open.Call(MyPageApi.GetMyPageInfoUrl)).Code);
        Assert.Equal((int)GameLibPaymentError.MIGRATION_USER_LOCKED, Take(2, code));
        Assert.Equal((Moved, Moved), (At(0, ChoosePassword), At(0, Renew)));
        Assert.Equal((player, other), (Enter(1), Enter(2)));
    }

    [Fact]
    public void A_code_without_its_password_and_one_that_was_renewed_lead_nowhere()
    {
        var (player, other) = (Enter(0), Enter(1));
        var code = Offer(0);
        var unearned = new MigrationCodeVerifyResult(new() { ["migration_token"] = $"{code}-0" });
        Assert.Equal((int)GameLibPaymentError.MIGRATION_INCORRECT_TOKEN,
            At(1, client => Ask(client, (done, failed) => Payment.requestMigration(unearned, done, failed))));
        Assert.Equal((int)GameLibPaymentError.MIGRATION_INCORRECT_TOKEN, Take(1, code, meanwhile: () => Assert.Equal(0, At(0, Renew))));
        Assert.Equal((int)GameLibPaymentError.VERIFY_MIGRATION_INCORRECT_PASSWORD, Take(1, code));
        Assert.Equal((player, other), (Enter(0), Enter(1)));
        Assert.Empty(Directory.GetFiles(servers[0].Options.Transfers, "*.db"));
    }

    [Fact]
    public void Five_wrong_passwords_lock_a_code_also_when_they_come_at_once()
    {
        Enter(0);
        var code = Offer(0);
        Enter(1);
        var refusals = At(1, client =>
        {
            List<int> heard = [];
            for (var guess = 0; guess < 5; guess++)
                Payment.verifyMigrationCode(code, $"kodama{guess}", _ => heard.Add(0), (refusal, _) => heard.Add(refusal));
            client.Until(() => heard.Count == 5);
            return heard;
        });
        Assert.All(refusals, refusal => Assert.Equal((int)GameLibPaymentError.VERIFY_MIGRATION_INCORRECT_PASSWORD, refusal));
        Assert.Equal((int)GameLibPaymentError.VERIFY_MIGRATION_LOCKED, Take(1, code));
    }

    [Fact]
    public void A_password_that_the_disk_does_not_take_is_refused_with_the_reason()
    {
        Enter(0);
        // no folder can be made where a file lies
        File.WriteAllText(servers[0].Options.Transfers, "");
        At(0, static client => Ask(client, static (done, failed) => Payment.requestMigrationCode(0, _ => done(), failed)));
        Assert.Equal(NetErrorCode.DB_REGISTER_ERROR, At(0, ChoosePassword));
    }

    [Theory]
    [InlineData("Salt", null)]
    [InlineData("Code", "ANOTHERONE")]
    public void A_code_that_tells_nonsense_costs_a_new_password_too(string member, string? value)
    {
        var player = Enter(0);
        var code = Offer(0);
        var file = Path.Combine(servers[0].Options.Transfers, $"{code}.json");
        var parcel = JsonNode.Parse(File.ReadAllText(file))!;
        parcel[member] = value;
        File.WriteAllText(file, parcel.ToJsonString());
        Assert.Equal(((int)GameLibPaymentError.VERIFY_MIGRATION_CODE_NOT_EXIST, player), (Take(1, code), Enter(0)));
        Assert.Equal((0, player), (Take(1, Offer(0)), Enter(1)));
    }

    [Theory]
    [MemberData(nameof(Damage.Ways), MemberType = typeof(Damage))]
    public async Task A_damaged_code_costs_a_new_password_and_not_the_player(string way)
    {
        var player = Enter(0);
        foreach (var file in Directory.GetFiles(servers[0].Options.Transfers, $"{Offer(0)}.*")) Damage.Do(way, file);
        await Restart(0);
        Assert.Equal(player, Enter(0));
        Assert.Equal((0, player), (Take(1, Offer(0)), Enter(1)));
    }

    /// <summary>A backup in a folder that has been played on, a coach who was given up, a copy from before the move.</summary>
    [Fact]
    public async Task A_save_that_is_put_back_brings_whoever_played_last_in_it()
    {
        var (former, newcomer) = (Enter(0), Enter(1));
        BeginAnew(0);
        var player = Enter(0);
        await servers[0].DisposeAsync();
        var backup = File.ReadAllBytes(SaveOf(0));
        servers[0] = await Start(0);

        await PutBack(1, backup);
        Assert.Equal((player, 3), (Enter(1), new[] { former, newcomer, player }.Distinct().Count()));
        Assert.Equal(0, At(0, NewMachine));
        await PutBack(0, backup);
        Assert.Equal(player, Enter(0));
        BeginAnew(0);
        await PutBack(0, backup);
        Assert.Equal((0, player), (At(0, NewMachine), Enter(0)));

        static int NewMachine(ApiClient client) => Ask(client, static (done, failed) => Payment.updateUserToken(done, failed));
    }

    /// <summary>One at a time: identity and preferences of the device, keys, certificate and notes of the server.</summary>
    [Fact]
    public async Task No_damaged_file_beside_the_save_costs_the_player()
    {
        var player = Enter(0);
        await servers[0].DisposeAsync();
        var files = Directory.GetFiles(servers[0].Options.Data).Where(static file => Path.GetFileName(file) != SaveFile.Name).ToList();
        string[] known = ["certificate.pfx", "gamelib.json", "keys.json", "preferences.json", "seed.txt"];
        Assert.Equal(known, files.Select(Path.GetFileName).Order());
        foreach (var way in Damage.Ways.Select(static way => way.Data))
            foreach (var file in files)
            {
                Damage.Do(way, file);
                servers[0] = await Start(0);
                Assert.True(Enter(0) == player, $"{file} {way}");
                await servers[0].DisposeAsync();
            }
    }

    static bool Has(string copy, string uuid)
    {
        using var save = SaveFile.Open(copy)!;
        return SdkAccounts.In(save).ByUuid.ContainsKey(uuid);
    }

    /// <summary>Uuid of whoever is played there.</summary>
    string Enter(int place)
    {
        Assert.Equal(0, Login(place));
        return At(place, static _ => Payment.getUUID());
    }

    int Login(int place) => At(place, static client => Ask(client, static (done, failed) => Payment.authorize("", done, failed)));

    void BeginAnew(int place)
    {
        At(place, static _ =>
        {
            Payment.resetAuthorization();
            return 0;
        });
        Enter(place);
    }

    /// <summary>The code of whoever is played there.</summary>
    string Offer(int place) => At(place, static client =>
    {
        var code = "";
        Assert.Equal(0, Ask(client, (done, failed) => Payment.requestMigrationCode(0, issued => Keep(out code, issued, done), failed)));
        Assert.Equal(0, ChoosePassword(client));
        return code;
    });

    static int ChoosePassword(ApiClient client) =>
        Ask(client, static (done, failed) => Payment.registerMigrationPassword(Password, done, failed));

    static int Renew(ApiClient client) => Ask(client, static (done, failed) => Payment.requestMigrationCode(1, _ => done(), failed));

    /// <param name="meanwhile">Happens between the proof of the password and the transfer.</param>
    /// <returns>0, or the code of what went wrong.</returns>
    int Take(int place, string code, Action? meanwhile = null)
    {
        MigrationCodeVerifyResult? found = null;
        var refusal = At(place, client => Ask(client, (done, failed) =>
            Payment.verifyMigrationCode(code, Password, result => Keep(out found, result, done), failed)));
        if (refusal != 0) return refusal;
        meanwhile?.Invoke();
        return At(place, client => Ask(client, (done, failed) => Payment.requestMigration(found!, done, failed)));
    }

    /// <summary>One more crystal for whoever is played there.</summary>
    /// <returns>How many she has now.</returns>
    int Earn(int place)
    {
        var uuid = At(place, static _ => Payment.getUUID());
        var server = servers[place];
        return server.World.Run(() =>
        {
            var account = server.World.Shared<SdkAccounts>().ByUuid[uuid];
            account.Move(0, 1, "found", WorldTime.Now(server.Options.Clock));
            return account.FreeGems;
        }, changes: true);
    }

    T At<T>(int place, Func<ApiClient, T> visit)
    {
        using var client = new ApiClient(servers[place]);
        Initializer.Initialize();
        return visit(client);
    }

    static void Keep<T>(out T place, T value, Action then)
    {
        place = value;
        then();
    }

    static int Ask(ApiClient client, Action<Action, Action<int, string>> ask)
    {
        int? answer = null;
        ask(() => answer = 0, (code, _) => answer = code);
        client.Until(() => answer != null);
        return answer!.Value;
    }

    string SaveOf(int place) => Path.Combine(servers[place].Options.Data, SaveFile.Name);

    async Task PutBack(int place, byte[] backup)
    {
        await servers[place].DisposeAsync();
        await File.WriteAllBytesAsync(SaveOf(place), backup);
        servers[place] = await Start(place);
    }

    /// <summary>Puts the save back into the form of builds that noted none.</summary>
    void ForgetLogins(int place) => servers[place].World.Run(() =>
    {
        foreach (var account in servers[place].World.Shared<SdkAccounts>().ByUuid.Values) account.Logins.Clear();
    }, changes: true);

    async Task CopyFolder(int place, int to)
    {
        await servers[to].DisposeAsync();
        await Restart(place);
        foreach (var file in Directory.GetFiles(servers[place].Options.Data).Where(static file => Path.GetFileName(file) != "in-use"))
            File.Copy(file, Path.Combine(servers[to].Options.Data, Path.GetFileName(file)), overwrite: true);
        servers[to] = await Start(to);
    }

    /// <summary>As with a disk that isn't there.</summary>
    async Task TakeAway(int place)
    {
        await servers[place].DisposeAsync();
        Directory.Move(servers[place].Options.Data, $"{servers[place].Options.Data} away");
    }

    async Task BringBack(int place)
    {
        Directory.Move($"{servers[place].Options.Data} away", servers[place].Options.Data);
        servers[place] = await Start(place);
    }

    async Task Restart(int place)
    {
        await servers[place].DisposeAsync();
        servers[place] = await Start(place);
    }

    Task<LocalServer> Start(int place) => LocalServer.Start(new()
    {
        Data = Path.Combine(folder.FullName, $"{place}"),
        Content = folder.CreateSubdirectory("content/master").Parent!.FullName,
        Transfers = Path.Combine(folder.FullName, "transfers"),
        Flushes = false,
    });
}
