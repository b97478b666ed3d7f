using System.Numerics;
using LocalServer.Login;

namespace Game.Tests.Login;

public sealed class HumanCheckTests : ClientTest
{
    private const string View = "VerifyCodeView";
    private const string Outcome = "GameService.checkPassRet";

    [Fact]
    public void APassedCheckClosesOnceAndLeavesTheScreenBeneath()
    {
        BeChecked();
        Server.Trouble.Delay(Outcome, TimeSpan.FromSeconds(1));
        Game.Tap("mVerifyCircle");
        Send(ApplicationFacade.MODULE_VERIFYCODE_SHOW, new VerifyVO { canTry = 1 });
        // Faster than the screen locks itself.
        var circle = Game.Find("mVerifyCircle")!;
        TouchEvents.Of(circle).Click!(circle);
        Game.Step(2);

        Assert.Equal("1", Assert.Single(Sent(Outcome))["checkRet"]);
        Assert.False(Game.Find(View)!.Shown);
        Assert.True(Game.Find("SettingView")!.Shown);

        Ask();
        Assert.False(Game.Find(View)!.Shown);
    }

    [Fact]
    public void ThreeMissesFailTheCheckAndTapsInBetweenAreFree()
    {
        BeChecked();
        foreach (string left in new[] { "2", "1" })
        {
            Miss();
            Miss();
            Game.Step(2.1f);
            Assert.Equal(left, Game.Get<Label>("mRemainNums").Text);
        }

        Assert.Empty(Sent(Outcome));
        Miss();
        Game.Step(1);
        Assert.Equal("0", Assert.Single(Sent(Outcome))["checkRet"]);
        Assert.False(Game.Find(View)!.Shown);
        Assert.True(Game.Find("SettingView")!.Shown);
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_VIP, "VIP Week Pass")]
    [InlineData(ApplicationFacade.VIP_OPEN_INTROS, "How it works")]
    public void AScreenThatWasOpenedUnderTheCheckFillsAfterIt(string module, string content)
    {
        GoHome();
        ChangePlayer(player => player.Section<HumanCheck>().Demand());
        Open(module);
        Game.WaitFor(() => Game.CanTouch(Game.Find("mVerifyCircle")!));
        Assert.DoesNotContain(content, Game.Texts);

        Game.Tap("mVerifyCircle");
        Game.WaitFor(content);
    }

    private void BeChecked()
    {
        GoHome();
        Open(ApplicationFacade.MODULE_SETTING);
        ChangePlayer(player => player.Section<HumanCheck>().Demand());
        Ask();
        Assert.True(Game.Find(View)!.Shown);
    }

    /// <summary>Does something that a program would do all day.</summary>
    private void Ask()
    {
        Proxy.Ask<BaseVO>("CardService.getCardHandbook", []);
        Game.Step(0.5f);
    }

    /// <summary>Taps the card's edge on the side where the circle isn't.</summary>
    private void Miss()
    {
        var card = Game.Find("mCardParent")!.LocalPosition;
        bool isLeft = Game.Find("mVerifyCircle")!.LocalPosition.X < card.X;
        Game.Tap(new Vector2(640 + card.X + (isLeft ? 170 : -170), 360 + card.Y));
    }
}
