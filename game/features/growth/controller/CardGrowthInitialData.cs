namespace Duzoru.Controller.Common;

/// <summary>What the scenes begin with in which a card grows: merge, evolution and limit break. They know the card itself from the settings.</summary>
/// <param name="cardDataIdList">The materials chosen so far.</param>
public sealed record CardGrowthInitialData(IReadOnlyList<int> cardDataIdList, bool isFromCardMenu) : BaseController.BaseInitialData;
