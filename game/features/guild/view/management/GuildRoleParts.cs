/*
 * Fills the row of one office from its master record, the number of its holders and the rights of
 * the player who looks at it. Show writes the texts and the icon, then calls its local Offer once
 * for the master's pair of buttons and once for the sub-master's. Each pair is tied to one office,
 * so a row of any other office shows none of the four.
 */
using Duzoru.Data.Guild;
using Duzoru.Data.Mst;
using Duzoru.Model.Guild;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>An office: what it may do, and how many hold it. Only the master gives it; a sub-master sees her buttons greyed.</summary>
public sealed class GuildRoleParts : Component
{
    [Authored] public Image GuildRoleIconImage { get; set; } = null!;
    [Authored] public Sprite[] GuildRoleIconSpriteList { get; set; } = [];
    [Authored] public Text GuildRoleNameValueText { get; set; } = null!;
    [Authored] public Text GuildRoleAbilityDetailValueText { get; set; } = null!;
    [Authored] public Text GuildRoleSettingNumValueText { get; set; } = null!;
    [Authored] public Node SettingButton { get; set; } = null!;
    [Authored] public Node SettingDisableButton { get; set; } = null!;
    [Authored] public Node AuthorityChangeButton { get; set; } = null!;
    [Authored] public Node AuthorityChangeDisableButton { get; set; } = null!;

    public void Show(GuildRoleMstRecord role, int holders, GuildUserDataModel? viewer)
    {
        var id = role.guildRoleMstId;
        Node.Name = $"Role{id}";
        // Ids count from 1 and the list from 0, so id 1 takes the first sprite. An id without a
        // sprite gives null here, not an exception.
        GuildRoleIconImage.Sprite = GuildRoleIconSpriteList.ElementAtOrDefault(id - 1);
        GuildRoleNameValueText.Content = role.guildRoleName ?? "";
        GuildRoleAbilityDetailValueText.Content = role.guildRoleDetail ?? "";
        GuildRoleSettingNumValueText.Content = $"{holders}/{role.guildRoleNum}";
        Offer(GuildRoleMstEnum.Master, AuthorityChangeButton, AuthorityChangeDisableButton);
        Offer(GuildRoleMstEnum.SubMaster, SettingButton, SettingDisableButton);

        // A button needs both the right office and the right viewer. On the sub-master's row a
        // master sees SettingButton and a sub-master sees SettingDisableButton. A null viewer
        // fails both tests, so both nodes are hidden.
        void Offer(GuildRoleMstEnum office, Node button, Node greyed)
        {
            button.Active = id == (int)office && viewer?.IsGuildMasterPermission() == true;
            greyed.Active = id == (int)office && viewer?.IsGuildSubMasterPermission() == true;
            // The id is stored even while the button is hidden. Both nodes passed as button must
            // carry a GuildRoleSettingButton, or this line throws.
            button.Get<GuildRoleSettingButton>()!.SetData(id);
        }
    }
}
