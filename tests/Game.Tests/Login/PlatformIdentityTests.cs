namespace Game.Tests.Login;

public sealed class PlatformIdentityTests : ClientTest
{
    private const string Offer = "Another hero is linked to this player profile";

    [Fact]
    public void AFreeIdentityIsBoundWithoutAWord()
    {
        GoHome();
        Answer("", "");
        Report("g1");
        Report("g1");
        Assert.Single(Sent("UserService.getOpenIdInfo"));
        Assert.Equal("proof", Assert.Single(Sent("UserService.signupOpenId"))["token"]);
        Assert.DoesNotContain("OK", Game.Texts);
    }

    [Fact]
    public void AnotherAccountIsOfferedThreeTimesForEachIdentity()
    {
        GoHome();
        Answer("g1", "other");
        for (int i = 0; i < 3; i++)
        {
            Report("g1");
            Assert.Contains(Game.Texts, text => text.StartsWith(Offer, StringComparison.Ordinal));
            Game.Tap("Cancel");
            Restart();
            WaitForHome();
        }

        Report("g1");
        Assert.DoesNotContain("OK", Game.Texts);

        Answer("g2", "other");
        Report("g2");
        Game.Tap("OK");
        Assert.Equal("other", Model<PlayerSettingsProxy>()!.Naid);
        Assert.Equal("key", ProtectedStore.Get(PlayerSettingsProxy.ACCESS_TOKEN));
    }

    private void Answer(string identity, string account) => Server.Trouble.Answer(
        "UserService.getOpenIdInfo",
        $$"""
        {
          "success": true, "player_openid": "{{identity}}", "naid": "{{account}}", "access_token": "key",
          "openid": "{{(identity == "" ? "g1" : identity)}}", "type": "googleplay"
        }
        """);

    /// <summary>What the platform does when the player is online there.</summary>
    private void Report(string identity)
    {
        Send(ApplicationFacade.COMMAND_LOGIN_WITH_OPENID, OpenIdLoginRequestVO.Create(identity, OpenIdType.GOOGLEPLAY, "proof"));
        Game.Step(0.5f);
    }
}
