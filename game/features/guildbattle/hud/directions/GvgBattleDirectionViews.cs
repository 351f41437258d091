/*
 * Plays the HUD's short animations: the flight of a used card, the cut-ins with a member's
 * picture, and effects that remove themselves. Pictures come from the resource cache through
 * callbacks, so they are set when loading is done. The effects end through their animator's state
 * exit, which destroys the node.
 */
using System.Numerics;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Battle;
using Engine;
using LumoCommon.Core.Common;

namespace Duzoru.View.GvgBattle;

public sealed class GvgBattleDirectionContainerView : Component
{
    [Authored] GvgBattleDirectionSkillStartView gvgSkillStart = null!, gvgSkillStartRare = null!;

    public void PlaySkillStart(int cardDataId, Vector3 cardPosition, bool isRare)
    {
        // A card that is not among the battle's cards gets no flight and no error.
        if (GvgBattleNow.BattleCards.FindByCardDataId(cardDataId) is not { } card) return;
        Run(GvgBattleResourceCacheManager.Instance.LoadCardSSprite(card.CardMstId, picture =>
        {
            // The two flights are objects of the scene and are used again for each card. The
            // flight starts here in the callback, so it never sets off without its picture.
            var flight = isRare ? gvgSkillStartRare : gvgSkillStart;
            flight.Node.Active = true;
            flight.Init(picture, cardPosition);
            flight.MoveStartToCenter();
        }));
    }
}

public sealed class GvgBattleDirectionSkillStartView : SkillFlight
{
    public void MoveStartToCenter() => Fly(timeScale: 1);
}

/// <summary>A cut-in with the guild's favourite member on some of its images.</summary>
public abstract class MemberCutin : Component
{
    /// <summary>
    /// One holder is put on all of these, so a cut-in can show the member several times.
    /// </summary>
    [Authored] Image[] memberImages = [];

    public void SetMemberImage(MixImageHolder holder) => holder.ShowOn(memberImages);
}

public sealed class GvgBattleDirectionStartStatueView : MemberCutin;

public sealed class GvgBattleDirectionStartRecoveryView : MemberCutin;

public sealed class GvgBattleArtCutinView : MemberCutin
{
    public void SetMemberSprite(int qiraMemberMstId) =>
        GvgBattleResourceCacheManager.Instance.LoadQiraMemberL(qiraMemberMstId, SetMemberImage);
}

/// <summary>Goes when the first state of its animator ends.</summary>
public sealed class GvgBattleUiEffectView : Component, IAnimatorStateExitHandler
{
    Action? callback;

    [Spare] public void SetCallback(Action? callback) => this.callback = callback;

    public void OnStateExit(StateInfo state, int layer)
    {
        // Called before the node goes, so the callback still finds the effect in place.
        callback?.Invoke();
        Node.Destroy();
    }
}

public sealed class GvgBattleStartAnimationView : Component, IAnimatorStateExitHandler
{
    public void OnStateExit(StateInfo state, int layer)
    {
        // Exits from other states are passed over, so the animation may go through them before
        // this one ends it.
        if (state.Is("StartGvG01")) KillSelf();
    }

    public void KillSelf() => Node.Destroy();
}
