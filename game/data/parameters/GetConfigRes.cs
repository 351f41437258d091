using Duzoru.Data.AssetBundle;
using Duzoru.Data.Avatar;
using Duzoru.Data.Campaign;
using Duzoru.Data.Chat;
using Duzoru.Data.Deck;
using Duzoru.Data.Guild;
using Duzoru.Data.Gvg;
using Duzoru.Data.Item;
using Duzoru.Data.Job;
using Duzoru.Data.Quest;
using Duzoru.Data.TeamChange;
using Duzoru.Data.Tutorial;
using Duzoru.Data.User;
using Duzoru.Net.Common;

namespace Duzoru.Net.Http.Config;

/// <summary>Each of these is also kept in the settings, where it outlives the process.</summary>
public sealed class GetConfigRes : AppResBase
{
    public GvgConfigValue? gvgConfig { get; set; }
    public QuestConfigValue? questConfig { get; set; }
    public AvatarConfigValue? avatarConfig { get; set; }
    public UserConfigValue? userConfig { get; set; }
    public DeckConfigValue? deckConfig { get; set; }
    public JobConfigValue? jobConfig { get; set; }
    public JobRoleConfigValue? jobRoleConfig { get; set; }
    public GuildConfigValue? guildConfig { get; set; }
    public ChatConfigValue? chatConfig { get; set; }
    public TutorialConfigValue? tutorialConfig { get; set; }
    public CampaignConfigValue? campaignConfig { get; set; }
    public MedalTradeConfigValue? medalTradeConfig { get; set; }
    public TeamChangeConfigValue? teamChangeConfig { get; set; }
    public AssetBundleConfigValue? assetBundleConfig { get; set; }
}
