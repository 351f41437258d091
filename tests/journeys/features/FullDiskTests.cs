/*
 * Plays the game while nothing can be saved, in two ways. The first test binds a database
 * configuration without write access and walks through screens that must work all the same. The
 * others put a trouble on the save in their steps, which CloseAsTold carries over to the server's
 * save; they expect the player to be told why, and the same action to succeed once the trouble is
 * lifted.
 */
using App.Steps;
using Engine;
using SQLite;
using Zephan;
using Zephan.SQLite;

namespace Tests;

/// <summary>A full disk takes none of the game's tables, and no screen that keeps an answer lets the player feel it.</summary>
[Collection(nameof(Watched))]
public class FullDiskTests
{
    /// <summary>
    /// The steps set their trouble under this key and CloseAsTold looks for the same one, so both
    /// must take it from here.
    /// </summary>
    const string Closed = "/save";

    sealed class FullDisk : SQLiteConfigDefault
    {
        /// <summary>
        /// Whoever asks to write gets the flags for reading, which stands for a disk that takes
        /// nothing more.
        /// </summary>
        public override SQLiteOpenFlags OpenFlagsForReadWrite => OpenFlagsForRead;
    }

    /// <summary>
    /// A step that fails fails the test, so the texts waited for on each screen are the proof that
    /// it still works.
    /// </summary>
    [Fact]
    public async Task She_draws_buys_trades_and_opens_her_presents() => await Watched.Play("--show GachaEvent --player veteran", """
        tap Series2/Pair/One
        tap GachaConfirmPopupParts/Window/Ok
        tap Taps/Screen
        tap Taps/Skip
        wait text 301/ in Owned

        tap Tabs/AppMenu
        tap Ways/ShopTop
        press Stall/Items until object Offer1
        tap Offer1/Buy/On
        tap Yes/On
        tap ShopSimpleResultDialog/Window/Ok
        tap ItemShopListParts/Window/Close

        tap Tabs/AppMenu
        tap Ways/MedalTradeTop
        tap Medal4
        tap Content/Items
        tap Offer23/Trade
        tap All/On
        tap MedalTradePopup/Window/Yes/On
        tap MedalTradeBuyPopup/Window/Yes/On
        tap CommonOKPopup/Window/Ok
        wait no object Offer23

        tap Tabs/MyPage
        dismiss
        tap Menu/Mission
        wait text はじめてのミッション
        tap Tabs/MyPage
        dismiss
        tap Side/Present
        wait text 銀のメダルと交換
        """, static _ => DefaultContainer.Bind<ISQLiteConfig>(new FullDisk()));

    [Fact]
    public async Task She_reads_why_neither_her_birthday_nor_her_purchase_is_taken()
    {
        // Stops short of the last confirmation, so that the save can be closed in between. It is
        // played twice, because after the refusal the birthday has to be entered again from the
        // start.
        const string birthday = """
            tap welcome_1000/Buy
            tap CoinBuyCautionDialog/Window/Ok
            tap Window/Year
            type "2000"
            tap Window/Month
            type "1"
            tap Window/Day
            type "1"
            tap CoinAgeRegistrateDialog/Window/Ok
            """;
        const string refused = """
            wait text ディスクの空き
            tap CommonOKPopup/Window/Ok
            """;
        // The save is closed at two points of the purchase: before the order is made, and again
        // when its confirmation is already open. Each must be refused by itself, and the trouble
        // is lifted in between to get from one to the other.
        await Watched.Play("--show ShopTop --player regular", $"""
            tap Stall/Crystals
            {birthday}
            trouble {Closed}=cut
            tap CoinBirthdayConfirmDialog/Window/Ok
            {refused}
            trouble ""
            {birthday}
            tap CoinBirthdayConfirmDialog/Window/Ok
            tap CoinCalcConfirmDialog/Window/Cancel

            # neither the order nor its receipt
            trouble {Closed}=cut
            tap crystal_100/Buy
            {refused}
            trouble ""
            tap crystal_100/Buy
            wait object CoinCalcConfirmDialog
            trouble {Closed}=cut
            tap CoinCalcConfirmDialog/Window/Ok
            {refused}

            # what she has confirmed comes as soon as there is room
            trouble ""
            tap crystal_100/Buy
            wait text 未反映のクリスタルを反映させました
            """, CloseAsTold());
    }

    /// <summary>Nothing of it can be saved, so nothing of it happens: its clock stands too.</summary>
    [Fact]
    public async Task Her_quest_stands_still_and_loses_no_time()
    {
        // The clock shows 9:55 when the save closes. Had it run on through "advance 60", it would
        // have passed 9:50 before the trouble ended, and the wait for "9:50" would fail. The
        // second half compares the time with the one remembered, as automatic play goes on without
        // a tap.
        await Watched.Play("--show QuestMenuTop --player regular --debug", $"""
            tap Page/Story
            tap text "第4章 ねじまき時計塔"
            tap Stage16
            tap QuestStartConfirmPopup/Window/Ok
            wait text "9:55" within 30
            trouble {Closed}=cut
            tap Cards/Attack
            wait text いまセーブできません
            advance 60
            expect text いまセーブできません
            trouble ""
            wait text "9:50"
            expect no text いまセーブできません

            # between two waves too, when nobody acts
            tap Debug
            tap Panel/EnemyHpOne
            tap Debug
            tap View/Auto
            wait object Directions/WaveChange within 60
            trouble {Closed}=cut
            wait text いまセーブできません
            remember Header/Time as left
            advance 60
            expect text $left in Header/Time
            trouble ""
            """, CloseAsTold());
    }

    /// <summary>The save takes nothing while the steps have this trouble.</summary>
    static Action<World> CloseAsTold()
    {
        // Belongs to the returned watcher, so each test starts with an open save.
        var isClosed = false;
        return world =>
        {
            if (world.Find<StepsPlayer>()?.Game?.OwnServer is not { } server) return;
            // Acts only when the trouble comes or goes: the key appears, Close(true) is called
            // once, and the frames after it find both sides equal until the key is gone and
            // Close(false) follows.
            if (isClosed != server.Trouble.Paths.ContainsKey(Closed)) server.World.Save.Close(isClosed = !isClosed);
        };
    }
}
