namespace Game.Tests.Server;

public sealed class RefusalTests : RequestTest
{
    private const string Callback = "callback";
    private const string Failure = "failure";

    private readonly ScriptedServer server = new();
    private readonly List<string> outcomes = [];

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Theory]
    [InlineData("A.b", 2001, Failure, ApplicationFacade.RESULT_ERROR, ApplicationFacade.RESTART_GAME)]
    [InlineData("UserService.signin", 2001, Failure, ApplicationFacade.RESULT_ERROR, ApplicationFacade.RESTART_GAME)]
    [InlineData("UserService.signin", 11010, Callback)]
    [InlineData("BIService.custom", 10331, Callback)]
    [InlineData("A.b", 3001, Failure, ApplicationFacade.RESULT_ERROR, ApplicationFacade.MODULE_USER_BAN)]
    [InlineData("A.b", 10000, Failure, ApplicationFacade.RESULT_ERROR, ApplicationFacade.RESTART_GAME)]
    [InlineData("A.b", 20000, Failure)]
    [InlineData("A.b", 10324, Failure, ApplicationFacade.NOTIFICATION_ENDURANCE_NOT_ENOUGH)]
    [InlineData("A.b", 10047, Failure, ApplicationFacade.RESULT_ERROR_POP, ApplicationFacade.SIDE_BAR_CLICK)]
    [InlineData("GuildBaseService.getWarGuildBaseInfo", 10006, Failure,
        ApplicationFacade.RESULT_ERROR_POP, ApplicationFacade.NOTIFICATION_GVGBATTLE_USE_BP)]
    [InlineData("A.b", 10199, Failure,
        ApplicationFacade.RESULT_ERROR_POP, ApplicationFacade.SHOW_CONFIRMATION, ApplicationFacade.FTE_BREAK_CURRENT_STAGE)]
    public void EachCodeHasItsWay(string action, int code, string outcome, params string[] notifications)
    {
        Refuse(action, code);

        Assert.Equal([outcome], outcomes);
        Assert.Equal(notifications.Order(), Heard.Select(notification => notification.Name).Order());
        Assert.True(CanTouch);
    }

    [Fact]
    public void AnActionThatTheServerLacksIsToldInTheLogAlone()
    {
        Refuse("A.b", ServerErrorCode.NO_SUCH_ACTION);

        Assert.Equal([Failure], outcomes);
        Assert.Equal(ApplicationFacade.RESULT_ERROR, Assert.Single(Heard).Name);
        Assert.True(CanTouch);
        Assert.Contains("A.b", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void ACodeWithoutATextShowsThatItsTextIsMissing()
    {
        DataStr.initData([]);
        Refuse("A.b", 10001);
        Assert.StartsWith("@_error.10001", Assert.Single(Dialogs).description);
    }

    [Theory]
    [InlineData("A.b", 10001, ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    [InlineData("A.b", 99999, ApplicationFacade.RESULT_ERROR_POP_FINISHED)]
    [InlineData("A.b", 100000, ApplicationFacade.SIDE_BAR_CLICK)]
    [InlineData("A.b", 10199, ApplicationFacade.SIDE_BAR_CLICK)]
    [InlineData("A.b", 10331, ApplicationFacade.SIDE_BAR_CLICK)]
    [InlineData("A.b", 10328, ApplicationFacade.MODULE_GENERAL_LEADERBOARD)]
    [InlineData("ArenaService.battle", 10001, ApplicationFacade.SIDE_BAR_CLICK)]
    public void TheMessageLeadsOn(string action, int code, string next)
    {
        Refuse(action, code);
        var dialog = Assert.Single(Dialogs);
        Assert.Contains($"(code {code})", dialog.description);
        Heard.Clear();

        dialog.confirmCallBack!(true);

        Assert.Equal(next, Assert.Single(Heard).Name);
    }

    [Theory]
    [InlineData(""","extra":{"maintainanceRemain":3725}""", "1:02:05")]
    [InlineData(""","extra":{"maintainanceRemain":108000}""", "30:00:00")]
    [InlineData("", "0:01:00")]
    public void MaintenanceIsShownWithOrWithoutItsEnd(string extra, string left)
    {
        Refuse("A.b", 2002, extra);

        var notice = Assert.Single(Dialogs);
        Assert.EndsWith($" {left}.", notice.description);
        Assert.Equal(ConfirmationVO.BUTTON_NONE, notice.buttonFlag);
        Assert.Single(server.Calls);
    }

    [Fact]
    public void WarningsAreConfirmedWhenTheServerWantsToKnow()
    {
        foreach (int code in new[] { 10000, 9000 })
        {
            Post("A.b");
            server.Last.Answer($$"""{"success":true,"warnings":[{"code":12000},{"confirm":{"id":"4"},"args":["x"],"code":{{code}} }]}""");
            Arrive();
            var dialog = Dialogs.Last();
            Assert.Equal(2, dialog.description!.Split('\n').Length);
            dialog.confirmCallBack!(true);
        }

        Assert.Equal(3, server.Calls.Count);
        Assert.Equal("WarningConfirmService.confirmWarning", server.Last.Action);
        Assert.Equal("""[{"code":12000,"args":null,"confirm":null},{"code":9000,"args":["x"],"confirm":{"id":"4"}}]""", server.Last["warnings"]);
    }

    private void Refuse(string action, int code, string more = "")
    {
        DServerConnection.instance.Post<BaseVO>("api/a.php", new() { ["action"] = action }, _ => outcomes.Add(Callback), _ =>
        {
            outcomes.Add(Failure);
            return true;
        });
        server.Last.Answer($$"""{"success":false,"action":"{{action}}","code":{{code}}{{more}} }""");
        Arrive();
    }
}
