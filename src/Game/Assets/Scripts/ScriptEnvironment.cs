using System.Text;
using Lua;
using Lua.IO;
using Lua.Platforms;
using Lua.Standard;

namespace Game.Assets.Scripts;

/// <summary>
/// Runs scripts in a box. They have Lua's basic, string, table and math libraries, the scripts that the loaders know, and
/// what the game hands them: no files, no processes, no machine code. Whatever fails in there is reported to
/// <see cref="Failed"/> and never reaches the caller.
/// </summary>
public sealed class ScriptEnvironment
{
    /// <summary>Calls that go through the game's functions need the machine's own stack, which isn't long.</summary>
    private const int DeepestCall = 200;

    private const int LongestRepetition = 10_000_000;

    /// <summary>The first two read files. The last stops the whole game while it works.</summary>
    private static readonly string[] Forbidden = ["dofile", "loadfile", "collectgarbage"];

    private readonly LuaState state = LuaState.Create(LuaPlatform.Default with { FileSystem = CompositeLoaderFileSystem.Create([]) });
    private readonly Dictionary<string, LuaValue> modules = [];
    private readonly ScriptBudget budget;
    private readonly ScriptValues values;
    private bool isOver;

    public ScriptEnvironment()
    {
        budget = new ScriptBudget(state);
        values = new ScriptValues(this);
        state.MaxCallDepth = DeepestCall;
        state.OpenBasicLibrary();
        state.OpenStringLibrary();
        state.OpenTableLibrary();
        state.OpenMathLibrary();
        foreach (string name in Forbidden)
            Globals[name] = LuaValue.Nil;
        Globals["require"] = new LuaFunction("require", Require);
        Globals["print"] = new LuaFunction("print", Print);
        Globals["string"].Read<LuaTable>()["rep"] = new LuaFunction("rep", Repeat);
        // Texts look their methods up in the library itself, not in a copy.
        Run("getmetatable('').__index = string", "setup");
    }

    public event Action<Exception>? Failed;

    /// <summary>Asked in this order for the text of a script that another one requires.</summary>
    public List<Func<string, byte[]?>> Loaders { get; } = [];

    public LuaTable Globals => state.Environment;

    public bool Run(string text, string name) => Attempt(stop => state.DoStringAsync(text, name, stop), result => result, out _);

    /// <summary>Calls a function of a script, if there is one, and tells whether that went well.</summary>
    public bool TryCall(LuaValue function, out LuaValue result, params object?[] arguments)
    {
        result = LuaValue.Nil;
        return function.Type == LuaValueType.Nil
            || Attempt(stop => state.CallAsync(function, Array.ConvertAll(arguments, values.ToScript), stop), own => own, out result);
    }

    /// <summary>Calls a function of a script for a result of this type. One that fails, or has none, gives the type's default.</summary>
    internal object? Ask(LuaValue function, Type type, object?[] arguments)
    {
        object? result = null;
        if (type == typeof(void))
            TryCall(function, out _, arguments);
        else if (function.Type != LuaValueType.Nil)
            Attempt(stop => state.CallAsync(
                function, Array.ConvertAll(arguments, values.ToScript), stop), own => values.FromScript(own, type), out result);
        return result ?? (type.IsValueType && type != typeof(void) ? Activator.CreateInstance(type) : null);
    }

    /// <summary>An interface whose methods are the functions of these names in a global table; none without the table.</summary>
    public T? Bind<T>(string table) where T : class =>
        Globals[table].TryRead(out LuaTable functions) ? ScriptBinding.Of<T>(this, functions) : null;

    /// <summary>Gives scripts a global table with functions of the game.</summary>
    public void Hand(string table, Dictionary<string, Delegate> functions)
    {
        var handed = new LuaTable();
        foreach ((string name, var function) in functions)
            handed[name] = ToFunction(name, function);
        Globals[table] = handed;
    }

    /// <summary>A value of the game as scripts see it.</summary>
    public LuaValue ToScript(object? value) => values.ToScript(value);

    /// <summary>The number by which scripts know a thing of the game.</summary>
    public int IdOf(object thing) => values.HandleOf(thing).Id;

    /// <summary>The periodic cleaning: scripts that remember a closed screen don't keep it in memory.</summary>
    public void Tick() => values.LetGoOfDestroyed();

    /// <summary>From now on all calls do nothing. It may be one of the scripts that asked for it, so nothing is taken apart.</summary>
    public void End() => isOver = true;

    internal LuaFunction ToFunction(string name, Delegate function) => new(name, (context, _) =>
    {
        object?[] arguments = [.. function.Method.GetParameters().Select((parameter, i) =>
            i < context.ArgumentCount ? values.FromScript(context.GetArgument(i), parameter.ParameterType) : null)];
        object? result = budget.Exempt(() =>
            function.Method.Invoke(function.Target, System.Reflection.BindingFlags.DoNotWrapExceptions, null, arguments, null));
        return new(context.Return(values.ToScript(result)));
    });

    private static ValueTask<int> Print(LuaFunctionExecutionContext context, CancellationToken stop)
    {
        VDebug.LuaLog("LUA " + string.Join('\t', context.Arguments.ToArray()));
        return new(context.Return());
    }

    private static ValueTask<int> Repeat(LuaFunctionExecutionContext context, CancellationToken stop)
    {
        string text = context.GetArgument<string>(0);
        double times = Math.Max(0, Math.Floor(context.GetArgument<double>(1)));
        string between = context.HasArgument(2) ? context.GetArgument<string>(2) : "";
        if (!(times * (text.Length + between.Length) <= LongestRepetition))
            throw new LuaRuntimeException(context.State, "the text would be too long", 1);
        return new(context.Return(string.Join(between, Enumerable.Repeat(text, (int)times))));
    }

    private ValueTask<int> Require(LuaFunctionExecutionContext context, CancellationToken stop)
    {
        string name = context.GetArgument<string>(0);
        if (!modules.TryGetValue(name, out var module))
        {
            byte[] script = Loaders.Select(loader => loader(name)).FirstOrDefault(found => found != null)
                ?? throw new LuaRuntimeException(context.State, $"there is no script '{name}'", 1);
            LuaFunction chunk = state.Load(Encoding.UTF8.GetString(script), "@" + name, Globals);
            var results = context.State.CallAsync(chunk, [name], stop).GetAwaiter().GetResult();
            modules[name] = module = results is [{ Type: not LuaValueType.Nil } own, ..] ? own : true;
        }

        return new(context.Return(module));
    }

    private bool Attempt<T>(Func<CancellationToken, ValueTask<LuaValue[]>> work, Func<LuaValue, T> read, out T? result)
    {
        result = default;
        if (isOver || budget.IsSpent)
            return false;
        try
        {
            // None of the functions that scripts have waits for anything, so the work is done when the call returns.
            result = read(budget.Watch(stop => work(stop).GetAwaiter().GetResult()).FirstOrDefault());
            return true;
        }
        catch (Exception exception)
        {
            Failed?.Invoke(budget.IsSpent
                ? new TimeoutException("A script took too long or too much. There are none until the next start.", exception)
                : exception);
            return false;
        }
    }
}
