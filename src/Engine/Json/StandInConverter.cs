using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads a collection asked for by its interface.</summary>
internal sealed class StandInConverter<T, TStandIn>(NullabilityInfo? declared) : Converter<T>
    where TStandIn : class, T
{
    private readonly Converter<TStandIn> actual = Converters.For<TStandIn>(declared);

    protected override bool TryReadValue(ref Utf8JsonReader reader, out T? value)
    {
        bool fits = actual.TryRead(ref reader, out var read);
        value = read;
        return fits;
    }
}
