using Host;
using LocalServer.Players;
using LocalServer.Requests;

namespace Game.Tests.Login;

/// <summary>A guest becomes somebody whom every machine knows.</summary>
public sealed class AccountTests : ClientTest
{
    private const string Address = "aranel@valmoor.example";
    private const string Password = "moths and lamps";
    private const int AddressTaken = 10379;
    private const int TooManyTries = 10921;

    [Fact]
    public void AGuestMakesAnAccountAndFindsEverythingOnAnotherMachine()
    {
        GoHome();
        string hero = ApplicationVO.uid!;
        Open(ApplicationFacade.MODULE_SETTING);
        Game.Tap("New account");
        Game.WaitFor("x100");
        Fill("email", Address);
        Fill("password", Password);
        Fill("confirmPassword", Password);
        Game.Tap("Create account");
        Game.WaitFor("Your account is ready");
        Game.Tap("OK");
        WaitForHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Assert.Contains(Address, Game.Texts);

        GoToAnotherMachine();
        Fill("l_email", Address.ToUpperInvariant());
        Fill("l_pwd", "short");
        Game.Tap("loginButton");
        Assert.Contains("A password needs at least seven characters.", Game.Texts);
        Fill("l_pwd", "cats and lamps");
        Game.Tap("loginButton");
        Game.WaitFor("E-mail address and password don't match. (10319)");
        Fill("l_pwd", Password);
        Server.Trouble.Fail("UserService.loginZenfold", TooManyTries, times: 1);
        Game.Tap("loginButton");
        Game.WaitFor("Too many tries.");
        Server.Trouble.Fail("UserService.loginZenfold", ErrorCode.NotStored, times: 1);
        Game.Tap("loginButton");
        Game.WaitFor("The server shook its head (code 10904).");
        Server.Trouble.Delay("UserService.loginZenfold", TimeSpan.FromSeconds(1));
        Game.Tap("loginButton");
        Game.Tap("loginButton");
        Game.Tap("Play as a guest");
        WaitForHome();

        Assert.Equal(hero, ApplicationVO.uid);
        Assert.Equal(4, Sent("UserService.loginZenfold").Count);
        Assert.Equal(3, Sent("UserService.signin").Count);
    }

    [Fact]
    public void AGuestOfThisMachineCanGoOnWithAnAccountFromTheSettings()
    {
        GoHome();
        string guest = ApplicationVO.uid!;
        Open(ApplicationFacade.MODULE_SETTING);
        Fill("inputZenfoldId", Address);
        Fill("inputPassword", Password);
        Game.Tap("btn_login");
        Game.WaitFor("The login did not work.");
        Game.Tap("OK");
        Assert.Equal(guest, ApplicationVO.uid);
        Server.Trouble.Fail("UserService.loginZenfold", TooManyTries, times: 1);
        Game.Tap("btn_login");
        Game.WaitFor("Too many tries.");
        Game.Tap("OK");
        Server.Trouble.Fail("UserService.loginZenfold", ErrorCode.NotStored, times: 1);
        Game.Tap("btn_login");
        Game.WaitFor("Please make room on the disk");
        Game.Tap("OK");

        Server.Trouble.Answer("UserService.loginZenfold", """{"success":true,"naid":"other","zenfold_id":"other","access_token":"key"}""");
        Game.Tap("btn_login");
        Game.WaitFor("Welcome back!");
        var settings = Model<PlayerSettingsProxy>()!;
        Assert.Equal((Address, "other", true), (settings.Email, settings.Naid, settings.isBindZenfoldId));
        Assert.False(Preferences.Has(PlayerSettingsProxy.ACCESS_TOKEN));
    }

    [Fact]
    public void AGuestWhoHasLookedIntoAnotherAccountGoesBackToTheirOwnHero()
    {
        GoHome();
        string guest = ApplicationVO.uid!;
        var settings = Model<PlayerSettingsProxy>()!;
        (settings.Naid, settings.AccessToken) = Server.Accounts.OpenGuest("a friend's device");
        Server.Trouble.Change("UserService.signin", reply => reply["email"] = Address);
        Server.Trouble.SignInAs = StartingState.Settled;
        Restart();
        WaitForHome();
        Server.Trouble.SignInAs = null;
        Assert.NotEqual(guest, ApplicationVO.uid);

        Open(ApplicationFacade.MODULE_SETTING);
        Game.Tap("Log out");
        Game.Step(1);
        Game.Tap("OK");
        Game.WaitFor("Play as a guest");
        Assert.DoesNotContain(Address, Game.Texts);
        Game.Tap("Play as a guest");
        WaitForHome();
        Assert.Equal(guest, ApplicationVO.uid);
    }

    /// <summary>Whoever chose to play as a guest may have an account on this machine, and somebody else's may have been used here before.</summary>
    [Theory]
    [InlineData(Address, false)]
    [InlineData("", true)]
    public void TheSettingsKnowWhoHasAnAccount(string address, bool hadOneBefore)
    {
        Preferences.SetInt(PlayerSettingsProxy.BIND, hadOneBefore ? 1 : 0);
        Server.Trouble.Change("UserService.signin", reply => reply["email"] = address);
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        Assert.Equal(address == "", Game.Texts.Contains("New account"));
    }

    [Fact]
    public void ARefusedAccountIsExplainedWhereItWasAskedFor()
    {
        GoHome();
        Server.Trouble.Fail("UserService.signupZenfold", AddressTaken);
        Open(ApplicationFacade.MODULE_ZENFOLD_ID);
        Game.Tap("Create account");
        Fill("reg_name", Address);
        Fill("reg_pwd1", Password);
        Game.Tap("go_reg/registerButton");
        Assert.Contains("The two passwords differ.", Game.Texts);
        Fill("reg_pwd2", Password);
        Game.Tap("go_reg/registerButton");
        Game.WaitFor("This e-mail address already has an account.");
        Assert.True(Game.Find("ZIDView")!.Shown);
    }

    [Fact]
    public void TheOfferOfAnAccountHoldsUpTheBootOnlyUntilItIsClosed()
    {
        Server.Trouble.Change("UserService.signin", reply => reply["popUpSignupZenfold"] = true);
        Begin();
        Game.WaitFor("A gift for you");
        Game.Tap("Create account");
        Assert.Contains("Please enter your address.", Game.Texts);
        Game.Step(3);
        Assert.Null(HomeData);
        Game.Tap("Not now");
        WaitForHome();

        Server.Trouble.Fail("GameService.getSignupZenfoldRewards", 10331);
        Restart();
        Game.WaitFor("The ranking is closed.");
        Game.Tap("OK");
        WaitForHome();
        Assert.Empty(Sent("UserService.signupZenfold"));
    }

    [Fact]
    public void ALevelBringsTheOfferOfAnAccount()
    {
        GoHome();
        SettingSignUpMediator.remindLevel = PlayerInfoProxy.GetPlayerInfo()!.level + 1;
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
        Game.Step(1);
        Assert.DoesNotContain("A gift for you", Game.Texts);

        // An hour's exploration may bring several levels at once.
        PlayerInfoProxy.GetPlayerInfo()!.level += 3;
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
        Game.WaitFor("A gift for you");
        Game.Tap("Not now");
        Game.Step(1);
        SettingSignUpMediator.CheckZenfoldId(SignUpZenfoldIdCheckType.LEVEL_UP_CHECK);
        Game.Step(1);
        Assert.DoesNotContain("A gift for you", Game.Texts);
    }

    [Fact]
    public void WhoIsNotAcceptedGetsANewPasswordByLetter()
    {
        Preferences.SetString(PlayerSettingsProxy.NAID, "gone");
        ProtectedStore.Set(PlayerSettingsProxy.ACCESS_TOKEN, "gone");
        Begin();
        Game.WaitFor("Please log in again.");
        Game.Tap("Forgotten your password?");
        Game.Key(Key.Escape);
        Assert.False(Game.Find("ResetPwdView")!.Shown);
        Game.Tap("Forgotten your password?");
        Fill("inputEmail", Address);
        Game.Tap("Send it");
        Game.WaitFor("This address does not work (0)");

        const string place = "The letter lies here";
        Server.Trouble.Change("UserService.resetAccountPassword", reply => (reply["returnCode"], reply["letterPlace"]) = (1, place));
        Game.Tap("Send it");
        Game.WaitFor(place);
        Assert.False(Game.Find("ResetPwdView")!.Shown);
        Game.Tap("OK");
        Game.Tap("Play as a guest");
        WaitForHome();
        Assert.Equal(["gone", null], Sent("UserService.signin").Select(form => form["naid"]));
    }

    [Fact]
    public void WhoseWholeRealmIsGoneIsToldBeforeTheLogIn()
    {
        Preferences.SetString(PlayerSettingsProxy.NAID, "gone");
        ProtectedStore.Set(PlayerSettingsProxy.ACCESS_TOKEN, "gone");
        new LocalLink(Server).RecoverPlayer();
        Begin();
        Game.WaitFor("was missing from the game's data folder");
        Game.Tap("OK");
        Game.WaitFor("Please log in again.");
    }

    /// <summary>The keys are two small files, and the realm still has everything.</summary>
    [Fact]
    public void WhoseKeysAreLostGoesOnAsTheSamePlayer()
    {
        GoHome();
        string? uid = ApplicationVO.uid;
        GoToAnotherMachine();

        new LocalLink(Server).RecoverPlayer();
        Restart();
        WaitForHome();
        Assert.Equal(uid, ApplicationVO.uid);
    }

    private void Fill(string field, string text)
    {
        Game.Get<TextField>(field).Clear();
        Game.Tap(field);
        Game.Type(text);
    }

    /// <summary>The same game, started where nobody has played it yet.</summary>
    private void GoToAnotherMachine()
    {
        ProtectedStore.Delete(PlayerSettingsProxy.ACCESS_TOKEN);
        ProtectedStore.Delete("installation");
        Preferences.DeleteAll();
        Preferences.SetInt(PlayerSettingsProxy.IS_AGREE_PRIVACY, 1);
        Restart();
        Game.WaitFor("Play as a guest");
    }
}
