using System.Collections;
using System.Numerics;
using Duzoru.Config.Battle;
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Duzoru.Controller.Common;
using Duzoru.Data.GvgBattle;
using Duzoru.EventHandler.GvgBattle;
using Duzoru.Manager.Battle;
using Duzoru.Manager.Common;
using Duzoru.Manager.GvgBattle;
using Duzoru.Model.GvgBattle;
using Duzoru.Util;
using Duzoru.View.Avatar;
using Duzoru.View.Battle;
using Duzoru.View.Character;
using Duzoru.View.Common;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;
using LumoCommon.Util;
using Zephan;
using static Duzoru.Config.Battle.BattleConfig;
using static Duzoru.Model.GvgBattle.GvgBattleNow;

namespace Duzoru.View.GvgBattle;

/// <summary>The two guilds face to face, the first time that the player enters a battle.</summary>
public sealed class GvgLoadingScreenView : Component
{
    const float Length = 2.6f;

    [Authored] Image lhsFavoriteMemberImage = null!, rhsFavoriteMemberImage = null!;
    [Authored] Text nameUppper = null!, nameUnder = null!;

    public void Init(int ownQiraMembberMstId, string ownGuildName, int enemyQiraMemberMstId, string enemyGuildName)
    {
        nameUppper.SetLine(ownGuildName);
        nameUnder.SetLine(enemyGuildName);
        GvgBattleResourceCacheManager.Instance!.LoadQiraMemberL(ownQiraMembberMstId, picture => picture.ShowOn(lhsFavoriteMemberImage));
        GvgBattleResourceCacheManager.Instance!.LoadQiraMemberL(enemyQiraMemberMstId, picture => picture.ShowOn(rhsFavoriteMemberImage));
        Run(Play());
    }

    static IEnumerator Play()
    {
        yield return Wait.Seconds(Length);
        BaseController.Tell<IGvgBattleUiEventHandler>(static handler => handler.OnPlayCompleteGvgLoading());
    }
}
