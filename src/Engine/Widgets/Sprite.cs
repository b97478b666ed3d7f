namespace Engine.Widgets;

public enum SpriteKind
{
    /// <summary>Stretched as a whole.</summary>
    Simple,

    /// <summary>Corners keep their size, edges and centre are stretched.</summary>
    Sliced,

    /// <summary>Corners keep their size, edges and centre are repeated; without a border the whole sprite is.</summary>
    Tiled,

    /// <summary>Only a part is shown, as large as the fill amount says.</summary>
    Filled,
}

public enum FillDirection { LeftToRight, RightToLeft, BottomToTop, TopToBottom, Clockwise, CounterClockwise }

/// <summary>A picture of an atlas.</summary>
public class Sprite : Widget
{
    public string SpriteName { get; set; } = "";

    /// <summary>Where the sprite is looked up; without one among all built-in pictures.</summary>
    public Atlas? Atlas { get; set; }

    public new SpriteKind Kind { get; set; }

    public float FillAmount { get; set; } = 1f;

    public FillDirection Direction { get; set; }

    /// <summary>Off leaves the middle of a sliced or tiled sprite open.</summary>
    public bool FillCenter { get; set; } = true;

    public bool IsMirrored { get; set; }

    public bool IsGray { get; set; }

    /// <summary>Whether the atlas has the sprite.</summary>
    public bool IsValid => false;

    /// <summary>Measures of the sprite, also of one that nobody made but that is shown all the same.</summary>
    public SpriteData? Data => null;

    protected internal override void Draw(Painter painter) { }
}
