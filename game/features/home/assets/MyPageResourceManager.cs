using Duzoru.Util;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.MyPage;

/// <summary>
/// Keeps the carousel's large pictures while the player is at home, so that a card that comes round again is there at once.
/// </summary>
public sealed class MyPageResourceManager : SceneSingleton<MyPageResourceManager>
{
    readonly Dictionary<int, MixImageHolder> cardLCache = [];

    public void SetCardL(int cardMstId, MixImageHolder holder)
    {
        if (!cardLCache.TryAdd(cardMstId, holder)) Log.Warning("already caching cardl of mypage");
    }

    public MixImageHolder? GetCardLFromCache(int cardMstId) => cardLCache.GetValueOrDefault(cardMstId);
}
