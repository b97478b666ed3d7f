using System.Text.Json;

namespace Engine.Json;

internal sealed class ArrayConverter<T> : Converter<T?[]>
{
    private readonly Converter<List<T?>> list = Converters.For<List<T?>>();

    protected override bool TryReadValue(ref Utf8JsonReader reader, out T?[]? value)
    {
        bool fits = list.TryRead(ref reader, out List<T?>? read);
        value = read?.ToArray();
        return fits;
    }
}
