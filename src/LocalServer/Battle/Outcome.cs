namespace LocalServer.Battle;

/// <summary>How a battle went, for the side that attacked.</summary>
/// <param name="Record">What the client plays. It gets into a reply by <see cref="LastBattle"/>.</param>
/// <param name="Damage">The health that the other side has less than before.</param>
/// <param name="CardSkills">Card skills that the attacker cast.</param>
/// <param name="States">Both sides before the first round and after each.</param>
public sealed record Outcome(Side Self, JsonObject Record, bool Won, int Damage, int CardSkills, IReadOnlyList<Outcome.State> States)
{
    public int Rounds => States.Count - 1;

    /// <summary>The health that each of the attacker's squads has left, as <see cref="Side.HealthLeft"/> takes it.</summary>
    public IReadOnlyList<int> SelfHealth => [.. States[^1].Self.Select(squad => squad.Health)];

    /// <summary>The same for the other side; a boss has one entry.</summary>
    public IReadOnlyList<int> OtherHealth => [.. States[^1].Other.Select(squad => squad.Health)];

    public readonly record struct Numbers(int Health, int Attack);

    /// <summary>The numbers of each squad; 0 for one without cards.</summary>
    public sealed record State(IReadOnlyList<Numbers> Self, IReadOnlyList<Numbers> Other);
}
