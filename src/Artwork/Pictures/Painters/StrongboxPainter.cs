using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A chest that stands on a floor, seen from in front and above. In the state "on" it is open, and somebody has emptied it.</summary>
internal sealed class StrongboxPainter : Painter
{
    // Of a picture 120 x 110.
    private const float Width = 120, Height = 110, Middle = 60, Half = 46, Top = 24, Rim = 56, Foot = 98;

    private static readonly SKColor Sun = SKColor.Parse("FFF0C4");

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        var scene = new Scene(canvas, new SKSize(Width, 560), Mood.Of(262), subject.Seed);
        var (wood, gold) = (subject.Tone("wood"), Tone.Find("gold")!);
        scene.Paint(SKRect.Create(Width, Height), () =>
        {
            Light.Shade(canvas, new SKPoint(Middle, Foot - 1), 57, 0.2f, scene.InkColour);
            if (subject.Look.State == PictureState.On)
                DrawOpenLid(scene, wood, gold);
            else
                DrawLid(scene, wood, gold);
            DrawBox(scene, wood, gold);
        });
    }

    private static void DrawBox(Scene scene, Tone wood, Tone gold)
    {
        const int Planks = 5;
        var box = new SKRect(Middle - Half, Rim, Middle + Half, Foot);
        scene.Ink(Polygon.Of(box), wood.Edge);
        for (int i = 0; i < Planks; i++)
        {
            float left = box.Left + i * box.Width / Planks;
            using var plank = Brush.Down(box.Top, box.Bottom, wood.Light.Mix(Sun, 0.1f), wood.Light.Mix(wood.Base, 0.5f + 0.3f * (i % 2)), wood.Dark);
            scene.Canvas.DrawRect(left + 0.7f, box.Top, box.Width / Planks - 1.4f, box.Height, plank);
        }

        using (var under = Brush.Down(Rim, Rim + 14, scene.InkColour.Fade(0.8f), scene.InkColour.Fade(0)))
            scene.Canvas.DrawRect(box.Left, Rim, box.Width, 14, under);
        Band(scene, gold, Polygon.Of(new SKRect(box.Left - 1, Foot - 7, box.Right + 1, Foot)));
        foreach (float x in (ReadOnlySpan<float>)[-Half + 5, Half - 5])
            Band(scene, gold, Polygon.Of(new SKRect(Middle + x - 6, Rim, Middle + x + 6, Foot)));
        SKPoint from = new(Middle - 11, Rim - 4), to = new(Middle + 11, Rim - 4);
        Band(scene, gold, Curves.Closed(from, from, to, to, new(to.X, Rim + 17), new(Middle, Rim + 26), new(from.X, Rim + 17)));
        using var hole = Brush.Solid(scene.InkColour);
        scene.Canvas.DrawCircle(Middle, Rim + 6, 3.4f, hole);
        scene.Canvas.DrawRect(Middle - 1.5f, Rim + 6, 3, 8, hole);
    }

    /// <summary>A vault of planks that lie along it; the upper ones catch the light.</summary>
    private static void DrawLid(Scene scene, Tone wood, Tone gold)
    {
        SKColor Mixed(SKColor other, float share) => wood.Light.Mix(other, share);
        ReadOnlySpan<SKColor> planks = [Mixed(Sun, 0.22f), Mixed(Sun, 0.36f), Mixed(wood.Base, 0.25f), Mixed(wood.Base, 0.75f)];
        scene.Ink(Vault(0, 1), wood.Edge);
        for (int i = 0; i < planks.Length; i++)
        {
            using var plank = Vault((i + 0.06f) / planks.Length, (i + 0.94f) / planks.Length);
            using var face = Brush.Solid(planks[i]);
            scene.Canvas.DrawPath(plank, face);
        }

        foreach (float x in (ReadOnlySpan<float>)[-Half + 5, Half - 5])
        {
            float above = Middle + x * 0.86f, below = Middle + x;
            Band(scene, gold, Polygon.Of([new(above - 5, Top), new(above + 5, Top), new(below + 6, Rim), new(below - 6, Rim)]));
        }

        Band(scene, gold, Polygon.Of(new SKRect(Middle - Half - 3, Rim - 6, Middle + Half + 3, Rim + 1)));
    }

    /// <summary>It leans back, and shows its lining.</summary>
    private static void DrawOpenLid(Scene scene, Tone wood, Tone gold)
    {
        Band(scene, gold, Raised(0));
        using (var lining = Brush.Down(10, Rim, wood.Dark, wood.Dark.Mix(scene.InkColour, 0.7f)))
            scene.Ink(Raised(6), lining);
        float back = Rim - 13;
        using var inside = Brush.Down(back, Rim, scene.InkColour, wood.Dark.Mix(scene.InkColour, 0.4f));
        const float Far = Half - 3;
        scene.Ink(Polygon.Of([new(Middle - Far, back), new(Middle + Far, back), new(Middle + Half, Rim + 1), new(Middle - Half, Rim + 1)]), inside);
    }

    private static void Band(Scene scene, Tone gold, SKPath shape)
    {
        using (var ink = Brush.Solid(scene.InkColour).Line(3))
            scene.Canvas.DrawPath(shape, ink);
        using (shape)
            scene.FillLit(shape, new SKPoint(1.4f, 1.4f), gold.Light, (1, gold.Base), (4, gold.Base.Mix(gold.Dark, 0.5f)));
    }

    /// <summary>A strip of the vault, between two shares of its height.</summary>
    private static SKPath Vault(float from, float to)
    {
        return Polygon.Of([At(-1, from), At(1, from), At(1, to), At(-1, to)]);

        static SKPoint At(int side, float share) => new(Middle + side * Half * (0.86f + 0.14f * MathF.Sqrt(share)), float.Lerp(Top, Rim, share));
    }

    /// <param name="border">How much narrower it is than the box, on each side.</param>
    private static SKPath Raised(float border)
    {
        using var lid = new SKRoundRect();
        var round = new SKPoint(14 - border, 12 - border);
        lid.SetRectRadii(new SKRect(Middle - Half + border, 6 + border, Middle + Half - border, Rim - 12), [round, round, default, default]);
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(lid);
        return builder.Detach();
    }
}
