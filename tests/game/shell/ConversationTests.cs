/*
 * Plays conversations in the full popup and in the guide's small one, and checks who speaks, with
 * which face, and what the guide lifts out of the page. The constructor fills the Rdb and
 * Downloaded stores with two members, their faces and a player, which the popups draw on when they
 * replace placeholders and choose pictures. The tests open a popup through the stage, let it
 * settle, and read its nodes through Popup, Said and Stage. These three need an open popup, since
 * they look into the one on top.
 */
using System.Numerics;
using Duzoru.Data.Mst;
using Duzoru.Data.User;
using Duzoru.Model.Tutorial;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Local;
using static Duzoru.Config.ConversationConfig;

namespace Tests;

public sealed class ConversationTests : IDisposable
{
    readonly ShellWorld shell = new();

    public ConversationTests()
    {
        Rdb.Instance.Store(typeof(QiraMemberMstRecord), new QiraMemberMstRecord[]
        {
            new() { qiraMemberMstId = 7, name = "森 ななこ", nickName = "ななちゃん" },
            new() { qiraMemberMstId = 8, name = "林 はち", nickName = "はっちー" },
        });
        Downloaded.Put("Common/qiramemberemotion007", "QiraMemberEmotion007002");
        Downloaded.Put("Common/qiramemberemotion008", "QiraMemberEmotion008004", "QiraMemberEmotion008010");
        Downloaded.Put("Common/navicharacteremotion", "NaviCharacter001");
        // The name holds a tag on purpose: the first test expects <b> to be read as plain letters
        // in the message, so a player's name can't change how the text looks. Member 7 is the
        // favourite, whose nickname stands in for [神推し].
        Rdb.Instance.Store(typeof(UserDataRecord), new[] { new UserDataRecord { userId = 1, name = "<b>さくら", favoriteQiraMember1 = 7 } });
    }

    public void Dispose() => shell.Dispose();

    static ConversationPopup.StoryData Line(string text, CharacterType who, int member, EmotionType emotion, LocationType side) =>
        new()
        { storyText = text, characterType = (int)who, qiraMemberMstId = member, emotionType = (int)emotion, locationType = (int)side };

    Node Popup => shell.Popups.Popup!.Node;
    string Said(string path) => Popup.Find(path)!.Get<Text>()!.PlainContent;

    /// <summary>Who stands on the stage with which face; those who listen are in brackets.</summary>
    string Stage => string.Join(' ', Popup.Find("Stage/Characters")!.Children.Select(static node => node.Get<Image>()!)
        .OrderBy(static image => image.Node.Position.X)
            .Select(static image => image.Color.R < 1 ? $"({image.Node.Name})" : image.Node.Name));

    void Tap(string path)
    {
        shell.World.Pointer.Tap(Popup.Find(path)!);
        shell.Settle();
    }

    [Fact]
    public void Speakers_keep_their_own_faces_and_names_on_either_side()
    {
        // The first line has member id 0, so its speaker, Nanako, comes from the favourite 7 that
        // is handed over after the lines.
        shell.Stage.OnShowPopup("ConversationPopup", new ConversationPopup.ConversationPopupData(
        [
            Line("[コーチ名]、[神推し]だよ", CharacterType.FavoriteMember, 0, EmotionType.Glad, LocationType.Left),
            Line("だれ？", CharacterType.QiraMember, 8, EmotionType.Sad, LocationType.Left),
            Line("ぼくっす", CharacterType.Navi, 0, EmotionType.Default, LocationType.Right),
            Line("あら", CharacterType.QiraMember, 8, EmotionType.Laugh, LocationType.Left),
        ], 7, ConversationPopup.StoryType.Quest, 0, PopupView.PopupMaskType.Default, null), null);
        shell.Settle();
        shell.Frames(30);

        var told = new List<string>();
        for (var i = 0; i < 4; i++)
        {
            // Line breaks depend on the width of the window, so they are taken out before
            // comparing.
            var words = Said("Stage/Window/Message").Replace("\n", "", StringComparison.Ordinal);
            told.Add($"{Said("Stage/Window/Name/Text")}: {words} | {Stage}");
            Tap("Tap");
            shell.Frames(20);
        }
        // A newcomer on the same side replaces the one who stood there, as 8 does with 7. A
        // speaker on the other side leaves the first one standing but dimmed, and when 8 speaks
        // again her face changes from 004 to 010 in place.
        Assert.Equal(
        [
            "森 ななこ: <b>さくら、ななちゃんだよ | QiraMemberEmotion007002",
            "林 はち: だれ？ | QiraMemberEmotion008004",
            "ピコさん: ぼくっす | (QiraMemberEmotion008004) NaviCharacter001",
            "林 はち: あら | QiraMemberEmotion008010 (NaviCharacter001)",
        ], told);
        // The tap after the fourth line has closed the popup.
        Assert.Equal("", shell.Popups.Popup?.Node.Name ?? "");
    }

    [Fact]
    public void The_guide_herself_as_favourite_leaves_out_the_lines_for_others()
    {
        TutorialStoryMstModel Row(int id, CharacterType who, int next = 0) =>
            new(new() { tutorialStoryMstId = id, storyText = $"{id}", characterType = (int)who, nextTutorialStoryMstId = next });
        TutorialStoryMstModel[] rows = [Row(1, CharacterType.Navi), Row(2, CharacterType.FavoriteMember, next: 5),
            Row(3, CharacterType.Navi), Row(5, CharacterType.Navi)];
        string Told(int favorite) =>
            string.Concat(new ConversationPopup.ConversationPopupData(rows, favorite).storyDataList.Select(static line => line.storyText));
        // Row 2 points on to row 5. With the guide as favourite that jump is taken and row 3 drops
        // out, giving 125; for member 7 the rows simply follow one another, giving 1235.
        Assert.Equal(("125", "1235"), (Told(NaviMemberMstId), Told(7)));
    }

    [Fact]
    public void What_the_guide_shows_can_be_pressed_when_she_waits_and_goes_back_to_its_place()
    {
        var page = shell.Stage.Scene!.Roots[0].Find("Main/Page")!;
        var row = page.AddChild("Row");
        row.Add<Row>();
        var (first, second) = (row.AddChild("First"), row.AddChild("Second"));
        foreach (var button in (Node[])[first, second])
        {
            button.Area!.SizeDelta = new Vector2(100, 50);
            button.Add<Image>();
            button.Add<Button>();
        }
        // The row needs a frame to lay out its children before their places are worth remembering.
        shell.Frames(1);
        var (place, other) = (first.WorldPosition, second.WorldPosition);
        TutorialMiniStoryMstModel Say(string text, ObjectViewStatus status) =>
            new(new() { storyText = text, emotionType = 1, status = (int)status });

        shell.Stage.OnShowPopup("MiniConversationPopup", new MiniConversationPopup.MiniConversationPopupData(
            [Say("[神推し]！", ObjectViewStatus.None), Say("これ", ObjectViewStatus.WindowObject)], first, isWaiting: true), null);
        shell.Settle();
        Assert.Equal("ななちゃん！", Said("Window/Message"));
        Tap("Tap");
        shell.Settle();
        // The second line has the status WindowObject, so the button now hangs under the popup's
        // Shown node instead of the row.
        Assert.Equal("Shown", first.Parent!.Name);
        // Neither button may move on the screen: the first keeps its place under its new parent,
        // and the second must not slide into the gap.
        Assert.True(Vector3.Distance(place, first.WorldPosition) < 0.001f && Vector3.Distance(other, second.WorldPosition) < 0.001f);
        // With isWaiting the last line takes no tap on the popup itself, so the button below stays
        // the only thing to press, and the arrow points it out.
        Assert.False(Popup.Find("Tap")!.Active);
        Assert.True(Popup.Find("Arrow")!.Get<Image>()!.Enabled);

        // only the press leads on
        shell.Popups.Popup!.Close();
        shell.Settle();
        Assert.Equal("MiniConversationPopup", Popup.Name);
        shell.Stage.OnHideTopPopup(null);
        shell.Settle();
        // Hiding the popup must put the button back as the first child, not at the end, or the row
        // would lay the two out the other way round.
        Assert.Equal(("First Second", place), (string.Join(' ', row.Children.Select(static child => child.Name)), first.WorldPosition));
    }
}
