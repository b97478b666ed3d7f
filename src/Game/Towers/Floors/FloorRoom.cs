namespace Game.Towers.Floors;

/// <summary>
/// The room around a floor's cells: the back wall with its torches, the side walls, the edge at which the tower is cut open, and the rug in its
/// middle.
/// </summary>
public sealed class FloorRoom : Component
{
    /// <summary>How far the walls rise above the cells, and how thick they are.</summary>
    public const float Height = 140, Thickness = 24, Edge = 36;

    /// <summary>How far the rug's picture reaches beyond its cells.</summary>
    private const float Fringe = 21, Hem = 8;

    public Sprite back = null!;
    public Sprite left = null!;
    public Sprite right = null!;
    public Sprite front = null!;

    /// <summary>The tower's wall below this floor.</summary>
    public Sprite below = null!;

    public Sprite rug = null!;

    /// <summary>What the left wall throws on the floor. All light comes from that side.</summary>
    public Sprite shade = null!;

    public void Surround(int floor, int columns, int rows)
    {
        float width = columns * BossTowerMapConfig.width, depth = rows * BossTowerMapConfig.height;
        Put(back, width / 2, Height, width, back.Data?.ShapeHeight ?? Height);
        Put(left, -Thickness / 2, Height, Thickness, Height + depth);
        Put(right, width + Thickness / 2, Height, Thickness, Height + depth);
        Put(front, width / 2, -depth, width + 2 * Thickness, Edge);
        Put(below, width / 2, 1 - depth - Edge, width + 2 * Thickness, below.Data?.ShapeHeight ?? Height);
        Put(shade, shade.LocalScale.X / 2, 0, shade.LocalScale.X, depth);

        // It leaves two columns free on each side, and a row above and below.
        rug.SpriteName = "board_rug_" + Utils.IntToString(floor);
        Put(rug, width / 2, Hem - BossTowerMapConfig.height, width - 4 * BossTowerMapConfig.width + 2 * Fringe,
            depth - 2 * BossTowerMapConfig.height + 2 * Hem);

        // Nearer to the viewer than all that stands on the floor.
        foreach (var wall in (ReadOnlySpan<Sprite>)[left, right, front, below])
            wall.LocalPosition = wall.LocalPosition with { Z = -2 - rows };
    }

    private static void Put(Sprite wall, float middle, float top, float width, float height)
    {
        wall.LocalPosition = new Vector3(middle, top - height / 2, wall.LocalPosition.Z);
        wall.LocalScale = new Vector3(width, height, 1);
    }
}
