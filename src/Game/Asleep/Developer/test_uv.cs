namespace Game.Asleep.Developer;

/// <summary>Lets the texture of the object's picture run through it.</summary>
public sealed class test_uv : Component
{
    /// <summary>Whole textures a second.</summary>
    public float x1speed;
    public float y1speed;

    private Vector2 v1;

    protected override void Frame()
    {
        var step = new Vector2(x1speed, y1speed) * Clock.FixedStep;
        v1 += step;
        // After a whole texture it looks the same.
        v1 -= new Vector2(MathF.Floor(v1.X), MathF.Floor(v1.Y));
        if (Get<Picture>() is { } picture)
            picture.UvRect = new Box2(v1.X, v1.Y, v1.X + 1, v1.Y + 1);
    }
}
