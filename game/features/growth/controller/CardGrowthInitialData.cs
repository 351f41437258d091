namespace Duzoru.Controller.Common;

/// <summary>What merge, evolution and limit break begin with. They know the card itself from the settings.</summary>
/// <param name="cardDataIdList">The materials chosen so far.</param>
public record CardGrowthInitialData(IReadOnlyList<int> cardDataIdList, bool isFromCardMenu) : BaseController.BaseInitialData;
