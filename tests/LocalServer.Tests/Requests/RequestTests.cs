using System.Text;

namespace LocalServer.Tests.Requests;

public sealed class RequestTests
{
    [Fact]
    public async Task ThousandsOfErrorReportsDoNotFillTheTerminal()
    {
        var log = new List<string>();
        await using var server = new TestServer(change: options => options with { Log = log.Add });
        var client = server.Client();
        for (int i = 0; i < 100; i++)
            await client.Post("GameService.clientError", ("type", 1), ("msg", $"fault {i}\nwith a secret"));
        Assert.InRange(log.Count, 2, 20);
        Assert.DoesNotContain(log, line => line.Contains("secret"));

        server.Clock.Advance(TimeSpan.FromMinutes(1));
        await client.Post("GameService.clientError", ("type", 1), ("msg", "a new fault"));
        Assert.EndsWith("a new fault", log[^1]);
    }

    [Fact]
    public void ASignatureComplementsEverySecondByteAndKeepsTheRegister()
    {
        Assert.Equal(2797509282, FormSignature.Pass(0xFFFFFFFF, "abc"u8));
        // Worked out apart from the code, with the register of the second pass at the first one's result.
        Assert.Equal("1909991275", FormSignature.Sign("abc"u8, "0123456789abcdef0123456789abcdef"));
    }

    [Theory]
    [InlineData("action=GameService.getTime&timeSeq=1", ErrorCode.WrongSignature)]
    [InlineData("action=GameService.getTime", ErrorCode.WrongSignature)]
    [InlineData("", ErrorCode.WrongSignature)]
    [InlineData("\0\xff&&=&timeSeq=", ErrorCode.WrongSignature)]
    public async Task AFormWithoutItsSignatureIsRefused(string body, int code)
    {
        await using var server = new TestServer();
        var reply = JsonNode.Parse((await server.Game.Answer(Encoding.Latin1.GetBytes(body)))!)!;
        Assert.False((bool)reply["success"]!);
        Assert.Equal(code, (int)reply["code"]!);
    }

    [Theory]
    [InlineData("NoService.nothing", "", ErrorCode.UnknownAction)]
    [InlineData("", "", ErrorCode.UnknownAction)]
    [InlineData("UserService.changeLoginServer", "", ErrorCode.Malformed)]
    [InlineData("UserService.changeLoginServer", "desiredWorld=two", ErrorCode.Malformed)]
    [InlineData("UserService.changeLoginServer", "desiredWorld=-1", ErrorCode.Malformed)]
    [InlineData("UserService.changeLoginServer", "desiredWorld=1&desiredWorld=2", ErrorCode.Malformed)]
    [InlineData("UserService.changeLoginServer", "desiredWorld=99", ErrorCode.NotThere)]
    [InlineData("WarningConfirmService.confirmWarning", "warnings={", ErrorCode.Malformed)]
    [InlineData("WarningConfirmService.confirmWarning", "warnings={}", ErrorCode.Malformed)]
    public async Task ABadRequestIsRefusedInTheEnvelope(string action, string parameters, int code)
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();

        string form = client.Form(action) + (parameters == "" ? "" : "&" + parameters);
        var reply = JsonNode.Parse((await client.Send(form))!)!;

        Assert.False((bool)reply["success"]!);
        Assert.Equal(code, (int)reply["code"]!);
        Assert.True((bool)(await client.Post("GameService.updateSeed"))["success"]!);
    }

    [Fact]
    public void ARefusalCarriesWhatItsTextNeeds()
    {
        var reply = Reply.Refused("any", new Refusal(10333, 12, "Ansa"), 0);
        Assert.Equal("""[12,"Ansa"]""", reply["exParams"]!.DeepClone().ToJsonString());
    }

    [Theory]
    [InlineData("en", 105, "Velvet Token", "The shop sells it.")]
    [InlineData("de", 10039, "Kupferschlüssel", "Öffnet die unteren")]
    public async Task WhoLacksAnItemReadsWhichAndWhereToLook(string language, int item, string name, string source)
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();

        var missing = (await client.Post("ItemService.sellItem", ("itemId", item), ("itemCount", 99), ("appLang", language)))["exParams"]!;

        Assert.Equal(name, (string)missing[0]!);
        Assert.StartsWith(source, (string)missing[1]!);
    }

    [Fact]
    public async Task OnlyTheLastSignInSpeaksForAPlayer()
    {
        await using var server = new TestServer();
        var (first, second, stranger) = (server.Client(), server.Client(), server.Client("other"));
        await first.SignIn();
        await second.SignIn();
        stranger.Uid = second.Uid;
        stranger.Token = "guess";

        Assert.Equal(ErrorCode.SignInAgain, await first.Code("ItemService.getItems"));
        Assert.Equal(ErrorCode.SignInAgain, await stranger.Code("ItemService.getItems"));
        Assert.True((bool)(await second.Post("ItemService.getItems"))["success"]!);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task ARepeatedRequestIsAnsweredAgainButDoneOnce(bool isOvertaken)
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();

        server.Game.Trouble.Cut("GameService.getReward", times: 1);
        string form = client.Form("GameService.getReward");
        // The client signs its form anew, behind the first signature. The second try may arrive before the first.
        string[] tries = isOvertaken ? [client.Sign(form), form] : [form, client.Sign(form)];
        Assert.Null(await client.Send(tries[0]));
        var again = JsonNode.Parse((await client.Send(tries[1]))!)!;
        var next = await client.Post("GameService.getReward");

        Assert.True((bool)again["success"]!);
        Assert.NotNull(again["secretReward"]);
        Assert.Equal(12_000, (int)again["playerInfo"]!["gold"]!);
        Assert.Equal(ErrorCode.AlreadyClaimed, (int)next["code"]!);
    }

    [Fact]
    public async Task ARequestWhoseAnswerIsForgottenIsNotDoneAgain()
    {
        await using var server = new TestServer();
        var client = server.Client();
        await client.SignIn();
        server.Game.Players.Change(client.Number, player => player.Give(Goods.Gems(1000)));
        string form = client.Form("ItemService.buyItem", ("shopIndex", 0), ("itemId", 2), ("itemCount", 1));
        var first = JsonNode.Parse((await client.Send(form))!)!;
        Assert.Equal(0, (int)first["code"]!);
        int gems = Gems();
        for (int i = 0; i < AnswerMemory.Most; i++)
            await client.Post("FlagService.setFlag", ("id", i + 2));

        Assert.Equal(ErrorCode.SignInAgain, (int)JsonNode.Parse((await client.Send(form))!)!["code"]!);
        Assert.Equal(gems, Gems());

        int Gems() => server.Game.Players.Look(client.Number)!.Section<Purse>()[PlayerValue.Gems];
    }
}
