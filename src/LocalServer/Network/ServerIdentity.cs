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
    private const int Years = 20;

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
        return new ServerIdentity(() => LoadCertificate(files, options), key, LoadContentKey(files));
    }

    private static ECDsa LoadContentKey(FileKeeper files)
    {
        var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        byte[] kept = ReadOrMake(files, ContentKeyFile, key.ExportPkcs8PrivateKey);
        try
        {
            key.ImportPkcs8PrivateKey(kept, out _);
        }
        catch (CryptographicException)
        {
            files.SetAside(ContentKeyFile);
            ReadOrMake(files, ContentKeyFile, key.ExportPkcs8PrivateKey);
        }

        return key;
    }

    private static X509Certificate2 LoadCertificate(FileKeeper files, ServerOptions options)
    {
        byte[] Content() => ReadOrMake(files, CertificateFile, () => MakeCertificate(options));
        try
        {
            return X509CertificateLoader.LoadPkcs12(Content(), null);
        }
        catch (CryptographicException)
        {
            files.SetAside(CertificateFile);
            return X509CertificateLoader.LoadPkcs12(Content(), null);
        }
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

    private static byte[] MakeCertificate(ServerOptions options)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var request = new CertificateRequest("CN=Valmoor local server", key, HashAlgorithmName.SHA256);
        var names = new SubjectAlternativeNameBuilder();
        names.AddDnsName("localhost");
        names.AddIpAddress(IPAddress.Loopback);
        if (!IPAddress.IsLoopback(options.Address))
            names.AddIpAddress(options.Address);
        request.CertificateExtensions.Add(names.Build());

        // The machine's date, not the game's: it is the machine that checks it.
        var today = DateTimeOffset.UtcNow;
        using var certificate = request.CreateSelfSigned(today.AddDays(-1), today.AddYears(Years));
        return certificate.Export(X509ContentType.Pfx);
    }
}
