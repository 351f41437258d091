/*
 * Drives the material selection scene from opening to tapping and checks title, count, cost,
 * choice and way out. The constructor fills the local database, Enter opens the scene for a base
 * card, Tap calls its click handler and Shown reads the labels. The rows must be there before
 * Enter, because the scene is given nothing but card ids. The list of chosen ids is shared between
 * test and scene.
 */
using Duzoru.Config;
using Duzoru.Controller.Common;
using Duzoru.Data.Card;
using Duzoru.Data.Item;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Duzoru.Model.Card;
using Duzoru.View.CardDetail;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.AppDefine;
using static Duzoru.Controller.Common.CardMaterialSelectionController;

namespace Tests.Cards;

/// <summary>Materials are chosen for a card that has one limit left to break.</summary>
public sealed class MaterialSelectionTests : IDisposable
{
    /// <summary>
    /// Base has broken 3 limits and Finished 4. As 4 is the most, Base can take one more copy and
    /// Finished none.
    /// </summary>
    const int Base = 1, Copy = 2, SecondCopy = 3, Merge = 4, Protected = 5, Finished = 6;

    readonly ShellWorld shell = new();
    /// <summary>
    /// The scene gets this very list and writes the choice back into it, so a test can seed it
    /// before Enter and read it after a Tap.
    /// </summary>
    readonly List<int> chosen = [];

    public MaterialSelectionTests()
    {
        // guilds are matched at the end of the day: nobody asks the server for one
        LoadedConfig.SetLoadedConfig(
            new() { chatConfig = new(), gvgConfig = new() { mainMatchingTimeTable = new() { endTime = DateTime.MaxValue } } });
        Rdb.Instance.RegistrationDataAtLocalDB(new CardMstRecord[]
        {
            new() { id = 100, uid = 100, type = (int)CardType.Weapon, rare = 1, maxLv = 40 },
            new() { id = 900, uid = 900, type = (int)CardType.MergMaterial, rare = 1, maxLv = 21 },
        });
        Rdb.Instance.RegistrationDataAtLocalDB(new CardDataRecord[]
        {
            new() { cardDataId = Base, cardMstId = 100, limitBreakCount = 3, baseMergeCost = 70 },
            new() { cardDataId = Copy, cardMstId = 100, baseLimitBreakCost = 500 },
            new() { cardDataId = SecondCopy, cardMstId = 100, baseLimitBreakCost = 500 },
            new() { cardDataId = Merge, cardMstId = 900 },
            new() { cardDataId = Protected, cardMstId = 100, isProtect = true },
            new() { cardDataId = Finished, cardMstId = 100, limitBreakCount = 4 },
        });
        Rdb.Instance.RegistrationDataAtLocalDB(new UserDataRecord { userId = 1, money = 1000 });
        Rdb.Instance.RegistrationDataAtLocalDB(new ItemDataRecord { itemDataId = 1 });
    }

    public void Dispose() => shell.Dispose();

    [Fact]
    public void Merging_costs_by_the_card()
    {
        // one is gone since, another isn't free any more
        chosen.AddRange([404, Merge, Protected]);
        // Of the three seeded ids 404 has no row and Protected is locked, so one card is left:
        // 1/20, at the 70 that Base asks for each material. A second one makes it 140.
        Enter(PageType.Merge);
        Assert.Equal(("強化素材選択", "1/20", "70"), Shown);
        Tap(Copy);
        Assert.Equal("2/20 140", $"{Shown.Count} {Shown.Money}");
        // whoever opened the scene finds the choice
        Assert.Equal([Merge, Copy], chosen);

        // A tap on a protected card opens its details and leaves the choice as it was.
        Tap(Protected);
        Assert.Equal([Merge, Copy], chosen);
        Assert.True(BaseController.Instance!.IsTopOfPopup(nameof(CardDataDetailPopupParts)));
    }

    [Fact]
    public void No_more_copies_are_taken_than_there_are_limits_to_break()
    {
        Enter(PageType.LimitBreak);
        Assert.Equal(("限界突破素材選択", "0/1", "0"), Shown);
        Tap(Copy);
        Tap(SecondCopy);
        Assert.Equal([Copy], chosen);
        Assert.Equal(("限界突破素材選択", "1/1", "500"), Shown);
    }

    /// <summary>
    /// Base card 404 has no row, and Finished has no limit left to break. In both cases the scene
    /// must leave by itself, without a tap.
    /// </summary>
    [Theory]
    [InlineData(PageType.Merge, 404)]
    [InlineData(PageType.LimitBreak, Finished)]
    public void Without_a_use_for_them_the_way_leads_back_to_the_menu(PageType page, int baseCard)
    {
        Enter(page, baseCard);
        Assert.Equal(nameof(SceneType.CardMenu), BaseController.Instance!.Scene!.Name);
    }

    (string Title, string Count, string Money) Shown => (Text("Title/Name"), Text("Footer/Count/Value"), Text("Footer/Money/Value"));

    string Text(string path) => BaseController.Instance!.Node.Parent!.Find($"Main/Page/{path}")!.Get<Text>()!.Content;

    void Enter(PageType page, int baseCard = Base)
    {
        shell.Stage.OnTransitionSceneStart<CardMaterialSelectionController>(nameof(SceneType.CardMaterialSelection),
            new InitialData(page, chosen, baseCard), null, 0);
        shell.Settle();
        shell.Settle();
    }

    /// <summary>
    /// The cast throws if another scene has taken over, so Tap needs the selection to be still
    /// open.
    /// </summary>
    void Tap(int card)
    {
        ((CardMaterialSelectionController)BaseController.Instance!).OnClickCard(0, card, null!);
        shell.Settle();
    }
}
