using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>What belongs to an old temple: its whole front, a gate, a coffer, or a stone that holds a picture.</summary>
internal sealed class TemplePainter(TemplePainter.Part part) : Painter
{
    public enum Part { Front, Gate, Coffer, Stele }

    protected override SKSizeI UsualSize => part switch
    {
        Part.Front => new(1000, 620),
        Part.Coffer => new(140, 80),
        Part.Gate => new(120, 160),
        _ => new(160, 140),
    };

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / UsualSize.Width, size.Height / UsualSize.Height);
        var scene = new Scene(canvas, new SKSize(UsualSize.Width, part == Part.Front ? 560 : 360), Mood.Of(subject.Look.Hue ?? 268), subject.Seed);
        var court = new NileCourt(scene, new Random(subject.Seed), Tone.Of(subject.Look)?.Base);
        scene.Paint(SKRect.Create(UsualSize), () =>
        {
            var foot = new SKPoint(UsualSize.Width / 2f, UsualSize.Height - 18);
            switch (part)
            {
                case Part.Front:
                    DrawFront(court, new SKPoint(foot.X, 500));
                    break;
                case Part.Gate:
                    court.Gate(foot, 42, 130);
                    break;
                case Part.Coffer:
                    court.Coffer(foot, 40);
                    break;
                case Part.Stele:
                    court.Stele(foot, 48, 116);
                    break;
            }
        });
    }

    private static void DrawFront(NileCourt court, SKPoint foot)
    {
        court.Palm(foot + new SKPoint(-360, -10), 280, 0.03f);
        court.Palm(foot + new SKPoint(362, -14), 300, -0.03f);
        court.Pylon(foot, 250, 420);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            court.Obelisk(foot + new SKPoint(side * 284, 12), 23, 310);
            court.Plinth(foot + new SKPoint(side * 164, 26), 44, 36);
            court.Cat(foot + new SKPoint(side * 164, -6), 120);
            court.Brazier(foot + new SKPoint(side * 86, 38), 98);
        }

        court.Papyrus(foot + new SKPoint(-346, 24), 88);
        court.Jar(foot + new SKPoint(350, 26), 62, NileCourt.Teal);
        court.Jar(foot + new SKPoint(390, 32), 48, NileCourt.Red);
    }
}
