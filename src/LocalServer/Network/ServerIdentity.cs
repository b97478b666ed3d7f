using System.Net;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using LocalServer.Storage;

namespace LocalServer.Network;

/// <summary>By what clients know this server: its certificate and the key that signs forms. Made at the first start.</summary>
internal sealed class ServerIdentity
{
    private const string CertificateFile = "server.pfx";
    private const string SignatureFile = "signature.key";
    private const string ContentKeyFile = "content.key";

    /// <summary>Clients know the key, so the dates say nothing; a machine whose clock is wrong, or was, is let in as well.</summary>
    private static readonly DateTimeOffset Begin = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero), End = new(9999, 12, 31, 0, 0, 0, TimeSpan.Zero);

    private readonly Lazy<X509Certificate2> certificate;

    private ServerIdentity(Func<X509Certificate2> certificate, string signatureKey, ECDsa contentKey)
    {
        this.certificate = new Lazy<X509Certificate2>(certificate);
        SignatureKey = signatureKey;
        ContentKey = contentKey;
    }

    public X509Certificate2 Certificate => certificate.Value;

    public string SignatureKey { get; }

    /// <summary>Signs all that clients download.</summary>
    public ECDsa ContentKey { get; }

    /// <summary>Signs what lets a player into the chat. Unlike the key of the forms no client knows it.</summary>
    public byte[] ChatKey => HMACSHA256.HashData(ContentKey.ExportParameters(includePrivateParameters: true).D!, "chat"u8);

    public string Pin => Convert.ToBase64String(SHA256.HashData(Certificate.PublicKey.ExportSubjectPublicKeyInfo()));

    public static ServerIdentity Load(FileKeeper files, ServerOptions options)
    {
        byte[] MakeKey() => Encoding.ASCII.GetBytes(Secret.New());
        string key = options.SignatureKey ?? Encoding.ASCII.GetString(ReadOrMake(files, SignatureFile, MakeKey));
        return new ServerIdentity(() => LoadCertificate(files), key, LoadContentKey(files));
    }

    private static ECDsa LoadContentKey(FileKeeper files)
    {
        try
        {
            return Load();
        }
        catch (Exception e) when (e is CryptographicException or PlatformNotSupportedException)
        {
            files.SetAside(ContentKeyFile);
            return Load();
        }

        ECDsa Load()
        {
            // One that has refused a damaged file is of no more use.
            var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
            key.ImportPkcs8PrivateKey(ReadOrMake(files, ContentKeyFile, key.ExportPkcs8PrivateKey), out _);
            return key;
        }
    }

    private static X509Certificate2 LoadCertificate(FileKeeper files)
    {
        try
        {
            return Load();
        }
        catch (CryptographicException)
        {
            files.SetAside(CertificateFile);
            return Load();
        }

        X509Certificate2 Load()
        {
            var kept = Open(ReadOrMake(files, CertificateFile, () => MakeCertificate(ECDsa.Create(ECCurve.NamedCurves.nistP256))));
            if (kept.NotBefore.ToUniversalTime() <= Begin)
                return kept;
            // Earlier ones began on the day on which they were made, by a clock that may have run ahead. The key stays.
            byte[] renewed = MakeCertificate(kept.GetECDsaPrivateKey()!);
            files.Write(CertificateFile, () => renewed);
            return Open(renewed);
        }

        static X509Certificate2 Open(byte[] content) => X509CertificateLoader.LoadPkcs12(content, null, X509KeyStorageFlags.Exportable);
    }

    private static byte[] ReadOrMake(FileKeeper files, string name, Func<byte[]> make)
    {
        if (files.Read(name) is { Length: > 0 } content)
            return content;
        byte[] made = make();
        files.Write(name, () => made);
        files.Flush();
        return made;
    }

    private static byte[] MakeCertificate(ECDsa key)
    {
        var request = new CertificateRequest("CN=Valmoor local server", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        names.AddIpAddress(IPAddress.Loopback);
        request.CertificateExtensions.Add(names.Build());
        using var certificate = request.CreateSelfSigned(Begin, End);
        return certificate.Export(X509ContentType.Pfx);
    }
}
