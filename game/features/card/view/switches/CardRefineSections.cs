using Duzoru.Model.Card;
using Engine;

namespace Duzoru.View.Card;

/// <summary>
/// A row of the filter, which hears its toggles itself. Its template says which, unless it is one of those below; their names are for
/// whoever asks or sets one switch.
/// </summary>
public class CardRefineSectionParts : CardSwitchParts
{
    public CardRefineSectionParts() { }
    protected CardRefineSectionParts(CardRefineType refineType) => RefineType = refineType;

    [Authored(Optional = true)] public CardRefineType RefineType { get; private set; }

    protected override CardSwitchSet SetIn(CardListSettingModel setting) => setting.SetOf(RefineType);
}

public sealed partial class CardRefineAttributeParts() : CardRefineSectionParts(CardRefineType.Attribute);

public sealed partial class CardRefineRoleParts() : CardRefineSectionParts(CardRefineType.Role);

public sealed partial class CardRefineRarityParts() : CardRefineSectionParts(CardRefineType.Rarity)
{
    [Authored] Node rarity5Parts = null!;

    /// <summary>Nothing that still evolves has five stars.</summary>
    public void SetButton(CardRefinePopupType type) => rarity5Parts.Active = type != CardRefinePopupType.BaseEvolution;
}

public sealed partial class CardRefineFavoriteMemberParts() : CardRefineSectionParts(CardRefineType.FavoriteMember);

public sealed partial class CardRefineConsonantParts() : CardRefineSectionParts(CardRefineType.Consonant);

public sealed partial class CardRefineMaterialParts() : CardRefineSectionParts(CardRefineType.CardType);

public sealed partial class CardRefineVoiceParts() : CardRefineSectionParts(CardRefineType.Voice);

public sealed partial class CardRefineQiraTeamParts() : CardRefineSectionParts(CardRefineType.Team);
