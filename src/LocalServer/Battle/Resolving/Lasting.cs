namespace LocalServer.Battle.Resolving;

/// <summary>An effect that stays on a squad for some of its turns.</summary>
/// <param name="kind">The client's name for it, or the id of the skill for a change of attack that lasts one turn.</param>
internal sealed class Lasting(string kind, int rounds)
{
    public const string Rejuvenation = "Rejuvenation";
    public const string Bleeding = "Bleeding";
    public const string Poison = "Poison";
    public const string Enrage = "Enrage";
    public const string Curse = "Curse";
    public const string Aegis = "AvoidSkillHurt";
    public const string Judgement = "Divine";

    public string Kind => kind;

    public int Rounds { get; set; } = rounds;

    /// <summary>The change of health at the start of each turn.</summary>
    public int Health { get; init; }

    /// <summary>The change of attack while it lasts. Such effects are counted after the blow, all others before the turn.</summary>
    public int Attack { get; init; }

    /// <summary>Per cent more damage that the squad takes.</summary>
    public int Weakness { get; init; }

    /// <summary>How many stuns, freezes and silences it still turns away.</summary>
    public int Chances { get; set; }

    public JsonObject ToJson() => new()
    {
        ["lastRound"] = Rounds, ["lastChance"] = Chances, ["RoundHP"] = Health, ["RoundATK"] = Attack, ["replaceRule"] = 0,
    };
}
