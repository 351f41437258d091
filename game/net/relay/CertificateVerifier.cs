using System.Security.Cryptography.X509Certificates;

namespace Zephan.Reflector;

/// <summary>Accepts a relay by its own certificate alone, which must be among those that the game server names.</summary>
public sealed class CertificateVerifier(string[] thumbprints)
{
    volatile bool failed;

    /// <summary>The one that every handshake with a relay asks; nothing until a list has come.</summary>
    public static ref CertificateVerifier? Default => ref RunningGame.Keeps<CertificateVerifier?>();

    /// <summary>The latest handshake was refused. Written by network threads.</summary>
    public bool Failed => failed;

    public bool IsValid(Uri serverUri, IReadOnlyList<X509Certificate> certs)
    {
        var thumbprint = certs.Count == 0 ? null : certs[0].GetCertHashString();
        var known = thumbprint != null && thumbprints.Contains(thumbprint, StringComparer.OrdinalIgnoreCase);
        failed = !known;
        return known;
    }
}

public static class CertificateVerifierInjector
{
    /// <summary>Fetches the list of certificates unless the one at hand still serves.</summary>
    /// <param name="onFailed">The call has ended without a list; while it waits to be retried, neither is called.</param>
    public static void Inject(Action callback, Action? onFailed = null)
    {
        if (CertificateVerifier.Default is { Failed: false })
        {
            callback();
            return;
        }
        var url = Http.NubboDataAPI.GetURL(DefaultContainer.Resolve<IReflectorConfig>().GetSslCertListUrl());
        Http.NubboDataAPI.Post<string[]>(url, (string[]? thumbprints) =>
        {
            CertificateVerifier.Default = new CertificateVerifier(thumbprints ?? []);
            callback();
        }, (_, _) => onFailed?.Invoke(), onFailed);
    }
}
