using System.Collections.Concurrent;
using System.Globalization;
using System.Reflection;

namespace Engine.Json;

/// <summary>Finds the converter of a type and keeps it.</summary>
internal static class Converters
{
    private static readonly ConcurrentDictionary<Type, Converter> Known = new()
    {
        [typeof(object)] = new TreeConverter(),
        [typeof(string)] = new TextConverter(),
        [typeof(bool)] = new BoolConverter(),
        [typeof(int)] = new NumberConverter<int>(NumberStyles.Integer),
        [typeof(long)] = new NumberConverter<long>(NumberStyles.Integer),
        [typeof(short)] = new NumberConverter<short>(NumberStyles.Integer),
        [typeof(sbyte)] = new NumberConverter<sbyte>(NumberStyles.Integer),
        [typeof(byte)] = new NumberConverter<byte>(NumberStyles.Integer),
        [typeof(ushort)] = new NumberConverter<ushort>(NumberStyles.Integer),
        [typeof(uint)] = new NumberConverter<uint>(NumberStyles.Integer),
        [typeof(ulong)] = new NumberConverter<ulong>(NumberStyles.Integer),
        [typeof(float)] = new NumberConverter<float>(NumberStyles.Float),
        [typeof(double)] = new NumberConverter<double>(NumberStyles.Float),
        [typeof(decimal)] = new NumberConverter<decimal>(NumberStyles.Float),
    };

    public static Converter<T> For<T>(NullabilityInfo? declared = null) => (Converter<T>)For(typeof(T), declared);

    /// <param name="type">What to read.</param>
    /// <param name="declared">The type as a member declares it, which tells whether a collection's entries may be null.</param>
    public static Converter For(Type type, NullabilityInfo? declared = null)
    {
        if (EntryOf(declared) != null)
            return Make(type, declared);
        return Known.TryGetValue(type, out var converter) ? converter : Known.GetOrAdd(type, static type => Make(type, null));
    }

    private static NullabilityInfo? EntryOf(NullabilityInfo? declared) => declared?.ElementType ?? declared?.GenericTypeArguments.LastOrDefault();

    private static Converter Make(Type type, NullabilityInfo? declared)
    {
        var entry = EntryOf(declared);
        if (type.IsEnum)
            return Create(typeof(EnumConverter<>), [type], []);
        if (type.IsSZArray)
            return Create(typeof(ArrayConverter<>), [type.GetElementType()!], [entry]);
        if (!type.IsGenericType)
            return Create(typeof(RecordConverter<>), [type], []);

        var arguments = type.GetGenericArguments();
        var definition = type.GetGenericTypeDefinition();
        if (definition == typeof(Nullable<>))
            return Create(typeof(NullableConverter<>), arguments, []);
        if (definition == typeof(List<>))
            return Create(typeof(ListConverter<>), arguments, [entry]);
        if (definition == typeof(HashSet<>))
            return Create(typeof(SetConverter<>), arguments, [entry]);
        if (definition == typeof(Dictionary<,>))
            return Create(typeof(MapConverter<,>), arguments, [entry]);
        if (!type.IsInterface)
            return Create(typeof(RecordConverter<>), [type], []);

        Type[] collections = arguments.Length == 2 ? [typeof(Dictionary<,>)] : [typeof(List<>), typeof(HashSet<>)];
        var stand = collections.Select(collection => collection.MakeGenericType(arguments)).FirstOrDefault(type.IsAssignableFrom);
        return stand == null
            ? throw new NotSupportedException($"JSON can't be read into {type}.")
            : Create(typeof(StandInConverter<,>), [type, stand], [declared]);
    }

    private static Converter Create(Type definition, Type[] typeArguments, object?[] arguments) =>
        (Converter)Activator.CreateInstance(definition.MakeGenericType(typeArguments), arguments)!;
}
