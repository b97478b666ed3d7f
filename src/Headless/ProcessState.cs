using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Headless;

/// <summary>
/// Puts static fields back to what they were when the process started. Much of the game's state lives in them by design,
/// and tests of the whole client share one process.
/// </summary>
public static class ProcessState
{
    private const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Lazy<StaticState[]> Game = new(() => Find(typeof(MainContainer).Assembly.GetTypes()));

    /// <summary>Puts back all of the game's static state.</summary>
    public static void Reset() => Reset(Game.Value);

    /// <summary>The same for some classes.</summary>
    public static void Reset(params Type[] types) => Reset(Find(types));

    private static void Reset(StaticState[] states)
    {
        foreach (var state in states)
            RuntimeHelpers.RunClassConstructor(state.Type.TypeHandle);
        // Fields without an initial value first, for the initialisers of other classes may look at them.
        foreach (var state in states)
            state.Clear();
        // An initialiser that looks at a class whose turn comes later fails, and runs again after that one.
        var waiting = new Queue<StaticState>(states);
        for (int failures = 0; waiting.TryDequeue(out var state);)
        {
            try
            {
                state.Initialize();
                failures = 0;
            }
            catch (Exception) when (failures < waiting.Count)
            {
                failures++;
                waiting.Enqueue(state);
            }
        }
    }

    private static StaticState[] Find(Type[] types)
    {
        // Optimised code has the objects in read-only fields built in and wouldn't see new ones.
        if (types.Length > 0 && types[0].Assembly.GetCustomAttribute<DebuggableAttribute>() is not { IsJITOptimizerDisabled: true })
            throw new InvalidOperationException("Static state can be put back in debug builds only");
        return types
            .Where(type => !type.ContainsGenericParameters && !type.IsEnum && !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .Select(type => new StaticState(type, type.GetFields(Own).Where(field => !field.IsLiteral).ToArray()))
            .Where(state => state.Fields.Length > 0)
            .ToArray();
    }

    private sealed record StaticState(Type Type, FieldInfo[] Fields)
    {
        public void Clear()
        {
            foreach (var field in Fields)
            {
                if (!field.IsInitOnly)
                    field.SetValue(null, null);
            }
        }

        /// <summary>Runs the initialisers again. The runtime itself would do that only once.</summary>
        public unsafe void Initialize()
        {
            if (Type.TypeInitializer is { } initializer)
                ((delegate*<void>)initializer.MethodHandle.GetFunctionPointer())();
        }
    }
}
