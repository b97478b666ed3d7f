using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Someone of the cast, painted as the figures of beasts and things are.</summary>
internal sealed class PaintedPerson : IDisposable
{
    private const int AuraPixels = 72;

    private readonly Layers layers;
    private readonly Head head;
    private readonly SKMatrix place;
    private readonly SKMatrix pose;
    private readonly SKRect bounds;

    /// <param name="area">Their foot stands on its lower edge. The shoulders of a bust may reach beyond its sides.</param>
    /// <param name="prop">What they hold, if their pose has a free hand.</param>
    /// <param name="metal">Of which it is, unless its materials are known.</param>
    public PaintedPerson(Person person, SKRect area, Tone own, Extent extent, string? prop = null, Tone? metal = null, bool looksLeft = false)
    {
        layers = new Layers(own);
        head = new Head(person);
        var cloth = own.Base;
        float large = person.Age == 0 ? 1.06f : 1;
        var stance = SKMatrix.CreateScale(looksLeft ? -1 : 1, 1);
        pose = stance.PreConcat(SKMatrix.CreateRotationDegrees(person.Mood switch { "stern" => 0, "sly" or "singing" => -5, _ => 3 }, 0, 24)).PreConcat(SKMatrix.CreateScale(large, large, 0, 26));
        layers.Place = pose;
        Headgear.AddBehind(layers, person, cloth);
        bool hasFace = !Headgear.HidesFace(person.Hat);
        if (hasFace)
            Hair.AddBehind(layers, person);
        layers.Place = stance;
        var arms = extent == Extent.Bust ? null : new Arms(layers, person, Pose.Of(person, extent), cloth, metal ?? own, prop);
        arms?.Add(inFront: false);
        if (extent == Extent.Whole)
            Legs.Add(layers, person, cloth);
        Dress.Add(layers, person, cloth, extent == Extent.Bust);
        if (extent == Extent.Whole)
            Dress.AddBelt(layers, person);
        layers.Place = pose;
        if (hasFace)
        {
            head.AddFace(layers);
            Hair.AddBeard(layers, person, head);
            Hair.AddBefore(layers, person, head);
        }

        Headgear.AddBefore(layers, person, head, cloth, own);
        layers.Place = stance;
        arms?.Add(inFront: true);

        var whole = layers.Bounds;
        // Under a tall hat less is seen of the chest.
        float foot = extent switch { Extent.Whole => Legs.Foot, Extent.Half => Dress.Waist, _ => Math.Clamp(whole.Top + 106, 48, Dress.Foot) };
        float height = foot - whole.Top, middle = extent == Extent.Bust ? 0 : whole.MidX;
        float scale = extent == Extent.Bust ? area.Height / height : MathF.Min(area.Height / height, area.Width * 1.04f / whole.Width);
        place = SKMatrix.CreateTranslation(area.MidX, area.Bottom).PreConcat(SKMatrix.CreateScale(scale, scale)).PreConcat(SKMatrix.CreateTranslation(-middle, -foot));
        float side = extent == Extent.Bust ? height * 1.18f : MathF.Max(height, whole.Width) + 6;
        bounds = SKRect.Create(middle - side / 2, whole.Top - 2, side, side);
        Bounds = place.MapRect(SKRect.Create(whole.Left, whole.Top, whole.Width, height));
    }

    public SKRect Bounds { get; }

    /// <summary>The shadow that they cast forwards on flat ground, leaning by a share of their height.</summary>
    public void DrawShadow(SKCanvas canvas, SKColor colour, float lean, float depth)
    {
        using var blur = SKImageFilter.CreateBlur(Bounds.Height * 0.012f, Bounds.Height * 0.012f);
        using var soft = new SKPaint { ImageFilter = blur, Color = SKColors.White.WithAlpha(colour.Alpha) };
        using var shade = Brush.Solid(colour.WithAlpha(255));
        canvas.SaveLayer(soft);
        canvas.Translate(0, Bounds.Bottom);
        canvas.Concat(new SKMatrix(1, lean, 0, 0, -depth, 0, 0, 0, 1));
        canvas.Translate(0, -Bounds.Bottom);
        canvas.Concat(in place);
        layers.DrawWhole(canvas, shade);
        canvas.Restore();
    }

    /// <summary>Light that shines out from behind, as far as this share of the size.</summary>
    public void DrawAura(SKCanvas canvas, SKColor colour, float reach)
    {
        canvas.Save();
        canvas.Concat(in place);
        float room = bounds.Width * (0.03f + reach * 2.2f);
        var area = SKRect.Inflate(bounds, room, room);
        using var small = SKSurface.Create(new SKImageInfo(AuraPixels, AuraPixels));
        small.Canvas.Scale(AuraPixels / area.Width, AuraPixels / area.Height);
        small.Canvas.Translate(-area.Left, -area.Top);
        // A strong wide blur costs a fraction of broad lines around every piece, and looks the same at this size.
        float softness = bounds.Width * (0.018f + reach * 0.95f);
        using (var blur = SKImageFilter.CreateBlur(softness, softness))
        using (var strong = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 2.6f, 0]))
        using (var soft = new SKPaint { ImageFilter = blur, ColorFilter = strong })
        using (var fill = Brush.Solid(colour.WithAlpha(255)))
        {
            small.Canvas.SaveLayer(soft);
            layers.DrawWhole(small.Canvas, fill);
            small.Canvas.Restore();
        }

        using var shape = small.Snapshot();
        using var paint = Brush.Solid(SKColors.White.WithAlpha(colour.Alpha));
        canvas.DrawImage(shape, area, new SKSamplingOptions(SKFilterMode.Linear), paint);
        canvas.Restore();
    }

    public void Draw(SKCanvas canvas, Lighting light)
    {
        canvas.Save();
        canvas.Concat(in place);
        layers.Paint(canvas, bounds, light);
        canvas.Concat(in pose);
        head.DrawFeatures(canvas);
        canvas.Restore();
    }

    public void Dispose() => layers.Dispose();
}
