using System.Collections.Concurrent;
using System.Reflection;
using System.Text.Json;

namespace Engine.Json;

/// <summary>The members of a record type that JSON knows, in declared order, those of its base first.</summary>
internal sealed class RecordPlan
{
    private const int LongestName = 128;

    private static readonly ConcurrentDictionary<Type, RecordPlan> Known = new();

    private readonly Dictionary<string, RecordMember>.AlternateLookup<ReadOnlySpan<char>> byName;

    private RecordPlan(Type type)
    {
        var members = new Dictionary<string, RecordMember>();
        Collect(type, members);
        Members = [.. members.Values];
        for (int i = 0; i < Members.Length; i++)
            Members[i].Index = i;
        byName = members.GetAlternateLookup<ReadOnlySpan<char>>();
    }

    public RecordMember[] Members { get; }

    public static RecordPlan Of(Type type) => Known.GetOrAdd(type, static type => new RecordPlan(type));

    /// <summary>
    /// The member named at the reader's place, or null. Names mostly come in the order of the record, so the one after
    /// the last found is tried first.
    /// </summary>
    public RecordMember? Find(ref Utf8JsonReader reader, ref int next)
    {
        if (next >= Members.Length || !reader.ValueTextEquals(Members[next].Utf8Name))
        {
            if (reader.ValueSpan.Length > LongestName)
                return null;

            Span<char> name = stackalloc char[LongestName];
            if (!byName.TryGetValue(name[..reader.CopyString(name)], out var member))
                return null;
            next = member.Index;
        }

        return Members[next++];
    }

    private static void Collect(Type type, Dictionary<string, RecordMember> members)
    {
        if (type.BaseType is { } parent && parent != typeof(object))
            Collect(parent, members);

        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;
        IEnumerable<MemberInfo> fields = type.GetFields(own)
            .Where(field => !field.IsInitOnly && !field.FieldType.IsAssignableTo(typeof(Delegate)));
        IEnumerable<MemberInfo> properties = type.GetProperties(own)
            .Where(property => property.SetMethod?.IsPublic == true && property.GetMethod?.IsPublic == true
                && property.GetIndexParameters().Length == 0);
        foreach (var member in fields.Concat(properties).OrderBy(DeclaredPlace))
        {
            if (member.IsDefined(typeof(NotOnWireAttribute)))
                members.Remove(member.Name);
            else
                members[member.Name] = RecordMember.Of(member);
        }
    }

    /// <summary>A property stands where its hidden field does; one without comes last.</summary>
    private static int DeclaredPlace(MemberInfo member)
    {
        if (member is FieldInfo)
            return member.MetadataToken;

        var store = member.DeclaringType!.GetField($"<{member.Name}>k__BackingField", BindingFlags.Instance | BindingFlags.NonPublic);
        return store?.MetadataToken ?? int.MaxValue;
    }
}
