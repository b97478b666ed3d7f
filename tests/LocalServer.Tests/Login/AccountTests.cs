using LocalServer.Login;

namespace LocalServer.Tests.Login;

public sealed class AccountTests : IDisposable
{
    private static readonly (string, object)[] Tib = [("email", "Tib@Lanternfall.example"), ("password", "moths and lamps")];

    private readonly string folder = Directory.CreateTempSubdirectory("valmoor-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task NobodyBecomesTheFriendWhoPlayedOnTheirServer()
    {
        await using (var server = new TestServer(folder))
        {
            await server.Game.Listen();
            await server.Client("friend", "friend's machine").SignIn();
        }

        await using var next = new TestServer(folder);
        Assert.Null(next.Game.Accounts.Recover("", ""));
        Assert.True((bool)(await next.Client("host", GameServer.OwnProgram).SignIn())["isNew"]!);
    }

    [Fact]
    public async Task TheServersOwnPlayerIsKnownWithoutAKeyWhoeverElsePlays()
    {
        await using var server = new TestServer(folder);
        await server.Game.Listen();
        var own = server.Client("home", GameServer.OwnProgram);
        var account = await own.SignIn();
        string hero = own.Uid;
        var friend = await server.Client("friend", "friend's machine").SignIn();
        Assert.Null(server.Game.Accounts.Recover((string)account["naid"]!, (string)account["access_token"]!));

        // The friend opens their account at the host's program, which stays the host's.
        await own.SignIn(("naid", (string)friend["naid"]!), ("access_token", (string)friend["access_token"]!));
        var key = server.Game.Accounts.Recover((string)account["naid"]!, "lost")!.Value;
        await own.SignIn(("naid", key.AccountId), ("access_token", key.Token));
        Assert.Equal(hero, own.Uid);

        // The device's id is lost with the keys, and whoever goes on as a guest is still the same.
        Assert.Equal(hero, (await server.Client("home after a loss", GameServer.OwnProgram).SignIn())["uid"]!.ToString());
        Assert.NotEqual(hero, (await server.Client("another", "friend's machine").SignIn())["uid"]!.ToString());
    }

    [Fact]
    public async Task APlayerComesBackWithThePasswordOnAnotherMachine()
    {
        string uid;
        var log = new List<string>();
        await using (var server = new TestServer(folder, options => options with { Log = log.Add }))
        {
            var home = server.Client("home");
            await home.SignIn();
            uid = home.Uid;
            var account = await home.Post("UserService.signupZenfold", Tib);
            Assert.Equal(uid, (string?)account["uid"]);
            Assert.Equal(400, (int)account["playerInfo"]!["gems"]!);
        }

        await using var next = new TestServer(folder, options => options with { Log = log.Add });
        var away = next.Client("away");
        var login = await away.Post("UserService.loginZenfold", ("email", "tib@lanternfall.example"), Tib[1]);
        var back = await away.SignIn(("naid", (string)login["naid"]!), ("access_token", (string)login["access_token"]!));

        Assert.Equal((uid, 400), (away.Uid, (int)back["playerInfo"]!["gems"]!));
        Assert.Equal("tib@lanternfall.example", (string?)back["email"]);
        string book = File.ReadAllText(Path.Combine(folder, "realm.db"));
        Assert.DoesNotContain("moths", book);
        Assert.DoesNotContain((string)login["access_token"]!, book);
        Assert.DoesNotContain(log, line => line.Contains("lanternfall", StringComparison.OrdinalIgnoreCase));
    }

    [Fact]
    public async Task AnAccountIsMadeOnceAndPaysOnce()
    {
        await using var server = new TestServer();
        var (client, other) = (server.Client(), server.Client("other"));
        await client.SignIn();
        await other.SignIn();
        await client.Post("UserService.signupZenfold", Tib);

        // A lost answer makes the client ask again.
        var again = await client.Post("UserService.signupZenfold", Tib);
        Assert.True((bool)again["success"]!);
        Assert.Equal(400, server.Game.Players.Look(client.Number)!.Section<Purse>()[PlayerValue.Gems]);
        Assert.Equal(AccountError.HasAccount, await client.Code("UserService.signupZenfold", ("email", "b@c.example"), Tib[1]));
        Assert.Equal(AccountError.AddressTaken, await other.Code("UserService.signupZenfold", Tib));
        Assert.Equal(300, server.Game.Players.Look(other.Number)!.Section<Purse>()[PlayerValue.Gems]);
    }

    [Fact]
    public async Task OnTheFirstScreenTheGuestGetsTheAccountAndTheNextOneIsSomebodyNew()
    {
        await using var server = new TestServer();
        var client = server.Client();
        string guest = (await client.SignIn())["uid"]!.ToString();
        (client.Uid, client.Token) = ("", "");

        var first = await client.Post("UserService.signupZenfold", Tib);
        var second = await client.Post("UserService.signupZenfold", ("email", "b@c.example"), ("password", "another one"));

        Assert.Equal(guest, (string?)first["uid"]);
        Assert.NotEqual(guest, (string?)second["uid"]);
        Assert.Equal(guest, (string?)(await client.Post("UserService.loginZenfold", Tib))["uid"]);
    }

    [Fact]
    public async Task PasswordsCannotBeGuessed()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.Post("UserService.signupZenfold", Tib);

        for (int i = 0; i < TryLimit.Most; i++)
            Assert.Equal(AccountError.WrongLogin, await LogIn($"guess {i}"));
        Assert.Equal(AccountError.TooManyTries, await LogIn("moths and lamps"));
        server.Clock.Advance(TryLimit.Pause);
        Assert.Equal(0, await LogIn("moths and lamps"));

        // Guesses on another machine keep neither the owner's device out nor a third machine.
        client = server.Client("stranger", "stranger's machine");
        for (int i = 0; i < TryLimit.Most; i++)
            Assert.Equal(AccountError.WrongLogin, await LogIn($"guess {i}"));
        Assert.Equal(AccountError.TooManyTries, await LogIn("moths and lamps"));
        client = server.Client("device", "stranger's machine");
        Assert.Equal(0, await LogIn("moths and lamps"));
        client = server.Client("new", "owner's new machine");
        Assert.Equal(0, await LogIn("moths and lamps"));
        Assert.Equal(AccountError.WrongLogin, await client.Code("UserService.loginZenfold", ("email", "no@body.example"), Tib[1]));

        Task<int> LogIn(string password) => client.Code("UserService.loginZenfold", Tib[0], ("password", password));
    }

    [Fact]
    public async Task ASentPasswordReplacesTheOldOneWhenItIsUsedInTime()
    {
        var letters = new List<(string Address, string Text)>();
        await using var server = new TestServer(change: options => options with { SendLetter = (address, text) => letters.Add((address, text)) });
        var client = server.Client();
        await client.Post("UserService.signupZenfold", Tib);

        Assert.Equal(0, (int)(await client.Post("UserService.resetAccountPassword", ("email", "no@body.example")))["returnCode"]!);
        Assert.Equal(1, (int)(await client.Post("UserService.resetAccountPassword", Tib[0]))["returnCode"]!);
        string late = Assert.Single(letters).Text.Split(": ")[1][..16];
        Assert.True(await Opens("moths and lamps"));
        Assert.False(await Opens(late));

        await client.Post("UserService.resetAccountPassword", Tib[0]);
        server.Clock.Advance(TimeSpan.FromHours(2));
        Assert.False(await Opens(letters[1].Text.Split(": ")[1][..16]));
        await client.Post("UserService.resetAccountPassword", Tib[0]);
        Assert.True(await Opens(letters[2].Text.Split(": ")[1][..16]));
        Assert.False(await Opens("moths and lamps"));

        async Task<bool> Opens(string password) =>
            (bool)(await client.Post("UserService.loginZenfold", Tib[0], ("password", password)))["success"]!;
    }

    [Fact]
    public async Task AServerWithoutPostSaysWhereTheLetterLies()
    {
        var folder = Directory.CreateTempSubdirectory("valmoor-");
        await using (var server = new TestServer(folder.FullName))
        {
            var client = server.Client();
            await client.Post("UserService.signupZenfold", Tib);
            var answer = await client.Post("UserService.resetAccountPassword", Tib[0]);
            Assert.EndsWith("letter.txt, in this folder:\n" + folder.FullName, (string)answer["letterPlace"]!);
            Assert.Null((await client.Post("UserService.resetAccountPassword", ("email", "no@body.example")))["letterPlace"]);
        }

        Assert.Contains("new password", File.ReadAllText(Path.Combine(folder.FullName, "letter.txt")));
        folder.Delete(recursive: true);
    }

    [Fact]
    public async Task APlatformsWordIsNeededToGoOnAsItsPlayer()
    {
        await using var server = new TestServer(change: options => options with { ConfirmsIdentity = identity => identity.Token == "real" });
        var (owner, other) = (server.Client("one"), server.Client("two"));
        await owner.SignIn();
        await other.SignIn();

        Assert.Equal("", (string?)(await Ask(owner, "getOpenIdInfo", "real"))["player_openid"]);
        await Ask(owner, "signupOpenId", "real");
        Assert.Equal(ErrorCode.Silent, (int)(await Ask(other, "getOpenIdInfo", "made up"))["code"]!);
        Assert.False((bool)(await Ask(other, "signupOpenId", "real"))["success"]!);
        var info = await Ask(other, "getOpenIdInfo", "real");
        var switched = await other.SignIn(("naid", (string)info["naid"]!), ("access_token", (string)info["access_token"]!));
        Assert.Equal(owner.Uid, switched["uid"]!.ToString());

        static Task<JsonObject> Ask(TestClient client, string action, string token) =>
            client.Post("UserService." + action, ("openid", "tib"), ("token", token), ("type", "googleplay"));
    }
}
