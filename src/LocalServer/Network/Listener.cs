using System.Net;
using LocalServer.Chat;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Server.Kestrel.Core;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;

namespace LocalServer.Network;

/// <summary>
/// The ports of a server: HTTPS for the game and its content, plain lines for the chat. Only this machine reaches them, and they are
/// whichever are free, so that many servers run side by side.
/// </summary>
internal sealed class Listener : IAsyncDisposable
{
    private const string ContentPath = "/content/";
    private const int LargestForm = 1 << 18;

    /// <summary>This much of an answer lies ready for a client that reads slowly or not at all.</summary>
    private const int Piece = 1 << 15;

    /// <summary>A client holds a few at a time.</summary>
    internal const int MostConnections = 500;

    /// <summary>Of one machine.</summary>
    internal const int MostOfMachine = 100;

    /// <summary>Downloads are painted when they are first asked for. This many at a time leave the game in this program its frames.</summary>
    private static readonly SemaphoreSlim Painting = new(Math.Max(1, Environment.ProcessorCount / 2));

    private readonly WebApplication web;
    private readonly ChatListener chat;

    private Listener(WebApplication web, ChatListener chat, ServerAddress address)
    {
        this.web = web;
        this.chat = chat;
        Address = address;
    }

    public ServerAddress Address { get; }

    public static async Task<Listener> Open(GameServer server, ServerIdentity identity)
    {
        var guests = new Guests(MostConnections, MostOfMachine);
        // An empty builder reads neither the environment nor the current folder, where settings of other servers could open more ports.
        var builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddSingleton<IHostLifetime, GuestLifetime>();
        builder.WebHost.UseKestrelCore().UseKestrelHttpsConfiguration().ConfigureKestrel(kestrel =>
        {
            kestrel.AddServerHeader = false;
            kestrel.Limits.MaxRequestBodySize = LargestForm;
            kestrel.Limits.MaxRequestBufferSize = Piece;
            kestrel.Limits.MaxResponseBufferSize = Piece;
            kestrel.Listen(IPAddress.Loopback, 0, port =>
            {
                // A connection with many requests at a time would be as good as many connections.
                port.Protocols = HttpProtocols.Http1;
                port.Use(guests.Admit);
                port.UseHttps(identity.Certificate);
            });
        });

        var web = builder.Build();
        web.Run(http =>
        {
            guests.Hear(http);
            return HttpMethods.IsGet(http.Request.Method) ? Download(server, http) : Answer(server, http);
        });
        await web.StartAsync().ConfigureAwait(false);
        string bound = web.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();

        var chat = new ChatListener(server.Chat, server.Options);
        var game = new Uri(bound + "/");
        var address = new ServerAddress(
            game, new Uri(game, ContentPath), IPAddress.Loopback.ToString(), chat.Port, identity.Pin, identity.SignatureKey, server.ContentKey);
        return new Listener(web, chat, address);
    }

    public async ValueTask DisposeAsync()
    {
        chat.Dispose();
        using var atOnce = new CancellationTokenSource(TimeSpan.Zero);
        await web.StopAsync(atOnce.Token).ConfigureAwait(false);
        await web.DisposeAsync().ConfigureAwait(false);
    }

    private static async Task Answer(GameServer server, HttpContext http)
    {
        using var body = new MemoryStream();
        await http.Request.Body.CopyToAsync(body, http.RequestAborted).ConfigureAwait(false);
        string machine = http.Connection.RemoteIpAddress?.ToString() ?? "";
        if (await server.Answer(body.ToArray(), machine, http.RequestAborted).ConfigureAwait(false) is not { } answer)
        {
            http.Abort();
            return;
        }

        http.Response.ContentType = "application/json; charset=utf-8";
        await Send(http, answer).ConfigureAwait(false);
    }

    private static async Task Download(GameServer server, HttpContext http)
    {
        string path = http.Request.Path.Value ?? "";
        byte[]? file = path.StartsWith(ContentPath, StringComparison.OrdinalIgnoreCase)
            ? await Read(string.Join('/', path[ContentPath.Length..].Split('/', StringSplitOptions.RemoveEmptyEntries))).ConfigureAwait(false)
            : null;
        if (file == null)
        {
            http.Response.StatusCode = StatusCodes.Status404NotFound;
            return;
        }

        http.Response.ContentType = "application/octet-stream";
        await Send(http, file).ConfigureAwait(false);

        async Task<byte[]?> Read(string name)
        {
            await Painting.WaitAsync(http.RequestAborted).ConfigureAwait(false);
            try
            {
                return server.Content.Read(name);
            }
            finally
            {
                Painting.Release();
            }
        }
    }

    private static async Task Send(HttpContext http, byte[] content)
    {
        http.Response.ContentLength = content.Length;
        for (int start = 0; start < content.Length; start += Piece)
            await http.Response.Body.WriteAsync(content.AsMemory(start, Math.Min(Piece, content.Length - start)), http.RequestAborted)
                .ConfigureAwait(false);
    }

    /// <summary>The server lives in another program, whose Ctrl+C and end are not its business.</summary>
    private sealed class GuestLifetime : IHostLifetime
    {
        public Task WaitForStartAsync(CancellationToken cancellationToken) => Task.CompletedTask;

        public Task StopAsync(CancellationToken cancellationToken) => Task.CompletedTask;
    }
}
