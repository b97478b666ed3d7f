using System.Collections.Concurrent;
using System.Globalization;

namespace Engine.Json;

/// <summary>Finds the converter of a type and keeps it.</summary>
internal static class Converters
{
    private static readonly ConcurrentDictionary<Type, Converter> known = new()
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

    public static Converter<T> For<T>() => (Converter<T>)For(typeof(T));

    public static Converter For(Type type) => known.TryGetValue(type, out Converter? converter)
        ? converter
        : known.GetOrAdd(type, Make);

    private static Converter Make(Type type)
    {
        if (type.IsEnum)
            return Make(typeof(EnumConverter<>), type);
        if (type.IsSZArray)
            return Make(typeof(ArrayConverter<>), type.GetElementType()!);
        if (!type.IsGenericType)
            return Make(typeof(RecordConverter<>), type);

        Type[] arguments = type.GetGenericArguments();
        Type definition = type.GetGenericTypeDefinition();
        if (definition == typeof(Nullable<>))
            return Make(typeof(NullableConverter<>), arguments);
        if (definition == typeof(List<>))
            return Make(typeof(ListConverter<>), arguments);
        if (definition == typeof(HashSet<>))
            return Make(typeof(SetConverter<>), arguments);
        if (definition == typeof(Dictionary<,>))
            return Make(typeof(MapConverter<,>), arguments);
        if (!type.IsInterface)
            return Make(typeof(RecordConverter<>), type);

        Type[] collections = arguments.Length == 2 ? [typeof(Dictionary<,>)] : [typeof(List<>), typeof(HashSet<>)];
        Type? stand = collections.Select(collection => collection.MakeGenericType(arguments)).FirstOrDefault(type.IsAssignableFrom);
        return stand == null
            ? throw new NotSupportedException($"JSON can't be read into {type}.")
            : Make(typeof(StandInConverter<,>), type, stand);
    }

    private static Converter Make(Type definition, params Type[] arguments) =>
        (Converter)Activator.CreateInstance(definition.MakeGenericType(arguments))!;
}
