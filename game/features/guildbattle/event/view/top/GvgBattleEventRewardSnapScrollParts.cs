/*
 * Loads the event's posters one after another and turns them into carousel pages. Init starts the
 * coroutine, and SetImage runs once, after the last load, when the number of pages is known.
 */
using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.GvgEvent;
using Duzoru.Config.GvgBattleEvent;
using Duzoru.Net.Http.GvgBattleEvent;
using Engine;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The festival's posters for the phase that it is in.</summary>
public sealed class GvgBattleEventRewardSnapScrollParts : TurningCarousel
{
    [Authored] Image rewardImageObject = null!;

    public void Init(GetTopRes getTopRes) => Pictures.RunWithScene(AsyncInit(getTopRes));

    /// <summary>They are numbered from 1; the first number without a picture ends them.</summary>
    public IEnumerator AsyncInit(GetTopRes getTopRes)
    {
        var (info, posters) = (getTopRes.gvgWarmootInfo!, new List<Sprite>());
        // The loop goes on while every load so far has added a poster. With two posters, number 3
        // adds none, the count stays 2, and the test 2 == 3 ends it.
        for (var number = 1; posters.Count == number - 1; number++)
            yield return GvgEventTopAssetLoader.Instance.LoadGvgEventRewardImage(info.assetBundleName ?? "", info.gvgWarmootMstId,
                (GvgBattleScheduleType)info.scheduleType, number, poster => posters.AddRange(poster == null ? [] : [poster]));
        SetImage(posters);
    }

    public void SetImage(List<Sprite> sprites)
    {
        foreach (var sprite in sprites) rewardImageObject.Make(scrollSnapSelector.Content).Sprite = sprite;
        SetPages(sprites.Count);
    }
}
