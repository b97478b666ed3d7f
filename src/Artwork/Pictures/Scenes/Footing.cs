using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>
/// What a large creature stands on or comes out of: a part of it lies behind the creature, a part before it. It has the colour of the place
/// where the creature is shown. The moon stands at the right, behind it, so that shadows fall to the left and towards the viewer.
/// </summary>
internal abstract class Footing
{
    protected static readonly SKColor Moon = SKColor.Parse("FFEBC4"), Ink = SKColor.Parse("150C1C"), Stone = SKColor.Parse("64555F");
    protected static readonly SKColor Deep = SKColor.Parse("1E1428");

    protected static readonly Mood Mood = Mood.Of(285) with { Far = Stone.Mix(Moon, 0.12f), Near = Deep, Moon = Moon, Lamp = Moon };

    private float room;

    /// <summary>The part behind the creature or the one before it is drawn on it.</summary>
    protected SKCanvas Canvas { get; private set; } = null!;

    /// <summary>Of an oval on the ground, of which the creature fills the inside.</summary>
    protected SKPoint Middle { get; private set; }

    protected float Wide { get; private set; }

    protected float High { get; private set; }

    /// <summary>The picture's width, by which all sizes go.</summary>
    protected float Unit { get; private set; }

    protected int Seed { get; private set; }

    /// <summary>Half the width that it has at least, as a share of the picture's.</summary>
    protected virtual float Least => 0.14f;

    /// <summary>How much of its own colour it keeps, from 0 to 1.</summary>
    protected virtual float Own => 0.5f;

    /// <summary>Whether the creature comes out of it, so that its lower end is hidden.</summary>
    protected virtual bool IsOpen => true;

    /// <summary>Whether it fills the picture's width. Otherwise it lies where the creature does, as far as it keeps within the picture.</summary>
    protected virtual bool IsCentred => false;

    /// <summary>How dark it is around the creature: wide and close.</summary>
    protected virtual (float Wide, float Close) Shade => (0.6f, 0.75f);

    /// <param name="kind">See <see cref="Beasts.Beast.Ground"/>; also "floor", which is that of a house.</param>
    /// <param name="left">With <paramref name="right"/> how much of the ground the creature takes.</param>
    /// <param name="foot">Where it ends below.</param>
    /// <param name="unit">The picture's width.</param>
    public static Footing Of(string kind, float left, float right, float foot, float unit, int seed)
    {
        Footing footing = kind switch
        {
            "earth" => new BrokenEarth(),
            "water" => new Splash(isSea: false),
            "sea" => new Splash(isSea: true),
            "mist" => new MistBank(),
            _ => new FirmGround(isSwept: kind == "floor"),
        };
        footing.Unit = unit;
        footing.Seed = seed;
        footing.Settle(left, right, foot);
        return footing;
    }

    /// <summary>Draws the creature between the two parts.</summary>
    public void Draw(SKCanvas canvas, Action creature)
    {
        DrawShade(canvas);
        Paint(canvas, isBefore: false);
        canvas.SaveLayer();
        canvas.Save();
        if (IsOpen)
        {
            using var seen = new SKPathBuilder();
            seen.AddRect(new SKRect(-Unit, -Unit * 2, Unit * 3, Middle.Y));
            seen.AddOval(new SKRect(Middle.X - Wide, Middle.Y - High, Middle.X + Wide, Middle.Y + High));
            using var above = seen.Detach();
            canvas.ClipPath(above, antialias: true);
        }

        creature();
        canvas.Restore();
        // What is near the ground gets less light, but legs and robes must stand out from it.
        float dark = IsOpen ? 0.72f : 0.30f;
        using (var dusk = Brush.Down(
            Middle.Y - Unit * 0.26f, Middle.Y + High, Deep.Fade(0), Deep.Fade(dark * 0.3f), Deep.Fade(dark)).Mode(SKBlendMode.SrcATop))
            canvas.DrawPaint(dusk);
        canvas.Restore();
        Paint(canvas, isBefore: true);
    }

    /// <summary>Draws one of the two parts, in opaque colours.</summary>
    protected abstract void Draw(Random chance, bool isBefore);

    /// <summary>A place around the creature by its angle from the far side. What is further out than 1 keeps within the picture.</summary>
    protected SKPoint On(float angle, float reach = 1) => new(
        Middle.X + MathF.Sin(angle) * Wide * (reach > 1 ? 1 + (reach - 1) * room : reach), Middle.Y - MathF.Cos(angle) * High * reach);

    /// <summary>The place, or the nearest one where something that reaches this far to both sides isn't cut off by the picture's edge.</summary>
    protected SKPoint Within(SKPoint place, float reach) => new(Math.Clamp(place.X, Unit * 0.02f + reach, Unit * 0.98f - reach), place.Y);

    /// <summary>Some boulders that lie around.</summary>
    protected void DrawStones(Random chance, bool isBefore)
    {
        // It is so wide that all of them lie at its left, and get their light from the right.
        var scene = new Scene(Canvas, new SKSize(Unit * 9, Unit), Mood, Seed);
        for (int i = 0; i < 5; i++)
        {
            float side = i % 2 == 0 ? -1 : 1, angle = (isBefore ? MathF.PI : 0) + (isBefore ? -side : side) * (0.9f + 0.6f * chance.NextSingle());
            float size = Unit * (0.014f + 0.022f * chance.NextSingle());
            var foot = Within(On(angle, 1.12f + 0.12f * chance.NextSingle()), size * 1.7f) + new SKPoint(0, Unit * 0.02f);
            Barrens.Boulder(scene, chance, foot, size);
        }
    }

    /// <summary>Broken slabs of the ground that lean outwards around a hole, the largest at its sides.</summary>
    /// <param name="reach">How far out they stand, as for <see cref="On"/>.</param>
    protected void DrawSlabs(Random chance, bool isBefore, float reach = 1)
    {
        int count = Math.Max(5, (int)(Wide / Unit * 22));
        var turns = Enumerable.Range(0, count).Select(i => ((i + 0.5f + 0.7f * (chance.NextSingle() - 0.5f)) / count - 0.5f) * MathF.PI * 1.04f);
        foreach (float turn in isBefore ? turns.OrderBy(turn => -MathF.Abs(turn)) : turns.OrderBy(MathF.Abs))
        {
            float angle = isBefore ? MathF.PI - turn : turn, side = MathF.Sin(angle), size = 0.45f + 0.55f * chance.NextSingle();
            float half = Unit * (0.020f + 0.034f * size), tall = Unit * (0.030f + (0.030f + 0.050f * MathF.Abs(side)) * size);
            var foot = On(angle, isBefore ? reach + 0.06f : reach) + new SKPoint(0, Unit * (isBefore ? 0.022f : 0.008f));
            DrawSlab(chance, foot, half, tall, side * tall * (0.4f + 0.5f * chance.NextSingle()));
        }
    }

    /// <summary>They run from the hole's edge over the ground.</summary>
    protected void DrawCracks(Random chance)
    {
        using SKPaint dark = Brush.Solid(Ink.Fade(0.85f)), edge = Brush.Solid(Stone.Mix(Moon, 0.3f).Fade(0.5f));
        const int Cracks = 11;
        for (int i = 0; i < Cracks; i++)
        {
            float angle = (i + 0.7f * chance.NextSingle()) * MathF.Tau / Cracks, bend = 0.16f * (chance.NextSingle() - 0.5f);
            SKPoint from = On(angle - 0.05f), to = On(angle + 0.05f), knee = Within(On(angle + bend, 1.16f), 0);
            SKPoint tip = Within(On(angle - bend * 0.5f, 1.28f + 0.25f * chance.NextSingle()), 0), down = new(0, Unit * 0.005f);
            using var crack = Polygon.Of(from, knee - down, tip, knee + down, to);
            using var light = Polygon.Of(from + down, knee, tip + down, knee + down + down, to + down);
            Canvas.DrawPath(light, edge);
            Canvas.DrawPath(crack, dark);
        }
    }

    private void Settle(float left, float right, float foot)
    {
        Wide = MathF.Max((right - left) / 2, Unit * Least) + Unit * 0.015f;
        High = MathF.Min(Wide * 0.20f, Unit * 0.075f);
        float aside = IsCentred ? 0 : MathF.Max(0, Unit * 0.46f - Wide);
        Middle = new(Math.Clamp((left + right) / 2, Unit / 2 - aside, Unit / 2 + aside), foot - High * (IsOpen ? 0.7f : 0.45f));
        room = Math.Clamp(((Unit * 0.485f - MathF.Abs(Middle.X - Unit / 2)) / Wide - 1) / 0.45f, 0.05f, 1);
    }

    private void Paint(SKCanvas canvas, bool isBefore)
    {
        var area = new SKRect(0, MathF.Floor(Middle.Y - Unit * 0.25f), Unit, MathF.Ceiling(Middle.Y + Unit * 0.2f));
        SeeThrough.Draw(canvas, area, Own, part =>
        {
            Canvas = part;
            Draw(new Random(isBefore ? Seed + 1 : Seed), isBefore);
            Bristles.Mark(part, area);
        });
    }

    private void DrawShade(SKCanvas canvas)
    {
        // What stands on legs has light below it.
        Draw(-0.10f, 1.30f, IsOpen ? High * 1.5f + Unit * 0.030f : High * 0.7f + Unit * 0.012f, Shade.Wide);
        if (IsOpen)
            Draw(0, 1.08f, High * 1.15f + Unit * 0.030f, Shade.Close);

        void Draw(float aside, float reach, float deep, float strength)
        {
            var centre = new SKPoint(Middle.X + Wide * aside, Middle.Y + High * 0.15f);
            float radius = MathF.Min(Wide * reach, MathF.Min(centre.X, Unit - centre.X));
            Light.Shade(canvas, centre, radius, deep / radius, SKColors.Black.Fade(strength));
        }
    }

    private void DrawSlab(Random chance, SKPoint foot, float half, float tall, float lean)
    {
        foot = Within(foot, half * 1.6f + MathF.Abs(lean));
        float cut = half * (0.3f + 0.5f * chance.NextSingle()), drop = tall * (0.15f + 0.25f * chance.NextSingle()), thick = half * 0.42f;
        SKPoint At(float across, float up) => new(foot.X + across, foot.Y - up);
        SKPoint a = At(-half, 0), b = At(lean - half * 0.86f, tall - drop), c = At(lean + cut - half, tall);
        SKPoint d = At(lean + half * 0.8f, tall - drop * 0.4f), e = At(half, 0), back = new(thick, -thick * 0.5f);
        var stone = Stone.Mix(Deep, 0.15f + 0.25f * chance.NextSingle());
        using (var outline = Polygon.Of(a, b, b + back, c + back, d + back, e + back, e))
        using (var line = Brush.Solid(Ink).Line(Unit * 0.011f))
        using (var top = Brush.Solid(stone.Mix(Moon, 0.42f)))
        {
            Canvas.DrawPath(outline, line);
            Canvas.DrawPath(outline, top);
        }

        using (var face = Polygon.Of(a, b, c, d, e))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, stone, stone.Mix(Deep, 0.65f)))
            Canvas.DrawPath(face, fill);
        using (var flank = Polygon.Of(d, d + back, e + back, e))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, stone.Mix(Moon, 0.60f), stone.Mix(Moon, 0.12f)))
            Canvas.DrawPath(flank, fill);
        using var crack = Brush.Solid(Ink.Fade(0.7f)).Line(Unit * 0.0035f);
        Canvas.DrawLine(c, At(lean * 0.4f - half * 0.1f, tall * 0.45f), crack);
        Canvas.DrawLine(d, e, crack);
    }
}
