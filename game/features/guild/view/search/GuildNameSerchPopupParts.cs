using Duzoru.Config;

namespace Duzoru.View.Guild;

/// <summary>Asks for a part of a guild's name.</summary>
public sealed class GuildNameSerchPopupParts : OneFieldSearchPopup
{
    protected override int Longest => LoadedConfig.MaxGuildNameLength;

    protected override bool Take(string word)
    {
        searchButton.Get<GuildNameSearchButton>()!.SetGuildName(word);
        return true;
    }
}
