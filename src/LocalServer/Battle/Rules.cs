namespace LocalServer.Battle;

/// <summary>What a mode may change about a battle. "Self" is the attacker, whose player watches.</summary>
public sealed record Rules
{
    public static Rules Usual { get; } = new();

    /// <summary>When this many rounds decide nothing, the attacker has lost.</summary>
    public int Rounds { get; init; } = 40;

    /// <summary>Multiplies the attacker's health.</summary>
    public double SelfHealth { get; init; } = 1;

    public double SelfAttack { get; init; } = 1;

    /// <summary>Multiplies the health of a defending party. A boss has the health that its record says.</summary>
    public double OtherHealth { get; init; } = 1;

    public double OtherAttack { get; init; } = 1;
}
