using System.Reflection;
using Lua;

namespace Game.Assets.Scripts;

/// <summary>Stands for an interface whose methods are functions of a script. Those that the script lacks do nothing.</summary>
internal class ScriptBinding : DispatchProxy
{
    private ScriptEnvironment environment = null!;
    private ScriptValues values = null!;
    private LuaTable functions = null!;

    public static T Of<T>(ScriptEnvironment environment, ScriptValues values, LuaTable functions) where T : class
    {
        T binding = Create<T, ScriptBinding>();
        var own = (ScriptBinding)(object)binding;
        (own.environment, own.values, own.functions) = (environment, values, functions);
        return binding;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments)
    {
        environment.TryCall(functions[method!.Name], out LuaValue result, arguments ?? []);
        return method.ReturnType == typeof(void) || result.Type == LuaValueType.Nil ? null : values.FromScript(result, method.ReturnType);
    }
}
