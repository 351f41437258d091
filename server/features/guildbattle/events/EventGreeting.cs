using Duzoru.Net.Http.MyPage;
using Server.Home;

namespace Server.GuildBattle;

static class EventGreeting
{
    /// The home and the header dress their battle buttons by it.
    [Greets]
    static void Greet(Call call, MyPageApi.GetMyPageInfoRes answer)
    {
        if (GuildEvent.At(call.Now.DateTime) is not { Phase: not GuildEventPhase.None } week) return;
        answer.gvgWarmootScheduleType = (int)week.Phase;
        answer.gvgWarmootEventType = (int)week.Kind;
    }
}
