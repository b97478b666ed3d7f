using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>
/// A mine that has broken into a cave, where a guild's bosses dwell. One ring of rock lies behind another, down to a glow in the depth.
/// </summary>
internal static class PitParts
{
    /// <summary>How high the floor ends in the distance, where a road does too.</summary>
    private const float Horizon = 0.672f;

    public static void Pit(Scene scene)
    {
        var chance = scene.Chance(97);
        var (mood, glow) = (scene.Mood, scene.Mood.Low.Mix(scene.Mood.Moon, 0.35f));
        scene.IsIndoors = true;
        using (var depth = scene.Down(0, scene.Height * Horizon, mood.Near, mood.Middle, mood.Low))
            scene.Cover(depth);
        Light.Glow(scene.Canvas, At(scene, 0, 0.56f), scene.Height * 0.42f, glow.Fade(0.75f));
        scene.Paint(() =>
        {
            DrawRing(scene, chance, 0.34f, 0.34f, 0.62f);
            Light.Glow(scene.Canvas, At(scene, 0, 0.60f), scene.Height * 0.50f, glow.Fade(0.30f));
            DrawRing(scene, chance, 0.60f, 0.50f, 0.32f);
            DrawFloor(scene, chance);
            DrawTimber(scene);
            DrawRing(scene, chance, 0.90f, 0.68f, 0);
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[
                (-0.40f, 0.688f, 0.020f), (0.34f, 0.684f, 0.016f), (0.47f, 0.70f, 0.030f), (-0.60f, 0.74f, 0.045f),
                (0.66f, 0.77f, 0.055f), (-0.52f, 0.79f, 0.030f), (-0.80f, 0.88f, 0.090f), (0.86f, 0.92f, 0.10f)])
                Barrens.Boulder(scene, chance, At(scene, x, y), size * scene.Height);
        });
        foreach (var (x, y, tall) in (ReadOnlySpan<(float, float, float)>)[
            (-0.50f, 0.705f, 0.09f), (0.56f, 0.72f, 0.12f), (-0.72f, 0.81f, 0.17f), (0.77f, 0.84f, 0.20f),
        ])
            LandParts.CrystalGroup(scene, chance, At(scene, x, y), tall * scene.Height);
    }

    /// <summary>A place by its distance from the picture's middle and its level, as shares of the height.</summary>
    private static SKPoint At(Scene scene, float x, float y) => new(scene.Width / 2 + x * scene.Height, y * scene.Height);

    /// <summary>Rock around an opening, hewn in faces that catch the glow behind it.</summary>
    /// <param name="wide">Half the opening's width, as a share of the height as <paramref name="tall"/> is.</param>
    /// <param name="haze">At 1 it is as far away as the horizon.</param>
    private static void DrawRing(Scene scene, Random chance, float wide, float tall, float haze)
    {
        const int Corners = 26, Rows = 3;
        var mood = scene.Mood;
        var (rock, lit) = (Far(mood.Far.Mix(mood.Near, 0.55f)), Far(mood.Low.Mix(mood.Moon, 0.10f)));
        // From the floor at the left over the top to the floor at the right, each row further out than the last
        var rows = Enumerable.Range(0, Rows + 1).Select(row => Enumerable.Range(0, Corners + 1).Select(i =>
        {
            float angle = MathF.PI * (1.12f * i / Corners - 0.06f), outwards = 1 + row * 0.15f + (0.10f * chance.NextSingle() - 0.05f) * (1 + row);
            return At(scene, -MathF.Cos(angle) * wide * outwards, Horizon + 0.02f - MathF.Sin(angle) * tall * outwards);
        }).ToArray()).ToArray();

        // Stone that drips from the roof, as its place in the edge and its length
        var drips = Enumerable.Range(Corners / 5, Corners * 3 / 5).Where(_ => chance.Next(3) > 0)
            .ToDictionary(i => i, _ => scene.Height * tall * (0.06f + 0.18f * chance.NextSingle()));
        SKPoint[] Drip(int i)
        {
            SKPoint
                from = Limb.Towards(rows[0][i], rows[0][i + 1], 0.22f),
                to = Limb.Towards(rows[0][i], rows[0][i + 1], 0.78f), middle = Limb.Towards(from, to, 0.5f);
            return [from, Limb.Towards(from, middle, 0.62f) + new SKPoint(0, drips[i] * 0.40f), middle
                + new SKPoint(0, drips[i]), Limb.Towards(to, middle, 0.62f) + new SKPoint(0, drips[i] * 0.34f), to];
        }

        using (var opening = Polygon.Of([.. Enumerable.Range(0, Corners).SelectMany(i =>
            drips.ContainsKey(i) ? (SKPoint[])[rows[0][i], .. Drip(i)] : [rows[0][i]]), rows[0][^1], At(scene, wide, 1.2f), At(scene, -wide, 1.2f)]))
        using (var screen = Polygon.Of(new SKRect(-9, -9, scene.Width + 9, scene.Height + 9)))
        using (var wall = screen.Op(opening, SKPathOp.Difference))
        using (var dark = Brush.Radial(
            scene.Width / 2, scene.Height * Horizon, scene.Height * (wide + 0.5f), rock, rock, rock.Mix(scene.InkColour, 0.75f)))
        {
            using (var line = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.004f)))
                scene.Canvas.DrawPath(wall, line);
            scene.Canvas.Save();
            scene.Canvas.ClipPath(wall, antialias: true);
            scene.Canvas.FillSoftly(SKRect.Create(scene.Width, scene.Height), dark);
            scene.Canvas.Restore();
        }

        using var face = Brush.Solid(rock);
        using var crack = Brush.Solid(scene.InkColour.Fade(0.55f * (1 - haze))).Line(MathF.Max(1, scene.Height * 0.0018f));
        for (int row = 0; row < Rows; row++)
        {
            for (int i = 0; i < Corners; i++)
            {
                float
                    near = 1 - (float)row / Rows,
                    light = near * (0.30f + 0.38f * chance.NextSingle()) * (0.7f + 0.3f * MathF.Sin(MathF.PI * i / Corners));
                SKPoint[] corners = [rows[row][i], rows[row][i + 1], rows[row + 1][i + 1], rows[row + 1][i]];
                // Each stone has two faces, parted from corner to corner.
                foreach (var (a, b, c, share) in (ReadOnlySpan<(int, int, int, float)>)[(0, 1, 2, 1), (0, 2, 3, 0.55f)])
                {
                    face.Color = rock.Mix(scene.InkColour, 0.30f * (1 - near)).Mix(lit, light * share);
                    using var plane = Polygon.Of([corners[a], corners[b], corners[c]]);
                    scene.Canvas.DrawPath(plane, face);
                }

                scene.Canvas.DrawLine(corners[0], corners[3], crack);
                scene.Canvas.DrawLine(corners[3], corners[2], crack);
            }
        }

        face.Color = rock.Mix(lit, 0.34f);
        foreach (int i in drips.Keys)
        {
            var drip = Drip(i);
            using var side = Polygon.Of([Limb.Towards(drip[0], drip[^1], 0.45f), drip[2], drip[3], drip[4]]);
            scene.Canvas.DrawPath(side, face);
        }

        using var rim = Brush.Solid(lit.Fade(0.75f)).Line(MathF.Max(1, scene.Height * 0.0024f));
        for (int i = 0; i < Corners; i++)
        {
            if (!drips.ContainsKey(i))
                scene.Canvas.DrawLine(rows[0][i], rows[0][i + 1], rim);
        }

        SKColor Far(SKColor colour) => colour.Mix(mood.Middle.Mix(mood.Low, 0.6f), haze);
    }

    private static void DrawFloor(Scene scene, Random chance)
    {
        var mood = scene.Mood;
        var (far, near) = (mood.Low.Mix(mood.Far, 0.45f), mood.Near.Mix(mood.Far, 0.35f));
        using (var ground = scene.Below(
            x => scene.Height * (Horizon + 0.004f * MathF.Sin(x / scene.Height * 9) + 0.003f * MathF.Sin(x / scene.Height * 31)),
            scene.Height * 0.02f))
            scene.Spread(ground, far, far.Mix(near, 0.6f), near, mood.Near);
        // Slabs that water has worn, larger towards the viewer
        const int Rows = 9;
        float row = scene.Height * 0.04f, wide = scene.Width / scene.Height * 6;
        new Masonry(scene, chance, near.Mix(mood.Near, 0.5f), near.Mix(far, 0.30f), near.Mix(far, 0.75f)).Lay(
            (along, deep) =>
            {
                float down = MathF.Pow(deep / row / Rows, 1.7f);
                return new(scene.Width / 2 + (along / row - wide) * scene.Height * (0.07f + 0.22f * down),
                    scene.Height * (Horizon + 0.004f + down * (1 - Horizon)));
            },
            row * wide * 2, row * Rows, row, (along, deep) => 0.70f - 0.45f * deep / row / Rows - 0.25f * MathF.Abs(along / row / wide - 1), 1.7f);
    }

    /// <summary>The frame that miners have left, with a plank that they nailed over it too late.</summary>
    private static void DrawTimber(Scene scene)
    {
        var lamp = new Hearthlight(At(scene, 0.42f, 0.42f), scene.Height * 0.35f);
        var wood = SKColor.Parse("5E4030").Mix(scene.Mood.Far, 0.35f);
        SKRect Area(float left, float top, float wide, float tall) =>
            new(At(scene, left, 0).X, scene.Height * top, At(scene, left + wide, 0).X, scene.Height * (top + tall));
        foreach (float x in (ReadOnlySpan<float>)[-0.485f, 0.450f])
            ForgeParts.Beam(scene, lamp, Area(x, 0.235f, 0.036f, 0.475f), wood);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // Braces between post and lintel
            scene.Ink(Polygon.Of(
            [
                At(scene, side * 0.452f, 0.345f), At(scene, side * 0.452f, 0.375f),
                At(scene, side * 0.335f, 0.255f), At(scene, side * 0.362f, 0.255f),
            ]), lamp.On(wood, At(scene, side * 0.4f, 0).X, scene.Height * 0.3f));
        }

        ForgeParts.Beam(scene, lamp, Area(-0.54f, 0.215f, 1.08f, 0.042f), wood);
    }
}
