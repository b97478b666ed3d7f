using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Players;

namespace Game.Tests;

/// <summary>Somebody else who plays on the test's server: a second client as the server sees it, by its requests alone.</summary>
public sealed class OtherPlayer
{
    private const string Device = "other device";

    private readonly GameServer server;
    private readonly string? token;

    public OtherPlayer(GameServer server)
    {
        this.server = server;
        Uid = server.MakeGuest(Device, StartingState.Rich);
        token = (string?)Post("UserService.signin")["loginToken"];
    }

    public int Uid { get; }

    /// <summary>Posts a request that the server must grant.</summary>
    /// <param name="form">"name=value&amp;name=value".</param>
    public JsonObject Post(string action, string form = "")
    {
        var fields =
            new RequestForm([new("action", action), new("mobileId", Device), new("uid", token == null ? null : $"{Uid}"), new("loginToken", token)]);
        foreach (string[] pair in form.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(pair => pair.Split('=', 2)))
            fields.Add(pair[0], pair[1]);
        fields.Sign(server.SignatureKey);
        var reply = JsonNode.Parse(server.Answer(fields.ToBytes()).AsTask().Result)!.AsObject();
        Assert.True((bool)reply["success"]!, $"{action} was refused with {reply["code"]}");
        return reply;
    }
}
