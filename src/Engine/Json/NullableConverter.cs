using System.Text.Json;

namespace Engine.Json;

internal sealed class NullableConverter<T> : Converter<T?>
    where T : struct
{
    private readonly Converter<T> inner = Converters.For<T>();

    protected override bool TryReadValue(ref Utf8JsonReader reader, out T? value)
    {
        bool fits = inner.TryRead(ref reader, out var read);
        value = fits ? read : null;
        return fits;
    }
}
