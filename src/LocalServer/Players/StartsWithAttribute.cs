namespace LocalServer.Players;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player) give what its subsystem has for a player in this state. Every
/// player gets what is for <see cref="StartingState.New"/>; all other states build on <see cref="StartingState.Settled"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class StartsWithAttribute(StartingState state) : Attribute
{
    public StartingState State { get; } = state;

    /// <summary>Lower ones come first. Level, money, items and cards are there before 0.</summary>
    public int Order { get; init; }
}
