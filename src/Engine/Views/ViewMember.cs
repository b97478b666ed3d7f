using System.Reflection;

namespace Engine.Views;

/// <summary>A public field or property that a view file can set.</summary>
internal sealed class ViewMember
{
    private readonly FieldInfo? field;
    private readonly PropertyInfo? property;

    public ViewMember(FieldInfo field)
        : this(field, field.FieldType) => this.field = field;

    public ViewMember(PropertyInfo property)
        : this(property, property.PropertyType) => this.property = property;

    private ViewMember(MemberInfo info, Type type)
    {
        Info = info;
        Type = type;
        ItemType = type.IsArray ? type.GetElementType()
            : type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0] : null;
        IsReference = IsReferenceType(ItemType ?? type);
        RecordType = FindRecordType();
        Calls = info.GetCustomAttribute<CallsAttribute>();
    }

    public MemberInfo Info { get; }

    public string Name => Info.Name;

    public Type Type { get; }

    /// <summary>Set when the text is the name of a method.</summary>
    public CallsAttribute? Calls { get; }

    /// <summary>What a list or array holds; none for other types.</summary>
    public Type? ItemType { get; }

    /// <summary>The class of plain data that this holds or lists; none when a text says its value.</summary>
    public Type? RecordType { get; }

    /// <summary>A whole number or a fraction.</summary>
    public bool IsNumber => Type == typeof(float) || Type == typeof(int);

    public bool IsReference { get; }

    /// <summary>Declared so that it can't be null, and not left to code.</summary>
    public bool IsRequired
    {
        get
        {
            if (Type.IsValueType || Info.IsDefined(typeof(SetByCodeAttribute)))
                return false;
            var context = new NullabilityInfoContext();
            var nullability = this.field != null ? context.Create(this.field) : context.Create(property!);
            return nullability.ReadState == NullabilityState.NotNull;
        }
    }

    public bool CanRead => this.field != null || property!.CanRead;

    public object? Get(object target) => this.field != null ? field.GetValue(target) : property!.GetValue(target);

    public void Set(object target, object? value)
    {
        if (field != null)
            field.SetValue(target, value);
        else
            property!.SetValue(target, value);
    }

    private static bool IsReferenceType(Type type) =>
        type == typeof(ViewObject) || type.IsSubclassOf(typeof(Component)) || type == typeof(Component) || (type.IsInterface && !type.IsGenericType);

    private Type? FindRecordType()
    {
        var type = ItemType ?? Type;
        return type.IsClass && !IsReference && type != typeof(string) && type.GetConstructor(Type.EmptyTypes) != null ? type : null;
    }
}
