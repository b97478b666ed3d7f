using System.Text;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Players;

namespace Game.Tests;

/// <summary>Somebody else who plays on the test's server: a second client as the server sees it, by its requests alone.</summary>
public sealed class OtherPlayer
{
    private readonly GameServer server;
    private readonly string device;
    private string? token;

    public OtherPlayer(GameServer server, string device = "other device", StartingState state = StartingState.Rich)
    {
        (this.server, this.device) = (server, device);
        Uid = server.MakeGuest(device, state);
        token = (string?)Post("UserService.signin")["loginToken"];
    }

    public int Uid { get; }

    public string Name => server.Players.Look(Uid)!.Section<Profile>().Name;

    public void Change(Action<LocalServer.Players.Player> change) => server.Players.Change(Uid, change);

    /// <summary>Posts a request that the server must grant.</summary>
    /// <param name="form">"name=value&amp;name=value".</param>
    public JsonObject Post(string action, string form = "")
    {
        JsonObject reply = Try(action, form);
        Assert.True((bool)reply["success"]!, $"{action} was refused with {reply["code"]}");
        return reply;
    }

    public JsonObject Try(string action, string form = "")
    {
        var fields = new RequestForm([new("action", action), new("mobileId", device), new("uid", token == null ? null : $"{Uid}"), new("loginToken", token)]);
        foreach (string[] pair in form.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('=', 2)))
            fields.Add(pair[0], pair[1]);
        fields.Sign(server.SignatureKey);
        return JsonNode.Parse(Encoding.UTF8.GetString(server.Answer(fields.ToBytes()).AsTask().Result!))!.AsObject();
    }
}
