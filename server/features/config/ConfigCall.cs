/*
 * Gathers the rule values of the whole game into one reply for clients. Chat limits come from
 * ChatRooms and the rest from GameRules, where only the guild battle part is built anew for the
 * current day.
 */
using Server.Chat;

namespace Server.Config;

static class ConfigCall
{
    [Answers("/api/config/get_config", Open = true)]
    static object Config(Call call) => new
    {
        gvgConfig = GameRules.Gvg(call.Now),
        questConfig = GameRules.Quest,
        avatarConfig = GameRules.Avatar,
        userConfig = GameRules.User,
        deckConfig = GameRules.Deck,
        jobConfig = GameRules.Job,
        jobRoleConfig = GameRules.JobRole,
        guildConfig = GameRules.Guild,
        chatConfig = ChatRooms.Limits,
        tutorialConfig = GameRules.Tutorial,
        campaignConfig = GameRules.Campaign,
        medalTradeConfig = GameRules.MedalTrade,
        teamChangeConfig = GameRules.TeamChange,
        assetBundleConfig = GameRules.AssetBundle,
    };
}
