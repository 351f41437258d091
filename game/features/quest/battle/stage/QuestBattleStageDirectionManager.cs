using Duzoru.AssetBundle;
using Duzoru.Model.QiraMember;
using Duzoru.Model.User;
using Duzoru.Util;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Opens the battle: the player's favourite steps forward, says her line, and flies to her place.</summary>
public sealed class QuestBattleStageDirectionManager : SceneSingleton<QuestBattleStageDirectionManager>
{
    [Authored] QuestBattleStageJoinMe joinMe = null!;

    public void PlayJoinMe()
    {
        var favourite = UserModelRepository.Instance.GetOwn()?.FavoriteQiraMember1 ?? 0;
        var (cache, picture) = (QuestBattleResourceCacheManager.Instance, new MixImageHolder(null));
        // the battle waits for the end of it, with or without the favourite's picture
        if (QiraMemberMstModelRepository.Instance.GetByQiraMemberId(favourite) is not { } member) Show(picture);
        else Run(Together.AwaitAtMost(Pictures.Patience, done => cache.LoadQiraMemberLSprite(member, found =>
        {
            picture = found;
            done();
        })).Then(() => Show(picture)));
    }

    protected override void OnCreated() => joinMe.Node.Active = false;

    void Show(MixImageHolder picture)
    {
        if (!this.IsAlive()) return;
        joinMe.Init(picture);
        joinMe.Node.Active = true;
        joinMe.Get<FollowObjectPosition>()!.StartFollow();
        BattleSounds.Play(sounds => sounds.SeJoinMe);
    }
}
