using Duzoru.Net.Http.MyPage;
using Server.Home;

namespace Server.Members;

static class AwardGreeting
{
    /// A report is offered once, and who takes up her quest again would leave before it.
    [Greets]
    static void Greet(Call call, MyPageApi.GetMyPageInfoRes answer)
    {
        if (answer.isQuestOpenRes is not { isQuestOpen: true, isOverDate: false }) answer.orvendData = new Awards(call).OfferReport();
    }
}
