using System.Text;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Players;
using LocalServer.Requests;

namespace Tools.Bench;

/// <summary>A player far in the game at a server of their own, without a client.</summary>
internal sealed class ServerVisit : IDisposable
{
    private readonly GameServer server = new(new ServerOptions { Seed = 1, Log = _ => { } });
    private string identity = "mobileId=bench";

    public ServerVisit()
    {
        server.Faulted += (action, fault) => throw new InvalidOperationException($"{action} failed", fault);
        server.Trouble.SignInAs = StartingState.Rich;
        SignIn();
        server.Trouble.Clear();
    }

    public void SignIn()
    {
        JsonNode reply = Post("UserService.signin", "");
        identity = $"mobileId=bench&uid={reply["uid"]}&loginToken={reply["loginToken"]}";
    }

    /// <summary>Sends an action with its own parameters, "&amp;name=value" each. One that isn't done well is an error.</summary>
    public JsonNode Post(string action, string parameters)
    {
        string form = $"action={action}{parameters}&{identity}";
        string signature = FormSignature.Sign(Encoding.UTF8.GetBytes(form), server.SignatureKey);
        byte[] body = Encoding.UTF8.GetBytes($"{form}&{FormSignature.Field}={signature}");
        JsonNode reply = JsonNode.Parse(server.Answer(body).AsTask().GetAwaiter().GetResult())!;
        return (bool)reply["success"]! ? reply : throw new InvalidOperationException($"{action} was refused with {reply["code"]}");
    }

    public void Dispose() => server.DisposeAsync().AsTask().GetAwaiter().GetResult();
}
