namespace LocalServer.Tests;

public class SignInTests
{
    [Fact]
    public async Task AGuestKeepsTheirPlayerAndAnAccountLeadsToItFromAnywhere()
    {
        await using var server = new TestServer();
        var first = await server.Client("home").SignIn();
        var again = await server.Client("home").SignIn();
        var (id, token) = server.Game.Accounts.OpenAccount((int)first["uid"]!);
        var elsewhere = await server.Client("away").SignIn(("naid", id), ("access_token", token));
        var thief = await server.Client("away").SignIn(("naid", id), ("access_token", "guess"));

        Assert.Equal((0, 1), ((int)first["userStatus"]!, (int)again["userStatus"]!));
        Assert.Equal((int)first["uid"]!, (int)again["uid"]!);
        Assert.Equal((int)first["uid"]!, (int)elsewhere["uid"]!);
        Assert.Equal(token, (string?)elsewhere["access_token"]);
        Assert.Equal(ErrorCode.UnknownAccount, (int)thief["code"]!);
    }

    [Fact]
    public async Task EachRealmHasAPlayerOfItsOwn()
    {
        await using var server = new TestServer();
        var client = server.Client();
        int first = (int)(await client.SignIn())["uid"]!;

        Assert.Equal(0, (int)(await client.Post("UserService.changeLoginServer", ("desiredWorld", "5")))["Result"]!);
        Assert.Equal(1, (int)(await client.Post("UserService.changeLoginServer", ("desiredWorld", "2")))["Result"]!);
        var second = await client.SignIn();
        Assert.Equal((2, 0), ((int)second["world"]!, (int)second["userStatus"]!));
        Assert.NotEqual(first, (int)second["uid"]!);

        var realms = (await client.Post("GameService.getOnlineServer"))["RealmsInfo"]!.AsArray();
        Assert.Equal([true, true, false, false, false], realms.Select(r => (string?)r!["PlayerName"] != ""));
    }

    [Fact]
    public async Task AMergeKeepsTheChosenPlayerAndTheGemsOfTheOthers()
    {
        await using var server = new TestServer();
        var client = server.Client();
        int first = (int)(await client.SignIn())["uid"]!;
        await client.Post("UserService.changeLoginServer", ("desiredWorld", "2"));
        await client.SignIn();
        server.Game.Realms[1].MergesInto = 3;
        server.Game.Realms[2].MergesInto = 3;

        var track = (await client.SignIn())["track"]!;
        Assert.Equal((3, 2), ((int)track["tarWorldId"]!, track["selectPlayers"]!.AsArray().Count));
        Assert.Equal(300, (int)(await client.Post("UserService.askTransData2NewWorld", ("selectWorld", "1")))["gems"]!);

        var moved = await client.SignIn();
        Assert.Equal((first, 3), ((int)moved["uid"]!, (int)moved["world"]!));
        Assert.Equal(600, (int)moved["playerInfo"]!["gems"]!);
        Assert.Equal(ErrorCode.NotThere, (int)(await client.Post("UserService.askTransData2NewWorld"))["code"]!);
    }

    [Fact]
    public async Task DataAndTextsComeOnlyWhenTheClientLacksThem()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        var first = await client.Post("GameService.upgrade", ("gdsVersion", "0.0.0"), ("stringVersion", "0.0.0"));
        string gds = (string)first["gds"]!["version"]!, str = (string)first["str"]!["version"]!;
        var same = await client.Post("GameService.upgrade", ("gdsVersion", gds), ("stringVersion", str));
        var language = await client.Post("GameService.upgrade", ("gdsVersion", gds), ("stringVersion", str), ("forceString", "1"));

        Assert.NotEmpty(first["gds"]!["context"]!["card"]!.AsObject());
        Assert.NotNull(first["str"]!["context"]);
        Assert.Null(same["gds"]!["context"]);
        Assert.Null(same["str"]!["context"]);
        Assert.NotNull(language["str"]!["context"]);
    }
}
