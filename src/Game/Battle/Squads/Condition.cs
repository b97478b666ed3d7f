namespace Game.Battle.Squads;

/// <summary>What a squad's health has come to.</summary>
public enum Condition
{
    Well,

    /// <summary>One more blow may be the last.</summary>
    Doomed,
    Fallen,
}
