using LocalServer.Players;

namespace Game.Tests.Login;

public sealed class AntiCheatTests : ClientTest
{
    [Fact]
    public void ThreeWrongAnswersInARowAreReported()
    {
        GoHome(StartingState.Rich);
        ApplicationFacade.Instance.RegisterMediator(new AntiCheatMediator());
        Send(ApplicationFacade.LOAD_INFO_OK, new LoadInfoVO { antiCheatTime = 10 });
        Game.WaitFor("Tap the picture with the");
        Answer(right: false);
        Answer(right: false);
        Answer(right: true);
        Assert.DoesNotContain(Game.Texts, text => text.StartsWith("Tap the picture", StringComparison.Ordinal));

        Game.WaitFor("Tap the picture with the");
        for (int i = 0; i < 3; i++)
            Answer(right: false);
        Game.WaitFor("Three wrong answers.");
        Assert.Single(Sent("AntiCheatService.handleAnticheat"));
    }

    private void Answer(bool right)
    {
        // The panel grows when it opens.
        Game.Step(0.5f);
        var view = Game.Get<AntiCheatView>("AntiCheatView");
        string[] kinds = ["bird", "fish", "key", "tree", "crown", "moon"];
        int asked = Array.FindIndex(kinds, kind => view.lab_questionDes.Text.Contains(kind, StringComparison.Ordinal));
        TouchEvents.Of(view.spr_icons[right ? asked : (asked + 1) % 6]).Click!(view.Object);
        Game.Tap("OK");
    }
}
