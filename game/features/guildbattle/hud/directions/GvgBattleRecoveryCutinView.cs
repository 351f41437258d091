/*
 * Shows one cut-in for a member who has raised somebody, with name, picture and a random line.
 * Init fills it and starts the animation once the picture is loaded. From then on the clip's
 * events lead: one plays the voice and one destroys the node.
 */
using System.Numerics;
using Duzoru.Config.GvgBattle;
using Duzoru.Manager.GvgBattle;
using Engine;
using LumoCommon.Core.Common;
using LumoCommon.Core.Extension;
using Zephan;

namespace Duzoru.View.GvgBattle;

/// <summary>Who has raised somebody in the recovery room, with a word of cheer.</summary>
public sealed class GvgBattleRecoveryCutinView : Component, IAnimationEventReceiver
{
    const int voiceNumber = 33;

    [Authored] Image recoveryMemberImage = null!;
    [Authored] Text recoveryCutinName = null!, serifText = null!;
    [Authored, Asks("event PlayCutinQiraMemberVoice", "event AnimationEnd")] Animator animator = null!;

    int qiraMemberId;

    public void Init(int qiraMemberId, string userName, Vector2 position, Vector2 effectMoveEndPostion)
    {
        this.qiraMemberId = qiraMemberId;
        // Held still until the picture is there. Otherwise the clip could play with no face, or
        // end before it came.
        animator.Enabled = false;
        Node.Area!.AnchoredPosition = position;
        recoveryCutinName.Content = userName.Literal();
        serifText.Content = DefaultContainer.Resolve<IGvgBattleConfig>().RecoveryCutinSerifList.Random()!;
        GvgBattleResourceCacheManager.Instance.LoadQiraMemberS(qiraMemberId, picture =>
        {
            // The cut-in may be gone by the time the picture arrives. The sprite is set before the
            // animator starts.
            if (this.IsAlive()) (recoveryMemberImage.Sprite, animator.Enabled) = (picture, true);
        });
    }

    public void OnAnimationEvent(string eventName)
    {
        // Other event names do nothing. The node goes only on AnimationEnd, so the clip must send
        // it.
        if (eventName == "PlayCutinQiraMemberVoice") GvgSounds.Say(qiraMemberId, voiceNumber);
        else if (eventName == "AnimationEnd") Node.Destroy();
    }
}
