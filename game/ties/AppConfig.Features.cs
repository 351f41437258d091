/*
 * Hands the container one ready-made object for each of six interfaces, the rules and sounds of
 * guild, battles and gacha, so that whoever asks by interface needn't name the class. Until
 * BindFeatures has run, none of these bindings exist.
 */
using Duzoru.Config.Gacha;
using Duzoru.Config.Guild;
using Duzoru.Config.GvgBattle;
using Duzoru.Config.QuestBattle;
using Zephan;

namespace Duzoru.Config;

public static partial class AppConfig
{
    /// <summary>The features whose rules are asked for through the container.</summary>
    static void BindFeatures()
    {
        DefaultContainer.Bind<IGuildConfig>(new GuildDefaultConfig());
        DefaultContainer.Bind<IGvgBattleConfig>(new GvgBattleDefalutConfig());
        DefaultContainer.Bind<IQuestBattleConfig>(new QuestBattleDefaultConfig());
        DefaultContainer.Bind<IGvgBattleSoundConfig>(new GvgBattleSoundDefaultConfig());
        DefaultContainer.Bind<IQuestBattleSoundConfig>(new QuestBattleSoundDefaultConfig());
        DefaultContainer.Bind<IGachaSoundConfig>(new GachaSoundDefaultConfig());
    }
}
