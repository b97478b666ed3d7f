namespace LocalServer.Deeds;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player, <see cref="Done"/> done) hear these deeds. It runs inside the
/// action that tells of them, after they have been counted.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HearsAttribute(params Deed[] deeds) : Attribute
{
    public IReadOnlyList<Deed> Deeds { get; } = deeds;
}
