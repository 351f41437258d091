using System.Numerics;
using Duzoru.Config.QuestBattle;
using Duzoru.Manager.QuestBattle;
using Duzoru.Model.Deck;
using Duzoru.View.Avatar;
using Engine;
using LumoCommon.Manager.Sound;
using LumoCommon.Util;
using static Duzoru.View.QuestBattle.QuestBattleTeamBurstViewUtil;

namespace Duzoru.View.QuestBattle;

/// <summary>One of the five places in the ring: a coach, her card, and the leaves of her team.</summary>
public sealed class TeamBurstPlace : Component
{
    static readonly Vector3 skeletonSize = new(0.7f);

    [Authored, Asks("trigger PlayerLoaded")] Animator animator = null!;
    [Authored] OnEnableSetAttribute light = null!;
    [Authored] Node skeletonContainer = null!;
    [Authored] Image card = null!;
    [Authored] ParticleSystem leaves = null!;
    /// <summary>From Rowan on.</summary>
    [Authored, ForEach(typeof(QiraTeam))] Sprite[] teamBurstDefaultCardSpriteArray = [], leafSprites = [];
    /// <summary>The coach's part in the eight notes.</summary>
    [Authored] SoundPlayData voice = null!;

    public void Fill(int userId, int symbolId, int cardMstId)
    {
        // a coach without a figure is shown by her card
        if (QuestBattleCharacterManager.Instance!.GetCharacterBySideAndUserId(SideType.Lhs, userId) is { } coach) Double(coach);
        var team = (int)GetTeamIdFromSymbolId(symbolId) - 1;
        light.Attribute = GetAttributeFromSymbolId(symbolId);
        card.Sprite = teamBurstDefaultCardSpriteArray[team];
        leaves.Sprite = leafSprites[team];
        if (Node.ActiveInTree) animator.SetTrigger("PlayerLoaded");
        else Node.Add<OnEnableAnimatorSetTrigger>();
        QuestBattleTeamBurstManager.Instance!.LoadCardSprite(cardMstId, picture =>
        {
            if (picture != null && card.IsAlive()) card.Sprite = picture;
        });
    }

    /// <summary>Called by the clip, as the coach steps in.</summary>
    public void Sing() => BattleSounds.Play(voice);

    void Double(QuestBattleCharacterBase coach)
    {
        var copy = coach.SkeletonObject.Copy(skeletonContainer);
        // what hangs on the figure's bones belongs to the stage
        SceneObjectUtil.DeleteAllChildren(copy);
        copy.Get<SkeletonAvatar>()!.ResetDuplicateAvatar();
        copy.Get<Animator>()!.Speed = 1;
        copy.Scale = skeletonSize;
        copy.SetLayerBelow(Layers.Index(TeamBurstContainerView.Layer));
        copy.Add<QuestTeamBurstSetSkeletonSettingView>();
    }
}
