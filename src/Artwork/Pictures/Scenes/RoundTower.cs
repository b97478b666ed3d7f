using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A round tower seen from the ground: its rings rise in the middle, the higher ones more.</summary>
internal sealed class RoundTower(Masonry stone, float x, float half, float foot, float course)
{
    private const float Overhang = 0.24f;

    private readonly Scene scene = stone.Scene;
    private readonly float moon = x < stone.Scene.Moon.X ? 0.95f : -0.95f;

    /// <param name="top">Where the wall ends below its battlements.</param>
    public void DrawWall(float top)
    {
        float tall = foot - top;
        scene.Ink(Band(top - half * 0.2f, foot, half, half * 1.05f), stone.Joint);
        stone.Lay((along, down) => At(along / half - MathF.PI / 2, top + down, half * (1 + 0.05f * down / tall)), MathF.PI * half, tall, course,
            (along, down) => Light(along / half - MathF.PI / 2) - 0.5f * (1 - Brushwork.Smooth(half * 0.4f, half * 0.9f, down)));
        float edge = x + MathF.Sign(moon) * half;
        using var rim = Brush.Down(top, foot, scene.Mood.Moon.Fade(0.7f), scene.Mood.Moon.Fade(0.1f)).Line(MathF.Max(1, scene.Height * 0.0018f));
        scene.Canvas.DrawLine(edge, top + half * 0.4f, edge + MathF.Sign(moon) * half * 0.05f, foot, rim);
    }

    /// <summary>The wider ring on top, on its brackets.</summary>
    /// <param name="tooth">How high its merlons are, as a share of half the tower's width.</param>
    public void DrawCrown(float top, bool hasMerlons, float tooth = 0.32f)
    {
        float wide = half * (1 + Overhang), upper = top - half * 0.34f, lower = top + half * 0.16f;
        const int Merlons = 6;
        for (int i = 0; hasMerlons && i < Merlons; i++)
        {
            float from = MathF.PI * ((i + 0.22f) / Merlons - 0.5f), to = MathF.PI * ((i + 0.78f) / Merlons - 0.5f), rise = half * tooth;
            var merlon = Polygon.Of([At(from, upper - rise, wide), At(to, upper - rise, wide), At(to, upper + 1, wide), At(from, upper + 1, wide)]);
            float light = Light((from + to) / 2);
            scene.Ink(merlon, stone.In(light));
            using var edge = Brush.Solid(stone.Lit.Fade(0.25f + 0.6f * MathF.Max(0, light))).Line(MathF.Max(1, half * 0.05f));
            scene.Canvas.DrawLine(At(from, upper - rise, wide), At(to, upper - rise, wide), edge);
            if (scene.IsSnowy)
                SnowParts.Cap(scene, stone.Chance, At(from, upper - rise, wide), At(to, upper - rise, wide), half * 0.12f);
        }

        for (int i = 0; i < 9; i++)
        {
            float from = MathF.PI * ((i + 0.2f) / 9 - 0.5f), to = MathF.PI * ((i + 0.7f) / 9 - 0.5f);
            scene.Ink(Polygon.Of(
            [
                At(from, lower - 1, wide * 0.97f), At(to, lower - 1, wide * 0.97f),
                At(to, lower + half * 0.2f, half * 1.02f), At(from, lower + half * 0.2f, half * 1.02f),
            ]),
                stone.In(Light((from + to) / 2) - 0.25f));
        }

        scene.Ink(Band(upper, lower, wide, wide), stone.Joint);
        stone.Lay((along, down) => At(along / wide - MathF.PI / 2, upper + down, wide),
            MathF.PI * wide, lower - upper, MathF.Max(course, half * 0.17f), (along, _) => Light(along / wide - MathF.PI / 2) + 0.08f);
        using var rim = Brush.Linear(
            new(x - wide, 0), new(x + wide, 0), stone.Lit.Fade(moon > 0 ? 0 : 0.9f),
            stone.Lit.Fade(0.35f), stone.Lit.Fade(moon > 0 ? 0.9f : 0)).Line(MathF.Max(1, half * 0.05f));
        using var line = Arc(upper, wide);
        scene.Canvas.DrawPath(line, rim);
    }

    /// <summary>A pointed roof of tiles that spreads at its eaves, with a pennant.</summary>
    public void DrawRoof(float eaves, float tall, SKColor tiles, SKColor cloth)
    {
        float wide = half * (1 + Overhang) * 1.16f;
        float Reach(float down) => wide * (down / tall) * (0.62f + 0.38f * down / tall);
        var top = new SKPoint(x, eaves - tall);
        CastleParts.Pennant(scene, top + new SKPoint(0, half * 0.1f), tall * 0.33f, cloth);

        List<SKPoint> outline = [top];
        for (int i = 1; i <= 8; i++)
            outline.Add(new(x + Reach(tall * i / 8), top.Y + tall * i / 8));
        outline.AddRange(Enumerable.Range(1, 7).Select(i => At(MathF.PI * (0.5f - i / 8f), eaves, wide)));
        for (int i = 8; i > 0; i--)
            outline.Add(new(x - Reach(tall * i / 8), top.Y + tall * i / 8));
        scene.Ink(Polygon.Of([.. outline]), stone.Joint);

        var roof = stone.Tiles(tiles);
        // Rows of tiles narrow towards the tip, so each is laid by itself.
        float row = course * 0.95f;
        for (float down = row; down < tall + 1; down += row)
        {
            // Snow covers the upper ones.
            if (scene.IsSnowy && down < tall * 0.45f)
                continue;
            float level = MathF.Min(down, tall);
            float reach = MathF.Max(half * 0.05f, Reach(level)), above = MathF.Max(half * 0.03f, Reach(level - row));
            roof.Lay((along, deep) => At(
                along / reach - MathF.PI / 2, top.Y + level - row + deep, above + (reach - above) * deep / row), MathF.PI * reach, row, row,
                (along, _) => Light(along / reach - MathF.PI / 2) + 0.05f, 0.85f);
        }

        if (scene.IsSnowy)
            SnowParts.Roof(scene, stone.Chance, (across, down) =>
                At(MathF.PI * (across - 0.5f), top.Y + tall * down, MathF.Max(half * 0.03f, Reach(tall * down))), 0.78f);

        using var shade = Brush.Solid(scene.InkColour.Fade(0.55f)).Line(half * 0.10f);
        using var brim = Arc(eaves + half * 0.05f, wide * 0.97f);
        scene.Canvas.DrawPath(brim, shade);
    }

    /// <summary>A lit window, whose light falls on the stones around it.</summary>
    public void DrawWindow(float y, float aside, float size)
    {
        var place = At(aside, y, half);
        CastleParts.Window(scene, place.X, place.Y, size * MathF.Cos(aside), size);
    }

    private float Light(float angle) => MathF.Cos(angle - moon) * 1.05f - 0.12f;

    private SKPoint At(float angle, float y, float radius)
    {
        float rise = Math.Clamp((foot - y) / (scene.Height * 0.4f), 0, 1) * 0.26f;
        return new(x + radius * MathF.Sin(angle), y - radius * rise * MathF.Cos(angle));
    }

    private SKPath Band(float top, float bottom, float upper, float lower) => Polygon.Of([
        .. Enumerable.Range(0, 9).Select(i => At(MathF.PI * (i / 8f - 0.5f), top, upper)),
        .. Enumerable.Range(0, 9).Select(i => At(MathF.PI * (0.5f - i / 8f), bottom, lower))]);

    private SKPath Arc(float y, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(At(-MathF.PI / 2, y, radius));
        for (int i = 1; i <= 8; i++)
            builder.LineTo(At(MathF.PI * (i / 8f - 0.5f), y, radius));
        return builder.Detach();
    }
}
