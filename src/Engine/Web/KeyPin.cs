using System.Net.Security;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Engine.Web;

/// <summary>Tells a server by its public key.</summary>
public static class KeyPin
{
    // The key itself stands in for the authority that would vouch for the certificate.
    private const X509ChainStatusFlags VouchedFor =
        X509ChainStatusFlags.UntrustedRoot | X509ChainStatusFlags.PartialChain |
        X509ChainStatusFlags.RevocationStatusUnknown | X509ChainStatusFlags.OfflineRevocation;

    /// <summary>The Base64 text of the SHA-256 of a certificate's public key, algorithm included.</summary>
    public static string Of(X509Certificate2 certificate) =>
        Convert.ToBase64String(SHA256.HashData(certificate.PublicKey.ExportSubjectPublicKeyInfo()));

    /// <summary>Whether a server holds the key and its certificate is for this address and valid today.</summary>
    internal static bool Accepts(string pinnedKey, X509Certificate? certificate, X509Chain? chain, SslPolicyErrors errors)
    {
        if (certificate is not X509Certificate2 shown || Of(shown) != pinnedKey)
            return false;
        if (chain != null && chain.ChainStatus.All(status => (status.Status & ~VouchedFor) == 0))
            errors &= ~SslPolicyErrors.RemoteCertificateChainErrors;
        return errors == SslPolicyErrors.None;
    }
}
