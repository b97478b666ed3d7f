namespace LocalServer.Tests.Home;

public class TutorialTests
{
    [Fact]
    public async Task AClanIsChosenOnceAndAStagePaysOnce()
    {
        await using var server = new TestServer();
        var client = server.Client();
        int before = (int)(await client.SignIn())["playerInfo"]!["curCard"]!;

        var info = await Complete("0", clan: "2");
        Assert.Equal((2, 1, before + 5), ((int)info["clan"]!, (int)info["fte"]!, (int)info["curCard"]!));
        info = await Complete("0", clan: "1");
        Assert.Equal((2, before + 5), ((int)info["clan"]!, (int)info["curCard"]!));
        info = await Complete("102", clan: "1");
        Assert.Equal((1, "001", 2), ((int)info["fte"]!, (string)info["fteEx"]!, (int)info["clan"]!));

        async Task<JsonNode> Complete(string stage, string clan) =>
            (await client.Post("UserService.completeFTE", ("FTEId", stage), ("clan", clan)))["playerInfo"]!;
    }
}
