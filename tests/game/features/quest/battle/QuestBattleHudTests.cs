/*
 * Checks the quest battle's HUD: hp bars, damage numbers, chat bubbles, the combo counter and
 * full-screen directions. The constructor fills the configuration and the shared battle data, then
 * builds the scene and one bar for the coach, who is both the player and the sole member added.
 * Tests change the member record or call the HUD's managers, move time with Advance, and read
 * texts, positions and alpha from the nodes. Several managers are reached through a static
 * Instance, so the scene has to exist before a test uses them.
 */
using Duzoru.Config;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.QuestBattle;
using Duzoru.View.Battle;
using Duzoru.View.QuestBattle;
using Engine;

namespace Tests.Features.Quest.Battle;

/// <summary>The HUD's own scene, without a stage under it.</summary>
public sealed class QuestBattleHudTests : IDisposable
{
    /// <summary>
    /// User id shared by the member record, the bar and the bubbles; it ties them together.
    /// </summary>
    const int Coach = 7;

    readonly ShellWorld shell = new();
    readonly QuestBattleMemberRecord member = new(new() { userId = Coach, guildDataId = (int)SideType.Lhs, hp = 1000, maxHp = 1000 });
    readonly Node hud;
    readonly QuestCharacterStatusPartsView bar;

    public QuestBattleHudTests()
    {
        LoadedConfig.SetLoadedConfig(new() { chatConfig = new() { maxFreeMessageLength = 40 } });
        QuestBattleDataManager.Instance.OwnUserId = Coach;
        // The tests keep this record and change its hp, which is how they move the model behind
        // the bar's back.
        QuestBattleDataManager.Instance.QuestBattleGuildMember.Add(member);
        shell.Stage.Scene!.Add(hud = shell.BuildScene("QuestPlayBattleUI")[0]);
        bar = shell.Template("QuestCoachBar").Copy(hud.Find("Main/Bars")).Get<QuestCharacterStatusPartsView>()!;
        bar.Init(Coach, null);
        Advance(0.1f);
    }

    QuestBattleUiManager Ui => hud.Get<QuestBattleUiManager>()!;
    string Hp => bar.Node.Find("Number")!.Get<Text>()!.Content;

    public void Dispose() => shell.Dispose();

    /// <summary>
    /// A shell frame counts as 0.05 seconds, and rounding keeps an inexact quotient from losing
    /// one.
    /// </summary>
    void Advance(float seconds) => shell.Frames((int)MathF.Round(seconds / 0.05f));

    [Fact]
    public void A_bar_waits_for_its_blows_and_then_follows_the_model_again()
    {
        // Registered changes hold the bar back: the model is at 0, but the text stays at 1000 for
        // three seconds. Starting the first shows 1000 - 300 = 700, and only the second brings the
        // bar down to 0.
        var (first, second) = (bar.RegistHpVariationData(-300, 1000, 1), bar.RegistHpVariationData(-900, 1000, 2));
        member.hp = 0;
        Advance(3);
        Assert.Equal("1000", Hp);

        bar.StartUpdateHpFromVariationData(first);
        Assert.Equal("700", Hp);
        bar.StartUpdateHpFromVariationData(second);
        Assert.Equal("0", Hp);

        // With no change waiting, the bar goes back to the model: 250 of 1000 fills a quarter.
        member.hp = 250;
        Advance(1.5f);
        Assert.Equal(("250", 0.25f), (Hp, bar.Node.Find("Track/Hp")!.Get<Image>()!.FillAmount));
    }

    [Fact]
    public void A_bar_passes_over_a_change_that_a_newer_one_has_overtaken_and_follows_the_model_again()
    {
        // The newer change starts from 900 and leads to 700. The older one, started late, must
        // neither throw the bar back to 900 nor keep it from following the model later on.
        var (older, newer) = (bar.RegistHpVariationData(-100, 1000, 1), bar.RegistHpVariationData(-200, 900, 2));
        bar.StartUpdateHpFromVariationData(newer);
        Advance(0.5f);
        bar.StartUpdateHpFromVariationData(older);
        Assert.Equal("700", Hp);

        member.hp = 640;
        Advance(1.5f);
        Assert.Equal("640", Hp);
    }

    [Fact]
    public void Numbers_rise_over_each_other_and_come_down_again_even_if_their_character_has_gone()
    {
        var numbers = BattleActionValuePartsList.Instance!;
        // Numbers begin at 40 and each stands 30 above the one before. The fourth reaches 130
        // although its anchor is new, so the height goes with the character and not with the
        // anchor. After 1.2 seconds the earlier ones are over and it starts at 40 again.
        Assert.Equal([40, 70, 100], Pop(3));
        Assert.Equal([130], Pop(1));
        Advance(1.2f);
        Assert.Equal([40], Pop(1));
        Advance(0.1f);
        // Anchors that were replaced must not pile up in the list.
        Assert.Single(numbers.Node.Children);

        // each time on an anchor that replaces the one before
        IEnumerable<float> Pop(int count)
        {
            var anchor = numbers.CreateActionNumberParts(bar, null);
            for (var i = 0; i < count; i++) Ui.ShowDamage(SideType.Lhs, Coach, 5, DamageType.Damage, 1);
            // Evaluated when the assertion around the call reads it, before time moves on.
            return anchor.Children.Select(static number => number.Area!.AnchoredPosition.Y);
        }
    }

    [Theory]
    [InlineData(-330)]
    [InlineData(330)]
    public void A_number_at_the_edge_of_the_screen_is_seen_whole(float x)
    {
        bar.Node.Position = new(x, 0, 0);
        var anchor = BattleActionValuePartsList.Instance!.CreateActionNumberParts(bar, null);
        Advance(0.1f);
        Ui.ShowDamage(SideType.Lhs, Coach, 1234567, DamageType.Damage, 1.8f);
        Advance(0.5f);
        var number = anchor.Children[0];
        // The edge nearer to the side of the screen: the number's middle plus half its scaled
        // width, in the direction of x. Seven digits at a large size would stick out if the number
        // stayed centred on its character.
        var end = x + number.Area!.AnchoredPosition.X + MathF.CopySign(number.Get<Text>()!.PreferredWidth * number.Scale.X / 2, x);
        Assert.InRange(end, -376, 376);
    }

    /// <summary>
    /// The first line takes 8 letters. 15 in all still fit, whereas the sixteenth gives way to an
    /// ellipsis. An emoji counts as one letter although it is two chars in a string, and line
    /// breaks in the input become spaces.
    /// </summary>
    [Theory]
    [InlineData("12345678", "12345678")]
    [InlineData("123456789abcdef", "12345678\n9abcdef")]
    [InlineData("123456789abcdefg", "12345678\n9abcdef…")]
    [InlineData("1234567🎤🎵", "1234567🎤\n🎵")]
    [InlineData("a\nb\nc", "a b c")]
    public void A_bubble_holds_two_lines_and_cuts_no_letter_in_two(string said, string shown) =>
        Assert.Equal(shown, CharacterChatPartsView.InTwoLines(said));

    [Fact]
    public void New_words_are_not_faded_away_by_the_closing_of_the_old_ones()
    {
        var bubbles = CharacterChatPartsListView.Instance!;
        bubbles.CreateCharacterChatParts(Coach, bar.Node);
        bubbles.ShowCharacterChat("old", null, Coach);
        // Long enough for the old bubble to be closing. The new words must then still be fully
        // opaque a second later, and the tag in them is shown as plain text.
        Advance(3.55f);
        bubbles.ShowCharacterChat("<b>new", null, Coach);
        Advance(1);
        var words = bubbles.Node.FindDown<Text>()!;
        Assert.Equal(("<b>new", 1), (words.PlainContent, words.Color.A));

        // Hiding the bubbles ends the words being shown; enabling them again does not bring those
        // back.
        bubbles.DisplayEnable(false);
        bubbles.DisplayEnable(true);
        Advance(0.1f);
        Assert.False(words.Node.ActiveInTree, "a team burst hides who has said it");

        bubbles.DestroyCharacterChatParts(Coach);
        Advance(0.1f);
        Assert.Empty(bubbles.Node.Children);
    }

    [Theory]
    [InlineData(-300)]
    [InlineData(300)]
    public void A_bubble_stays_on_the_screen_wherever_the_coach_stands(float x)
    {
        var (bubbles, canvas) = (CharacterChatPartsListView.Instance!, hud.Find("Main")!);
        // The position is given on the canvas and converted to world space, 300 to either side of
        // the middle, where a bubble centred on the coach could pass the edge.
        bar.Node.WorldPosition = canvas.ToWorld(new(x, 0, 0));
        bubbles.CreateCharacterChatParts(Coach, bar.Node);
        Advance(0.1f);
        bubbles.ShowCharacterChat("words", null, Coach);
        Advance(1);
        ExpectOnScreen();

        // the view moves on while she speaks
        bar.Node.WorldPosition = canvas.ToWorld(new(-x, 0, 0));
        Advance(0.1f);
        ExpectOnScreen();

        // Converts both ends of the bubble's background back to canvas units, where the screen
        // reaches from -375 to 375.
        void ExpectOnScreen()
        {
            var ground = bubbles.Node.FindDown<Text>()!.Node.Parent!;
            float[] edges = [ground.Area!.Rect.X, ground.Area.Rect.Right];
            Assert.All(edges, edge => Assert.InRange(canvas.ToLocal(ground.ToWorld(new(edge, 0, 0))).X, -375, 375));
        }
    }

    [Fact]
    public void The_combo_catches_up_when_a_blow_lands_and_breaks_at_once()
    {
        var (combo, count) = (Ui.ComboCounter, Ui.ComboCounter.Node.Find("Count")!.Get<Text>()!);
        // A higher count is stored and waits for UpdateComboCount, so the text stays at 25. The -1
        // is ignored and does not wipe out the waiting 27.
        combo.SetCurrentComboCount(25, isImmediately: false);
        Ui.SetCurrentComboCount(27);
        Ui.SetCurrentComboCount(-1);
        Advance(1);
        Assert.Equal("25", count.Content);

        Ui.UpdateComboCount();
        Advance(0.5f);
        Assert.Equal(("27", 1), (count.Content, combo.Get<Group>()!.Alpha));

        // A count below the one shown is a broken combo: it takes effect without UpdateComboCount,
        // and the counter fades out.
        Ui.SetCurrentComboCount(3);
        Advance(1);
        Assert.Equal(("3", 0), (count.Content, combo.Get<Group>()!.Alpha));

        // the end of a wave shows the count, also when there is none
        Ui.SetCurrentComboCount(0);
        Ui.UpdateComboCount();
        Advance(1);
        Assert.Equal(("0", 1), (count.Content, combo.Get<Group>()!.Alpha));
    }

    [Fact]
    public void A_direction_that_another_cuts_short_ends_for_whoever_waits_and_leaves_the_other_its_time()
    {
        // Game over cuts the wave start short at 0.5 seconds. The first coroutine must end
        // nonetheless, or its caller would wait for ever, and the second runs its full time: still
        // going after 2 seconds, over after 3.5.
        var start = Ui.Run(Ui.PlayWaveStart());
        Advance(0.5f);
        var over = Ui.Run(Ui.PlayGameOverStart());
        Advance(2);
        Assert.Equal((true, false), (start.Ended, over.Ended));
        Advance(1.5f);
        Assert.True(over.Ended);
    }
}
