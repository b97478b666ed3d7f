using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>What belongs to an old temple: its whole front, its hall, a gate, a coffer, or a stone that holds a picture.</summary>
internal sealed class TemplePainter(TemplePainter.Part part) : Painter
{
    public enum Part { Front, Hall, Gate, Coffer, Stele }

    protected override SKSizeI UsualSize => part switch
    {
        Part.Front => new(1000, 620),
        Part.Hall => new(1280, 720),
        Part.Coffer => new(140, 80),
        Part.Gate => new(120, 160),
        _ => new(160, 140),
    };

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / UsualSize.Width, size.Height / UsualSize.Height);
        // On which the lines of ink depend.
        float land = part is Part.Front or Part.Hall ? 560 : 360;
        var scene = new Scene(canvas, new SKSize(UsualSize.Width, land), Mood.Of(subject.Look.Hue ?? 268), subject.Seed);
        var court = new NileCourt(scene, new Random(subject.Seed), Tone.Of(subject.Look)?.Base);
        scene.Paint(SKRect.Create(UsualSize), () =>
        {
            var foot = new SKPoint(UsualSize.Width / 2f, UsualSize.Height - 18);
            switch (part)
            {
                case Part.Front:
                    DrawFront(court, new SKPoint(foot.X, 500));
                    break;
                case Part.Hall:
                    DrawHall(scene, court);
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

    /// <summary>Its middle is quiet, for whoever fights there.</summary>
    private static void DrawHall(Scene scene, NileCourt court)
    {
        const float Wide = 1280, Tall = 720, Floor = 520, Course = 44;
        var (canvas, stone, night) = (scene.Canvas, court.Stone, scene.Mood.Near);
        canvas.DrawColor(stone.Joint);
        stone.Lay((along, down) => new(along, down), Wide, Floor, Course, (along, _) => 0.10f + 0.34f * MathF.Abs(along / Wide - 0.5f), 2.6f);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            canvas.Save();
            canvas.Translate(Wide / 2 + side * 290, 130);
            canvas.Scale(-side, 1);
            using (var giant = Glyphs.Fit("egyptian-walk", new SKRect(-110, 0, 110, 330)))
                court.Carve(giant, (side < 0 ? NileCourt.Lapis : NileCourt.Red).Mix(night, 0.5f), 2.4f);
            canvas.Restore();
        }

        // Slabs that grow towards the viewer
        stone.Lay((along, down) => new(Wide / 2 + (along - Wide / 2) * (1 + down / 260), Floor + down), Wide, Tall - Floor, 50,
            (_, down) => 0.24f + 0.10f * down / 200, 3);
        using (var contact = Brush.Down(Floor, Floor + 50, scene.InkColour.Fade(0.8f), scene.InkColour.Fade(0)))
            canvas.DrawRect(0, Floor, Wide, 50, contact);
        using (var dusk = Brush.Down(0, Tall, night.Fade(0.75f), night.Fade(0.35f), night.Fade(0.30f), night.Fade(0.7f)))
            canvas.DrawRect(0, 0, Wide, Tall, dusk);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            court.Column(new(Wide / 2 + side * 500, Floor + 20), 34, 640);
            court.Brazier(new(Wide / 2 + side * 424, Floor + 36), 150);
            court.Column(new(Wide / 2 + side * 612, Floor + 90), 46, 760);
        }
    }
}
