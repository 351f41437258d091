using Server;

namespace Tests;

public class PreparationTests : InTown
{
    /// A second leader found the first one's invitations in her way, and every login was refused.
    [Fact]
    public async Task Who_gives_up_a_prepared_coach_begins_anew()
    {
        await Enter(AccountKind.Leader);
        using var next = await new Visitor(Server, "after-the-reset").Login();
        Assert.Equal(1, Do(call => call.As(next.UserId).User.level));
    }
}
