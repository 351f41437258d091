/*
 * Plays from the title to a purchase and listens to the sockets of the process meanwhile. The
 * Connections listener gathers the addresses, and the callback reads the files of the two services
 * again and again, so that their last state is at hand after the play.
 */
using System.Collections.Concurrent;
using System.Diagnostics.Tracing;
using Zephan.Push;
using Zephan.Services;

namespace Tests;

[Collection(nameof(Watched))]
public class DeviceTests
{
    const string FromTitleToPurchase = """
        tap Start
        wait scene MyPage within 60
        dismiss
        tap Tabs/AppMenu
        tap Ways/ShopTop
        tap Stall/Crystals
        tap welcome_1000/Buy
        tap CoinBuyCautionDialog/Window/Ok
        tap Window/Year
        type "2001"
        tap Window/Month
        type "2"
        tap Window/Day
        type "2"
        tap CoinAgeRegistrateDialog/Window/Ok
        tap CoinBirthdayConfirmDialog/Window/Ok
        tap CoinCalcConfirmDialog/Window/Ok
        wait object CoinAfterBuyDialog
        advance 6
        """;

    [Fact]
    public async Task From_the_title_to_a_purchase_nothing_leaves_the_machine_and_the_services_keep_their_own_files()
    {
        // Made before the play, since connections that begin earlier than the listener aren't
        // heard.
        using var connections = new Connections();
        var (journal, push) = ("", "");
        await Watched.Play("--player regular", FromTitleToPurchase, _ =>
            (journal, push) = (Read(Journal.Name), Read(PushService.FileName)));

        // Without an address the next assertion would hold for an empty list, and so for a
        // listener that hears nothing.
        Assert.NotEmpty(connections.Addresses);
        Assert.All(connections.Addresses, static address => Assert.Contains(",127,0,0,1,", address, StringComparison.Ordinal));
        // With (?s) the dots run across lines, so the entries have to come in this order, and the
        // revenue can't begin with 0.
        Assert.Matches("(?s)install.*screen Login.*screen MyPage.*screen ShopTop.*revenue [1-9]", journal);
        Assert.Contains("35-User", push, StringComparison.Ordinal);

        static string Read(string name) => DeviceFiles.PathOf(name) is var path && File.Exists(path) ? File.ReadAllText(path) : "";
    }

    /// <summary>Hears of every socket of this process that connects, with the bytes of its address.</summary>
    sealed class Connections : EventListener
    {
        /// <summary>
        /// The base constructor may already report event sources, and an initializer runs before
        /// it. The queue is concurrent because events arrive on the threads that connect.
        /// </summary>
        public ConcurrentQueue<string> Addresses { get; } = [];

        protected override void OnEventSourceCreated(EventSource source)
        {
            if (source.Name == "System.Net.Sockets") EnableEvents(source, EventLevel.Informational);
        }

        protected override void OnEventWritten(EventWrittenEventArgs told)
        {
            if (told is { EventName: "ConnectStart", Payload: [string address] }) Addresses.Enqueue(address);
        }
    }
}
