namespace Game.Assets.Scripts;

/// <summary>Which of their screens the scripts mean, for the notification "lua_module_push".</summary>
public sealed class LuaModuleVO
{
    public string? moduleName;

    /// <summary>What lies beneath stays visible.</summary>
    public bool needBottom;
}
