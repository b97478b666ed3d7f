using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace Game.Asleep.Http;

/// <summary>One connection to an HTTP server, with TLS or without. Its calls wait, so it belongs on a worker thread.</summary>
public sealed class ZSHClient(bool ssl) : IDisposable
{
    private const int CACHE_SIZE = 4096;

    private static int CLIENTID;
    private static List<string> _validCerts = [];

    private readonly TcpClient _client = new();
    private Stream? _stream;

    /// <summary>Reads ahead, so that lines can be read byte by byte.</summary>
    private BufferedStream? ahead;

    public int ClientID { get; } = Interlocked.Increment(ref CLIENTID);

    public bool Connected => _stream != null && _client.Connected;

    /// <summary>When the last bytes came, in seconds since the program started.</summary>
    public double LastTime { get; private set; }

    public double ConnectedTime { get; private set; }

    public double LifeTime => LastTime - ConnectedTime;

    /// <summary>Once there is any, only servers with one of these certificates are believed.</summary>
    public static void AddCertificate(byte[] certificate)
    {
        try
        {
            using var read = X509CertificateLoader.LoadCertificate(certificate);
            lock (_validCerts)
                _validCerts.Add(read.GetCertHashString(HashAlgorithmName.SHA1));
        }
        catch (CryptographicException e)
        {
            Log.Error($"Failed to load certificate !{e.Message}");
        }
    }

    public bool TryConnect(string host, int port, int timeout)
    {
        if (!_client.ConnectAsync(host, port).Wait(timeout))
            return false;
        _client.ReceiveTimeout = timeout;
        _client.SendTimeout = timeout * 2;
        Stream stream = _client.GetStream();
        if (ssl)
        {
            var secure = new SslStream(stream, false, (_, certificate, _, errors) => IsTrusted(certificate, errors));
            stream = secure;
            try
            {
                secure.AuthenticateAsClient(host);
            }
            catch (Exception e) when (e is System.Security.Authentication.AuthenticationException or IOException)
            {
                Log.Error($"Failed to authenticate: {e.Message}");
                return false;
            }
        }

        _stream = stream;
        ahead = new BufferedStream(stream, CACHE_SIZE);
        LastTime = ConnectedTime = Clock.Source.Seconds;
        return true;
    }

    public int Read(byte[] buffer, int offset, int count)
    {
        int read = ahead!.Read(buffer, offset, count);
        if (read > 0)
            LastTime = Clock.Source.Seconds;
        return read;
    }

    /// <summary>A line without its end; empty also when the server has closed.</summary>
    public string ReadLine()
    {
        var line = new List<byte>();
        int next;
        while ((next = ahead!.ReadByte()) is >= 0 and not '\n')
        {
            if (next != '\r')
                line.Add((byte)next);
            if (line.Count > CACHE_SIZE * 16)
                throw new InvalidDataException("A header line has no end.");
        }

        return Encoding.UTF8.GetString([.. line]);
    }

    public void Write(byte[] data)
    {
        _stream!.Write(data);
        _stream.Flush();
    }

    public void Dispose()
    {
        _stream?.Dispose();
        _client.Dispose();
    }

    private static bool IsTrusted(X509Certificate? certificate, SslPolicyErrors errors)
    {
        if (certificate == null || errors != SslPolicyErrors.None)
            return false;
        lock (_validCerts)
            return _validCerts.Count == 0 || _validCerts.Contains(certificate.GetCertHashString(HashAlgorithmName.SHA1));
    }
}
