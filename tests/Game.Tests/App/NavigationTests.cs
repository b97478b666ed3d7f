namespace Game.Tests.App;

public sealed class NavigationTests : MainSceneTest
{
    [Theory]
    [InlineData("module_test", "module_test")]
    [InlineData(ApplicationFacade.JUMP_VIP, "module_vip")]
    [InlineData(ApplicationFacade.GVG_BASE_HELP, "module_feature_help GVG_BASE")]
    public void APlaceOpensByItsNameOrItsOwnWay(string place, string expected)
    {
        var heard = Listen("module_test", ApplicationFacade.MODULE_VIP, ApplicationFacade.MODULE_FEATURE_HELP);

        Send(ApplicationFacade.SIDE_BAR_CLICK, place);

        Assert.Equal([expected], heard);
    }

    [Fact]
    public void AParameterGoesToThePlaceThatNobodyOpensOtherwise()
    {
        var heard = Listen("module_test");

        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO("module_test", "17"));

        Assert.Equal(["module_test 17"], heard);
    }

    [Fact]
    public void APlaceThatDoesNotExistIsOnlyLogged()
    {
        ExpectedErrors = ["Nobody opens \"module_nowhere\"", "Nobody opens \"module_nowhere\""];
        Send(ApplicationFacade.SIDE_BAR_CLICK, "module_nowhere");
        Send(ApplicationFacade.SIDE_BAR_CLICK, 5);
        Send(ApplicationFacade.OPEN_MODULE_WITH_PARAMETER, new OpenModuleWithParameterVO("module_nowhere", "17"));
        Send(GuessCardsMediator.ENTER);
    }

    [Fact]
    public void AModelThatNobodyMakesIsMissedInTheLog()
    {
        ExpectedErrors = ["ForgottenProxy doesn't exist. Has it no [StartupModel]?"];
        Assert.Null(ProxyManager.GetProxy<ForgottenProxy>());
    }

    [Fact]
    public void GoingBackPopsTheStack()
    {
        var heard = Listen(ApplicationFacade.MODULE_POPPED_NAME);
        Stack.PushModule(new EmptyScreen("Home"));
        Stack.PushModule(new EmptyScreen("Shop"));

        Send(ApplicationFacade.SIDE_BAR_CLICK, ApplicationFacade.MODULE_POP_STACK);

        Assert.Equal(("Home", 1), (Stack.PeekModule(), Stack.StackModuleCount()));
        Assert.Equal(["module_popped_name Shop"], heard);
    }

    [Fact]
    public void WhatWasVisibleUnderAPoppedDialogDoesNotStayBehind()
    {
        var shop = new EmptyScreen("Shop");
        Stack.PushModule(new EmptyScreen("Home"));
        Stack.PushModule(shop);
        new EmptyScreen("Dialog").Push(needBottom: true);

        Stack.PopModule(["Shop"]);

        Assert.False(shop.IsActive);
        Assert.Equal("Home", Stack.PeekModule());
    }

    [Theory]
    [InlineData(ApplicationFacade.MODULE_HOME, "show_guild_panel False, show_chat True, show_chat False")]
    [InlineData(ApplicationFacade.MODULE_GUILD_MAIN, "show_guild_panel True, show_chat False, show_chat False")]
    [InlineData(ApplicationFacade.MODULE_CONFIRM_DIALOG, "show_chat False")]
    [InlineData(ApplicationFacade.MODULE_QUEST, "showSideToolBar quest_map, show_guild_panel False, show_chat True, show_chat False")]
    public void TheBarsFollowTheModule(string module, string expected)
    {
        var heard = Listen(ApplicationFacade.SHOW_SIDE_TOOL_BAR, ChatConstants.SHOW_GUILD_PANEL, ChatConstants.SHOW_CHAT);

        Send(ApplicationFacade.MODULE_SWITCHED, module);

        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void CommandsComeBeforeMediatorsAndThoseInTheirOrder()
    {
        var order = new List<string>();
        ApplicationFacade.Instance.RegisterMediator(new Witness("A", order));
        ApplicationFacade.Instance.RegisterMediator(new Witness("B", order));
        ApplicationFacade.Instance.RegisterMediator(new Witness("A", order));

        Send(ApplicationFacade.POP_MODULE_STACK);

        // The command sends "module_popped_name" before it is done.
        Assert.Equal(["A module_popped_name", "B module_popped_name", "A popModuleStack", "B popModuleStack"], order);
    }

    private sealed class ForgottenProxy() : Proxy("ForgottenProxy");

    private sealed class Witness(string name, List<string> order) : Mediator(name)
    {
        public override IList<string> ListNotificationInterests() => [ApplicationFacade.POP_MODULE_STACK, ApplicationFacade.MODULE_POPPED_NAME];

        public override void HandleNotification(INotification notification) => order.Add($"{MediatorName} {notification.Name}");
    }
}
