/*
 * Opens the costume popup with four costumes, three of them owned, and follows the choice from the
 * list to the scene. Wardrobe sits on the stage's node and keeps the id that the popup reports on
 * Ok. It only records and hides nothing, so the same window serves for several choices in a row.
 */
using Duzoru.EventHandler.Costume;
using Duzoru.Model.Costume;
using Duzoru.Model.User;
using Duzoru.View.Common;
using Duzoru.View.Common.Costume;
using Engine;

namespace Tests;

public sealed class CostumeTests : IDisposable
{
    readonly ShellWorld shell = new();

    public void Dispose() => shell.Dispose();

    sealed class Wardrobe : Component, IHideCostumePopupEventHandler
    {
        public int Chosen;
        public void OnHideCostumePopup(PopupView popupView, int costumeMstId) => Chosen = costumeMstId;
    }

    [Fact]
    public void The_newest_come_first_and_the_choice_goes_to_the_scene()
    {
        var wardrobe = shell.Stage.Node.Add<Wardrobe>();
        // The popup has to be registered with the stage before it can be opened by its name.
        shell.Stage.AddPopupViewList([shell.Template("CostumeChangePopupParts").Get<PopupView>()!]);
        var costumes = Enumerable.Range(1, 4)
            .Select(static id => new CostumeMstModel(new() { costumeMstId = id, name = $"dress {id}" })).ToList();
        // The order comes from the data id, highest first: 7, 5, 3 gives costumes 2, 4, 1. Costume
        // 3 has no entry here, so it is missing from the list.
        var owned = ((int Data, int Costume)[])[(3, 1), (7, 2), (5, 4)];
        shell.Stage.OnShowPopup("CostumeChangePopupParts",
            new CostumeChangePopupData(new UserModel(new() { currentCostumeMstId = 4, favoriteQiraMember1 = 7 }, null, null), costumes,
                owned.Select(static one => new CostumeDataModel(new() { costumeDataId = one.Data, costumeMstId = one.Costume }))), null);
        shell.Settle();

        var window = shell.Popups.Popup!.Node.Find("Window")!;
        string Text(string path) => window.Find(path)!.Get<Text>()!.Content;
        // the one that is worn is marked, and the chosen one can't be pressed
        string List() => string.Join(' ', window.Find("List/Window/Content")!.Children.Select(static dress =>
            dress.Name["Dress".Length..] + (dress.Find("Worn")!.Active ? "*" : "") + (dress.Find("Chosen")!.Active ? "+" : "")
                + (dress.Get<Button>()!.Interactable ? "" : "!")));
        void Tap(string path)
        {
            shell.World.Pointer.Tap(window.Find(path)!);
            shell.Settle();
        }
        Assert.Equal(("2 4*! 1", "dress 4", "衣装を選択してください"), (List(), Text("Names/Old"), Text("Names/New")));
        // Ok without a choice reports the costume that is worn, 4.
        Tap("Ok");
        Assert.Equal(4, wardrobe.Chosen);

        Tap("List/Window/Content/Dress1");
        Assert.Equal(("2 4* 1+!", "dress 1"), (List(), Text("Names/New")));
        Tap("Ok");
        Assert.Equal(1, wardrobe.Chosen);
        // Going back to the worn costume clears the choice: 1 loses its mark, and the prompt
        // returns instead of a name.
        Tap("List/Window/Content/Dress4");
        Assert.Equal(("2 4*! 1", "衣装を選択してください"), (List(), Text("Names/New")));
    }
}
