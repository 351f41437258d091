using Duzoru.Controller.Common;

namespace Duzoru.Controller.Profile;

public partial class ProfileController
{
    /// <param name="isSelfProfile">Lists of coaches say false, also for the player's own row.</param>
    public sealed record InitialData(bool isSelfProfile, int userId) : BaseController.BaseInitialData;
}
