namespace Game.Tests.Data;

public sealed class DiskProxyTests : ClientTest
{
    /// <summary>There is one place for warnings, and the server has one to show as well.</summary>
    [Fact]
    public void ThePlayerReadsEveryWarningOfTheDisk()
    {
        GoHome();
        DiskTrouble.Tell(DiskFault.Full, "/games");
        DiskTrouble.Tell(DiskFault.Refusing, "/games/pictures");
        Game.WaitFor("The disk is full");
        Game.WaitFor("/games/pictures");

        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.SHOW_WARNING, new ConfirmationVO("The gate closes soon.", "", ConfirmationVO.BUTTON_OK));
        Pass();
        Game.WaitFor("The gate closes soon.");
        Game.Tap("OK");
        Game.WaitFor("The disk is full");
        Game.Tap("OK");
        Pass();
        Assert.DoesNotContain(Game.Texts, text => text.Contains("The disk is full"));

        void Pass()
        {
            for (int frame = 0; frame < 60; frame++)
                Game.Step();
        }
    }
}
