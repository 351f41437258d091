/*
 * Runs the client's API layer against a local server and checks what the caller, the player and
 * the screen masks get when calls succeed, fail, stall, retry or are cancelled. A typical test
 * makes an ApiClient, sets Server.Trouble, posts, and moves the client on with Until or World.Step
 * until an outcome shows in a callback, client.Told or client.Screens. Busy, Reachability,
 * DeviceClock and the connection settings are static, so the class shares the "client" collection,
 * whose tests xUnit does not run in parallel.
 */
using Duzoru.Net.Common;
using Duzoru.Net.Http.Maintenance;
using Duzoru.View.Common;
using Engine;
using Server;
using Zephan;
using Zephan.Crypto;
using Zephan.Http;
using Zephan.Http.Util;
using Zephan.Records;

namespace Tests;

[Collection("client")]
public class ApiClientTests : Running
{
    public sealed class EchoReq : AppReqBase
    {
        public string? text { get; set; }
        public int number { get; set; }
    }

    public sealed class EchoRes : AppResBase
    {
        public string? text { get; set; }
        public int number { get; set; }
        public DateTime time { get; set; }
    }

    [Fact]
    public void A_masked_call_brings_its_answer_the_clock_and_a_token()
    {
        using var client = new ApiClient(Server);
        EchoRes? answer = null;
        var asked = new EchoReq { text = "こだま", number = -7 };
        var call = AppMsgPackDataApi.Post<EchoReq, EchoRes>("/api/test/echo", asked, res => answer = res, null);
        // Checked before any step: the mask has to go up within Post itself.
        Assert.Contains(MaskType.Api, client.Screens.Masks);
        client.Until(() => answer != null);

        Assert.Equal(("こだま", -7), (answer!.text, answer.number));
        // Patience is the tolerance here, so the two times may lie up to two minutes apart.
        Assert.Equal(answer.time, ServerTime.Now, Patience);
        Assert.False(string.IsNullOrEmpty(NubboUserInfo.ActionToken));
        Assert.Empty(client.Screens.Masks);
        // The call is also a coroutine, and one that has ended must report no further step.
        Assert.False(call.MoveNext());
    }

    /// <summary>How each failure ends for the caller and for the player.</summary>
    [Theory]
    [InlineData("13010", "refused 13010")]
    [InlineData("2000", "title: 新しいバージョンがあります")]
    [InlineData("2001", "title: ただいまメンテナンス中のため、\nサービスをご利用になれません\n\nご迷惑をお掛けしますが、\nしばらくお待ちください")]
    [InlineData("2003", "title: データの更新がありました\nタイトル画面に戻ります")]
    [InlineData("30000", "title: サーバへの接続に失敗しました")]
    [InlineData("40001", "title: データの更新がありました\nタイトル画面に戻ります")]
    [InlineData("40004", "title: 送信データが処理されませんでした\nタイトル画面に戻ります")]
    [InlineData("45000", "title: エラーが発生しました\nタイトル画面に戻ります")]
    [InlineData("ban", "ban: for good")]
    [InlineData("ban:3600", "ban: for a time")]
    [InlineData("401", "title: しばらく操作されなかったためタイトルに戻ります")]
    [InlineData("502", "title: サーバへの接続に失敗しました")]
    [InlineData("503", "title: エラーが発生しました\nタイトル画面に戻ります")]
    [InlineData("cut", "retry: サーバーへの接続に失敗しました\nリトライしますか？")]
    public void Failures_end_where_they_should(string mishap, string outcome)
    {
        using var client = new ApiClient(Server);
        // Callbacks write to the list in which the popups are found too. Comparing it with a
        // single entry thus shows that the outcome reached either the caller or the player, not
        // both.
        void Post() => AppMsgPackDataApi.Post<EchoRes>("/api/test/" + mishap,
            _ => client.Told.Add("answered"), errors => client.Told.Add($"refused {errors.First().code}"));
        Post();
        client.Until(() => client.Told.Count > 0);
        Assert.Equal([outcome], client.Told);
    }

    /// <summary>The title asks before anyone has logged in; there is no title to go back to.</summary>
    [Theory]
    [InlineData("2000", "update: ")]
    [InlineData("2001", "urgent maintenance: 12:00～14:00")]
    [InlineData("2002", "maintenance: 12:00～14:00")]
    [InlineData("40004", "title: 送信データが処理されませんでした\nタイトル画面に戻ります")]
    public void The_title_tells_of_updates_and_maintenance(string mishap, string outcome)
    {
        using var client = new ApiClient(Server);
        // The test addresses above carry the mishap in their own path. This one is a regular
        // address, so the mishap is tied to it as "path=mishap".
        Server.Trouble = Trouble.Parse("/api/maintenance/is_maintenance=" + mishap);
        MaintenanceApi.IsMaintenance(_ => client.Told.Add("answered"), _ => client.Told.Add("refused"));
        client.Until(() => client.Told.Count > 0);
        Assert.Equal([outcome], client.Told);
    }

    [Fact]
    public void A_polled_call_asks_for_five_seconds_and_then_gives_up()
    {
        // A clock that moves only when it is stepped, so the seconds of polling pass without real
        // waiting and can be measured.
        var time = new Engine.SteppedTime(DateTimeOffset.UnixEpoch.AddYears(60));
        using var client = new ApiClient(Server, time);
        LumoCommon.Util.DeviceClock.Source = time;
        // The loop moves world and clock together by 0.1 seconds. Its bound of 15 makes a call
        // that never gives up fail at the assertion instead of looping forever.
        var call = AppMsgPackDataApi.Post<EchoRes>("/api/test/20500", null, null);
        while (client.Told.Count == 0 && client.World.Now < 15) client.World.StepInLockstep(time, TimeSpan.FromSeconds(0.1));
        Assert.Equal(["title: サーバへの接続に失敗しました"], client.Told);
        // Giving up before five seconds would be too early. The three seconds above that leave
        // room for the last round of asking.
        Assert.InRange((LumoCommon.Util.DeviceClock.Now - call.RequestStartTime!.Value).TotalSeconds, 5, 8);
    }

    /// <summary>The screen is free again at the end, though one of the calls had never locked it.</summary>
    [Fact]
    public void A_silent_server_times_out_and_one_ok_retries_all_that_failed()
    {
        using var client = new ApiClient(Server);
        // Short, so that the silence soon counts as a failure. It is raised to 10 before the
        // retry, which must have time to be answered.
        ApiClient.Connections.SetRequestTimeout(0.3f);
        Server.Trouble = Trouble.Parse("/api/test/echo=silent");
        var answers = 0;
        INubboAPI[] calls =
        [
            AppMsgPackDataApi.Post<EchoReq, EchoRes>("/api/test/echo", new EchoReq(), _ => answers++, null),
            NubboDataAPI.Post<EchoReq, EchoRes>(NubboDataAPI.GetURL("/api/test/echo"), new EchoReq(), (EchoRes? _) => answers++, null),
        ];
        // Waits for both failures and not just for the popup: a call that had not failed yet when
        // OK is pressed would not be among those retried.
        client.Until(() => calls.All(call => call.connection!.LastError != null));
        // Two calls have failed, but there is one popup, and its one OK must serve both.
        Assert.Equal(["retry: サーバーへの接続に失敗しました\nリトライしますか？"], client.Told);

        ApiClient.Connections.SetRequestTimeout(10);
        Server.Trouble = new Trouble();
        client.Screens.Retry!();
        Assert.Contains(MaskType.Api, client.Screens.Masks);
        // The masks are part of the condition because the last of them may go only after the
        // second answer.
        client.Until(() => answers == 2 && client.Screens.Masks.Count == 0);
    }

    /// <summary>Or the player would take a purchase that is still under way for undone, and pay again.</summary>
    [Fact]
    public void An_answer_in_the_background_does_not_free_the_screen_from_a_retry()
    {
        using var client = new ApiClient(Server);
        ApiClient.Connections.SetRequestTimeout(0.3f);
        // Only the echo address is silent. It stays so after the retry, so that call is still
        // under way when the badge call ends.
        Server.Trouble = Trouble.Parse("/api/test/echo=silent");
        var call = AppMsgPackDataApi.Post<EchoRes>("/api/test/echo", null, null);
        client.Until(() => client.Told.Count > 0);

        ApiClient.Connections.SetRequestTimeout(10);
        client.Screens.Retry!();
        // This call raises no mask of its own, so its end must not take away the mask of the
        // retried one.
        var badges = AppMsgPackDataApi.Post<EchoRes>("/api/footer/get_footer_badge_list", null, null, isWithoutMask: true);
        client.Until(() => !badges.MoveNext());
        Assert.Contains(MaskType.Api, client.Screens.Masks);
        // Cancelling shows whose mask it was: once the retried call is gone, nothing may hold the
        // screen.
        call.Cancel();
        client.Until(() => client.Screens.Masks.Count == 0);
    }

    [Fact]
    public void The_end_of_a_call_frees_the_screen_from_nobody_who_still_works()
    {
        using var client = new ApiClient(Server);
        // One worker goes on working, the other is a component whose node is about to be
        // destroyed.
        var (purchase, gone) = (new object(), new Node("Left").Add<Text>());
        foreach (var work in (object[])[purchase, gone]) Busy.Begin(work);
        // Nobody calls Busy.End for this one. If a destroyed worker still counted, the mask would
        // stay up after the purchase has ended.
        gone.Node.Destroy();
        var call = AppMsgPackDataApi.Post<EchoRes>("/api/test/echo", null, null);
        client.Until(() => !call.MoveNext());
        Assert.Contains(MaskType.Api, client.Screens.Masks);
        Busy.End(purchase);
        Assert.Empty(client.Screens.Masks);
    }

    [Fact]
    public void A_call_that_waits_for_the_players_answer_does_not_cover_the_question()
    {
        using var client = new ApiClient(Server);
        // Set by hand to act as a popup that is already up.
        Busy.IsAsked = true;
        var waiting = AppMsgPackDataApi.Post<EchoRes>("/api/test/502", null, null);
        // The failure may not open a second popup while a question is up, so it waits in the
        // queue.
        client.Until(() => NubboAPIErrorQueue.Instance.Count == 1);
        var next = AppMsgPackDataApi.Post<EchoRes>("/api/test/echo", null, null);
        client.Until(() => !next.MoveNext());
        // The first call is still active and a second has come and gone, yet no mask may lie over
        // the question.
        Assert.Equal((true, 0), (waiting.Active, client.Screens.Masks.Count));
    }

    [Fact]
    public void Who_cancels_hears_nothing_more_and_frees_the_screen()
    {
        using var client = new ApiClient(Server);
        var answers = 0;
        // Success and failure raise the same counter, so a count of 0 rules out both callbacks.
        INubboAPI Post(string mishap) => AppMsgPackDataApi.Post<EchoRes>("/api/test/" + mishap, _ => answers++, _ => answers++);

        // while its answer is being read, and while it waits to be asked again
        var read = Post("echo");
        // The transfer has succeeded but its callback has not run, and the cancellation has to
        // fall in this gap.
        client.Until(() => read.connection!.Succeeded);
        read.Cancel();
        var polled = Post("20500");
        // An error on the call means that one answer has come and that it is waiting to ask again.
        client.Until(() => polled.FirstResError != null);
        polled.Cancel();
        // A hundred steps of 0.1 are ten seconds of the client's time, longer than the five for
        // which a polled call asks, so a call that secretly went on would have ended and been
        // heard.
        for (var i = 0; i < 100; i++) client.World.Step(0.1f);
        Assert.Equal((0, 0, false), (answers, client.Screens.Masks.Count, polled.MoveNext()));
    }

    [Fact]
    public void Offline_waits_for_the_network_and_sends_once()
    {
        using var client = new ApiClient(Server);
        var (reachable, answers) = (false, 0);
        // The hook is static, so the finally block must put it back, or the client tests that
        // follow would find no network.
        Reachability.Ask = () => reachable;
        try
        {
            AppMsgPackDataApi.Post<EchoReq, EchoRes>("/api/test/echo", new EchoReq(), _ => answers++, null);
            // Twenty steps of 0.03 give the call 0.6 seconds in which it could wrongly send.
            for (var i = 0; i < 20; i++) client.World.Step(0.03f);
            Assert.Equal(0, answers);
            reachable = true;
            client.Until(() => answers == 1);
            // The network is announced again after the answer. A call that was still listening
            // would send a second time and bring the count to 2.
            ReachabilityNotifier.OnReachable.Dispatch();
            for (var i = 0; i < 20; i++) client.World.Step(0.03f);
            Assert.Equal(1, answers);
        }
        finally { Reachability.Ask = () => true; }
    }

    [Fact]
    public void Five_calls_are_active_while_any_waits_and_never_six()
    {
        using var client = new ApiClient(Server);
        var answers = 0;
        var calls = Enumerable.Range(0, 1000).Select(i =>
            AppMsgPackDataApi.Post<EchoReq, EchoRes>("/api/test/echo", new EchoReq { number = i }, _ => answers++, null,
                isWithoutMask: true)).ToList();
        // Gives the first transfers a step to begin before they are counted.
        client.World.Step(0.03f);
        client.Until(() =>
        {
            var open = calls.FindAll(call => !call.connection!.Succeeded);
            // Equality checks both directions: with 1000 calls open exactly 5 must have a
            // transfer, so neither a sixth nor an idle place passes, and with 3 left all 3 must
            // have one.
            Assert.Equal(Math.Min(5, open.Count), open.Count(call => call.connection!.Transfer != null));
            return answers == calls.Count;
        });
    }

    [Fact]
    public void A_request_that_a_worker_has_encoded_has_the_same_body()
    {
        using var client = new ApiClient(Server);
        var call = new NubboMsgPackAPI<NubboEmptyReq, EchoRes>("https://inner/api/test", null, null, "POST");
        var encoder = new RequestEncoder<NubboEmptyReq, EchoRes>(call);
        // The encoding runs on a worker while Until keeps the client moving, and the callback
        // tells when Payload can be read.
        ZephanCoroutine.Process(encoder.runInThread(), () => client.Told.Add("encoded"));
        client.Until(() => client.Told.Count > 0);
        var key = Hash.HashString(DefaultContainer.Resolve<IMsgPackConfig>().GetCryptKey(), 16);
        // Compared after decryption, so what must match is the packed request, byte for byte, as
        // this thread packs it.
        Assert.Equal(RecordPacker.Pack(call.RequestContainer), BasicCrypto.Decrypt(key, encoder.Payload!));
    }

    [Fact]
    public void Files_that_do_not_come_hold_up_no_call()
    {
        using var client = new ApiClient(Server);
        Server.Trouble = Trouble.Parse("/web-resource/*=silent");
        // Nine files are more than the five calls that may be active at once. If files took the
        // places of calls, the echo below would be stuck behind them.
        for (var i = 0; i < 9; i++) GetConnection.Create($"https://{Server.Domain}/web-resource/{i}").Start();
        var answers = 0;
        AppMsgPackDataApi.Post<EchoRes>("/api/test/echo", _ => answers++, null);
        client.Until(() => answers == 1);
    }

    /// <summary>A file is whole or absent, whatever happens on its way.</summary>
    [Theory]
    [InlineData("/web-resource/version/1/version_1_0_0.json", "", true)]
    [InlineData("/web-resource/version/1/version_1_0_0.json", "/web-resource/version/1/version_1_0_0.json=cut", false)]
    [InlineData("/web-resource/version/1/version_1_0_0.json", "/web-resource/version/1/version_1_0_0.json=503", false)]
    public void A_download_is_whole_or_absent(string path, string trouble, bool arrives)
    {
        using var client = new ApiClient(Server);
        Server.Trouble = Trouble.Parse(trouble);
        var place = Path.Combine(client.World.Device.CacheFolder, "file.txt");
        var download = new FileDownloader(new RemoteUrl($"https://{Server.Domain}{path}"), place).Start();
        client.Until(() => download.IsDone);
        // One expected value serves both, so a download that reports success without a file, or
        // leaves a file after a failure, does not pass.
        Assert.Equal((arrives, arrives), (download.IsSucceeded, File.Exists(place)));
        var cache = client.World.Device.CacheFolder;
        // A broken download may not leave its partial file behind. The folder may not exist if
        // nothing was ever stored, and GetFiles would throw then.
        Assert.Empty(Directory.Exists(cache) ? Directory.GetFiles(client.World.Device.CacheFolder, "*.part") : []);
    }

    [Fact]
    public void A_cached_download_needs_the_server_only_for_a_version_that_it_hasnt_got()
    {
        const string path = "/web-resource/version/1/version_1_0_0.json";
        using var client = new ApiClient(Server);
        // The server answers, but the content does not match this checksum, so the download must
        // fail. The next line shows that the same version can still be had afterwards.
        Assert.False(Arrives(version: 1, crc: 7));
        Assert.True(Arrives(version: 1));
        Server.Trouble = Trouble.Parse($"{path}=503");
        // The server now refuses the path: version 1 must come from the cache, while version 2 is
        // not there and fails.
        Assert.Equal((true, false), (Arrives(version: 1), Arrives(version: 2)));

        bool Arrives(int version, uint? crc = null)
        {
            var download = LoadFromCacheOrDownloadConnection.Create($"https://{Server.Domain}{path}", version, crc).Start();
            client.Until(() => !download.MoveNext());
            return download.Succeeded;
        }
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("13010")]
    [InlineData("502")]
    public void A_failed_badge_poll_leaves_the_mask_of_a_running_call_up(string mishap)
    {
        const string poll = "/api/footer/get_footer_badge_list";
        // Two troubles in one text, parted by a space: the echo never answers, so its mask must
        // stay, and the poll fails in the given way.
        Server.Trouble = Trouble.Parse($"/api/test/echo=silent {poll}={mishap}");
        using var client = new ApiClient(Server);
        AppMsgPackDataApi.Post<EchoRes>("/api/test/echo", null, null);
        var badges = AppMsgPackDataApi.Post<EchoRes>(poll, null, null, isWithoutMask: true);
        client.Until(() => !badges.MoveNext());
        Assert.Contains(MaskType.Api, client.Screens.Masks);
    }

    [Fact]
    public void A_file_is_read_by_its_address_and_a_missing_one_is_an_error()
    {
        using var client = new ApiClient(Server);
        var file = Path.Combine(Server.Options.Data, "song.txt");
        File.WriteAllText(file, "ららら");
        var outcomes = new List<string>();
        foreach (var path in new[] { file, file + ".gone" })
        {
            // The path becomes a file address, so the same connection class reads from the disk
            // without the server.
            var connection = GetConnection.Create(new Uri(path).AbsoluteUri)
                .SetEventHandlers(transfer => outcomes.Add(transfer.Text), _ => outcomes.Add("error"), null, null).Start();
            client.Until(() => !connection.MoveNext());
        }
        // The outcomes stand in the order of the paths, as each connection is finished before the
        // next begins.
        Assert.Equal(["ららら", "error"], outcomes);
    }
}
