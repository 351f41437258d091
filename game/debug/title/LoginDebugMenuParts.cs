using Engine;

namespace Duzoru.View.Login;

/// <summary>Tells on the title where the game logs in, as whom, and how that ended.</summary>
public sealed class LoginDebugMenuParts : Component
{
    [Authored] Text gameServerDomainValueText = null!, uuidValueText = null!, logValueText = null!;

    public void SetGameServerDomain(string domain) => gameServerDomainValueText.Content = $"Host:{domain}";
    public void SetUuid(string uuid) => uuidValueText.Content = $"Uuid:{uuid}".Literal();
    public void SetLog(string log) => logValueText.Content = log;
}
