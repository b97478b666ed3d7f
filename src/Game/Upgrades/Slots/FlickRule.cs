namespace Game.Upgrades.Slots;

/// <summary>What a <see cref="DropArea"/> makes of a card that is let go at speed.</summary>
public enum FlickRule
{
    /// <summary>A flick to the left drops it in, wherever it ends.</summary>
    Anywhere,

    /// <summary>It has to fly to the left and end over the area.</summary>
    OverArea,

    /// <summary>Only where it ends counts.</summary>
    Ignored,
}
