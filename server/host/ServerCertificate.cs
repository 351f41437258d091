using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Server;

/// The certificate of this machine's server, made at its first start. Clients know it by its thumbprint, so its dates say nothing.
static class ServerCertificate
{
    public static X509Certificate2 In(string folder)
    {
        var path = Path.Combine(folder, "certificate.pfx");
        if (!File.Exists(path)) WholeFile.Write(path, Make());
        try
        {
            return X509CertificateLoader.LoadPkcs12FromFile(path, password: null);
        }
        catch (CryptographicException)
        {
            // a damaged file would keep the player out for good; a new one costs a look-up of the thumbprint
            WholeFile.Write(path, Make());
            return X509CertificateLoader.LoadPkcs12FromFile(path, password: null);
        }
    }

    static byte[] Make()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        names.AddIpAddress(System.Net.IPAddress.Loopback);
        request.CertificateExtensions.Add(names.Build());
        using var certificate = request.CreateSelfSigned(
            new DateTimeOffset(2000, 1, 1, 0, 0, 0, TimeSpan.Zero), new DateTimeOffset(2100, 1, 1, 0, 0, 0, TimeSpan.Zero));
        return certificate.Export(X509ContentType.Pfx);
    }
}
