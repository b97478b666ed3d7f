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

    /// <summary>It fills the picture's width. Else it lies where the creature does, as far as it keeps within the picture.</summary>
    protected virtual bool IsCentred => false;

    /// <summary>How dark it is around the creature: wide and close.</summary>
    protected virtual (float Wide, float Close) Shade => (0.6f, 0.75f);

    /// <param name="kind">See <see cref="Beasts.Beast.Ground"/>.</param>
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
            _ => new FirmGround(),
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

    /// <summary>The place, or the next one where something that reaches so far to both sides isn't cut off by the picture's edge.</summary>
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
}
