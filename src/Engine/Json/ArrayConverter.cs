using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

internal sealed class ArrayConverter<T>(NullabilityInfo? declaredEntry) : Converter<T?[]>
{
    private readonly ListConverter<T> list = new(declaredEntry);

    protected override bool TryReadValue(ref Utf8JsonReader reader, out T?[]? value)
    {
        bool fits = list.TryRead(ref reader, out var read);
        value = read?.ToArray();
        return fits;
    }
}
