namespace Game.Assets.Scripts;

/// <summary>All that scripts can do to the game, by the names of the classes that do it.</summary>
internal static class ScriptApi
{
    public static void HandTo(ScriptEnvironment environment)
    {
        environment.Hand("LuaManager", new()
        {
            ["LuaSendNotification"] = LuaManager.LuaSendNotification,
            ["RegisterLuaMediator"] = LuaManager.RegisterLuaMediator,
            ["LuaExceptionHandler"] = (string error) => LuaManager.Instance.LuaExceptionHandler(new InvalidOperationException(error)),
            ["ClearAllCache"] = LuaManager.ClearAllCache,
        });
        environment.Hand("LuaModuleHelper", new() { ["PushLuaModule"] = LuaModuleHelper.PushLuaModule });
        environment.Hand("LuaProxy", new() { ["Request"] = LuaProxy.Request });
        environment.Hand("LuaUtils", new() { ["CallCsharp"] = LuaUtils.CallCsharp, ["ShowEditMedia"] = LuaUtils.ShowEditMedia });
        environment.Hand("RoutineRunner", new() { ["Run"] = RoutineRunner.Run });
        environment.Hand("FPSDisplay", new() { ["SetTimeout"] = FPSDisplay.SetTimeout });
        environment.Hand("DataStr", new() { ["getString"] = (string key) => DataStr.getString(key) });
        environment.Hand("AssetsLoaderHelper", new() { ["LoadAssetAsync"] = AssetsLoaderHelper.LoadAssetAsync });
        environment.Hand("TouchEvents", new() { ["Of"] = (ViewObject thing) => TouchEvents.Of(thing) });
        environment.Hand("World", new() { ["Find"] = World.Find });
    }
}
