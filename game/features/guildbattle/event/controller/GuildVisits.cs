/*
 * Gives controllers one way to follow a guild's name: a dissolved guild only gets a notice on the
 * same screen, another opens its top by id.
 */
using Duzoru.Config;
using Duzoru.Config.Guild;
using Duzoru.Controller.Common;
using Duzoru.Controller.Guild;

namespace Duzoru.Controller.GvgBattleEvent;

static class GuildVisits
{
    /// <summary>Results and rankings name guilds that may have dissolved since.</summary>
    public static void VisitGuild(this BaseController screen, int guildDataId, bool isDissolved)
    {
        if (isDissolved) screen.OnShowOkPopup(GuildConfig.DissolutionTargetGuild, null, null);
        else screen.GoTo(AppDefine.SceneType.GuildTop, new GuildTopController.InitialData(guildDataId));
    }
}
