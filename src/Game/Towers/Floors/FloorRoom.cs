namespace Game.Towers.Floors;

/// <summary>The room around a floor's cells: the back wall with its torches, the side walls, and the edge at which the tower is cut open.</summary>
public class FloorRoom : Component
{
    /// <summary>How far the walls rise above the cells, and how thick they are.</summary>
    public const float Height = 140, Thickness = 24, Edge = 36;

    public Sprite back = null!;
    public Sprite left = null!;
    public Sprite right = null!;
    public Sprite front = null!;

    public void Surround(int columns, int rows)
    {
        float width = columns * BossTowerMapConfig.width, depth = rows * BossTowerMapConfig.height;

        // A pixel less than the whole piece, or a scaled board shows a line of the next one.
        Put(back, width / 2, Height, width, back.Data?.ShapeHeight - 1 ?? Height);
        Put(left, -Thickness / 2, Height, Thickness, Height + depth);
        Put(right, width + Thickness / 2, Height, Thickness, Height + depth);
        Put(front, width / 2, -depth, width + 2 * Thickness, Edge);

        // Nearer to the viewer than all that stands on the floor.
        foreach (Sprite wall in (ReadOnlySpan<Sprite>)[left, right, front])
            wall.LocalPosition = wall.LocalPosition with { Z = -2 - rows };
    }

    private static void Put(Sprite wall, float middle, float top, float width, float height)
    {
        wall.LocalPosition = new Vector3(middle, top - height / 2, wall.LocalPosition.Z);
        wall.LocalScale = new Vector3(width, height, 1);
    }
}
