using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Duzoru.Config.Guild;
using Duzoru.Controller.Common;
using Duzoru.Model.Guild;
using Duzoru.View.Common;
using Engine;
using Zephan.Http;
using static Duzoru.Config.AppDefine;
using static Duzoru.View.Deck.DeckWords;

namespace Duzoru.Controller.Deck;

/// <summary>What the scenes of decks have in common: they come in when they are filled, and mind the hours of guild battles.</summary>
public abstract class DeckSceneController : BaseController
{
    [Authored] Node commonBackgroundPartsTemplate = null!;

    public override bool IsAutoTransition => false;

    /// <summary>Where the player gets to when the scene can't be filled.</summary>
    protected virtual SceneType WayOut => SceneType.DeckTop;

    /// <summary>From the matching of a battle of the player's guild to its end.</summary>
    protected static bool IsLocked([NotNullWhen(true)] GuildDataModel? guild) => guild is { GuildDataId: > 0 }
        && GuildConfig.IsMatchingAfter(guild.GuildCreatedTime) && GuildConfig.IsBattleStartToDeck(guild.GvgTimeTypeToday);

    protected override void OnStarted() => Run(Enter());

    protected abstract IEnumerator Begin();

    /// <summary>Tells the player so when the lock holds.</summary>
    protected bool RefusesForLock(GuildDataModel? guild, string message)
    {
        if (!IsLocked(guild)) return false;
        Say(Fill(message, GuildConfig.GetGvgBattlePreStartDiffMinutes(guild)));
        return true;
    }

    protected override void GiveUp(IEnumerable<NubboResError> errors) =>
        GiveUp(errors, () => OnTransitionSceneStart(WayOut), showsPage: false);

    IEnumerator Enter()
    {
        yield return Wait.Until(static () => IsLoadCommonScene);
        BackCanvas.Instance?.Add(commonBackgroundPartsTemplate.Copy(), null);
        yield return Begin();
    }
}
