using Lua;

namespace Game.Assets.Scripts;

/// <summary>
/// Gives a view object a script, which is told of the object's life: "awake", "start", "update", "onenable" and
/// "ondestroy", each with the script's own table, and each only if the script has it.
/// </summary>
public sealed class LuaBehaviour : Component
{
    /// <summary>The script's name.</summary>
    public string pathName = "";

    /// <summary>Things of the view that the script finds in its table.</summary>
    public List<Injection> injections = [];

    private LuaValue luaStart;
    private LuaValue luaUpdate;
    private LuaValue luaOnDestroy;
    private LuaValue luaOnEnable;

    /// <summary>The script's table; none while there are no scripts.</summary>
    public LuaTable? scriptTab { get; private set; }

    /// <summary>The table of a script for this object. It sees the globals too.</summary>
    public LuaTable? NewTable(string name)
    {
        var table = LuaManager.LuaRequireScript(Object, name);
        if (table != null)
            table.Metatable = new LuaTable { ["__index"] = LuaManager.GlobalLuaEnv!.Globals };
        return table;
    }

    protected override void Created()
    {
        if (pathName == "")
            throw new InvalidOperationException($"{this} has no script");
        scriptTab = NewTable(pathName);
        if (scriptTab == null)
            return;

        var environment = LuaManager.GlobalLuaEnv!;
        var injected = new LuaTable();
        foreach (var injection in injections)
            scriptTab[injection.name] = injected[injection.name] = environment.ToScript(injection.value);
        scriptTab["self"] = environment.ToScript(this);
        scriptTab["injections"] = injected;
        (luaStart, luaUpdate, luaOnEnable, luaOnDestroy) = (scriptTab["start"], scriptTab["update"], scriptTab["onenable"], scriptTab["ondestroy"]);
        Call(scriptTab["awake"]);
    }

    protected override void Enabled() => Call(luaOnEnable);

    protected override void FirstFrame() => Call(luaStart);

    protected override void Frame()
    {
        // What fails once would fail in every frame.
        if (!Call(luaUpdate))
            luaUpdate = LuaValue.Nil;
    }

    protected override void Destroyed()
    {
        Call(luaOnDestroy);
        luaStart = luaUpdate = luaOnEnable = luaOnDestroy = LuaValue.Nil;
        scriptTab = null;
        injections = [];
    }

    private bool Call(LuaValue function) =>
        function.Type == LuaValueType.Nil || LuaManager.GlobalLuaEnv?.TryCall(function, out _, scriptTab) == true;
}
