namespace Game.Tests.Assets.Scripts;

/// <summary>Scripts in the running game.</summary>
public sealed class ScriptedGameTests : ClientTest
{
    private static ModuleStackProxy Stack => Model<ModuleStackProxy>()!;

    [Fact]
    public void AScriptShowsAScreenOfItsOwn()
    {
        GoHome();
        Run("""
            log = ''
            function ModuleContextManager.ShowView() log = log .. 'show ' end
            function ModuleContextManager.HideModule() log = log .. 'hide ' end
            function ModuleContextManager.ReturnFromModule(name) log = log .. 'back from ' .. name .. ' ' end
            function LuaMain.MvcNotificationHandler(name, body) log = log .. name .. ' ' .. tostring(body) .. ' ' end
            LuaManager.RegisterLuaMediator({ 'moduleSwitched', 'a' })
            LuaManager.RegisterLuaMediator({ 'moduleSwitched' })
            LuaModuleHelper.PushLuaModule('tavern', true)
            LuaManager.LuaSendNotification('a', 'is not heard')
            LuaModuleHelper.PushLuaModule('cellar', false)
            """);

        Assert.Equal(["lua_module", "lua_module"], Stack.moduleStack.Take(2).Select(module => module.GetModuleName()));
        Send(ApplicationFacade.POP_MODULE_STACK, true);

        Assert.Equal(
            "show moduleSwitched lua_module hide hide show moduleSwitched lua_module hide back from lua_module show ",
            Global("log").Replace("moduleSwitched module_home ", ""));
    }

    [Fact]
    public void AScriptAsksTheServerAndReadsTheAnswerItself()
    {
        GoHome();
        Run("""
            function DServerConnection.OnResponseSuccessed(text) answer = text end
            function DServerConnection.OnResponseFailed() answer = 'refused' end
            LuaProxy.Request('api/game/updateseed.php', { action = 'GameService.updateSeed', maxId = 0 })
            """);
        Game.WaitFor(() => Global("answer") != "nil");
        Assert.Contains("\"success\":true", Global("answer"));
        Assert.DoesNotContain("playerInfo", Global("answer"));

        Server.Trouble.Fail("GameService.updateSeed", 10331, times: 1);
        Run("LuaProxy.Request('api/game/updateseed.php', { action = 'GameService.updateSeed', maxId = 0 })");
        Game.WaitFor(() => Global("answer") == "refused");
    }

    [Fact]
    public void ABrokenScriptIsReportedAndTheGameGoesOn()
    {
        ExpectsErrors = true;
        GoHome();
        Run("""
            function LuaMain.MvcNotificationHandler(name, body) error('the mend is broken') end
            LuaManager.RegisterLuaMediator({ 'anything' })
            """);
        Send("anything");
        Send("anything");
        Game.Step(1);

        var report = Assert.Single(Sent("GameService.clientError"));
        Assert.Equal("102", report["type"]);
        Assert.Contains("the mend is broken", report["msg"]);
        Assert.NotNull(HomeData);

        Run("LuaManager.LuaExceptionHandler('I give up')");
        Game.Step(1);
        Assert.Contains("I give up", Sent("GameService.clientError")[1]["msg"]);
        Assert.Contains(Game.Texts, text => text.Contains("102") || text.Contains("again"));
    }

    /// <summary>Those who need a fix copy an example, so the examples have to work.</summary>
    [Fact]
    public void TheExamplesMendTheHomeScreen()
    {
        Begin();
        Game.WaitFor(() => LuaManager.GlobalLuaEnv?.Globals["LuaMain"].Type == Lua.LuaValueType.Table);
        Assert.False(ApplicationFacade.Instance.HasMediator(LuaMediator.NAME));
        Run("""
            local mends = require('Mends')
            for _, mend in ipairs(mends.list) do mend.on = true end
            mends.begin()
            """);

        Game.WaitFor("The arena is closed until noon");

        Assert.Contains("Monthly card", Game.Texts);
        Assert.DoesNotContain("Prayer", Game.Texts);
    }

    private static void Run(string script) => Assert.True(LuaManager.GlobalLuaEnv!.Run(script, "test"));

    private static string Global(string expression)
    {
        Run($"__result = tostring({expression})");
        return LuaManager.GlobalLuaEnv!.Globals["__result"].ToString();
    }
}
