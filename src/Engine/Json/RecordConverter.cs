using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Engine.Json;

/// <summary>Reads records: each begins as its constructor leaves it, then takes the members that the text holds.</summary>
internal sealed class RecordConverter<T> : Converter<T>
{
    private readonly RecordPlan plan = RecordPlan.Of(typeof(T));
    private readonly ConstructorInfo? constructor =
        typeof(T).GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []);

    protected override bool TryReadValue(ref Utf8JsonReader reader, out T? value)
    {
        if (reader.TokenType == JsonTokenType.StartArray)
            return TryReadEmpty(ref reader, out value);
        if (reader.TokenType != JsonTokenType.StartObject)
            return Refuse(ref reader, out value);

        object record = Create();
        int next = 0;
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var member = plan.Find(ref reader, ref next);
            if (member == null)
                Json.Skipping(typeof(T), ref reader);
            reader.Read();
            if (member == null)
                reader.Skip();
            else
                member.Read(ref reader, record);
        }

        value = (T)record;
        return true;
    }

    /// <summary>A record without members reaches us as an empty list.</summary>
    private bool TryReadEmpty(ref Utf8JsonReader reader, out T? value)
    {
        int depth = reader.CurrentDepth;
        reader.Read();
        if (reader.TokenType == JsonTokenType.EndArray)
        {
            value = (T)Create();
            return true;
        }

        while (reader.CurrentDepth > depth)
            reader.Read();
        value = default;
        return false;
    }

    private object Create()
    {
        if (constructor?.IsPublic == true || typeof(T).IsValueType)
            return Activator.CreateInstance<T>()!;
        if (typeof(T).IsAbstract)
            throw new NotSupportedException($"JSON can't be read into {typeof(T)}, which is abstract.");

        // Records with their members in the header have no constructor without arguments.
        return constructor?.Invoke(null) ?? RuntimeHelpers.GetUninitializedObject(typeof(T));
    }
}
