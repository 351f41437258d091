namespace Server.GuildBattle;

static class InfoCall
{
    /// Who belongs to no guild has no battle to enter.
    [Answers("/api/gvg/get_info")]
    static object Info() => new { gvgTransitionValue = new { isGuildMember = false, isGvgActive = false } };
}
