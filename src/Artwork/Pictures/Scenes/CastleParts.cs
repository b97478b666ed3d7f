using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Buildings that stand in the land.</summary>
internal static class CastleParts
{
    /// <summary>Towers from left to right: place and width in shares of the castle's height, height, and roof (0 battlements, 1 pointed).</summary>
    private static readonly (float X, float Width, float Height, int Roof)[] Towers =
    [
        (-0.74f, 0.15f, 0.42f, 0), (-0.44f, 0.12f, 0.58f, 1), (0.52f, 0.13f, 0.50f, 1), (0.80f, 0.15f, 0.38f, 0),
        (-0.22f, 0.17f, 0.70f, 1), (0.28f, 0.16f, 0.64f, 0), (0.03f, 0.20f, 0.86f, 1),
    ];

    private const float CastleSize = 0.46f;

    /// <summary>How far its gate stands beside the castle's middle, in shares of its height.</summary>
    private const float GateSide = 0.03f;

    public static void Castle(Scene scene) => Draw(scene, scene.Width * 0.52f);

    /// <summary>The same with its gate in the middle, where a road ends.</summary>
    public static void RoadCastle(Scene scene) => Draw(scene, scene.Width / 2 - scene.Height * CastleSize * GateSide);

    public static void City(Scene scene)
    {
        var chance = scene.Chance(40);
        for (int i = 0; i < 26; i++)
        {
            float x = scene.Width * (i + chance.NextSingle() * 0.6f) / 26;
            float wide = scene.Height * (0.05f + 0.04f * chance.NextSingle());
            float tall = scene.Height * (0.06f + 0.11f * chance.NextSingle());
            Tower(scene, x, scene.Height * 0.76f, wide, tall, 1 + i % 2, scene.Height * 0.42f);
        }
    }

    /// <summary>One high tower that reaches into the clouds.</summary>
    public static void Tower(Scene scene)
    {
        var (x, foot, rise) = (scene.Width * 0.5f, scene.Height * 1.03f, scene.Height * 0.165f);
        for (int floor = 4; floor > 0; floor--)
        {
            // The lowest storey reaches down to the foot, so that a road before it hides all below its battlements.
            var (wide, top, bottom) = (scene.Height * (0.30f - floor * 0.035f), foot - (floor + 1) * rise, floor > 1 ? foot - floor * rise : foot);
            Tower(scene, x, bottom, wide, bottom - top, floor == 4 ? 1 : 0, scene.Height * 0.8f);
            var wall = new SKRect(x - wide / 2, top + wide * 0.16f, x + wide / 2, bottom);
            // Below its own battlements, and at its foot behind those of the storey before it, which stand out by that.
            Shade(scene, wall with { Bottom = wall.Top + rise * 0.14f }, 0.8f, 0);
            Shade(scene, wall with { Top = bottom - rise * 0.5f }, 0, 1);
            for (int window = -1; window <= 1; window++)
                Window(scene, x + window * wide * 0.28f, top + rise * 0.52f, scene.Height * 0.0075f);
        }
    }

    private static void Shade(Scene scene, SKRect wall, float above, float below)
    {
        var dark = scene.Mood.Near.Mix(SKColors.Black, 0.5f);
        using var shade = Brush.Down(wall.Top, wall.Bottom, dark.Fade(above), dark.Fade(below));
        scene.Canvas.DrawRect(wall, shade);
    }

    private static void Draw(Scene scene, float x)
    {
        var (foot, size) = (scene.Height * 0.755f, scene.Height * CastleSize);
        Wall(scene, new SKRect(x - size * 0.78f, foot - size * 0.24f, x + size * 0.84f, foot), size);
        foreach (var tower in Towers)
            Tower(scene, x + tower.X * size, foot, tower.Width * size, tower.Height * size, tower.Roof, size);
        Gate(scene, x + size * GateSide, foot, size * 0.13f);
    }

    private static void Wall(Scene scene, SKRect area, float size)
    {
        using var builder = new SKPathBuilder();
        builder.AddRect(area);
        Battlements(builder, area.Left, area.Right, area.Top, size * 0.028f);
        using var wall = builder.Detach();
        scene.Fill(wall, Stone(scene, 0.35f), Stone(scene, 0.75f));
    }

    private static void Tower(Scene scene, float x, float foot, float wide, float tall, int roof, float size)
    {
        var area = new SKRect(x - wide / 2, foot - tall, x + wide / 2, foot);
        float head = wide * 0.14f;
        using (var stone = Brush.Linear(new(area.Left, 0), new(area.Right, 0), Stone(scene, 0.85f), Stone(scene, 0.55f), Stone(scene, 0.25f)))
        {
            scene.Canvas.DrawRect(area, stone);
            using var crown = new SKPathBuilder();
            crown.AddRect(new SKRect(area.Left - head, area.Top - wide * 0.12f, area.Right + head, area.Top + wide * 0.16f));
            if (roof == 0)
                Battlements(crown, area.Left - head, area.Right + head, area.Top - wide * 0.12f, MathF.Min(wide * 0.16f, size * 0.035f));
            using var top = crown.Detach();
            scene.Canvas.DrawPath(top, stone);
            scene.Canvas.Save();
            scene.Canvas.ClipPath(top);
            Moonlight(scene, new SKRect(area.Left - head, area.Top - wide * 0.3f, area.Right + head, area.Top + wide * 0.16f), size);
            scene.Canvas.Restore();
        }

        if (roof > 0)
            Roof(scene, x, area.Top - wide * 0.12f, wide * 0.5f + head * 1.5f, wide * (roof == 1 ? 1.5f : 0.7f), size);

        Moonlight(scene, new SKRect(area.Left, area.Top + wide * 0.16f, area.Right, area.Bottom), size);
        int lit = (int)(x * 7 + tall) % 3;
        for (float y = area.Top + wide * 0.42f; y < foot - wide * 1.5f; y += wide * 0.95f)
            if (++lit % 3 != 0)
                Window(scene, x, y, wide * 0.07f);
    }

    /// <summary>The side of a wall that the moon shines on: a soft sheen and a bright edge, both fading downwards.</summary>
    private static void Moonlight(Scene scene, SKRect wall, float size)
    {
        float wide = wall.Width * 0.30f, edge = MathF.Max(1, size * 0.006f);
        using (var sheen = Brush.Linear(new(wall.Right - wide, 0), new(wall.Right, 0), scene.Mood.Moon.Fade(0), scene.Mood.Moon.Fade(0.32f)))
            scene.Canvas.DrawRect(wall.Right - wide, wall.Top, wide, wall.Height, sheen);
        using var line = Brush.Down(wall.Top, wall.Bottom, scene.Mood.Moon.Fade(0.85f), scene.Mood.Moon.Fade(wall.Height > wall.Width ? 0.15f : 0.7f));
        scene.Canvas.DrawRect(wall.Right - edge, wall.Top, edge, wall.Height, line);
    }

    private static void Roof(Scene scene, float x, float foot, float half, float tall, float size)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - half, foot);
        builder.QuadTo(x - half * 0.25f, foot - tall * 0.35f, x, foot - tall);
        builder.QuadTo(x + half * 0.25f, foot - tall * 0.35f, x + half, foot);
        builder.Close();
        using var roof = builder.Detach();
        using var tiles = Brush.Linear(new(x - half, 0), new(x + half, 0), Stone(scene, 1), Stone(scene, 0.7f), scene.Mood.Low.Mix(scene.Mood.Near, 0.35f));
        scene.Canvas.DrawPath(roof, tiles);
        using var slope = new SKPathBuilder();
        slope.MoveTo(x, foot - tall);
        slope.QuadTo(x + half * 0.25f, foot - tall * 0.35f, x + half, foot);
        using (var side = slope.Detach())
        using (var light = Brush.Down(foot - tall, foot, scene.Mood.Moon.Fade(0.75f), scene.Mood.Moon.Fade(0.5f)).Line(MathF.Max(1, size * 0.005f)))
            scene.Canvas.DrawPath(side, light);
        if (tall < size * 0.2f)
            return;

        using var pole = Brush.Solid(Stone(scene, 0.9f));
        scene.Canvas.DrawRect(x - size * 0.003f, foot - tall - size * 0.075f, size * 0.006f, size * 0.08f, pole);
        using var flag = new SKPathBuilder();
        flag.MoveTo(x, foot - tall - size * 0.075f);
        flag.QuadTo(x + size * 0.03f, foot - tall - size * 0.085f, x + size * 0.075f, foot - tall - size * 0.055f);
        flag.QuadTo(x + size * 0.03f, foot - tall - size * 0.05f, x, foot - tall - size * 0.032f);
        using var cloth = flag.Detach();
        using var colour = Brush.Solid(scene.Mood.Lamp.Mix(scene.Mood.Low, 0.4f));
        scene.Canvas.DrawPath(cloth, colour);
    }

    private static void Window(Scene scene, float x, float y, float half)
    {
        Light.Glow(scene.Canvas, new SKPoint(x, y), half * 4.5f, scene.Mood.Lamp.Fade(0.30f));
        using var lamp = Brush.Solid(scene.Mood.Lamp);
        scene.Canvas.DrawRoundRect(x - half, y - half * 1.8f, half * 2, half * 3.6f, half, half, lamp);
    }

    private static void Gate(Scene scene, float x, float foot, float half)
    {
        using var builder = new SKPathBuilder();
        float top = foot - half * 1.95f;
        builder.AddRoundRect(new SKRect(x - half * 0.6f, top, x + half * 0.6f, foot + half * 0.6f), half * 0.6f, half * 0.6f);
        using var gate = builder.Detach();
        Light.Glow(scene.Canvas, new SKPoint(x, foot - half * 0.4f), half * 2, scene.Mood.Lamp.Fade(0.35f));
        scene.Canvas.Save();
        scene.Canvas.ClipRect(new SKRect(0, 0, scene.Width, foot));
        using (var stone = Brush.Solid(Stone(scene, 0.15f)).Line(half * 0.16f))
            scene.Canvas.DrawPath(gate, stone);
        using (var glow = Brush.Down(top, foot, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f), scene.Mood.Lamp))
            scene.Canvas.DrawPath(gate, glow);
        // The raised portcullis
        using var iron = Brush.Solid(scene.Mood.Near).Line(half * 0.055f);
        scene.Canvas.ClipPath(gate, antialias: true);
        for (int i = -2; i <= 2; i++)
            scene.Canvas.DrawLine(x + i * half * 0.2f, top, x + i * half * 0.2f, top + half * 0.72f, iron);
        for (int i = 1; i <= 2; i++)
            scene.Canvas.DrawLine(x - half, top + i * half * 0.27f, x + half, top + i * half * 0.27f, iron);
        scene.Canvas.Restore();
    }

    private static void Battlements(SKPathBuilder builder, float left, float right, float top, float tooth)
    {
        int count = Math.Max(2, (int)((right - left) / (tooth * 2)));
        float step = (right - left) / (count * 2 - 1);
        for (int i = 0; i < count; i++)
            builder.AddRect(new SKRect(left + i * 2 * step, top - tooth, left + (i * 2 + 1) * step, top + 1));
    }

    private static SKColor Stone(Scene scene, float depth) => scene.Mood.Far.Mix(scene.Mood.Near, depth);
}
