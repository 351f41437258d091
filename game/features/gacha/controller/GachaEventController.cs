using Duzoru.Controller.Common;

namespace Duzoru.Controller.Gacha;

public partial class GachaEventController
{
    /// <param name="gachaMenuType">The group of lotteries to show.</param>
    public sealed record InitialData(int gachaMenuType) : BaseController.BaseInitialData;
}
