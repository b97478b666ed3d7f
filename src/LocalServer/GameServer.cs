using LocalServer.Chat;
using LocalServer.Content;
using LocalServer.Login;
using LocalServer.Network;
using LocalServer.Storage;

namespace LocalServer;

/// <summary>
/// The game server. <see cref="Answer"/> needs no sockets; <see cref="Listen"/> lets clients reach it from outside.
/// </summary>
public sealed class GameServer : IAsyncDisposable
{
    private readonly FileKeeper files;
    private readonly ServerIdentity identity;
    private readonly CancellationTokenSource closing = new();
    private Listener? listener;
    private int heldBack;

    public GameServer(ServerOptions options)
    {
        Options = options;
        files = new FileKeeper(options.DataFolder, options.Log);
        ServerAddress.Forget(files);
        identity = ServerIdentity.Load(files, options);
        Players = new PlayerStore(this, files);
        Accounts = new Accounts(files, options.Clock);
        Postman = new Postman(options, files);
        Chat = new ChatServer(this);
        Content = new ContentServer(this, identity.ContentKey);
        FirstGuest.Invite();
    }

    /// <summary>An action failed by a fault of its own, not by a refusal. Tests fail on it.</summary>
    public event Action<string, Exception>? Faulted;

    public ServerOptions Options { get; }

    public World.World World => LocalServer.World.World.Load();

    public DateTimeOffset Now => Options.Clock.GetUtcNow();

    public PlayerStore Players { get; }

    public Accounts Accounts { get; }

    public Realms Realms { get; } = new();

    internal Postman Postman { get; }

    public ChatServer Chat { get; }

    /// <summary>What tests ask to go wrong.</summary>
    public Trouble Trouble { get; } = new();

    /// <summary>How many answers are ready and wait for the clock.</summary>
    public int HeldBack => Volatile.Read(ref heldBack);

    /// <summary>Answers what clients download.</summary>
    public IContentHandler Content { get; set; }

    /// <summary>The public key that clients accept: the Base64 of its SHA-256.</summary>
    public string Pin => identity.Pin;

    public string SignatureKey => identity.SignatureKey;

    /// <summary>The public key that signs downloads: the Base64 text of its SubjectPublicKeyInfo.</summary>
    public string ContentKey => Convert.ToBase64String(identity.ContentKey.ExportSubjectPublicKeyInfo());

    /// <summary>Where clients find downloads. In the server's own program any address will do.</summary>
    public Uri ContentAddress => Address?.Content ?? new Uri("https://localhost/content/");

    /// <summary>Where clients reach this server, once it listens.</summary>
    public ServerAddress? Address => listener?.Address;

    /// <summary>
    /// Answers one form, whoever carried it here. None means that the line broke and the client gets nothing. Any number of
    /// threads may call this; requests of one player wait for each other.
    /// </summary>
    public async ValueTask<byte[]?> Answer(byte[] body)
    {
        SignedForm form;
        try
        {
            form = SignedForm.Read(body, SignatureKey);
        }
        catch (Refusal refusal)
        {
            return Wire.Bytes(Reply.Refused("", refusal, Now));
        }

        string action = form["action"] ?? "";
        var trouble = Trouble.For(action);
        var reply = Run(form, action, trouble?.Refusal);
        trouble?.Change?.Invoke(reply);
        if (trouble?.Delay > TimeSpan.Zero)
            await HoldBack(trouble.Delay).ConfigureAwait(false);
        return trouble?.Body is { } spoil ? spoil(Wire.Bytes(reply)) : Wire.Bytes(reply);
    }

    /// <summary>Opens the game's and the chat's port and says where they are.</summary>
    public async Task<ServerAddress> Listen()
    {
        if (listener != null)
            return listener.Address;
        listener = await Listener.Open(this, identity).ConfigureAwait(false);
        listener.Address.Announce(files);
        Options.Log($"The game server listens on {listener.Address.Game}, its chat on port {listener.Address.ChatPort}.");
        return listener.Address;
    }

    /// <summary>Writes what still waits to be written.</summary>
    public void Save() => files.Flush();

    internal void Report(string action, Exception fault)
    {
        Options.Log($"{action} failed: {fault}");
        Faulted?.Invoke(action, fault);
    }

    public async ValueTask DisposeAsync()
    {
        // Nobody turns the clock any more, and clients would wait for ever.
        await closing.CancelAsync().ConfigureAwait(false);
        if (listener != null)
            await listener.DisposeAsync().ConfigureAwait(false);
        Chat.Dispose();
        (Content as IDisposable)?.Dispose();
        files.Dispose();
    }

    private async Task HoldBack(TimeSpan delay)
    {
        var end = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        // The count goes with the clock, not with a thread that may be late: who turns the clock by hand waits for the answer then.
        await using ITimer timer = Options.Clock.CreateTimer(_ => End(), null, delay, Timeout.InfiniteTimeSpan);
        await using CancellationTokenRegistration closed = closing.Token.Register(End);
        Interlocked.Increment(ref heldBack);
        await end.Task.ConfigureAwait(false);
        closing.Token.ThrowIfCancellationRequested();

        void End()
        {
            if (end.TrySetResult())
                Interlocked.Decrement(ref heldBack);
        }
    }

    private JsonObject Run(SignedForm form, string action, Refusal? ordered)
    {
        var request = new Request(this, form);
        try
        {
            if (ordered != null)
                throw ordered;
            var reply = Reply.To(request, form, action);
            request.End();
            ChangeOthers(request, action);
            return reply;
        }
        catch (Refusal refusal)
        {
            return Reply.Refused(action, refusal, Now);
        }
        catch (Exception e)
        {
            Report(action, e);
            return Reply.Refused(action, new Refusal(ErrorCode.ServerFault), Now);
        }
        finally
        {
            request.End();
        }
    }

    /// <summary>What the sender did is done by now, so trouble here is not theirs.</summary>
    private void ChangeOthers(Request request, string action)
    {
        foreach (var (uid, change) in request.ForOthers)
        {
            try
            {
                Players.Change(uid, change);
            }
            catch (Exception e)
            {
                Report(action, e);
            }
        }
    }
}
