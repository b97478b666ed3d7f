using System.Collections;
using System.Globalization;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using Lua;

namespace Game.Assets.Scripts;

/// <summary>
/// Turns values of the game into those of scripts and back. Numbers, texts, lists, maps, places and colours are copied;
/// view objects, widgets and records are handed out as themselves, with their public members and nothing else.
/// </summary>
internal sealed class ScriptValues(ScriptEnvironment environment)
{
    private readonly ConditionalWeakTable<object, ScriptObject> handles = [];
    private LuaTable? metatable;
    private int lastId;

    public LuaValue ToScript(object? value) => value switch
    {
        null or Delegate => LuaValue.Nil,
        LuaValue own => own,
        LuaTable table => table,
        LuaFunction function => function,
        string text => text,
        bool yes => yes,
        IConvertible number => Convert.ToDouble(number, CultureInfo.InvariantCulture),
        IDictionary map => ToTable(map),
        IEnumerable list => ToTable(list),
        ValueType parts => ToScript(Json.ReadTree(Json.Write(parts))),
        _ => IsOpen(value.GetType()) ? new LuaValue(HandleOf(value)) : LuaValue.Nil,
    };

    /// <summary>The value as a type of the game. Where it doesn't fit, the script hears of it.</summary>
    public object? FromScript(LuaValue value, Type type)
    {
        if (type == typeof(LuaValue))
            return value;
        if (value.TryRead(out LuaFunction function) && type.IsSubclassOf(typeof(Delegate)))
            return ToDelegate(function, type);
        object? plain = type == typeof(LuaTable) ? value.Read<LuaTable>() : ToPlain(value);
        if (plain == null || type.IsInstanceOfType(plain))
            return plain;
        return (plain is ViewObject or Component ? null : Json.Read(Json.Write(plain), type))
            ?? throw new ArgumentException($"{value} is no {type.Name}");
    }

    public ScriptObject HandleOf(object thing) =>
        handles.GetValue(thing, thing => new ScriptObject(thing, ++lastId, metatable ??= MakeMetatable()));

    public void LetGoOfDestroyed()
    {
        foreach ((object thing, var handle) in handles.ToArray())
        {
            if (thing is ViewObject { } place ? place.IsAlive() : thing is not Component component || component.IsAlive())
                continue;
            handle.Target = null;
            handles.Remove(thing);
        }
    }

    /// <summary>
    /// What every screen is made of, and data. The game's own components and services stay closed: among their members are
    /// names of files and addresses of servers.
    /// </summary>
    private static bool IsOpen(Type type) =>
        type == typeof(ViewObject) || type == typeof(LuaBehaviour)
        || (type.IsSubclassOf(typeof(Component)) ? type.Assembly == typeof(Component).Assembly : IsRecord(type));

    private static bool IsRecord(Type type) =>
        type.Assembly == typeof(ScriptValues).Assembly
        && (type.Name.EndsWith("VO", StringComparison.Ordinal) || type.Name.StartsWith("GDS_", StringComparison.Ordinal)
            || type == typeof(PlayerInfo));

    private static object? ToPlain(LuaValue value)
    {
        // A table can hold itself.
        RuntimeHelpers.EnsureSufficientExecutionStack();
        if (value.TryRead(out bool yes))
            return yes;
        if (value.TryRead(out string text))
            return text;
        if (value.TryRead(out double number))
            return number == (int)number ? (int)number : number;
        if (value.TryRead(out ScriptObject handle))
            return handle.Target;
        if (!value.TryRead(out LuaTable table))
            return null;
        // An empty list is an empty map, too, for whoever reads it.
        if (table.HashMapCount == 0)
            return table.GetArraySpan()[..table.ArrayLength].ToArray().Select(ToPlain).ToList();

        var map = new Dictionary<string, object?>();
        foreach (var (key, entry) in table)
            map[key.ToString()] = ToPlain(entry);
        return map;
    }

    private LuaTable ToTable(IDictionary map)
    {
        var table = new LuaTable();
        foreach (DictionaryEntry entry in map)
            table[ToScript(entry.Key)] = ToScript(entry.Value);
        return table;
    }

    private LuaTable ToTable(IEnumerable list)
    {
        var table = new LuaTable();
        int count = 0;
        foreach (object? item in list)
            table[++count] = ToScript(item);
        return table;
    }

    private Delegate ToDelegate(LuaFunction function, Type type)
    {
        var shape = type.GetMethod("Invoke")!;
        ParameterExpression[] parameters = [.. shape.GetParameters().Select(parameter => Expression.Parameter(parameter.ParameterType))];
        Func<object?[], object?> call = arguments => environment.Ask(function, shape.ReturnType, arguments);
        Expression body = Expression.Invoke(
            Expression.Constant(call),
            Expression.NewArrayInit(typeof(object), parameters.Select(parameter => Expression.Convert(parameter, typeof(object)))));
        return Expression.Lambda(type, shape.ReturnType == typeof(void) ? body : Expression.Convert(body, shape.ReturnType), parameters).Compile();
    }

    private LuaTable MakeMetatable()
    {
        LuaValue find = environment.ToFunction("Find", (ViewObject place, string path) => place.Find(path));
        LuaValue get = environment.ToFunction("Get", (ViewObject place, string component) =>
            place.Components.FirstOrDefault(candidate => candidate.GetType().Name == component));
        return new LuaTable
        {
            ["__metatable"] = false,
            ["__tostring"] = environment.ToFunction("tostring", (LuaValue thing) => thing.Read<ScriptObject>().ToString()),
            ["__index"] = environment.ToFunction("index", (LuaValue thing, string name) => thing.Read<ScriptObject>() switch
            {
                { Target: ViewObject } when name == "Find" => find,
                { Target: ViewObject } when name == "Get" => get,
                var handle => ToScript(handle.Read(name)),
            }),
            ["__newindex"] = environment.ToFunction("newindex", (LuaValue thing, string name, LuaValue value) =>
                thing.Read<ScriptObject>().Write(name, type => FromScript(value, type))),
        };
    }
}
