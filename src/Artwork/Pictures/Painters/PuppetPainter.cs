using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// One frame of a painted figure that moves about its feet. The number at the end of the name is the frame: from 0 it sways,
/// from 16 it lunges, from 30 it shakes itself awake.
/// </summary>
internal sealed class PuppetPainter : Painter
{
    private const int Lunge = 16, Waking = 30, End = 44;

    /// <summary>The room around the figure for its movements.</summary>
    private const float Room = 1 / 6f;

    protected override SKSizeI UsualSize => new(90, 90);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var area = SKRect.Inflate(SKRect.Create(size), -size.Width * Room, -size.Height * Room);
        var (lean, height, lift) = PoseAt(subject.Id);
        canvas.Translate(area.MidX, area.Bottom - lift * size.Height);
        canvas.RotateDegrees(lean);
        canvas.Scale(1 / MathF.Sqrt(height), height);
        canvas.Translate(-area.MidX, -area.Bottom);
        using var figure = new Depiction(subject.Glyph, area, subject.Tone(), subject.Look.Turn);
        figure.Draw(canvas);
    }

    /// <summary>Degrees to the right, the share of its usual height, and how far it is off the ground.</summary>
    private static (float Lean, float Height, float Lift) PoseAt(int frame)
    {
        switch (frame)
        {
            case < Lunge:
                float sway = MathF.Sin(frame * MathF.Tau / (Lunge - 1));
                return (5 * sway, 1 + 0.03f * sway * sway, 0);
            case < Waking:
                float share = (frame - Lunge) / (float)(Waking - Lunge - 1);
                float blow = share < 0.4f ? -MathF.Sin(share / 0.4f * MathF.PI) * 0.5f : MathF.Sin((share - 0.4f) / 0.6f * MathF.PI);
                return (20 * blow, 1 - 0.16f * MathF.Max(0, -blow) + 0.08f * MathF.Max(0, blow), 0.08f * MathF.Max(0, blow));
            default:
                float time = Math.Min(1, (frame - Waking) / (float)(End - Waking - 1));
                return (11 * MathF.Sin(time * 3 * MathF.Tau) * (1 - time),
                    1 - 0.25f * MathF.Cos(time * MathF.PI * 1.5f) * (1 - time), 0.12f * MathF.Sin(time * MathF.PI));
        }
    }
}
