using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A stone altar by candlelight, with a ledge for what stands on it. A cloth of the tone hangs over its front, for text.</summary>
internal sealed class AltarPainter : Painter
{
    private const float Width = 420, Height = 320, Ledge = 30, Top = 72, Edge = 108, Body = 126, Foot = 300;

    private static readonly SKColor Candle = SKColor.Parse("FFC870");
    private static readonly SKColor Night = SKColor.Parse("120C24");

    protected override SKSizeI UsualSize => new((int)Width, (int)Height);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Width, size.Height / Height);
        var (stone, cloth) = (Tone.Find("stone")!, subject.Tone("night"));
        var chance = new Random(subject.Seed);
        Light.Shade(canvas, new SKPoint(Width / 2, Foot + 4), Width * 0.5f, 0.1f, SKColors.Black.Fade(0.8f));
        DrawBlocks(canvas, new SKRect(86, 4, Width - 86, Top + 8), 3, 2, stone, chance);
        DrawSlab(canvas, new SKRect(78, 0, Width - 78, Ledge * 0.5f), stone);
        DrawBlocks(canvas, new SKRect(12, Body - 4, Width - 12, Foot - 12), 5, 4, stone, chance);
        using (var depth = Brush.Down(Body, Body + 40, Night.Fade(0.75f), Night.Fade(0)))
            canvas.DrawRect(12, Body, Width - 24, 40, depth);
        DrawSlab(canvas, new SKRect(4, Foot - 16, Width - 4, Foot + 6), stone);

        using (var table = Polygon.Of([new(26, Top), new(Width - 26, Top), new(Width, Edge), new(0, Edge)]))
        using (var paint = Brush.Down(Top, Edge, stone.Base.Mix(Night, 0.25f), stone.Light.Mix(Candle, 0.35f)))
            canvas.DrawPath(table, paint);
        DrawSlab(canvas, new SKRect(0, Edge, Width, Body), stone);
        DrawCloth(canvas, cloth);
        Light.Glow(canvas, new SKPoint(Width / 2, (Top + Edge) / 2), Width * 0.5f, Candle.Fade(0.5f), 0.2f);
    }

    private static void DrawBlocks(SKCanvas canvas, SKRect area, int across, int down, Tone stone, Random chance)
    {
        var (wide, tall) = (area.Width / across, area.Height / down);
        canvas.Save();
        canvas.ClipRect(area);
        for (int row = 0; row < down; row++)
        {
            for (float i = -row % 2 * 0.5f; i < across; i++)
                DrawStone(canvas, SKRect.Create(area.Left + i * wide, area.Top + row * tall, wide, tall), stone, chance);
        }

        canvas.Restore();
    }

    private static void DrawStone(SKCanvas canvas, SKRect place, Tone stone, Random chance)
    {
        using (var mortar = new SKPaint { Color = stone.Edge })
            canvas.DrawRect(place, mortar);
        var colour = stone.Dark.Mix(stone.Base, chance.NextSingle() * 0.35f).Mix(SKColors.Gray, 0.35f).Mix(stone.Edge, 0.3f);
        var face = SKRect.Inflate(place, -1.2f, -1.2f);
        using var paint = Brush.Down(face.Top, face.Bottom, colour.Mix(stone.Light, 0.22f), colour, colour, colour.Mix(stone.Edge, 0.35f));
        canvas.DrawRoundRect(face, 4, 4, paint);
        using var pit = Brush.Solid(stone.Edge.Fade(0.22f));
        for (int i = 0; i < 3; i++)
        {
            float across = 0.2f + 0.6f * chance.NextSingle(), down = 0.2f + 0.6f * chance.NextSingle();
            canvas.DrawOval(face.Left + face.Width * across, face.Top + face.Height * down, 3, 1.3f, pit);
        }
    }

    private static void DrawSlab(SKCanvas canvas, SKRect area, Tone stone)
    {
        using (var line = Brush.Solid(Night).Line(3))
            canvas.DrawRoundRect(area, 3, 3, line);
        using (var face = Brush.Down(area.Top, area.Bottom, stone.Light.Mix(Candle, 0.45f), stone.Base, stone.Dark.Mix(Night, 0.3f)))
            canvas.DrawRoundRect(area, 3, 3, face);
    }

    /// <summary>It lies over the table and hangs down, with a golden hem and a fringe.</summary>
    private static void DrawCloth(SKCanvas canvas, Tone cloth)
    {
        const float left = 20, right = Width - left, hem = 292;
        using (var flat = Polygon.Of([new(left + 24, Top), new(right - 24, Top), new(right, Edge), new(left, Edge)]))
        using (var paint = Brush.Down(Top, Edge, cloth.Base.Mix(Night, 0.2f), cloth.Light.Mix(Candle, 0.25f)))
            canvas.DrawPath(flat, paint);
        using (var fringe = Brush.Solid(SKColor.Parse("B98436")).Line(2))
        {
            for (float x = left + 3; x < right; x += 5)
                canvas.DrawLine(x, hem, x, hem + 9, fringe);
        }

        var front = new SKRect(left, Edge, right, hem);
        using (var folds = Brush.Down(Edge, hem, cloth.Base, cloth.Base.Mix(cloth.Dark, 0.5f), cloth.Dark))
            canvas.DrawRect(front, folds);
        using (var bend = Brush.Down(Edge, Edge + 8, Candle.Fade(0.35f), Candle.Fade(0)))
            canvas.DrawRect(left, Edge, right - left, 8, bend);
        front.Inflate(-7, -7);
        using var gold = Brush.Gold(front).Line(3);
        canvas.DrawRect(front, gold);
    }
}
