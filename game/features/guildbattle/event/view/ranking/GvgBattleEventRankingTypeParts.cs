/*
 * Draws one entry of the choice of rankings, which has a live button and a plain node with the
 * same heading. SetButtonStatus shows the plain node for the ranking on display and the button for
 * the others, so the current one cannot be chosen again. It compares with the type that Initialize
 * stores, so Initialize has to come first.
 */
using Engine;
using static Duzoru.Config.Ranking.RankingConfig;

namespace Duzoru.View.GvgBattleEvent;

public sealed class GvgBattleEventRankingTypeParts : Component
{
    GuildBattleEventRankingType guildBattleEventRankingType;

    [Authored] GvgBattleEventRankingTypeButton enableButton = null!;
    [Authored] Node disableButton = null!;
    [Authored] Text enableButtonHeadingText = null!;
    [Authored] Text disableButtonHeadingText = null!;

    public GvgBattleEventRankingTypeButton Choice => enableButton;

    public void Initialize(GuildBattleEventRankingType type, string buttonText)
    {
        enableButtonHeadingText.Content = disableButtonHeadingText.Content = buttonText;
        enableButton.SetRankingType(guildBattleEventRankingType = type);
    }

    public void SetButtonStatus(GuildBattleEventRankingType current)
    {
        disableButton.Active = current == guildBattleEventRankingType;
        enableButton.Node.Active = !disableButton.Active;
    }
}
