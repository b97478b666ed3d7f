namespace LocalServer.People;

/// <summary>
/// Makes a public static method (<see cref="Player"/> player, <see cref="Inhabitant"/> inhabitant) give every inhabitant what
/// its subsystem has for somebody of their level. Profile, level and party are there before. It may change the player's own
/// sections only, and its luck must come from <see cref="GameServer.Luck"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddsToInhabitantAttribute : Attribute
{
    /// <summary>It runs again whenever the inhabitant has grown, and puts the new in the place of the old.</summary>
    public bool Grows { get; init; }
}
