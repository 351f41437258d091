/*
 * Runs the game on data folders named "old" and "new", which stand for two devices, below one
 * temporary folder that is also the home of each run. Play writes a script and runs the game with
 * it to the end; Players then reads from the save which players the device knows. One test moves
 * an account through lost and refused calls and starts the old device anew. The other checks what
 * can be copied and which warning comes before a reset.
 */
namespace Tests;

/// <summary>A player moves from one data folder to another, as from one device to the next.</summary>
public sealed class TransferTests : IDisposable
{
    /// <summary>
    /// Holds both devices, the steps file and, as the home of the runs, kodama-transfers, through
    /// which the account gets from one device to the other.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("transfer-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task The_account_moves_and_the_old_device_may_begin_anew()
    {
        // The lost answer is in force while the screen opens, which must succeed all the same;
        // 11001 then refuses the first Ok, and the empty trouble lets the second through. At the
        // end the shown id replaces the password in its field. The counter 10/16 proves that it
        // has ten characters and that the 11 of "kodama12345" are gone.
        await Play("old", "--show OtherMenu", """
            trouble "/gamelib/requestMigrationCode=lost"
            tap Ways/Transfer
            tap Window/Read
            tap Agree/On
            wait scene DataTransfer
            advance 1
            tap Password/Field
            type "kodama12345"
            trouble "/gamelib/requestMigrationCode=11001"
            tap Panel/Ok
            wait text ディスクの空き
            tap CommonOKPopup/Window/Ok
            trouble ""
            tap Panel/Ok
            wait object DataTransferSettingPopup
            advance 0.5
            shot issued.png
            remember DataTransferSettingPopup/Window/Id/Value as id
            tap DataTransferSettingPopup/Window/Ok
            wait no object DataTransferSettingPopup
            tap Password/Field
            key Control+A
            type $id
            wait text 10/16
            """);
        // The id is the name of the waiting file. Single also fails if one of the attempts that
        // went wrong had left a second file.
        var code = Path.GetFileNameWithoutExtension(Directory.GetFiles(Path.Combine(folder, "kodama-transfers"), "*.json").Single());
        var player = Players("old").Single();

        // Goes from the title screen up to the tap on Ok and leaves the outcome to the caller. It
        // begins by waiting for the title, so whatever comes before it must lead back there.
        static string TakeOver(string id, string password) => $"""
            wait text タップして始める
            tap Buttons/Transfer
            tap Window/Read
            tap Agree/On
            wait object TransferInputPopupParts
            wait no object DataTransferAgreePopup
            tap Id/Field
            type "{id}"
            tap Window/Password/Field
            type "{password}"
            advance 0.5
            shot typed.png
            tap TransferInputPopupParts/Window/Ok
            """;
        const string refused = """
            wait text エラーが発生しました in CommonBackToTopPopup
            tap CommonBackToTopPopup/Window/Ok
            """;
        // The refusals come first: an unknown id, a wrong password, a lost answer and 11001. None
        // of them may use up the code, since the last attempt needs it still. That one types it in
        // lower case with a space on either side, which must be accepted too.
        await Play("new", "--skip-tutorial", $"""
            {TakeOver("ABCDEFGHJK", "wrong1234")}
            {refused}
            {TakeOver(code, "wrong1234")}
            {refused}
            trouble "/gamelib/requestMigration=lost"
            {TakeOver(code, "kodama12345")}
            {refused}
            trouble "/gamelib/requestMigration=11001"
            {TakeOver(code, "kodama12345")}
            wait text ディスクの空き in CommonBackToTopPopup
            tap CommonBackToTopPopup/Window/Ok
            trouble ""
            {TakeOver($" {code.ToLowerInvariant()} ", "kodama12345")}
            wait text データ引継ぎが完了しました。
            wait no object TransferInputPopupParts
            advance 0.5
            shot taken.png
            tap CommonOKPopup/Window/Ok
            wait no object CommonOKPopup
            tap Start
            wait scene MyPage
            """);
        // The same number and no other: the new device has taken the player over and made none of
        // its own.
        Assert.Equal([player], Players("new"));

        // Once its player has moved away, the old device offers a new game at Start, and after the
        // reset it reaches MyPage.
        await Play("old", "--skip-tutorial", """
            wait text タップして始める
            tap Start
            wait text 新しくゲームをはじめますか？
            tap CommonConfirmPopup/Window/Ok
            wait text データのリセットを行いました。
            tap CommonOKPopup/Window/Ok
            wait no object CommonOKPopup
            wait text タップして始める
            tap Start
            wait scene MyPage
            """);
        // The player who left stays in the old save, and the new one is added: 1 + 1 = 2.
        Assert.Equal(2, Players("old").Length);
    }

    /// <summary>The game knows a password only while its screen is open.</summary>
    [Fact]
    public async Task Only_what_leads_back_is_copied_and_the_reset_tells_who_has_no_way_back()
    {
        const string toTransfer = """
            tap Ways/Transfer
            tap Window/Read
            tap Agree/On
            wait scene DataTransfer
            """;
        const string back = """
            tap Title/Back
            wait no scene DataTransfer
            """;
        // Stops at the tap on Reset, so the caller can wait for whichever warning fits the state
        // of the account.
        const string askToReset = """
            tap Ways/ToTitle
            tap CommonConfirmPopup/Window/Ok
            wait text タップして始める
            tap Buttons/Reset
            """;
        // Without a password there is nothing to copy, and the reset warns of just that; Cancel
        // keeps the player for the second half. With a password set, Panel/Copy gives id and
        // password. After leaving the screen and coming back only the id is left to copy, and the
        // reset gives the other warning. Title/Back must be enabled before the buttons are found
        // missing, or a screen still opening might pass for one without them.
        await Play("old", "--show OtherMenu", $"""
            {toTransfer}
            wait enabled Title/Back
            expect no object Panel/Copy
            expect no object Panel/CopyId
            {back}
            {askToReset}
            wait text 引き継ぎ用のパスワードを決めていないため
            tap CommonConfirmPopup/Window/Cancel
            tap Start
            wait scene MyPage
            dismiss
            tap Tabs/AppMenu
            tap Ways/OtherMenu
            {toTransfer}
            tap Password/Field
            type "kodama12345"
            tap Panel/Ok
            tap DataTransferSettingPopup/Window/Ok
            tap Panel/Copy
            wait text 引き継ぎ用IDとパスワードを
            tap CommonOKPopup/Window/Ok
            {back}
            {toTransfer}
            tap Panel/CopyId
            wait text パスワードの控えは、そのまま残してください
            tap CommonOKPopup/Window/Ok
            {back}
            {askToReset}
            wait text 引き継ぎ用IDとパスワードの控えがない場合
            """);
    }

    /// <summary>
    /// The players in a device's save, each once and in ascending order, as one owner can have many
    /// parts. Owners of 0 and below are no players and are left out.
    /// </summary>
    int[] Players(string device)
    {
        using var save = Server.SaveFile.Open(Path.Combine(folder, device, "server", Server.SaveFile.Name))!;
        return [.. save.Parts.Keys.Select(static key => key.Owner).Where(static owner => owner > 0).Distinct().Order()];
    }

    /// <summary>
    /// Both devices use the same steps file, which each run overwrites, so runs must follow one
    /// another.
    /// </summary>
    async Task Play(string device, string options, string steps)
    {
        var file = Path.Combine(folder, "steps");
        await File.WriteAllTextAsync(file, steps, TestContext.Current.CancellationToken);
        // Options are split at each space: "--show OtherMenu" becomes two arguments, and no value
        // may contain a space itself.
        string[] arguments = [.. options.Split(' '), "--data", Path.Combine(folder, device), "--steps", file];
        // at home accounts wait on their way from one to the other
        (await Played.In(folder, arguments, home: folder)).AssertWell();
    }
}
