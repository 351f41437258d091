using System.Collections;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Background;
using Duzoru.AssetBundle.Card;
using Duzoru.Model.Card;
using Duzoru.Model.User;
using Duzoru.Util;
using Engine;

namespace Duzoru.View.MyPage;

/// <summary>The hall in the wood, with the screen on which the leader's picture can be shown.</summary>
public sealed class MyPageBackgroundParts : Component
{
    const float appealCardTweenDuration = 0.5f;

    /// <summary>The others have lights of their own.</summary>
    static readonly string[] EffectTargetResourceName = ["DefaultDaytime", "DefaultNight"];

    [Authored] Image backgroundImage = null!;
    [Authored] Image appealCardImage = null!;
    [Authored] Group appealCardParts = null!;
    [Authored] Node monitorEffectImage = null!;

    Tween? appealCardTweener;

    /// <param name="callback">Called when the pictures are there, or have taken too long. Those still show when they come.</param>
    public void Setup(string resourceName, Action? callback)
    {
        if (!EffectTargetResourceName.Contains(resourceName)) monitorEffectImage.Active = false;
        Run(Steps());

        IEnumerator Steps()
        {
            var hall = Run(AppBackgroundAssetLoader.Instance.LoadAppBackground(resourceName, sprite =>
            {
                if (sprite != null)
                {
                    backgroundImage.Sprite = sprite;
                    backgroundImage.Color = Color.White;
                }
            }));
            var leader = CardMstModelRepository.Instance.GetByCardMstId(UserModelRepository.Instance.GetOwn()?.LeaderCardMstId ?? 0);
            var picture = leader == null ? null
                : Run(CardAssetLoader.Instance.LoadCardSimpleLSprite(leader, holder => holder.SetImage(appealCardImage)));
            yield return Together.AwaitAtMost(Pictures.Patience, () => hall.Ended && picture is not { Ended: false });
            callback?.Invoke();
        }
    }

    public void ShowAppealCard() => FadeAppealCard(1);

    public void HideAppealCard() => FadeAppealCard(0);

    void FadeAppealCard(float alpha)
    {
        appealCardTweener?.Stop();
        appealCardTweener = appealCardParts.FadeTo(alpha, appealCardTweenDuration);
    }
}
