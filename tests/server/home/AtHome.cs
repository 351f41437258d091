using static Duzoru.Net.Http.MyPage.MyPageApi;

namespace Tests;

/// Comes home as a client does.
public abstract class AtHome : InQuests
{
    protected async Task<GetMyPageInfoRes> ComeHome() => await Ask<GetMyPageInfoRes>(GetMyPageInfoUrl);
}
