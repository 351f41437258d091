namespace Server.Relays;

static class CertificateCall
{
    /// By these the client knows the relay.
    [Answers("/api/server/cert_hash_list", Open = true)]
    static string[] Thumbprints(Call call) => [call.Server.Thumbprint];
}
