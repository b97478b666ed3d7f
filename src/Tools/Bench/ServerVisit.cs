using System.Text;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Players;
using LocalServer.Requests;

namespace Tools.Bench;

/// <summary>A player, far in the game unless told otherwise, at a server of their own with a real database and without a client.</summary>
internal sealed class ServerVisit : IDisposable
{
    private readonly DirectoryInfo? folder;
    private readonly GameServer server;
    private string identity = "mobileId=bench";
    private int uid;
    private int requests;

    public ServerVisit(StartingState state = StartingState.Rich, bool isStored = true)
    {
        folder = isStored ? Directory.CreateTempSubdirectory("valmoor-bench-") : null;
        server = new GameServer(new ServerOptions { DataFolder = folder?.FullName, Clock = Clock, Seed = 1, Log = _ => { } });
        server.Faulted += (action, fault) => throw new InvalidOperationException($"{action} failed", fault);
        server.Trouble.SignInAs = state;
        SignIn();
        server.Trouble.Clear();
    }

    public HurriedClock Clock { get; } = new();

    public void Reach(string moment) => server.Reach(moment, uid);

    public void SignIn()
    {
        var reply = Post("UserService.signin", "");
        uid = (int)reply["uid"]!;
        identity = $"mobileId=bench&uid={reply["uid"]}&loginToken={reply["loginToken"]}";
    }

    /// <summary>Sends an action with its own parameters, "&amp;name=value" each. One that doesn't succeed is an error.</summary>
    public JsonNode Post(string action, string parameters)
    {
        string form = $"action={action}{parameters}&{identity}&reqNo={++requests}";
        string signature = FormSignature.Sign(Encoding.UTF8.GetBytes(form), server.SignatureKey);
        byte[] body = Encoding.UTF8.GetBytes($"{form}&{FormSignature.Field}={signature}");
        var reply = JsonNode.Parse(server.Answer(body).AsTask().GetAwaiter().GetResult())!;
        return (bool)reply["success"]! ? reply : throw new InvalidOperationException($"{action} was refused with {reply["code"]}");
    }

    public void Dispose()
    {
        server.DisposeAsync().AsTask().GetAwaiter().GetResult();
        folder?.Delete(recursive: true);
    }

    /// <summary>Jumps without firing the timers in between, as for a program that was closed meanwhile.</summary>
    internal sealed class HurriedClock : TimeProvider
    {
        public TimeSpan Ahead { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Ahead;

        public override long GetTimestamp() => base.GetTimestamp() + (long)(Ahead.TotalSeconds * TimestampFrequency);
    }
}
