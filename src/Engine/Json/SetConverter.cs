using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

internal sealed class SetConverter<T>(NullabilityInfo? declaredEntry) : Converter<HashSet<T?>>
{
    private readonly ListConverter<T> list = new(declaredEntry);

    protected override bool TryReadValue(ref Utf8JsonReader reader, out HashSet<T?>? value)
    {
        bool fits = list.TryRead(ref reader, out var read);
        value = read == null ? null : [.. read];
        return fits;
    }
}
