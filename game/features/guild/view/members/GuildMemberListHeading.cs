/*
 * Writes the number of members against a maximum, such as 12/30; the whole list takes its maximum
 * from LoadedConfig, while a list by role is given one by the caller.
 */
using Duzoru.Config;
using Engine;

namespace Duzoru.View.Guild;

/// <summary>The count above the list.</summary>
public sealed class GuildMemberListHeading : Component
{
    [Authored] Text guildMemberListCountValueText = null!;

    public void SetGuildMemberListCountValueText(int count) => SetGuildRoleMemberListCountValueText(count, LoadedConfig.MaxGuildDataNum);
    public void SetGuildRoleMemberListCountValueText(int roleNum, int maxNum) =>
        guildMemberListCountValueText.Content = $"{roleNum}/{maxNum}";
}
