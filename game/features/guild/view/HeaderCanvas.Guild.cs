using Duzoru.Model.Guild;
using Duzoru.Model.User;
using Engine;

namespace Duzoru.View.Common.Header;

public sealed partial class HeaderCanvas
{
    [Authored] HeaderGvgParts headerGvgParts = null!;

    public GuildDataModel? GuildDataModel { get; private set; }

    /// <summary>How far the festival of guild battles has come; the home screen knows.</summary>
    public int GvgWarmootScheduleType { get; set; }

    public GuildDataModel? GetGuildDataModel() => GuildDataModel;

    /// <param name="user">Nothing leaves the player's figures as they are.</param>
    public void SetupViews(UserModel? user, GuildDataModel? guild)
    {
        if (user != null) SetupUser(user);
        GuildDataModel = guild;
        headerGvgParts.StartGvgTimer(guild);
    }
}
