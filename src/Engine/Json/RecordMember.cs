using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Engine.Json;

/// <summary>A field or property of a record.</summary>
internal abstract class RecordMember(MemberInfo member, Type type)
{
    private Converter? converter;
    private bool? takesNull;

    public string Name { get; } = member.Name;

    public byte[] Utf8Name { get; } = Encoding.UTF8.GetBytes(member.Name);

    public int Index { get; set; }

    public static RecordMember Of(MemberInfo member) => member is FieldInfo field ? new FieldMember(field) : new PropertyMember((PropertyInfo)member);

    public abstract object? Get(object record);

    public void Read(ref Utf8JsonReader reader, object record)
    {
        if (reader.TokenType == JsonTokenType.Null && !(takesNull ??= TakesNull()))
            return;

        converter ??= Converters.For(type, type.IsArray || type.IsGenericType ? Nullability(new NullabilityInfoContext()) : null);
        if (converter.TryReadObject(ref reader, out object? value))
            Set(record, value);
    }

    protected abstract void Set(object record, object? value);

    protected abstract NullabilityInfo Nullability(NullabilityInfoContext context);

    /// <summary>A member that is declared never to be null keeps that promise, whatever a text says.</summary>
    private bool TakesNull() => Nullability(new NullabilityInfoContext()).WriteState != NullabilityState.NotNull;

    private sealed class FieldMember(FieldInfo field) : RecordMember(field, field.FieldType)
    {
        public override object? Get(object record) => field.GetValue(record);

        protected override void Set(object record, object? value) => field.SetValue(record, value);

        protected override NullabilityInfo Nullability(NullabilityInfoContext context) => context.Create(field);
    }

    private sealed class PropertyMember(PropertyInfo property) : RecordMember(property, property.PropertyType)
    {
        public override object? Get(object record) => property.GetValue(record);

        protected override void Set(object record, object? value) => property.SetValue(record, value);

        protected override NullabilityInfo Nullability(NullabilityInfoContext context) => context.Create(property);
    }
}
