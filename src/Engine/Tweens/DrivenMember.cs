using System.Numerics;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine.Tweens;

/// <summary>Sets a member of a thing, or those parts of it that are named, to a curve's value at a time.</summary>
internal delegate void Drive(object thing, string parts, Curve curve, float time);

/// <summary>Public fields and properties that curves can drive, without boxing a value each frame.</summary>
internal static class DrivenMember
{
    private static readonly Dictionary<(Type, string), Drive?> Known = [];

    /// <summary>None when there is no such member that can be read and written, or when it is no number.</summary>
    public static Drive? Find(Type type, string name)
    {
        if (!Known.TryGetValue((type, name), out var drive))
            Known.Add((type, name), drive = Make(type, name));
        return drive;
    }

    private static Drive? Make(Type type, string name)
    {
        const BindingFlags open = BindingFlags.Instance | BindingFlags.Public;
        var field = type.GetField(name, open);
        var property = field == null ? type.GetProperty(name, open) : null;
        if (field is { IsInitOnly: true } || property is { CanRead: false } or { SetMethod: not { IsPublic: true } })
            return null;
        var member = (MemberInfo?)field ?? property;
        var value = field?.FieldType ?? property?.PropertyType;
        if (value == typeof(float))
            return Bind<float>(member!, static (_, _, curve, time) => curve.At(time));
        if (value == typeof(int))
            return Bind<int>(member!, static (_, _, curve, time) => (int)MathF.Round(curve.At(time)));
        if (value == typeof(bool))
            return Bind<bool>(member!, static (_, _, curve, time) => curve.HeldAt(time) != 0);
        if (value == typeof(Vector2))
            return Bind<Vector2>(member!, static (old, parts, curve, time) => Mix(new Vector4(old, 0, 0), parts, "XY", curve.At(time)).AsVector2());
        if (value == typeof(Vector3))
            return Bind<Vector3>(member!, static (old, parts, curve, time) => Mix(new Vector4(old, 0), parts, "XYZ", curve.At(time)).AsVector3());
        if (value != typeof(Color))
            return null;
        return Bind<Color>(member!, static (old, parts, curve, time) =>
        {
            var mixed = Mix(new Vector4(old.R, old.G, old.B, old.A), parts, "RGBA", curve.At(time));
            return new Color(mixed.X, mixed.Y, mixed.Z, mixed.W);
        });
    }

    private static Vector4 Mix(Vector4 old, string parts, string names, float value)
    {
        for (int i = 0; i < names.Length; i++)
        {
            if (parts.Length == 0 || parts.Contains(names[i]))
                old[i] = value;
        }

        return old;
    }

    private static Drive Bind<T>(MemberInfo member, Func<T, string, Curve, float, T> next)
    {
        var get = MakeGetter<T>(member);
        var set = MakeSetter<T>(member);
        return (thing, parts, curve, time) => set(thing, next(get(thing), parts, curve, time));
    }

    private static Func<object, T> MakeGetter<T>(MemberInfo member)
    {
        var method = new DynamicMethod(member.Name, typeof(T), [typeof(object)], typeof(DrivenMember).Module, true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Ldfld, field);
        else
            code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).GetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object, T>>();
    }

    private static Action<object, T> MakeSetter<T>(MemberInfo member)
    {
        var method = new DynamicMethod(member.Name, null, [typeof(object), typeof(T)], typeof(DrivenMember).Module, true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldarg_1);
        if (member is FieldInfo field)
            code.Emit(OpCodes.Stfld, field);
        else
            code.Emit(OpCodes.Callvirt, ((PropertyInfo)member).SetMethod!);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, T>>();
    }
}
