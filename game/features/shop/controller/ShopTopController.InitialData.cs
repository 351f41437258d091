using Duzoru.Controller.Common;

namespace Duzoru.Controller.Shop;

public sealed partial class ShopTopController
{
    /// <param name="popupName">Opened when the shop stands.</param>
    public sealed record InitialData(string? popupName) : BaseController.BaseInitialData;
}
