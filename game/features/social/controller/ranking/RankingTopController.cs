/*
 * Sets up the ranking banners on entry and leads from a banner to its scene through
 * OnVisitRanking.
 */
using System.Collections;
using Duzoru.Config;
using Duzoru.Controller.Profile;
using Duzoru.EventHandler.Ranking;
using Duzoru.View.Ranking;
using Engine;

namespace Duzoru.Controller.Ranking;

/// <summary>A banner for each ranking that is running.</summary>
public sealed class RankingTopController : SocialController, IRankingVisitEventHandler
{
    [Authored] RankingTopParts rankingTopParts = null!;

    public void OnVisitRanking(string? transitionSceneName, int objectId)
    {
        // These two scenes must learn which event they show, so the object id goes along as their
        // InitialData. Opened by name alone, QuestEventRanking would only report that it found no
        // ranking. For other scenes the id is dropped.
        if (transitionSceneName == nameof(AppDefine.SceneType.QuestEventRanking))
            GoTo(AppDefine.SceneType.QuestEventRanking, new QuestEventRankingController.InitialData(objectId));
        else if (transitionSceneName == nameof(AppDefine.SceneType.GvgBattleEventRanking))
            GoTo(AppDefine.SceneType.GvgBattleEventRanking, new GvgBattleEventRankingController.InitialData(objectId));
        else if (!string.IsNullOrEmpty(transitionSceneName)) OnTransitionSceneStart(transitionSceneName);
    }

    protected override IEnumerator? Begin()
    {
        rankingTopParts.InitRankingBanner();
        return null;
    }
}
