namespace Game.Battle.Squads;

/// <summary>How a squad stands on the field.</summary>
public enum Stance
{
    InLine,

    /// <summary>Makes room for a squad of its side that is <see cref="Facing"/> the enemy.</summary>
    Aside,

    /// <summary>Ahead of its line, opposite the squad that will strike it.</summary>
    Facing,

    /// <summary>In full view, with whole cards.</summary>
    Acting,
}
