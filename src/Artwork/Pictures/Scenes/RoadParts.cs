using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Paved ways and the lanterns along them.</summary>
internal static class RoadParts
{
    /// <summary>Where flat land ends for the eye, as a share of the height.</summary>
    private const float Horizon = 0.671f;

    /// <summary>Of the road before the viewer, as a share of the height.</summary>
    private const float HalfWidth = 0.395f;

    /// <summary>A paved road from the viewer's feet straight to a gate, or to the horizon, where it is lost in haze.</summary>
    public static void Road(Scene scene)
    {
        const int Rows = 26;
        var (middle, horizon, wide) = (scene.Width / 2, scene.Height * Horizon, scene.Height * HalfWidth);
        var (gate, half) = scene.RoadEnd ?? (new SKPoint(middle, horizon), 0);
        if (scene.IsIndoors)
        {
            // It comes out of a gate in the wall.
            gate.Y = scene.Height * RoomParts.FloorLine;
            half = wide * (gate.Y - horizon) / (scene.Height - horizon);
            CastleParts.Gate(scene, gate.X, gate.Y, half / CastleParts.Opening);
        }

        // Its edges lead from those of the gate to where they always end.
        horizon = gate.Y - half * (scene.Height - gate.Y) / (wide - half);
        float depth = scene.Height - horizon;
        SKPoint At(float across, float down) => new(middle + across * wide * down, horizon + depth * down);
        scene.Canvas.Save();
        scene.Canvas.ClipRect(new SKRect(0, gate.Y, scene.Width, scene.Height));

        if (scene.IsFlooded)
            Dam(scene, scene.Height * Horizon, wide);
        var stone = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.25f);
        var chance = scene.Chance(30);
        using (var bed = Polygon.Of([At(0, 0), At(1.05f, 1), At(-1.05f, 1)]))
            scene.Fill(bed, stone.Fade(0.5f), stone.Mix(scene.Mood.Near, 0.68f), stone.Mix(scene.Mood.Near, 0.88f));

        // Rows get lower towards the horizon.
        float row = scene.Height * 0.03f;
        float Down(float rows) => 1 / (1 + rows * 0.13f * (1 + rows * 0.08f));
        new Masonry(scene, chance, stone.Mix(scene.Mood.Near, 0.72f), stone.Mix(scene.Mood.Near, 0.36f), stone.Mix(scene.Mood.Lamp, 0.12f)).Lay(
            (along, deep) => At(along / row / 5 - 1, Down(Rows - deep / row)), row * 10, row * Rows, row,
            (along, deep) => 0.62f - 0.42f * deep / row / Rows - 0.10f * MathF.Abs(along / row / 5 - 1), 1.3f);
        scene.Canvas.Restore();
        if (half > 0)
            CastleParts.GateLight(scene, gate, half);
        if (scene.IsIndoors)
            return;
        if (scene.IsSnowy)
            SnowParts.Banks(scene, chance, At);
        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 64).Select(i =>
        {
            float down = Down(20 * MathF.Pow(chance.NextSingle(), 1.2f));
            return (At((i % 2 == 0 ? -1 : 1) * (1.02f + 0.05f * chance.NextSingle()), down), depth * 0.065f * down);
        }), scene.Mood.Far.Mix(scene.Mood.Near, 0.5f));
    }

    /// <summary>A place on flat land beside a road: half the road's width is 1, and so is the way from the horizon to the viewer.</summary>
    public static SKPoint Beside(Scene scene, float across, float down) =>
        new(scene.Width / 2 + across * scene.Height * HalfWidth * down, scene.Height * (Horizon + (1 - Horizon) * down));

    /// <summary>
    /// It bears the road through water, with a strip of grass on both sides, where the lamps of a walk stand, and stones along its foot.
    /// </summary>
    /// <param name="wide">Half the width of the road before the viewer.</param>
    private static void Dam(Scene scene, float horizon, float wide)
    {
        const float Edge = 1.31f, Foot = 1.44f;
        const int Stones = 46;
        var chance = scene.Chance(31);
        var (grass, dark) = (scene.Mood.Far.Mix(scene.Mood.Near, 0.25f), scene.Mood.Near);
        SKPoint At(float across, float down) => new(scene.Width / 2 + across * wide * down, horizon + (scene.Height - horizon) * down);
        SKPath Strip(float across) => Polygon.Of([At(0, 0), At(across, 1), At(-across, 1)]);
        using (var mirror = Strip(Foot + 0.1f))
            scene.Fill(mirror, dark.Fade(0.2f), dark.Fade(0.6f));
        using (var slope = Strip(Foot))
            scene.Fill(slope, dark.Mix(grass, 0.4f), dark);
        using (var top = Strip(Edge))
            scene.Spread(top, grass.Mix(scene.Mood.Low, 0.3f), grass, grass.Mix(dark, 0.5f));
        for (int i = 0; i < Stones; i++)
        {
            // Far away as many stand side by side as near the viewer.
            float down = 0.1f * MathF.Pow(11, (i / 2 + 0.6f * chance.NextSingle()) / (Stones / 2));
            var foot = At((i % 2 == 0 ? -1 : 1) * (Edge + 0.05f + 0.05f * chance.NextSingle()), down);
            Barrens.Boulder(scene, chance, foot, scene.Height * (0.014f + 0.016f * chance.NextSingle()) * down);
        }

        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 70).Select(i =>
        {
            float down = 0.08f + 0.95f * chance.NextSingle();
            return (At((i % 2 == 0 ? -1 : 1) * (1.08f + 0.20f * chance.NextSingle()), down), scene.Height * 0.018f * down);
        }), grass.Mix(dark, 0.35f));
    }

    /// <summary>
    /// The lantern road from the gate to the viewer: its middle, as shares of the height from the picture's middle, the level and half the
    /// width.
    /// </summary>
    private static readonly (float X, float Y, float Half)[] Way =
        [
            (-0.070f, 0.712f, 0.028f), (-0.066f, 0.722f, 0.034f), (0.02f, 0.741f, 0.050f), (0.18f, 0.748f, 0.075f),
            (0.33f, 0.766f, 0.115f), (0.34f, 0.824f, 0.17f), (0.16f, 0.91f, 0.25f), (-0.02f, 1.04f, 0.36f),
        ];

    /// <summary>Where the lantern road begins.</summary>
    public static SKPoint GateOf(Scene scene) => new(scene.Width / 2 + scene.Height * Way[0].X, scene.Height * Way[0].Y);

    /// <summary>The way from the castle's gate to the viewer, in the light of the gate and of lanterns along it.</summary>
    public static void LanternRoad(Scene scene)
    {
        const float Flat = 0.30f, Paved = 0.4f;
        SKPoint At(float place, float side)
        {
            // Across the way, as the eye sees flat ground
            var (x, y, half) = Middle(place);
            var (ahead, behind) = (Middle(place + 0.05f), Middle(place - 0.05f));
            var (along, down) = (ahead.X - behind.X, (ahead.Y - behind.Y) / Flat);
            float length = MathF.Sqrt(along * along + down * down);
            return new(scene.Width / 2 + scene.Height * (x - side * half * down / length), scene.Height * (y + side * half * along / length * Flat));
        }

        (float X, float Y, float Half) Middle(float place)
        {
            place = Math.Clamp(place, 0, Way.Length - 1);
            int i = Math.Min((int)place, Way.Length - 2);
            float t = place - i;
            var (a, b, c, d) = (Way[Math.Max(0, i - 1)], Way[i], Way[i + 1], Way[Math.Min(Way.Length - 1, i + 2)]);
            float Smooth(float p, float q, float r, float s) => q + 0.5f * t * (r - p + t * (2 * p - 5 * q + 4 * r - s + t * (3 * (q - r) + s - p)));
            return (Smooth(a.X, b.X, c.X, d.X), Smooth(a.Y, b.Y, c.Y, d.Y), Smooth(a.Half, b.Half, c.Half, d.Half));
        }

        const int Steps = 56;
        float end = Way.Length - 1;
        var sides = Enumerable.Range(0, Steps + 1).Select(i => end * i / Steps).ToList();
        using var road = Polygon.Of([.. sides.Select(place => At(place, -1)), .. sides.AsEnumerable().Reverse().Select(place => At(place, 1))]);
        using (var halo = Brush.Solid(scene.Mood.Lamp.Fade(0.16f)).Blur(scene.Height * 0.018f))
            scene.Canvas.DrawPath(road, halo);
        var stone = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.42f);
        using (var bed = Brush.Down(
            scene.Height * 0.70f, scene.Height, scene.Mood.Lamp, stone,
            stone.Mix(scene.Mood.Near, 0.35f), stone.Mix(scene.Mood.Near, 0.72f), scene.Mood.Near))
            scene.Canvas.DrawPath(road, bed);

        var chance = scene.Chance(34);
        float row = scene.Height * 0.022f, rows = (end - Paved) / 0.115f;
        new Masonry(scene, chance, stone.Mix(scene.Mood.Near, 0.62f), stone.Mix(scene.Mood.Near, 0.16f), stone.Mix(scene.Mood.Lamp, 0.42f)).Lay(
            (along, deep) => At(Paved + deep / row * 0.115f, along / row / 4 - 1), row * 8, row * rows, row,
            (along, deep) => 0.86f - 0.80f * deep / row / rows - 0.06f * MathF.Abs(along / row / 4 - 1), 1.15f);
        if (scene.IsSnowy)
        {
            // The way is so broad that its banks would look like kerbs: the wind has left them thin and ragged.
            static float Thin(float across) => across < 1.05f ? 1 - (1.02f - across) * 1.5f : 1.02f + (across - 1.13f) * 0.6f;
            SnowParts.Banks(scene, scene.Chance(35), (across, down) =>
                At(MathF.Min(end, 1 + (end - 1) * down), MathF.Sign(across) * Thin(MathF.Abs(across))));
        }

        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 84).Select(i =>
        {
            float place = 1.2f + (end - 1.2f) * chance.NextSingle();
            return (At(place, (i % 2 == 0 ? -1 : 1) * (1.02f + 0.08f * chance.NextSingle())), scene.Height * 0.0034f * place);
        }), scene.Mood.Far.Mix(scene.Mood.Near, 0.5f));

        foreach (var (place, side) in (ReadOnlySpan<(float, float)>)[(1.7f, -1.16f), (2.75f, -1.10f), (2.48f, 1.08f)])
            Lantern(scene, At(place, side), 0.030f + 0.013f * place);
        Light.Glow(scene.Canvas, At(0.2f, 0), scene.Height * 0.11f, scene.Mood.Lamp.Fade(0.7f));
    }

    private static void Lantern(Scene scene, SKPoint foot, float share)
    {
        float tall = scene.Height * share, half = tall * 0.115f;
        Light.Glow(scene.Canvas, foot, tall * 1.6f, scene.Mood.Lamp.Fade(0.55f), 0.3f);
        var light = new SKPoint(foot.X, foot.Y - tall * 1.1f);
        Light.Glow(scene.Canvas, light, tall * 0.9f, scene.Mood.Lamp.Fade(0.6f));
        SKPoint At(float across, float up) => new(foot.X + across * half, foot.Y - up * tall);

        using (var iron = Brush.Linear(At(-0.6f, 0), At(0.6f, 0), scene.InkColour, scene.Mood.Near.Mix(scene.Mood.Lamp, 0.45f), scene.InkColour))
        {
            scene.Ink(Polygon.Of(
            [
                At(-0.95f, -0.02f), At(-0.8f, 0.05f), At(-0.32f, 0.09f), At(-0.22f, 0.95f),
                At(0.22f, 0.95f), At(0.32f, 0.09f), At(0.8f, 0.05f), At(0.95f, -0.02f),
            ]), iron);
            scene.Ink(Polygon.Of([At(-0.8f, 0.94f), At(0.8f, 0.94f), At(0.55f, 0.99f), At(-0.55f, 0.99f)]), iron);
        }

        using (var glass = Brush.Radial(light.X, light.Y, half * 1.6f, SKColor.Parse("FFFBE4"), SKColor.Parse("FFE7A0"), scene.Mood.Lamp))
            scene.Ink(Polygon.Of([At(-0.62f, 0.99f), At(0.62f, 0.99f), At(1.0f, 1.22f), At(-1.0f, 1.22f)]), glass);
        using (var bar = Brush.Solid(scene.InkColour).Line(MathF.Max(1, half * 0.14f)))
            scene.Canvas.DrawLine(At(0, 0.99f), At(0, 1.22f), bar);
        using var hood = Brush.Linear(At(-1.3f, 0), At(1.3f, 0), scene.Mood.Near, scene.Mood.Near.Mix(scene.Mood.Moon, 0.4f), scene.Mood.Near);
        scene.Ink(Polygon.Of(
        [
            At(-1.35f, 1.21f), At(-0.5f, 1.34f), At(-0.16f, 1.36f), At(-0.16f, 1.43f),
            At(0.16f, 1.43f), At(0.16f, 1.36f), At(0.5f, 1.34f), At(1.35f, 1.21f),
        ]), hood);
    }
}
