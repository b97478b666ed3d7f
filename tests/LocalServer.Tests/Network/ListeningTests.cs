using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Engine.Web;
using LocalServer.Network;

namespace LocalServer.Tests.Network;

public sealed class ListeningTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task AClientPlaysOverPinnedTlsAndTheKeyStaysTheSame()
    {
        string pin;
        await using (var server = new TestServer(folder))
        {
            var address = await server.Game.Listen();
            pin = address.Pin;
            Assert.True(address.Game.IsLoopback);
            Assert.Equal(address, LocalServer.Network.ServerAddress.Of(folder));

            var client = Connect(address, pin);
            Assert.True((bool)(await client.SignIn())["success"]!);
            Assert.True((bool)(await client.Post("UserService.loadInfo", ("checkList", 1), ("firstLoad", 1)))["success"]!);

            server.Game.Trouble.Cut("ItemService.getItems");
            await Assert.ThrowsAsync<HttpRequestException>(() => client.Post("ItemService.getItems"));
            var stranger = Connect(address, Convert.ToBase64String(new byte[32]));
            await Assert.ThrowsAsync<HttpRequestException>(() => stranger.SignIn());
        }

        Assert.Null(LocalServer.Network.ServerAddress.Of(folder));
        File.WriteAllText(Path.Combine(folder, "signature.key"), "");
        await using var next = new TestServer(folder);
        Assert.Equal(pin, next.Game.Pin);
        Assert.NotEmpty(next.Game.SignatureKey);
        // It runs but doesn't listen, so nobody is sent to where the last one did.
        Assert.Null(LocalServer.Network.ServerAddress.Of(folder));
    }

    [Fact]
    public async Task FriendsWhoLookForAServerDontDisturbItsStart()
    {
        const int starts = 30;

        using var over = new CancellationTokenSource();
        Task[] friends = [.. Enumerable.Range(0, 2).Select(_ => Task.Run(() =>
        {
            while (!over.IsCancellationRequested)
                LocalServer.Network.ServerAddress.Of(folder);
        }))];
        for (int i = 0; i < starts; i++)
        {
            await using var server = new TestServer(folder);
            await server.Game.Listen();
        }

        await over.CancelAsync();
        await Task.WhenAll(friends);
    }

    [Fact]
    public async Task SettingsOfOtherServersOpenNoFurtherPort()
    {
        const string setting = "Kestrel__Endpoints__Http__Url";

        using var free = new TcpListener(IPAddress.Loopback, 0);
        free.Start();
        var place = (IPEndPoint)free.LocalEndpoint;
        free.Stop();
        Environment.SetEnvironmentVariable(setting, $"http://{place}");
        try
        {
            await using var server = new TestServer();
            await server.Game.Listen();
            using var stranger = new TcpClient();
            await Assert.ThrowsAnyAsync<SocketException>(() => stranger.ConnectAsync(place));
        }
        finally
        {
            Environment.SetEnvironmentVariable(setting, null);
        }
    }

    [Fact]
    public async Task ConnectionsThatAskNothingKeepNobodyOut()
    {
        await using var server = new TestServer();
        var address = await server.Game.Listen();
        var idle = new List<TcpClient>();
        for (int i = 0; i < Listener.MostConnections; i++)
            idle.Add(new TcpClient(address.Game.Host, address.Game.Port));

        Assert.True((bool)(await Connect(address, address.Pin).SignIn())["success"]!);
        idle.ForEach(client => client.Dispose());
    }

    [Fact]
    public async Task WhoAsksForMusicAndDoesNotReadHoldsAPieceOfIt()
    {
        const int clients = 40, song = 8 << 20;

        await using var server = new TestServer();
        server.Game.Content = new Song(new byte[song]);
        var address = await server.Game.Listen();
        using var http = Pinned(address.Pin);
        await http.GetByteArrayAsync(address.Content + "song");
        long before = GC.GetTotalMemory(forceFullCollection: true);
        var answers = await Task.WhenAll(Enumerable.Range(0, clients)
            .Select(_ => http.GetAsync(address.Content + "song", HttpCompletionOption.ResponseHeadersRead)));

        // Until the connections are full, and no more is made ready for them.
        long held = 0, heldBefore;
        do
        {
            heldBefore = held;
            await Task.Delay(200);
            held = GC.GetTotalMemory(forceFullCollection: true) - before;
        }
        while (held > heldBefore + song);

        Assert.InRange(held, long.MinValue, clients * song / 4);
        Array.ForEach(answers, answer => answer.Dispose());
    }

    [Theory]
    [InlineData("content.key")]
    [InlineData("server.pfx")]
    public async Task ADamagedKeyIsReplacedAtOnce(string name)
    {
        File.WriteAllText(Path.Combine(folder, name), "damage");
        string key;
        await using (var server = new TestServer(folder))
            key = (await server.Game.Listen()).ContentKey;

        await using var next = new TestServer(folder);
        Assert.Equal(key, next.Game.ContentKey);
        Assert.Equal("damage", File.ReadAllText(Path.Combine(folder, name + ".damaged")));
    }

    [Fact]
    public async Task ACertificateFromAFalseDateIsRenewedWithItsKey()
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var made = DateTimeOffset.UtcNow.AddYears(1);
        using (var early = new CertificateRequest("CN=Valmoor local server", key, HashAlgorithmName.SHA256).CreateSelfSigned(made, made.AddYears(20)))
            File.WriteAllBytes(Path.Combine(folder, "server.pfx"), early.Export(X509ContentType.Pfx));

        await using var server = new TestServer(folder);
        var address = await server.Game.Listen();

        Assert.Equal(Convert.ToBase64String(SHA256.HashData(key.ExportSubjectPublicKeyInfo())), address.Pin);
        var options = new WebOptions { PinnedKey = address.Pin };
        var answer = await new HttpTransport().Send(new WebCall(address.Game.AbsoluteUri, "a=b"u8.ToArray(), null, options), (_, _) => { }, default);
        Assert.Equal(200, answer.StatusCode);
    }

    [Fact]
    public async Task ContentComesFromItsHandler()
    {
        await using var server = new TestServer();
        server.Game.Content = new Shelf();
        var address = await server.Game.Listen();
        using var http = Pinned(address.Pin);

        Assert.Equal("2018/android/list", await http.GetStringAsync(address.Content + "/2018/android/list"));
        Assert.Equal(System.Net.HttpStatusCode.NotFound, (await http.GetAsync(address.Content + "none")).StatusCode);
    }

    private static TestClient Connect(LocalServer.Network.ServerAddress address, string pin)
    {
        var http = Pinned(pin);
        return new TestClient("device", address.SignatureKey, async form =>
        {
            var answer = await http.PostAsync(new Uri(address.Game, "api/any/path.php"), new ByteArrayContent(form));
            return await answer.Content.ReadAsByteArrayAsync();
        });
    }

    private static HttpClient Pinned(string pin) => new(new SocketsHttpHandler
    {
        SslOptions = new SslClientAuthenticationOptions
        {
            RemoteCertificateValidationCallback = (_, certificate, _, _) => pin == Convert.ToBase64String(SHA256.HashData(
                ((System.Security.Cryptography.X509Certificates.X509Certificate2)certificate!).PublicKey.ExportSubjectPublicKeyInfo())),
        },
    });

    private sealed class Song(byte[] notes) : LocalServer.Network.IContentHandler
    {
        public byte[]? Read(string path) => notes;
    }

    private sealed class Shelf : LocalServer.Network.IContentHandler
    {
        public byte[]? Read(string path) => path == "none" ? null : System.Text.Encoding.UTF8.GetBytes(path);
    }
}
