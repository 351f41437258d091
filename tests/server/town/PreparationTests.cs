using Duzoru.Net.Http.MyPage;
using Server;

namespace Tests;

public class PreparationTests : InTown
{
    [Theory]
    [InlineData(AccountKind.Regular)]
    [InlineData(AccountKind.Veteran)]
    public async Task A_prepared_coach_gets_home_also_on_a_clock_from_before_the_town_was_there(AccountKind kind)
    {
        await EnterAt(new(2023, 6, 1), kind);
        Assert.Equal(0, (await Visitor.Call(MyPageApi.GetMyPageInfoUrl)).Code);
    }

    /// A second leader found the first one's invitations in her way, and every login was refused.
    [Fact]
    public async Task Who_gives_up_a_prepared_coach_begins_anew()
    {
        await Enter(AccountKind.Leader);
        using var next = await new Visitor(Server, "after-the-reset").Login();
        Assert.Equal(1, Do(call => call.As(next.UserId).User.level));
    }
}
