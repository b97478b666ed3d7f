using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A piece of a tower's wall with an arch in it, that stands on a board: closed by a door, or with stairs that lead up into the light.
/// </summary>
internal sealed class DoorwayPainter(bool hasStairs) : Painter
{
    // Of a picture 116 x 128.
    private const float Width = 116, Height = 128, Middle = 58, Foot = 120, Top = 22, Half = 27, Spring = 72;

    private static readonly SKColor Fire = SKColor.Parse("FFC061");

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        var stone = TowerRoom.Walls(canvas, new SKSize(Width, Height), subject);
        var scene = stone.Scene;
        var wall = new SKRect(5, 3, Width - 5, Foot - 4);
        scene.Paint(SKRect.Create(Width, Height), () =>
        {
            using (var ink = Brush.Solid(scene.InkColour))
                canvas.DrawRect(SKRect.Inflate(wall, 2, 2), ink);
            TowerRoom.DrawWall(stone, wall, wall.Bottom - Top);
            DrawFrame(stone);
            using var opening = Arch(Half);
            canvas.Save();
            canvas.ClipPath(opening, antialias: true);
            if (hasStairs)
                DrawStairs(stone);
            else
                DrawDoor(scene);
            canvas.Restore();
            using (var line = Brush.Solid(scene.InkColour).Line(2))
                canvas.DrawPath(opening, line);
            DrawStep(stone, hasStairs ? 40 : 34, Foot - 6, 8);
        });
    }

    /// <summary>A ring of wedges around the arch, on two posts.</summary>
    private static void DrawFrame(Masonry stone)
    {
        const int Wedges = 9;
        const float Outer = Half + 10;
        var scene = stone.Scene;
        scene.Ink(Arch(Outer), stone.Joint);
        for (int i = 0; i < Wedges; i++)
        {
            float from = MathF.PI * (i + 0.06f) / Wedges, to = MathF.PI * (i + 0.94f) / Wedges;
            Fill(0.62f + 0.28f * MathF.Sin(from) * (i % 2 == 0 ? 1 : 0.6f), On(from, Half), On(from, Outer), On(to, Outer), On(to, Half));
        }

        for (float top = Spring + 1; top < Foot - 6; top += 15)
        {
            float bottom = MathF.Min(top + 13.5f, Foot - 5);
            Fill(0.64f, new(Middle - Outer, top), new(Middle - Half, top), new(Middle - Half, bottom), new(Middle - Outer, bottom));
            Fill(0.50f, new(Middle + Half, top), new(Middle + Outer, top), new(Middle + Outer, bottom), new(Middle + Half, bottom));
        }

        void Fill(float light, params SKPoint[] corners)
        {
            using var shape = Polygon.Of(corners);
            using var face = Brush.Solid(stone.In(light));
            scene.Canvas.DrawPath(shape, face);
        }
    }

    private static void DrawDoor(Scene scene)
    {
        const int Planks = 5;
        const float Plank = 2 * Half / Planks;
        var (canvas, wood, iron) = (scene.Canvas, Tone.Find("wood")!, Tone.Find("steel")!);
        for (int i = 0; i < Planks; i++)
        {
            float left = Middle - Half + i * Plank;
            using var plank = Brush.Linear(
                new(left, 0), new(left + Plank, 0), wood.Light.Mix(Fire, 0.16f), wood.Base.Mix(wood.Light, 0.2f * (i % 2)), wood.Dark);
            canvas.DrawRect(left, 0, Plank, Foot, plank);
            using var gap = Brush.Solid(wood.Edge).Line(1.6f);
            canvas.DrawLine(left, 0, left, Foot, gap);
        }

        foreach (float y in (ReadOnlySpan<float>)[Spring - 6, Foot - 24])
        {
            using (var ink = Brush.Solid(scene.InkColour))
                canvas.DrawRect(Middle - Half, y - 1.5f, 2 * Half, 10, ink);
            using (var band = Brush.Down(y, y + 7, iron.Base, iron.Dark))
                canvas.DrawRect(Middle - Half, y, 2 * Half, 7, band);
            using var nail = Brush.Solid(iron.Light);
            for (int i = 0; i < Planks; i++)
                canvas.DrawCircle(Middle - Half + (i + 0.5f) * Plank, y + 3, 1.4f, nail);
        }

        using (var shade = Brush.Down(Spring - Half, Spring + 8, scene.InkColour.Fade(0.75f), scene.InkColour.Fade(0)))
            canvas.DrawRect(0, 0, Width, Spring + 8, shade);
        foreach (var (colour, thick) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, 5), (Tone.Find("gold")!.Base, 2.4f)])
        {
            using var ring = Brush.Solid(colour).Line(thick);
            canvas.DrawCircle(Middle + Half * 0.55f, Spring + 15, 4.5f, ring);
        }
    }

    /// <summary>Each step is narrower than the one before it, and nearer to the light above.</summary>
    private static void DrawStairs(Masonry stone)
    {
        const int Steps = 6;
        var (canvas, scene) = (stone.Scene.Canvas, stone.Scene);
        using (var light = Brush.Down(Spring - Half, Foot, Fire.Mix(SKColors.White, 0.55f), Fire, Fire.Mix(scene.Mood.Near, 0.75f), scene.InkColour))
            canvas.DrawRect(0, 0, Width, Foot, light);
        float top = Foot - 6;
        for (int i = 0; i < Steps; i++)
        {
            float share = i / (float)Steps, half = Half * (1.02f - 0.42f * share), riser = 6.4f - 2.4f * share, tread = 4.4f - 1.6f * share;
            var warm = Fire.Mix(SKColors.White, 0.3f * share);
            using (var ink = Brush.Solid(scene.InkColour))
                canvas.DrawRect(Middle - half - 1, top - riser - tread - 1, 2 * half + 2, riser + tread + 1, ink);
            using (var front = Brush.Solid(stone.Shade.Mix(warm, 0.10f + 0.30f * share)))
                canvas.DrawRect(Middle - half, top - riser, 2 * half, riser, front);
            using (var flat = Brush.Solid(stone.Lit.Mix(warm, 0.35f + 0.5f * share)))
                canvas.DrawRect(Middle - half, top - riser - tread, 2 * half, tread, flat);
            top -= riser + tread;
        }
    }

    private static void DrawStep(Masonry stone, float half, float top, float tall)
    {
        var step = new SKRect(Middle - half, top, Middle + half, top + tall);
        stone.Scene.Ink(Polygon.Of(step), stone.Shade);
        using var flat = Brush.Solid(stone.Lit);
        stone.Scene.Canvas.DrawRect(step.Left, step.Top, step.Width, tall * 0.55f, flat);
    }

    private static SKPoint On(float angle, float radius) => new(Middle - radius * MathF.Cos(angle), Spring - radius * MathF.Sin(angle));

    private static SKPath Arch(float half) =>
        Polygon.Of([new(Middle - half, Foot - 5), .. Enumerable.Range(0, 17).Select(i => On(MathF.PI * i / 16, half)), new(Middle + half, Foot - 5)]);
}
