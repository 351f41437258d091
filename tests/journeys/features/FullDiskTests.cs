using App.Steps;
using SQLite;
using Zephan;
using Zephan.SQLite;

namespace Tests;

/// <summary>A full disk takes none of the game's tables, and no screen that keeps an answer lets the player feel it.</summary>
[Collection(nameof(Watched))]
public class FullDiskTests
{
    sealed class FullDisk : SQLiteConfigDefault
    {
        public override SQLiteOpenFlags OpenFlagsForReadWrite => OpenFlagsForRead;
    }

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

    /// <summary>Nothing of it can be saved, so nothing of it happens: its clock stands too.</summary>
    [Fact]
    public async Task Her_quest_stands_still_and_loses_no_time()
    {
        const string closed = "/save";
        var isClosed = false;
        await Watched.Play("--show QuestMenuTop --player regular --debug", $"""
            tap Page/Story
            tap text "第4章 ねじまき時計塔"
            tap Stage16
            tap QuestStartConfirmPopup/Window/Ok
            wait text "9:55" within 30
            trouble {closed}=cut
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
            trouble {closed}=cut
            wait text いまセーブできません
            remember Header/Time as left
            advance 60
            expect text $left in Header/Time
            trouble ""
            """, world =>
        {
            if (world.Find<StepsPlayer>()?.Game?.OwnServer is not { } server) return;
            if (isClosed != server.Trouble.Paths.ContainsKey(closed)) server.World.Save.Close(isClosed = !isClosed);
        });
    }
}
