using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>
/// Lays walls of hewn stones and roofs of tiles. Each has a colour of its own, and the edge between light and shade runs from stone
/// to stone, as between strokes of a brush.
/// </summary>
/// <param name="Shade">Of stones that no light reaches; the others follow.</param>
internal sealed record Masonry(Scene Scene, Random Chance, SKColor Shade, SKColor Body, SKColor Lit)
{
    /// <summary>Stones of the land around, in the light of its moon.</summary>
    /// <param name="haze">At 1 it is as far away as the horizon.</param>
    public static Masonry Of(Scene scene, Random chance, float haze = 0)
    {
        var mood = scene.Mood;
        return new(scene, chance, Far(mood.Far.Mix(mood.Near, 0.74f)), Far(mood.Far.Mix(mood.Near, 0.28f)), Far(mood.Far.Mix(mood.Moon, 0.49f)));

        SKColor Far(SKColor colour) => colour.Mix(mood.Middle.Mix(mood.Low, 0.5f), haze);
    }

    /// <summary>What the roofs on these walls are made of, if not of stone in the colour that they ask for.</summary>
    public Masonry? Roof { get; init; }

    /// <summary>The same light on another material.</summary>
    public Masonry Dyed(SKColor dye, float share) => this with
    {
        Shade = Shade.Mix(dye.Mix(Scene.Mood.Near, 0.72f), share),
        Body = Body.Mix(dye.Mix(Scene.Mood.Near, 0.35f), share),
        Lit = Lit.Mix(dye, share),
    };

    public Masonry Tiles(SKColor dye) => Roof ?? Dyed(dye, 0.62f);

    /// <summary>What is seen between the stones.</summary>
    public SKColor Joint => Shade.Mix(Scene.InkColour, 0.35f);

    /// <summary>From the shade over the body of a thing to its lit side, with two hard edges.</summary>
    public SKColor In(float light) => Shade.Mix(Body, Brushwork.Smooth(0.10f, 0.34f, light)).Mix(Lit, Brushwork.Smooth(0.58f, 0.80f, light));

    /// <param name="at">Where a place of the surface is in the picture, by the way along it and down.</param>
    /// <param name="course">How high a row is.</param>
    /// <param name="light">From 0 to 1 for a place of the surface.</param>
    /// <param name="stone">How long one is, in courses.</param>
    public void Lay(Func<float, float, SKPoint> at, float length, float height, float course, Func<float, float, float> light, float stone = 2)
    {
        float gap = MathF.Min(course * 0.13f, Scene.Height * 0.002f);
        int rows = Math.Max(1, (int)MathF.Round(height / course));
        course = height / rows;
        using var paint = Brush.Solid(Body);
        using var edge = Brush.Solid(Lit).Line(gap * 0.8f);
        for (int row = 0; row < rows; row++)
        {
            float top = row * course + gap / 2, bottom = (row + 1) * course - gap / 2;
            for (float left = -course * stone * (row % 2 * 0.5f + 0.3f * Chance.NextSingle()); left < length;)
            {
                float right = left + course * stone * (0.7f + 0.6f * Chance.NextSingle());
                float from = MathF.Max(0, left) + gap / 2, to = MathF.Min(length, right) - gap / 2;
                left = right;
                if (to - from < gap)
                    continue;

                float lit = light((from + to) / 2, (top + bottom) / 2) + 0.16f * (Chance.NextSingle() - 0.5f);
                paint.Color = In(lit).Mix(Chance.Next(2) == 0 ? Shade : Lit, 0.10f * Chance.NextSingle());
                // Corners wear off.
                float worn = MathF.Min(course * 0.16f, Scene.Height * 0.0045f);
                using var face = Polygon.Of([
                    at(from, top + worn * Chance.NextSingle()), at(from + worn, top),
                    at(to - worn * 2 * Chance.NextSingle(), top), at(to, top + worn),
                    at(to, bottom - worn * Chance.NextSingle()), at(to - worn, bottom),
                    at(from + worn * 2 * Chance.NextSingle(), bottom), at(from, bottom - worn)]);
                Scene.Canvas.DrawPath(face, paint);
                if (lit < 0.3f || course < Scene.Height * 0.009f)
                    continue;
                edge.Color = Lit.Fade(0.45f * MathF.Min(1, lit));
                Scene.Canvas.DrawLine(at(from + worn, top + gap * 0.4f), at(to - worn, top + gap * 0.4f), edge);
            }
        }
    }

    /// <summary>Sets hewn stones around an opening; they stand out from the wall and throw a shadow.</summary>
    public void Frame(SKPath opening, float thick)
    {
        using (var ring = Brush.Solid(Body.Mix(Lit, 0.35f)).Line(thick))
        using (var shade = Brush.Solid(Scene.InkColour.Fade(0.8f)).Line(thick * 1.35f))
        {
            Scene.Canvas.DrawPath(opening, shade);
            Scene.Canvas.DrawPath(opening, ring);
        }

        using (var joints = Brush.Solid(Joint).Line(thick))
        using (var dashes = SKPathEffect.CreateDash([Scene.Height * 0.0022f, thick * 1.2f], 0))
        {
            joints.StrokeCap = SKStrokeCap.Butt;
            joints.PathEffect = dashes;
            Scene.Canvas.DrawPath(opening, joints);
        }

        using var light = Brush.Solid(Lit.Fade(0.7f)).Line(thick * 0.125f);
        Scene.Canvas.DrawPath(opening, light);
    }

    /// <summary>The outline of an opening with a pointed arch: two arcs, each around the other's foot.</summary>
    /// <param name="sill">The middle of its lower edge.</param>
    /// <param name="spring">How high above the sill the arch begins.</param>
    public static SKPath PointedArch(SKPoint sill, float half, float spring)
    {
        const int Steps = 6;
        return Polygon.Of([
            new(sill.X - half, sill.Y), .. Enumerable.Range(0, Steps + 1).Select(i => On(-1, i)),
            .. Enumerable.Range(0, Steps + 1).Select(i => On(1, Steps - i)), new(sill.X + half, sill.Y)]);

        SKPoint On(int side, int step)
        {
            float angle = MathF.PI / 3 * step / Steps;
            return new(sill.X - side * half + side * 2 * half * MathF.Cos(angle), sill.Y - spring - 2 * half * MathF.Sin(angle));
        }
    }
}
