using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using LocalServer.App;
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
    /// <summary>The machine of the player who sits at the program that the server runs in.</summary>
    public const string OwnProgram = "own program";

    private readonly FileKeeper files;
    private readonly ServerIdentity identity;
    private readonly CancellationTokenSource closing = new();
    private readonly Origin origin;
    private Listener? listener;
    private int heldBack;

    public GameServer(ServerOptions options)
    {
        Options = options;
        files = new FileKeeper(options.DataFolder, options.Log);
        ServerAddress.Forget(files);
        identity = ServerIdentity.Load(files, options);
        var database = options.DataFolder == null ? null : Database.Open(options.DataFolder, options.Log);
        Rows = new RowStore(database);
        Clock = new RealmClock(options.Clock, StoredClock.Load(Rows));
        origin = Origin.Load(Rows, files, options, Clock);
        Schedule = new Schedule(Rows);
        Turns = new TurnKeeper(this);
        Players = new PlayerStore(this);
        Accounts = new Accounts(this);
        Postman = new Postman(options, files);
        Chat = new ChatServer(this, identity.ChatKey);
        Content = new ContentServer(this, identity.ContentKey);
        ErrorReports = new ErrorReports(options, Clock);
        EarlierGame.TakeOver(this);
        FirstGuest.Invite();
    }

    /// <summary>
    /// An action failed by a fault of its own, not by a refusal, or an agenda entry that stakes may hang on was refused. Tests fail on it.
    /// </summary>
    public event Action<string, Exception>? Faulted;

    public ServerOptions Options { get; }

    public World.World World => LocalServer.World.World.Load();

    /// <summary>The time of all realms. It never runs back, whatever the machine's clock does.</summary>
    public DateTimeOffset Now => Clock.Now;

    /// <summary>Decides all luck. It is settled at the first start.</summary>
    public int Seed => origin.Seed;

    /// <summary>The second of the first start.</summary>
    public long Founded => origin.Founded;

    public PlayerStore Players { get; }

    public Accounts Accounts { get; }

    public Realms Realms { get; } = new();

    internal Postman Postman { get; }

    internal RowStore Rows { get; }

    internal Schedule Schedule { get; }

    internal TurnKeeper Turns { get; }

    internal RealmClock Clock { get; }

    internal ErrorReports ErrorReports { get; }

    public ChatServer Chat { get; }

    /// <summary>What tests ask to go wrong.</summary>
    public Trouble Trouble { get; } = new();

    /// <summary>How many answers are ready and wait for the clock, while their clients wait for them.</summary>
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
    /// threads may call this; one action runs at a time.
    /// </summary>
    /// <param name="machine">The address it came from, or <see cref="OwnProgram"/>.</param>
    /// <param name="givenUp">The client no longer waits. What it asked for is done all the same.</param>
    public async ValueTask<byte[]?> Answer(byte[] body, string machine = "", CancellationToken givenUp = default)
    {
        SignedForm form;
        try
        {
            form = SignedForm.Read(body, SignatureKey, machine);
        }
        catch (Refusal refusal)
        {
            return Wire.Bytes(Reply.Refused("", refusal, Now.ToUnixTimeSeconds()));
        }

        string action = form["action"] ?? "";
        var trouble = Trouble.For(action);
        var reply = Run(form, action, trouble?.Refusal);
        trouble?.Change?.Invoke(reply);
        if (trouble?.Delay > TimeSpan.Zero)
            await HoldBack(trouble.Delay, givenUp).ConfigureAwait(false);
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

    /// <summary>A turn outside of a request, for tools and tests. A refusal is thrown. Inside a turn the work is part of that.</summary>
    public T Do<T>(Func<Turn, T> work, int realm = 1) => Turns.Run(transaction => work(new Turn(transaction, realm)));

    public void Do(Action<Turn> work, int realm = 1) => Do(turn =>
    {
        work(turn);
        return turn;
    }, realm);

    /// <summary>Puts a device's guest into a known state before they sign in, and returns their uid.</summary>
    /// <param name="language">Newcomers come where it is spoken.</param>
    public int MakeGuest(string deviceId, StartingState state, string language = "") => Turns.Run(transaction =>
    {
        var player = transaction.FindPlayer(Accounts.Guest(deviceId, language), mayBeNew: true)!;
        player.Section<Profile>().Realm = Accounts.RealmOf(player.Uid);
        Newcomer.Become(player, state);
        return player.Uid;
    });

    /// <summary>Does what leads the player to this moment, and moves the server's time forward to it.</summary>
    public void Reach(string moment, int uid)
    {
        var journey = new Journey(this, uid);
        journey.Reach(moment);
        journey.Do(LoginBonus.SkipToday);
    }

    /// <summary>Lets this much time pass at once, and runs the agenda up to then.</summary>
    public void Skip(long seconds)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(seconds);
        Turns.Between(() =>
        {
            Clock.Skip(TimeSpan.FromSeconds(seconds));
            Rows.Write([Clock.Store().ToRow()]);
        });
        Do(_ => { });
    }

    /// <summary>Luck that is the same whenever it is asked for, as for an inhabitant's cards or the wares of an edition.</summary>
    public Random Luck(string purpose, params ReadOnlySpan<long> numbers)
    {
        byte[] hash = SHA256.HashData([.. Encoding.UTF8.GetBytes(purpose), .. BitConverter.GetBytes(Seed), .. MemoryMarshal.AsBytes(numbers)]);
        return new Random(BitConverter.ToInt32(hash));
    }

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
        {
            await listener.DisposeAsync().ConfigureAwait(false);
            // Until then Windows has its key in a file among the user's own.
            identity.Certificate.Dispose();
        }

        Chat.Dispose();
        (Content as IDisposable)?.Dispose();
        Turns.Between(Rows.Dispose);
        files.Dispose();
    }

    private async Task HoldBack(TimeSpan delay, CancellationToken givenUp)
    {
        var end = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        // The count goes with the clock, not with a thread that may be late: whoever turns the clock by hand waits for the answer then.
        await using var timer = Options.Clock.CreateTimer(_ => End(), null, delay, Timeout.InfiniteTimeSpan);
        await using var closed = closing.Token.Register(End);
        // A client that asks again doesn't wait for both answers.
        await using var left = givenUp.Register(End);
        Interlocked.Increment(ref heldBack);
        await end.Task.ConfigureAwait(false);
        closing.Token.ThrowIfCancellationRequested();
        givenUp.ThrowIfCancellationRequested();

        void End()
        {
            if (end.TrySetResult())
                Interlocked.Decrement(ref heldBack);
        }
    }

    private JsonObject Run(SignedForm form, string action, Refusal? ordered)
    {
        try
        {
            if (ordered != null)
                return Refuse(ordered);
            object? ahead = ActionTable.Shared.Find(action)?.Ahead?.Invoke(new Request(new Transaction(this, Now.ToUnixTimeSeconds()), form));
            return Turns.Run(transaction => Reply.To(new Request(transaction, form, ahead), form, action));
        }
        catch (Refusal refusal)
        {
            return Refuse(refusal);
        }
        catch (StorageException e)
        {
            Options.Log($"{action} was refused. {e.Message}");
            return Refuse(new Refusal(ErrorCode.NotStored));
        }
        catch (Exception e)
        {
            Report(action, e);
            return Refuse(new Refusal(ErrorCode.ServerFault));
        }

        JsonObject Refuse(Refusal refusal) =>
            Reply.Refused(action, refusal, Now.ToUnixTimeSeconds(), key => World.TextOf(key, form.Language));
    }
}
