using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A hanging banner with a pattern of fields and an emblem; all three follow from the number in the name.</summary>
internal sealed class FlagPainter : Painter
{
    private static readonly string[] Emblems =
    [
        "Castle", "Crown", "Sword", "SwordCross", "Key", "Fire", "Snowflake", "Butterfly", "WhiteBalanceSunny", "Owl",
        "Horse", "Unicorn", "Skull", "Anchor", "Leaf", "Mushroom", "Paw", "Feather", "Snake", "Tree", "Axe", "ChessRook", "Bat", "Star",
    ];

    protected override SKSizeI UsualSize => new(160, 200);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        float unit = MathF.Min(size.Width / 160, size.Height / 200);
        canvas.Translate((size.Width - 160 * unit) / 2, (size.Height - 200 * unit) / 2);
        canvas.Scale(unit);
        int number = subject.Id > 0 ? subject.Id : subject.Seed % 997;
        var tone = subject.Look.Tone == null && subject.Look.Hue == null ? Tone.Of(number * 67 % 360) : subject.Tone();
        var second = Tone.Of((number * 67 + 150 + number % 3 * 40) % 360);

        using var cloth = Cloth();
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(4))
            canvas.DrawPath(cloth, shadow);
        using (var ground = Brush.Down(14, 190, tone.Base, tone.Dark))
            canvas.DrawPath(cloth, ground);
        canvas.Save();
        canvas.ClipPath(cloth, antialias: true);
        DrawFields(canvas, number % 5, second);
        using (var folds = Brush.Linear(
            new(20, 0), new(140, 0), SKColors.Black.Fade(0.30f), SKColors.White.Fade(0.14f),
            SKColors.Black.Fade(0.18f), SKColors.White.Fade(0.10f), SKColors.Black.Fade(0.34f)))
            canvas.DrawRect(0, 0, 160, 200, folds);
        canvas.Restore();
        using (var hem = Brush.Gold(new SKRect(20, 14, 140, 190)).Line(4))
            canvas.DrawPath(cloth, hem);

        using var emblem = Glyphs.Fit(subject.Look.Glyph ?? Emblems[number % Emblems.Length], SKRect.Create(44, 50, 72, 72));
        Relief.Draw(canvas, emblem, Tone.Find("gold")!, 80);
        DrawPole(canvas);
    }

    private static SKPath Cloth()
    {
        return Polygon.Of([new(22, 14), new(138, 14), new(138, 164), new(80, 190), new(22, 164)]);
    }

    private static void DrawFields(SKCanvas canvas, int pattern, Tone tone)
    {
        using var paint = Brush.Down(14, 190, tone.Base, tone.Dark);
        switch (pattern)
        {
            case 0:
                canvas.DrawRect(80, 0, 80, 200, paint);
                break;
            case 1:
                canvas.DrawRect(0, 132, 160, 70, paint);
                break;
            case 2:
                canvas.DrawRect(22, 0, 22, 200, paint);
                canvas.DrawRect(116, 0, 22, 200, paint);
                break;
            case 3:
                using (var builder = new SKPathBuilder())
                {
                    builder.AddPoly([new(22, 14), new(138, 14), new(138, 40), new(22, 156)], true);
                    using var half = builder.Detach();
                    canvas.DrawPath(half, paint);
                }

                break;
        }
    }

    private static void DrawPole(SKCanvas canvas)
    {
        var pole = new SKRect(10, 8, 150, 17);
        using var wood = Brush.Down(pole.Top, pole.Bottom, SKColor.Parse("FFE9A0"), SKColor.Parse("D9A548"), SKColor.Parse("7A4E16"));
        canvas.DrawRoundRect(pole, 4.5f, 4.5f, wood);
        using var knob = Brush.Radial(0, 0, 9, SKColor.Parse("FFF3C4"), SKColor.Parse("D9A548"), SKColor.Parse("7A4E16"));
        foreach (float x in (ReadOnlySpan<float>)[10, 150])
        {
            canvas.Save();
            canvas.Translate(x, 12);
            canvas.DrawCircle(0, 0, 8, knob);
            canvas.Restore();
        }
    }
}
