using System.Reflection;
using Lua;

namespace Game.Assets.Scripts;

/// <summary>A thing of the game in the hands of a script, which can read and set its public fields and properties.</summary>
internal sealed class ScriptObject(object target, int id, LuaTable metatable) : ILuaUserData
{
    public int Id => id;

    /// <summary>None once the thing is gone.</summary>
    public object? Target { get; set; } = target;

    public LuaTable? Metatable { get; set; } = metatable;

    public Span<LuaValue> UserValues => [];

    /// <summary>A member's value; none where there is no such member.</summary>
    public object? Read(string name) => Find(name) switch
    {
        FieldInfo field => field.GetValue(Target),
        PropertyInfo { CanRead: true } property => property.GetValue(Target),
        _ => null,
    };

    /// <param name="name">A member that isn't there is a mistake.</param>
    /// <param name="valueOf">Gives the value as the member's type.</param>
    public void Write(string name, Func<Type, object?> valueOf)
    {
        switch (Find(name))
        {
            case FieldInfo { IsInitOnly: false } field:
                field.SetValue(Target, valueOf(field.FieldType));
                break;
            case PropertyInfo { SetMethod.IsPublic: true } property:
                property.SetValue(Target, valueOf(property.PropertyType));
                break;
            default:
                throw new MissingMemberException($"{this} has no {name} to set");
        }
    }

    public override string ToString() => Target?.ToString() ?? "nothing";

    private MemberInfo? Find(string name)
    {
        // A class may hide a member of its base, so they are searched one by one.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        MemberInfo? found = null;
        for (var type = Target?.GetType(); type != null && found == null; type = type.BaseType)
            found = type.GetField(name, own) ?? (MemberInfo?)type.GetProperties(own).FirstOrDefault(
                property => property.Name == name && property.GetIndexParameters().Length == 0);
        return found;
    }
}
