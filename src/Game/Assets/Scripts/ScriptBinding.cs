using System.Reflection;
using Lua;

namespace Game.Assets.Scripts;

/// <summary>Stands for an interface whose methods are functions of a script. Those that the script lacks do nothing.</summary>
internal class ScriptBinding : DispatchProxy
{
    private ScriptEnvironment environment = null!;
    private LuaTable functions = null!;

    public static T Of<T>(ScriptEnvironment environment, LuaTable functions) where T : class
    {
        var binding = Create<T, ScriptBinding>();
        var own = (ScriptBinding)(object)binding;
        (own.environment, own.functions) = (environment, functions);
        return binding;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? arguments) =>
        environment.Ask(functions[method!.Name], method.ReturnType, arguments ?? []);
}
