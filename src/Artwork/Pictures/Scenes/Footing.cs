using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>
/// What a large creature stands on or comes out of: a part of it lies behind the creature, a part before it. The moon stands at the right,
/// behind it, so that shadows fall to the left and towards the viewer.
/// </summary>
internal sealed class Footing
{
    private static readonly SKColor Moon = SKColor.Parse("FFEBC4"), Ink = SKColor.Parse("150C1C"), Stone = SKColor.Parse("64555F"), Deep = SKColor.Parse("1E1428"), Soil = SKColor.Parse("4A3540");
    private static readonly SKColor Water = SKColor.Parse("2C6E8C"), Foam = SKColor.Parse("C4E4EA"), Mist = SKColor.Parse("A9A4D0");

    private static readonly Mood mood = Mood.Of(285) with { Far = Stone.Mix(Moon, 0.12f), Near = Deep, Moon = Moon, Lamp = Moon };

    private readonly SKCanvas canvas;
    private readonly string kind;
    private readonly SKPoint middle;
    private readonly float wide;
    private readonly float high;
    private readonly float room;
    private readonly float unit;
    private readonly int seed;

    /// <param name="kind">earth, water, mist or ground.</param>
    /// <param name="left">With <paramref name="right"/> how much of the ground the creature takes.</param>
    /// <param name="foot">Where it ends below.</param>
    /// <param name="unit">The picture's width.</param>
    public Footing(SKCanvas canvas, string kind, float left, float right, float foot, float unit, int seed)
    {
        this.canvas = canvas;
        this.kind = kind;
        this.unit = unit;
        this.seed = seed;
        wide = MathF.Max((right - left) / 2, unit * kind switch { "mist" => 0.27f, "earth" => 0.23f, _ => 0.14f }) + unit * 0.015f;
        high = MathF.Min(wide * 0.20f, unit * 0.075f);
        // It keeps within the picture.
        float aside = kind == "mist" ? 0 : MathF.Max(0, unit * 0.46f - wide);
        middle = new(Math.Clamp((left + right) / 2, unit / 2 - aside, unit / 2 + aside), foot - high * (kind == "ground" ? 0.45f : 0.7f));
        room = Math.Clamp(((unit * 0.485f - MathF.Abs(middle.X - unit / 2)) / wide - 1) / 0.45f, 0.05f, 1);
    }

    /// <summary>Draws the creature between the two parts.</summary>
    public void Draw(Action creature)
    {
        DrawShade();
        Paint(isBefore: false);
        canvas.SaveLayer();
        canvas.Save();
        if (kind != "ground")
        {
            using var seen = new SKPathBuilder();
            seen.AddRect(new SKRect(-unit, -unit * 2, unit * 3, middle.Y));
            seen.AddOval(new SKRect(middle.X - wide, middle.Y - high, middle.X + wide, middle.Y + high));
            using var above = seen.Detach();
            canvas.ClipPath(above, antialias: true);
        }

        creature();
        canvas.Restore();
        // What is near the ground gets less light.
        using (var dusk = Brush.Down(middle.Y - unit * 0.26f, middle.Y + high, Deep.Fade(0), Deep.Fade(0.22f), Deep.Fade(0.72f)).Mode(SKBlendMode.SrcATop))
            canvas.DrawPaint(dusk);
        canvas.Restore();
        Paint(isBefore: true);
    }

    /// <summary>One of the two parts, with the marks of a brush.</summary>
    private void Paint(bool isBefore)
    {
        canvas.SaveLayer();
        var chance = new Random(isBefore ? seed + 1 : seed);
        switch (kind)
        {
            case "earth" when isBefore:
                DrawSlabs(chance, isBefore);
                DrawStones(chance, isBefore);
                break;
            case "earth":
                DrawPit(chance);
                break;
            case "water" when isBefore:
                DrawSurf(chance);
                break;
            case "water":
                DrawPool(chance);
                break;
            case "mist":
                DrawBillows(chance, isBefore);
                break;
            default:
                DrawStones(chance, isBefore);
                break;
        }

        Bristles.Mark(canvas, new SKRect(0, middle.Y - unit * 0.25f, unit, middle.Y + unit * 0.2f));
        canvas.Restore();
    }

    /// <summary>A place around the creature by its angle from the far side. What is further out than 1 keeps within the picture.</summary>
    private SKPoint On(float angle, float reach = 1) =>
        new(middle.X + MathF.Sin(angle) * wide * (reach > 1 ? 1 + (reach - 1) * room : reach), middle.Y - MathF.Cos(angle) * high * reach);

    /// <summary>The place, or the next one where something that reaches so far to both sides isn't cut off by the picture's edge.</summary>
    private SKPoint Within(SKPoint place, float reach) => new(Math.Clamp(place.X, unit * 0.02f + reach, unit * 0.98f - reach), place.Y);

    /// <summary>The dark around its foot.</summary>
    private void DrawShade()
    {
        // What stands on legs has light below it.
        DrawShade(-0.10f, 1.30f, kind == "ground" ? high * 0.7f + unit * 0.012f : high * 1.5f + unit * 0.030f, 0.6f);
        if (kind != "ground")
            DrawShade(0, 1.08f, high * 1.15f + unit * 0.030f, 0.75f);
    }

    private void DrawShade(float aside, float reach, float deep, float strength)
    {
        var centre = new SKPoint(middle.X + wide * aside, middle.Y + high * 0.15f);
        float radius = MathF.Min(wide * reach, MathF.Min(centre.X, unit - centre.X));
        canvas.Save();
        canvas.Scale(1, deep / radius, centre.X, centre.Y);
        using var shade = Brush.Radial(centre.X, centre.Y, radius, SKColors.Black.Fade(strength), SKColors.Black.Fade(strength * 0.7f), SKColors.Black.Fade(0));
        canvas.DrawCircle(centre, radius, shade);
        canvas.Restore();
    }

    /// <summary>A hole with cracks around it, and what has been heaved up behind it.</summary>
    private void DrawPit(Random chance)
    {
        DrawCracks(chance);
        using (var hole = Ragged(chance, 1.04f, 0.07f))
        using (var dark = Brush.Down(middle.Y - high, middle.Y + high, SKColor.Parse("0A060E"), Deep))
            canvas.DrawPath(hole, dark);
        DrawSlabs(chance, isBefore: false);
    }

    private void DrawCracks(Random chance)
    {
        using SKPaint dark = Brush.Solid(Ink.Fade(0.85f)), edge = Brush.Solid(Stone.Mix(Moon, 0.3f).Fade(0.5f));
        const int Cracks = 11;
        for (int i = 0; i < Cracks; i++)
        {
            float angle = (i + 0.7f * chance.NextSingle()) * MathF.Tau / Cracks, bend = 0.16f * (chance.NextSingle() - 0.5f), reach = 1.28f + 0.25f * chance.NextSingle();
            SKPoint from = On(angle - 0.05f), to = On(angle + 0.05f), knee = On(angle + bend, 1.16f), tip = On(angle - bend * 0.5f, reach), down = new(0, unit * 0.005f);
            using SKPath crack = Polygon.Of(from, knee - down, tip, knee + down, to), light = Polygon.Of(from + down, knee, tip + down, knee + down + down, to + down);
            canvas.DrawPath(light, edge);
            canvas.DrawPath(crack, dark);
        }
    }

    /// <summary>The ground around the creature with an uneven edge.</summary>
    private SKPath Ragged(Random chance, float reach, float uneven) =>
        Polygon.Of([.. Enumerable.Range(0, 26).Select(i => On(i * MathF.Tau / 26, reach + uneven * chance.NextSingle()))]);

    /// <summary>Pieces of the ground that it has broken open: they lean outwards around the hole, the largest at its sides.</summary>
    private void DrawSlabs(Random chance, bool isBefore)
    {
        if (isBefore)
            DrawSoil(chance);
        int count = Math.Max(5, (int)(wide / unit * 22));
        var turns = Enumerable.Range(0, count).Select(i => ((i + 0.5f + 0.7f * (chance.NextSingle() - 0.5f)) / count - 0.5f) * MathF.PI * 1.04f);
        foreach (float turn in isBefore ? turns.OrderBy(turn => -MathF.Abs(turn)) : turns.OrderBy(MathF.Abs))
        {
            float angle = isBefore ? MathF.PI - turn : turn, side = MathF.Sin(angle), size = 0.45f + 0.55f * chance.NextSingle();
            float half = unit * (0.020f + 0.034f * size), tall = unit * (0.030f + (0.030f + 0.050f * MathF.Abs(side)) * size);
            DrawSlab(chance, On(angle, isBefore ? 1.06f : 1) + new SKPoint(0, unit * (isBefore ? 0.022f : 0.008f)), half, tall, side * tall * (0.4f + 0.5f * chance.NextSingle()));
        }
    }

    /// <summary>Earth that was thrown up along the hole's near edge.</summary>
    private void DrawSoil(Random chance)
    {
        const int Steps = 24;
        float From(int i) => MathF.PI * (0.46f + 1.08f * i / Steps);
        using var soil = Polygon.Of([
            .. Enumerable.Range(0, Steps + 1).Select(i => On(From(i), 0.96f) - new SKPoint(0, unit * (0.004f + 0.018f * chance.NextSingle()))),
            .. Enumerable.Range(0, Steps + 1).Reverse().Select(i => On(From(i), 1.14f + 0.10f * chance.NextSingle()) + new SKPoint(0, unit * 0.012f))]);
        using var line = Brush.Solid(Ink).Line(unit * 0.010f);
        using var fill = Brush.Linear(new(middle.X - wide, 0), new(middle.X + wide, 0), Soil.Mix(Deep, 0.5f), Soil, Soil.Mix(Moon, 0.25f));
        canvas.DrawPath(soil, line);
        canvas.DrawPath(soil, fill);
    }

    private void DrawSlab(Random chance, SKPoint foot, float half, float tall, float lean)
    {
        foot = Within(foot, half * 1.6f + MathF.Abs(lean));
        float cut = half * (0.3f + 0.5f * chance.NextSingle()), drop = tall * (0.15f + 0.25f * chance.NextSingle());
        float thick = half * 0.42f;
        SKPoint a = new(foot.X - half, foot.Y), b = new(foot.X - half * 0.86f + lean, foot.Y - tall + drop), c = new(foot.X - half + cut + lean, foot.Y - tall), d = new(foot.X + half * 0.8f + lean, foot.Y - tall + drop * 0.4f), e = new(foot.X + half, foot.Y);
        var back = new SKPoint(thick, -thick * 0.5f);
        var stone = Stone.Mix(Deep, 0.15f + 0.25f * chance.NextSingle());
        using (var outline = Polygon.Of(a, b, b + back, c + back, d + back, e + back, e))
        using (var line = Brush.Solid(Ink).Line(unit * 0.011f))
        using (var fill = Brush.Solid(stone.Mix(Moon, 0.42f)))
        {
            canvas.DrawPath(outline, line);
            canvas.DrawPath(outline, fill);
        }

        using (var face = Polygon.Of(a, b, c, d, e))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, stone, stone.Mix(Deep, 0.65f)))
            canvas.DrawPath(face, fill);
        using (var flank = Polygon.Of(d, d + back, e + back, e))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, stone.Mix(Moon, 0.60f), stone.Mix(Moon, 0.12f)))
            canvas.DrawPath(flank, fill);
        using var crack = Brush.Solid(Ink.Fade(0.7f)).Line(unit * 0.0035f);
        canvas.DrawLine(c, new(foot.X - half * 0.1f + lean * 0.4f, foot.Y - tall * 0.45f), crack);
        canvas.DrawLine(d, e, crack);
    }

    private void DrawStones(Random chance, bool isBefore)
    {
        // It is so wide that all of them lie at its left, and get their light from the right.
        var scene = new Scene(canvas, new SKSize(unit * 9, unit), mood, seed);
        for (int i = 0; i < 5; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, angle = (isBefore ? MathF.PI : 0) + (isBefore ? -side : side) * (0.9f + 0.6f * chance.NextSingle());
            float size = unit * (0.014f + 0.022f * chance.NextSingle());
            Barrens.Boulder(scene, chance, Within(On(angle, 1.12f + 0.12f * chance.NextSingle()), size * 1.7f) + new SKPoint(0, unit * 0.02f), size);
        }
    }

    /// <summary>Water in which the moon glitters, with rings around the creature.</summary>
    private void DrawPool(Random chance)
    {
        using var pool = Curves.Closed([.. Enumerable.Range(0, 18).Select(i => On(i * MathF.Tau / 18, 1.30f + 0.12f * chance.NextSingle()))]);
        using (var bank = Brush.Solid(Ink).Line(unit * 0.012f))
            canvas.DrawPath(pool, bank);
        using (var fill = Brush.Linear(On(-MathF.PI / 2, 1.3f), On(MathF.PI / 2, 1.3f), Water.Mix(Deep, 0.65f), Water.Mix(Deep, 0.35f), Water, Water.Mix(Moon, 0.35f)))
            canvas.DrawPath(pool, fill);
        canvas.Save();
        canvas.ClipPath(pool, antialias: true);
        using var ring = Brush.Solid(Foam.Fade(0.55f)).Line(unit * 0.005f);
        foreach (float reach in (ReadOnlySpan<float>)[1.12f, 1.26f])
            for (float angle = 0; angle < MathF.Tau; angle += 0.5f + 0.5f * chance.NextSingle())
                DrawRipple(angle, angle + 0.25f + 0.35f * chance.NextSingle(), reach, ring);
        canvas.Restore();
    }

    private void DrawRipple(float from, float to, float reach, SKPaint paint)
    {
        using var line = Curves.Open([.. Enumerable.Range(0, 6).Select(i => On(float.Lerp(from, to, i / 5f), reach))]);
        canvas.DrawPath(line, paint);
    }

    /// <summary>The wave around the creature, and water that it throws up at its sides.</summary>
    private void DrawSurf(Random chance)
    {
        using var line = Brush.Solid(Ink).Line(unit * 0.010f);
        foreach (float turn in (ReadOnlySpan<float>)[0.53f, -0.53f, 0.46f, -0.46f, 0.38f, -0.38f, 0.28f, -0.28f])
        {
            float side = MathF.Sign(turn), strength = MathF.Abs(turn) * 2, tall = unit * (0.02f + 0.10f * strength * strength * (0.7f + 0.5f * chance.NextSingle())), half = unit * (0.018f + 0.016f * strength);
            var foot = Within(On(MathF.PI * (1 - turn), 1.02f), half * 2.7f);
            SKPoint At(float across, float up) => new(foot.X + side * across * half, foot.Y - up * tall);
            using var tongue = Curves.Closed(At(-1.2f, -0.2f), At(-1, 0.25f), At(-0.5f, 0.7f), At(1.5f, 1.05f), At(1.5f, 1.05f), At(1.2f, 0.75f), At(0.7f, 0.4f), At(1.5f, -0.2f));
            canvas.DrawPath(tongue, line);
            using (var fill = Brush.Down(foot.Y - tall, foot.Y, Foam, Water.Mix(Foam, 0.45f), Water))
                canvas.DrawPath(tongue, fill);
            float size = unit * (0.004f + 0.005f * chance.NextSingle());
            var drop = At(1.6f + chance.NextSingle(), 1.15f + 0.3f * chance.NextSingle());
            canvas.DrawCircle(drop, size, line);
            using var light = Brush.Solid(Foam);
            canvas.DrawCircle(drop, size, light);
        }

        const int Waves = 19;
        float From(float i) => MathF.PI * (0.43f + 1.14f * i / (Waves - 1));
        SKPoint[] crest = [.. Enumerable.Range(0, Waves).Select(i => On(From(i), 1.0f) - new SKPoint(0, unit * (i % 2 == 0 ? 0.004f : 0.026f + 0.014f * chance.NextSingle())))];
        SKPoint[] foam = [.. Enumerable.Range(0, Waves).Reverse().Select(i => On(From(i), 1.05f) + new SKPoint(0, unit * (i % 2 == 0 ? 0.018f : 0.004f)))];
        using var wave = Curves.Closed([.. crest, .. Enumerable.Range(0, Waves).Reverse().Select(i => On(From(i), 1.16f) + new SKPoint(0, unit * 0.014f))]);
        using var top = Curves.Closed([.. crest, .. foam]);
        canvas.DrawPath(wave, line);
        using (var fill = Brush.Linear(On(-MathF.PI / 2), On(MathF.PI / 2), Water.Mix(Deep, 0.35f), Water, Water.Mix(Foam, 0.35f)))
            canvas.DrawPath(wave, fill);
        using (var fill = Brush.Linear(On(-MathF.PI / 2), On(MathF.PI / 2), Foam.Mix(Water, 0.35f), Foam, Foam.Mix(SKColors.White, 0.6f)))
            canvas.DrawPath(top, fill);
    }

    /// <summary>A bank of mist that rolls outwards and thins out over the ground.</summary>
    private void DrawBillows(Random chance, bool isBefore)
    {
        if (!isBefore)
        {
            DrawPuffs(chance, -0.62f, 0.62f, 1.04f, unit * 0.085f, Mist.Mix(Deep, 0.50f));
            Thin();
            return;
        }

        DrawStreaks(chance, 1.15f, Mist.Mix(Deep, 0.35f));
        DrawPuffs(chance, 0.36f, 1.64f, 1.00f, unit * 0.070f, Mist.Mix(Deep, 0.30f));
        DrawPuffs(chance, 0.56f, 1.44f, 1.28f, unit * 0.046f, Mist.Mix(Deep, 0.08f));
        Thin();
        DrawStreaks(chance, 1.45f, Mist);

        void Thin()
        {
            using var end = Brush.Down(middle.Y + high * 0.2f, middle.Y + high + unit * 0.035f, SKColors.Black, SKColors.Black.Fade(0.8f), SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)).Mode(SKBlendMode.DstIn);
            canvas.DrawPaint(end);
        }
    }

    /// <summary>Thin banks that drift to both sides.</summary>
    private void DrawStreaks(Random chance, float reach, SKColor colour)
    {
        using var fill = Brush.Linear(new(unit * 0.02f, 0), new(unit * 0.98f, 0), colour.Fade(0), colour.Fade(0.75f), colour.Fade(0.55f), colour.Mix(Moon, 0.3f).Fade(0.85f), colour.Fade(0));
        for (int i = 0; i < 6; i++)
        {
            var at = On(MathF.PI * (0.5f + (i + chance.NextSingle()) / 6), reach);
            float half = unit * (0.09f + 0.09f * chance.NextSingle()), thick = unit * (0.006f + 0.006f * chance.NextSingle());
            using var streak = Curves.Closed(at + new SKPoint(-half, 0), at + new SKPoint(-half, 0), at + new SKPoint(-half * 0.3f, -thick), at + new SKPoint(half * 0.4f, -thick * 0.6f), at + new SKPoint(half, thick * 0.3f), at + new SKPoint(half, thick * 0.3f), at + new SKPoint(0, thick));
            canvas.DrawPath(streak, fill);
        }
    }

    /// <summary>Round heaps side by side along the edge, as one shape with a line around it, lit from the right.</summary>
    /// <param name="from">With <paramref name="to"/> a part of the edge, in half turns from the far side.</param>
    private void DrawPuffs(Random chance, float from, float to, float reach, float size, SKColor colour)
    {
        int count = Math.Max(5, (int)(wide * 2.4f / size));
        SKPath? all = null;
        var curls = new List<(SKPoint Place, float Size)>();
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count, radius = size * (0.7f + 0.6f * chance.NextSingle()) * (0.75f + 0.50f * MathF.Abs(MathF.Sin(share * MathF.Tau)));
            var place = Within(On(MathF.PI * float.Lerp(from, to, share), reach), radius * 1.35f);
            curls.Add((place, radius));
            var puff = Curves.Oval(place.X, place.Y, radius * 1.35f, radius);
            if (all is null)
            {
                all = puff;
                continue;
            }

            using (puff)
            using (var before = all)
                all = before.Op(puff, SKPathOp.Union);
        }

        using var bank = all!;
        using (var line = Brush.Solid(Ink).Line(unit * 0.010f))
            canvas.DrawPath(bank, line);
        var scene = new Scene(canvas, new SKSize(unit, unit), mood, seed);
        scene.FillLit(bank, new(-size, size), colour.Mix(SKColor.Parse("F4ECFF"), 0.62f), (0.16f, colour.Mix(SKColors.White, 0.14f)), (0.36f, colour), (0.60f, colour.Mix(Deep, 0.22f)));
        using var curl = Brush.Solid(colour.Mix(Ink, 0.6f)).Line(unit * 0.004f);
        foreach (var (place, radius) in curls.Where((_, i) => i % 3 == 1))
        {
            using var arc = Curves.Open(place + new SKPoint(-radius * 1.1f, radius * 0.2f), place + new SKPoint(-radius * 0.8f, -radius * 0.7f), place + new SKPoint(radius * 0.6f, -radius * 0.75f), place + new SKPoint(radius * 0.8f, radius * 0.1f), place + new SKPoint(radius * 0.1f, radius * 0.3f), place + new SKPoint(0, -radius * 0.1f));
            canvas.DrawPath(arc, curl);
        }
    }
}
