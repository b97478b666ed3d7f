namespace Game.Asleep.Helpers;

/// <summary>A rectangle in whole pixels.</summary>
public sealed class ZRect
{
    public int x;
    public int y;
    public int width;
    public int height;

    /// <summary>Fractions are cut off.</summary>
    public void setRect(Box2 rect) => setRect((int)rect.Left, (int)rect.Bottom, (int)rect.Width, (int)rect.Height);

    public void setRect(int x, int y, int width, int height)
    {
        this.x = x;
        this.y = y;
        this.width = width;
        this.height = height;
    }
}
