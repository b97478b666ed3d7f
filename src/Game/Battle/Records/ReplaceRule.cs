namespace Game.Battle.Records;

/// <summary>When a lasting effect takes the place of an older one of its kind.</summary>
public enum ReplaceRule
{
    /// <summary>Its priority is at least as high.</summary>
    Priority = 0,

    /// <summary>It has fewer rounds left.</summary>
    LessRound = 1,
}
