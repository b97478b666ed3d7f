using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Scene;

/// <summary>What the engine knows of a component's class: the hooks it has, its methods by name, its settings.</summary>
internal sealed class ComponentKind
{
    private const BindingFlags Members = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly ConcurrentDictionary<Type, ComponentKind> Kinds = new();

    private readonly ConcurrentDictionary<string, MessageMethod?> methods = new();
    private readonly Type type;
    private FieldInfo[]? settings;

    private ComponentKind(Type type)
    {
        this.type = type;
        HasFirstFrame = Overrides(nameof(Component.FirstFrame));
        HasFrame = Overrides(nameof(Component.Frame));
        HasLateFrame = Overrides(nameof(Component.LateFrame));
        HasFixedStep = Overrides(nameof(Component.FixedStep));
    }

    public bool HasFirstFrame { get; }

    public bool HasFrame { get; }

    public bool HasLateFrame { get; }

    public bool HasFixedStep { get; }

    /// <summary>The fields that make up the component's settings, those of base classes first.</summary>
    public FieldInfo[] Settings => settings ??= FindSettings();

    /// <exception cref="MissingMethodException">The class has no constructor without arguments, which it needs to be copied.</exception>
    public Component Make() => (Component)Activator.CreateInstance(type, nonPublic: true)!;

    public static ComponentKind Of(Type type) => Kinds.GetOrAdd(type, static t => new ComponentKind(t));

    /// <summary>The most derived method of this name with one argument or none.</summary>
    public MessageMethod? FindMethod(string name) => methods.GetOrAdd(name, static (n, kind) => kind.Search(n), this);

    private MessageMethod? Search(string name)
    {
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
        {
            MethodInfo? found = null;
            foreach (var method in t.GetMethods(Members | BindingFlags.DeclaredOnly))
            {
                if (method.Name != name || method.IsGenericMethod || method.GetParameters().Length > 1)
                    continue;
                // With both forms present the one that takes the argument hears more.
                if (found == null || method.GetParameters().Length == 1)
                    found = method;
            }

            if (found != null)
                return new MessageMethod(found);
        }

        return null;
    }

    private bool Overrides(string hook) => type.GetMethod(hook, Members)!.DeclaringType != typeof(Component);

    private FieldInfo[] FindSettings()
    {
        var found = new List<FieldInfo>();
        for (var t = type; t != null && t != typeof(Component); t = t.BaseType)
        {
            var own = t.GetFields(Members | BindingFlags.DeclaredOnly).Where(IsSetting);
            found.InsertRange(0, own);
        }

        return found.ToArray();
    }

    private static bool IsSetting(FieldInfo field)
    {
        if (field.IsInitOnly || typeof(Delegate).IsAssignableFrom(field.FieldType))
            return false;
        if (field.IsDefined(typeof(CopiedAttribute)))
            return true;
        if (field.IsPublic)
            return !field.IsDefined(typeof(NotCopiedAttribute));
        return field.Name[0] == '<' && IsOpenProperty(field);
    }

    private static bool IsOpenProperty(FieldInfo backing)
    {
        string name = backing.Name[1..backing.Name.IndexOf('>')];
        var property = backing.DeclaringType!.GetProperty(name, Members | BindingFlags.DeclaredOnly);
        return property?.GetMethod?.IsPublic == true && property.SetMethod?.IsPublic == true
            && !property.IsDefined(typeof(NotCopiedAttribute));
    }
}
