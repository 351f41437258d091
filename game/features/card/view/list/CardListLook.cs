namespace Duzoru.View.Card;

/// <summary>What a screen wants of the cards in its list.</summary>
public sealed record CardListLook
{
    /// <summary>Cards that can't be chosen because they are in use lie in shadow.</summary>
    public bool IsGrayout { get; init; }

    public bool IsDisableStatus { get; init; }

    /// <summary>They are only looked at.</summary>
    public bool IsExclusionDetail { get; init; }

    public bool IsDisableProtectBadge { get; init; }

    /// <summary>A badge tells which can evolve at once.</summary>
    public bool IsEvolutionBadge { get; init; }

    /// <summary>The list fills a sub deck.</summary>
    public bool IsSubDeck { get; init; }
}
