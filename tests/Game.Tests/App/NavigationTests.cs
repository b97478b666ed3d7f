namespace Game.Tests.App;

public sealed class NavigationTests : MainSceneTest
{
    [Theory]
    [InlineData("module_test", "module_test")]
    [InlineData("jump_vip", "module_vip")]
    [InlineData("module_gvg_base_help", "module_feature_help GVG_BASE")]
    public void APlaceOpensByItsNameOrItsOwnWay(string place, string expected)
    {
        var heard = Listen("module_test", "module_vip", "module_feature_help");

        Send("sideBarClick", place);

        Assert.Equal([expected], heard);
    }

    [Fact]
    public void AParameterGoesToThePlaceThatNobodyOpensOtherwise()
    {
        var heard = Listen("module_test");

        Send("open_moduld_with_parameter", new OpenModuleWithParameterVO("module_test", "17"));

        Assert.Equal(["module_test 17"], heard);
    }

    [Fact]
    public void APlaceThatDoesNotExistIsOnlyLogged()
    {
        ExpectedErrors = ["Nobody opens \"module_nowhere\"", "Nobody opens \"module_nowhere\""];
        Send("sideBarClick", "module_nowhere");
        Send("sideBarClick", 5);
        Send("open_moduld_with_parameter", new OpenModuleWithParameterVO("module_nowhere", "17"));
        Send("guesscardsmediatorenter");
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
        var heard = Listen("module_popped_name");
        Stack.PushModule(new EmptyScreen("Home"));
        Stack.PushModule(new EmptyScreen("Shop"));

        Send("sideBarClick", "module_pop_stack");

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
    [InlineData("module_home", "show_guild_panel False, show_chat True, show_chat False")]
    [InlineData("module_guild_main", "show_guild_panel True, show_chat False, show_chat False")]
    [InlineData("module_confirm_dialog", "show_chat False")]
    [InlineData("module_quest", "showSideToolBar quest_map, show_guild_panel False, show_chat True, show_chat False")]
    public void TheBarsFollowTheModule(string module, string expected)
    {
        var heard = Listen("showSideToolBar", "show_guild_panel", "show_chat");

        Send("moduleSwitched", module);

        Assert.Equal(expected, string.Join(", ", heard));
    }

    [Fact]
    public void CommandsComeBeforeMediatorsAndThoseInTheirOrder()
    {
        var order = new List<string>();
        ApplicationFacade.Instance.RegisterMediator(new Witness("A", order));
        ApplicationFacade.Instance.RegisterMediator(new Witness("B", order));
        ApplicationFacade.Instance.RegisterMediator(new Witness("A", order));

        Send("popModuleStack");

        // The command sends "module_popped_name" before it is done.
        Assert.Equal(["A module_popped_name", "B module_popped_name", "A popModuleStack", "B popModuleStack"], order);
    }

    private sealed class ForgottenProxy() : Proxy("ForgottenProxy");

    private sealed class Witness(string name, List<string> order) : Mediator(name)
    {
        public override IList<string> ListNotificationInterests() => ["popModuleStack", "module_popped_name"];

        public override void HandleNotification(INotification notification) => order.Add($"{MediatorName} {notification.Name}");
    }
}
