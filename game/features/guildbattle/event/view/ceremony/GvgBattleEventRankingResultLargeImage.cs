/*
 * Plays a podium card in and out through the same call: PlayAnimation picks the clip by isShown,
 * and OnAnimationEvent sets that flag from the event's name. Once the card is up it lets the
 * parent take a tap, and once it has left it sends the parent on. The parent must sit on the node
 * directly above.
 */
using Duzoru.AssetBundle.QiraMember;
using Duzoru.Model.QiraMember;
using Duzoru.View.Common;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattleEvent;

/// <summary>The card of one of the first three. It comes when it is played, and goes when it is played again.</summary>
public sealed class GvgBattleEventRankingResultLargeImage : Component, IAnimationEventReceiver
{
    bool isShown;

    [Authored] Image qiraMemberLImage = null!, qiraMemberLImageFlare = null!, qiraMemberLImageShadow = null!;
    [Authored] Text nameValueText = null!;
    [Authored] Text commentValueText = null!;
    [Authored] Animator animator = null!;

    GvgBattleEventRankingResultParts parent => Node.Parent!.Get<GvgBattleEventRankingResultParts>()!;

    public void SetView(QiraMemberMstModel qiraMemberMstModel, string comment)
    {
        qiraMemberLImageFlare.Material = parent.GetGradationBlendMaterial();
        QiraMemberAssetLoader.Instance.LoadQiraMemberLSprite(qiraMemberMstModel.QiraMemberMstId, portrait =>
        {
            // The portrait may arrive after the card is gone, when its images must not be touched.
            if (!this.IsAlive()) return;
            qiraMemberLImage.Show(portrait);
            qiraMemberLImageFlare.Fit(portrait.ImageSprite);
            qiraMemberLImageShadow.Fit(portrait.ImageSprite);
        });
        nameValueText.Content = qiraMemberMstModel.Name ?? "";
        commentValueText.Content = comment;
    }

    public void PlayAnimation() => animator.Play(isShown ? "Leave" : "Arrive");

    public void OnAnimationEvent(string eventName)
    {
        // Any name but OnShow counts as the card having left, so a further event in its clips
        // would push the ranking on early.
        isShown = eventName == "OnShow";
        if (isShown) parent.ShowWholeTouchParts();
        else parent.PlayNextAnimation();
    }
}
