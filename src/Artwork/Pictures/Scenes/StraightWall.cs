using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A straight wall near the viewer: courses of stones below a ledge on which its merlons stand.</summary>
/// <param name="area">From the ledge down to the foot.</param>
internal sealed class StraightWall(Masonry stone, SKRect area)
{
    private const float Ledge = 8, Overhang = 4;

    private readonly Scene scene = stone.Scene;

    /// <param name="light">From 0 to 1 for a place of the wall, by the way along it and down.</param>
    public void Draw(float course, Func<float, float, float> light)
    {
        scene.Ink(Polygon.Of(area), stone.Joint);
        stone.Lay((along, down) => new(area.Left + along, area.Top + down), area.Width, area.Height, course, light);
        using (var shade = Brush.Down(area.Top + Ledge, area.Top + Ledge * 3, scene.InkColour.Fade(0.6f), scene.InkColour.Fade(0)))
            scene.Canvas.DrawRect(area.Left, area.Top + Ledge, area.Width, Ledge * 2, shade);
        scene.Ink(Polygon.Of(SKRect.Create(area.Left - Overhang, area.Top, area.Width + Overhang * 2, Ledge)), stone.Body.Mix(stone.Lit, 0.5f));
    }

    /// <param name="step">From one merlon to the next; they are a little wider than the gaps.</param>
    public void DrawMerlons(float left, float step, int count, float tall, float light)
    {
        using var edge = Brush.Solid(stone.Lit.Mix(scene.Mood.Moon, 0.2f));
        for (int i = 0; i < count; i++)
        {
            var merlon = SKRect.Create(left + i * step, area.Top - tall, step * 0.6f, tall);
            scene.Ink(Polygon.Of(merlon), stone.Joint);
            stone.Lay((along, down) => new(merlon.Left + along, merlon.Top + down), merlon.Width, tall, tall / 2, (_, _) => light);
            scene.Canvas.DrawRect(merlon.Left - 1, merlon.Top - 1, merlon.Width + 2, tall * 0.1f, edge);
        }
    }
}
