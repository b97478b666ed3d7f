namespace Game.Tests.Ui.Developer;

public sealed class DeveloperToolTests : UiTest
{
    private sealed class Input : IZenfoldInput, IActionHandler
    {
        public List<string> Heard { get; } = [];

        public void setText(string text) => Heard.Add($"text {text}");

        public bool needCloseKeyBoardWhenDone() => true;

        public void handleAction(string actionName, object? data = null, object? sender = null) =>
            Heard.Add($"{actionName} {data}{(sender == this ? " from it" : "")}");
    }

    [Theory]
    [InlineData("3:0:hello:world", "text hello:world")]
    [InlineData("2:320:", "ac_pops 320 from it")]
    [InlineData("4:0:abc", "ac_user_enter abc from it")]
    [InlineData("9:0:x", "")]
    [InlineData("1:0:", "text |ac_done  from it")]
    public void ReportsOfTheKeyboardReachInputAndScreen(string report, string heard)
    {
        var input = new Input();
        var manager = ZenfoldInputMgr.getInstance();
        manager.currentHandler = input;
        manager.currentTarget = input;
        manager.nativeCallback(report);

        Assert.Equal(heard, string.Join("|", input.Heard));
        Assert.Throws<FormatException>(() => manager.nativeCallback("typed"));
    }

    [Theory]
    [InlineData("true", 21, "error 5")]
    [InlineData("false", 0, null)]
    public void DevelopersFindTheLastErrorsOnTheConsole(string isDevelop, int count, string? first)
    {
        Versions.auto_with_serverlist = isDevelop;
        for (int i = 1; i <= 25; i++)
            ScreenLogConsole.Log($"error {i}");

        Assert.Equal((count, first), (ScreenLogConsole.Lines.Count, ScreenLogConsole.Lines.FirstOrDefault()));
    }
}
