using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>What stands in the courts of an old temple: painted stone, water, palms and fire. The moon lights it from the right.</summary>
/// <param name="scene">Its height says how thick the lines of ink are.</param>
/// <param name="rock">What plinths and steles are hewn of, if that isn't sandstone.</param>
internal sealed partial class NileCourt(Scene scene, Random chance, SKColor? rock = null)
{
    public static readonly SKColor Sand = SKColor.Parse("D9AE78"), Lapis = SKColor.Parse("2F5FB4"), Teal = SKColor.Parse("1F8F8A");
    public static readonly SKColor Red = SKColor.Parse("B8452F"), Gold = SKColor.Parse("F2BE4A"), Fire = SKColor.Parse("FFB050");

    private static readonly SKColor Basalt = SKColor.Parse("3E3A5C"), Leaf = SKColor.Parse("4E9A52"), Bark = SKColor.Parse("8A6248");

    /// <summary>In the order in which they are written down the shafts.</summary>
    private static readonly string[] Signs = ["eye-of-horus", "ankh", "egyptian-bird", "scarab-beetle"];

    private readonly SKCanvas canvas = scene.Canvas;

    public Masonry Stone { get; } = InMoonlight(scene, chance, rock ?? Sand);

    /// <summary>A piece with a lit edge on the right and shade on the left.</summary>
    /// <param name="depth">How wide the edge is.</param>
    /// <param name="line">How thick the ink around it is, as a share of the usual one.</param>
    public void Add(SKPath shape, SKColor colour, float depth = 3, float line = 1)
    {
        using (shape)
        {
            using (var ink = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.005f * line)))
                canvas.DrawPath(shape, ink);
            SKColor night = scene.Mood.Near, edge = colour.Mix(scene.Mood.Moon, 0.5f);
            scene.FillLit(shape, new SKPoint(-depth, depth * 0.4f), edge,
                (0.6f, colour), (2.4f, colour.Mix(night, 0.26f)), (4.2f, colour.Mix(night, 0.5f)));
        }
    }

    /// <summary>Colour in a carving, whose edges catch the light.</summary>
    public void Carve(SKPath shape, SKColor colour, float depth)
    {
        foreach (var (away, paint) in (ReadOnlySpan<(float, SKColor)>)[
            (depth, Stone.Lit), (-depth * 0.7f, scene.InkColour), (0, colour.Mix(Stone.Shade, 0.16f))])
        {
            canvas.Save();
            canvas.Translate(away, -away * 0.3f);
            using var fill = Brush.Solid(paint);
            canvas.DrawPath(shape, fill);
            canvas.Restore();
        }
    }

    /// <summary>The shadow on the ground.</summary>
    private void Shade(SKPoint foot, float half) => Light.Shade(canvas, foot - new SKPoint(half * 0.2f, 0), half * 1.4f, 0.26f, scene.InkColour);

    /// <summary>Painted rings around a shaft, the first one lowest.</summary>
    private void Bands(float x, float top, float half, float thick, params ReadOnlySpan<SKColor> colours)
    {
        foreach (var colour in colours)
        {
            SKColor dark = colour.Mix(scene.Mood.Near, 0.55f), plain = colour.Mix(scene.Mood.Near, 0.1f), lit = colour.Mix(scene.Mood.Moon, 0.2f);
            using var band = Brush.Linear(new(x - half, 0), new(x + half, 0), dark, plain, lit);
            canvas.DrawRect(x - half, top, half * 2, thick * 0.86f, band);
            top -= thick;
        }
    }

    /// <summary>Signs below each other, cut into the stone.</summary>
    /// <param name="place">Half its width and where it begins and ends above the foot, in parts of the unit.</param>
    private void Write(SKPoint foot, float unit, (float Half, float Bottom, float Top) place, float step)
    {
        var area = new SKRect(foot.X - unit * place.Half, foot.Y - unit * place.Top, foot.X + unit * place.Half, foot.Y - unit * place.Bottom);
        int sign = chance.Next(Signs.Length);
        using SKPaint cut = Brush.Solid(scene.Mood.Near.Mix(Red, 0.3f).Fade(0.8f)), lit = Brush.Solid(Stone.Lit.Fade(0.7f));
        for (float top = area.Top; top + step <= area.Bottom; top += step)
        {
            using var shape = Glyphs.Fit(Signs[sign++ % Signs.Length], SKRect.Create(area.Left, top, area.Width, step * 0.8f));
            canvas.Save();
            canvas.Translate(-0.8f, 0.8f);
            canvas.DrawPath(shape, lit);
            canvas.Restore();
            canvas.DrawPath(shape, cut);
        }
    }

    /// <summary>What has two equal halves, of which the right one is given, from below upwards and in parts of the unit.</summary>
    private static SKPoint[] Twofold(SKPoint foot, float unit, params ReadOnlySpan<(float Aside, float Up)> half)
    {
        var outline = new SKPoint[half.Length * 2];
        for (int i = 0; i < half.Length; i++)
        {
            outline[i] = new(foot.X + half[i].Aside * unit, foot.Y - half[i].Up * unit);
            outline[^(i + 1)] = new(foot.X - half[i].Aside * unit, foot.Y - half[i].Up * unit);
        }

        return outline;
    }

    private static Masonry InMoonlight(Scene scene, Random chance, SKColor rock) =>
        new(scene, chance, rock.Mix(scene.Mood.Near, 0.62f), rock.Mix(scene.Mood.Near, 0.30f), rock.Mix(scene.Mood.Moon, 0.30f));
}
