using System.Globalization;
using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>A figure for those who colour it: its pieces with their numbers, its openings with their letters, and a grid in percent.</summary>
internal sealed class PiecesPainter : Painter
{
    private const int Samples = 40;

    protected override SKSizeI UsualSize => new(420, 420);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var anatomy = Anatomy.Of(subject.Glyph);
        var area = SKRect.Inflate(SKRect.Create(size), -size.Width * 0.06f, -size.Width * 0.06f);
        var place = Glyphs.Placing(Glyphs.Get(subject.Glyph).TightBounds, area, 0);
        var all = place.MapRect(anatomy.Silhouette.TightBounds);
        using var font = new SKFont(subject.Typeface, size.Width * 0.032f);

        var layers = anatomy.Pieces.Select(
            (piece, i) => (piece, Name: i.ToString(CultureInfo.InvariantCulture), Colour: Colours.Of(i * 47 + 200, 0.35f, 0.62f)))
            .Concat(anatomy.Openings.Select((piece, i) => (piece, Name: ((char)('a' + i)).ToString(), Colour: SKColor.Parse("241B3C"))))
            .Concat(anatomy.WideOpenings.Select((piece, i) => (piece, Name: ((char)('A' + i)).ToString(), Colour: SKColor.Parse("241B3C"))))
            .OrderByDescending(layer => layer.piece.Share).ToList();
        canvas.Save();
        canvas.Concat(in place);
        foreach (var (piece, _, colour) in layers)
        {
            using var fill = Brush.Solid(colour);
            canvas.DrawPath(piece.Path, fill);
        }

        canvas.Restore();
        DrawGrid(canvas, all, font);
        for (int i = 0; i < layers.Count; i++)
        {
            var middle = place.MapPoint(MiddleOf(layers[i].piece, [.. layers.Skip(i + 1).Select(layer => layer.piece.Path)]));
            using var edge = Brush.Solid(SKColors.Black).Line(font.Size * 0.3f);
            using var ink = Brush.Solid(char.IsAsciiDigit(layers[i].Name[0]) ? SKColors.White : SKColors.Yellow);
            canvas.DrawText(layers[i].Name, middle.X, middle.Y + font.Size * 0.35f, SKTextAlign.Center, font, edge);
            canvas.DrawText(layers[i].Name, middle.X, middle.Y + font.Size * 0.35f, SKTextAlign.Center, font, ink);
        }
    }

    private static void DrawGrid(SKCanvas canvas, SKRect all, SKFont font)
    {
        using var line = Brush.Solid(SKColors.White.Fade(0.25f)).Line(1);
        using var text = Brush.Solid(SKColor.Parse("F5D47A"));
        for (int i = 0; i <= 10; i++)
        {
            float x = all.Left + all.Width * i / 10, y = all.Top + all.Height * i / 10;
            canvas.DrawLine(x, all.Top, x, all.Bottom, line);
            canvas.DrawLine(all.Left, y, all.Right, y, line);
            canvas.DrawText((i * 10).ToString(CultureInfo.InvariantCulture), x, all.Top - 3, SKTextAlign.Center, font, text);
            canvas.DrawText((i * 10).ToString(CultureInfo.InvariantCulture), all.Left - 3, y + font.Size * 0.3f, SKTextAlign.Right, font, text);
        }
    }

    /// <summary>Where most of a piece can be seen around a name, away from its edge and from what lies on it.</summary>
    private static SKPoint MiddleOf(Anatomy.Piece piece, SKPath[] above)
    {
        bool[,] seen = new bool[Samples + 2, Samples + 2];
        for (int y = 1; y <= Samples; y++)
        {
            for (int x = 1; x <= Samples; x++)
            {
                var at = At(x, y);
                seen[x, y] = piece.Path.Contains(at.X, at.Y) && !Array.Exists(above, path => path.Contains(at.X, at.Y));
            }
        }

        var (best, most) = (At(Samples / 2, Samples / 2), 0);
        for (int y = 1; y <= Samples; y++)
        {
            for (int x = 1; x <= Samples; x++)
            {
                int room = 0;
                while (room < Samples && Enumerable.Range(-room, 2 * room + 1).All(i => IsSeen(x + i, y) && IsSeen(x, y + i)))
                    room++;
                if (room > most)
                    (best, most) = (At(x, y), room);
            }
        }

        return best;

        SKPoint At(int x, int y) =>
            new(piece.Bounds.Left + piece.Bounds.Width * (x - 0.5f) / Samples, piece.Bounds.Top + piece.Bounds.Height * (y - 0.5f) / Samples);
        bool IsSeen(int x, int y) => x >= 0 && y >= 0 && x < Samples + 2 && y < Samples + 2 && seen[x, y];
    }
}
