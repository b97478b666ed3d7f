using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>Head and shoulders of someone, painted as the figures of beasts and things are.</summary>
internal sealed class PaintedPerson : IDisposable
{
    private const int AuraPixels = 72;

    private readonly Layers layers;
    private readonly Head head;
    private readonly SKMatrix place;
    private readonly SKMatrix pose;
    private readonly SKRect bounds;

    /// <param name="area">Shoulders may reach beyond its sides.</param>
    /// <param name="prop">What they hold, if their pose has a free hand.</param>
    /// <param name="metal">Of which it is, unless its materials are known.</param>
    public PaintedPerson(Person person, SKRect area, Tone own, string? prop = null, Tone? metal = null)
    {
        layers = new Layers(own);
        head = new Head(person);
        var cloth = own.Base;
        float large = person.Age == 0 ? 1.06f : 1;
        pose = SKMatrix.CreateRotationDegrees(person.Mood switch { "stern" => 0, "sly" or "singing" => -5, _ => 3 }, 0, 24).PreConcat(SKMatrix.CreateScale(large, large, 0, 26));
        if (person.Behind is { } figure)
            layers.AddFigure(figure, new SKRect(-56, -46, 56, 62), 0, Tone.Find("steel")!);
        layers.Place = pose;
        Headgear.AddBehind(layers, person, cloth);
        Hair.AddBehind(layers, person);
        layers.Place = SKMatrix.Identity;
        var arms = person.Pose is { } posture ? new Arms(layers, person, posture, cloth, metal ?? own, prop) : null;
        arms?.Add(inFront: false);
        Dress.Add(layers, person, cloth);
        layers.Place = pose;
        head.AddFace(layers);
        Hair.AddBeard(layers, person, head);
        Hair.AddBefore(layers, person, head);
        Headgear.AddBefore(layers, person, head, cloth, own);
        layers.Place = SKMatrix.Identity;
        arms?.Add(inFront: true);

        var whole = layers.Silhouette.TightBounds;
        // Under a tall hat less is seen of the chest.
        float foot = person.Pose is null ? Math.Clamp(whole.Top + 106, 48, Dress.Foot) : Dress.Waist, height = foot - whole.Top;
        float middle = person.Pose is null ? 0 : (whole.Left + whole.Right) / 2;
        float scale = person.Pose is null ? area.Height / height : MathF.Min(area.Height / height, area.Width * 1.04f / whole.Width);
        place = SKMatrix.CreateTranslation(area.MidX, area.Bottom).PreConcat(SKMatrix.CreateScale(scale, scale)).PreConcat(SKMatrix.CreateTranslation(-middle, -foot));
        float side = person.Pose is null ? height * 1.18f : MathF.Max(height, whole.Width) + 6;
        bounds = SKRect.Create(middle - side / 2, whole.Top - 2, side, side);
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
        using (var spread = Brush.Solid(colour.WithAlpha(255)).Line(bounds.Width * (0.05f + reach)).Blur(bounds.Width * reach * 0.6f))
            small.Canvas.DrawPath(layers.Silhouette, spread);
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
