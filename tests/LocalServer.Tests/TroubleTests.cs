using System.Text;

namespace LocalServer.Tests;

public sealed class TroubleTests
{
    private const string Action = "ItemService.getItems";

    [Fact]
    public async Task AnActionFailsAsOftenAsAsked()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Trouble.Fail(Action, 10331, times: 1);

        Assert.Equal(10331, await client.Code(Action));
        Assert.True((bool)(await client.Post(Action))["success"]!);
    }

    [Fact]
    public async Task AnAnswerIsLateByTheServersClock()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Trouble.Delay(Action, TimeSpan.FromSeconds(21));

        var answer = client.Post(Action);
        server.Clock.Advance(TimeSpan.FromSeconds(20));
        Assert.False(answer.IsCompleted);
        server.Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True((bool)(await answer)["success"]!);
    }

    [Fact]
    public async Task ALateAnswerEndsWithTheServer()
    {
        var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Trouble.Delay(Action, TimeSpan.FromSeconds(21));

        var answer = client.Post(Action);
        await server.DisposeAsync();
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => answer);
        Assert.Equal(0, server.Game.HeldBack);
    }

    [Fact]
    public async Task ABodyIsSpoiledAsAsked()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        byte[] whole = (await client.Send(client.Form(Action)))!;
        var trouble = server.Game.Trouble;

        trouble.Answer(Action, "<html>");
        Assert.Equal("<html>", Encoding.UTF8.GetString((await client.Send(client.Form(Action)))!));
        trouble.Halve(Action);
        Assert.Equal(whole[..(whole.Length / 2)], await client.Send(client.Form(Action)));
        trouble.Change(Action, reply => reply["items"] = "none");
        Assert.Equal("none", (string?)(await client.Post(Action))["items"]);
        trouble.Clear();
        Assert.Equal(whole, await client.Send(client.Form(Action)));
    }

    [Fact]
    public async Task PlayersComeInTheStateAskedFor()
    {
        await using var server = new TestServer();
        var client = server.Client();
        var trouble = server.Game.Trouble;

        trouble.SignInAs = StartingState.Rich;
        var rich = (await client.SignIn())["playerInfo"]!;
        Assert.True((int)rich["gems"]! > 50_000 && (int)rich["level"]! == 60 && ((int)rich["fte"]! & 1) == 1);
        trouble.SignInAs = StartingState.New;
        var fresh = (await client.SignIn())["playerInfo"]!;
        Assert.Equal((300, 1, 0), ((int)fresh["gems"]!, (int)fresh["level"]!, (int)fresh["fte"]! & 1));
        trouble.SignInAs = StartingState.Banned;
        Assert.Equal(ErrorCode.Banned, (int)(await client.SignIn())["code"]!);
        trouble.SignInAs = StartingState.Suspended;
        var suspended = await client.SignIn();
        Assert.Equal((ErrorCode.Suspended, 3600), ((int)suspended["code"]!, (int)suspended["extra"]!["banDownCount"]!));
    }

    [Fact]
    public async Task MaintenanceStopsAllPlayAndEnds()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Trouble.Maintain(server.Game.Now.AddMinutes(5));

        var reply = await client.Post(Action);
        Assert.Equal((ErrorCode.Maintenance, 300), ((int)reply["code"]!, (int)reply["extra"]!["maintainanceRemain"]!));
        Assert.True((bool)(await client.Post("GameService.getTime"))["success"]!);
        server.Clock.Advance(TimeSpan.FromMinutes(5));
        Assert.True((bool)(await client.SignIn())["success"]!);
    }
}
