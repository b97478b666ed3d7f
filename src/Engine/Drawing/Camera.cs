using System.Numerics;

namespace Engine.Drawing;

public enum ClearKind { Nothing, Color }

/// <summary>
/// Draws some layers of the world. Cameras with higher depth draw later; an orthographic size of 1 shows the whole
/// screen, which is 2 world units high.
/// </summary>
public sealed class Camera : Component
{
    [Copied] private int layerMask = -1;
    [Copied] private int depth;
    [Copied] private float size = 1f;
    [Copied] private ClearKind clear;
    [Copied] private Color background = Color.Black;

    /// <summary>Whether touches go to what this camera draws. The root camera's flag is the game's touch lock.</summary>
    public bool TakesTouches = true;

    public int LayerMask
    {
        get => layerMask;
        set => Display.Change(ref layerMask, value);
    }

    public int Depth
    {
        get => depth;
        set => Display.ChangeOrder(ref depth, value);
    }

    public float Size
    {
        get => size;
        set => Display.Change(ref size, value);
    }

    public ClearKind Clear
    {
        get => clear;
        set => Display.Change(ref clear, value);
    }

    public Color Background
    {
        get => background;
        set => Display.Change(ref background, value);
    }

    /// <summary>A point of the world in virtual pixels, origin at the bottom left.</summary>
    public Vector2 ToScreen(Vector3 world)
    {
        var eye = Position;
        return new Vector2(
            Screen.Width / 2f + (world.X - eye.X) * Screen.Height / 2f / Size,
            Screen.Height / 2f + (world.Y - eye.Y) * Screen.Height / 2f / Size);
    }

    /// <summary>A point of the screen in the world, at the depth 0.</summary>
    public Vector3 ToWorld(Vector2 screen)
    {
        var eye = Position;
        return new Vector3(
            eye.X + (screen.X - Screen.Width / 2f) * 2f * Size / Screen.Height,
            eye.Y + (screen.Y - Screen.Height / 2f) * 2f * Size / Screen.Height,
            0);
    }

    internal override void Entering() => Display.Add(this);

    internal override void Leaving() => Display.Remove(this);
}
