using SkiaSharp;

namespace Tour;

/// <summary>Many pictures on one, each with a caption.</summary>
public sealed class ContactSheet(int columns, int cellWidth) : IDisposable
{
    private const int CaptionHeight = 24;
    private const int Gap = 4;

    private readonly List<(string Caption, SKImage Picture)> cells = [];

    /// <summary>The sheet disposes of the picture.</summary>
    public void Add(string caption, SKImage picture) => cells.Add((caption, picture));

    public void Write(string file)
    {
        int cellHeight = cellWidth * cells[0].Picture.Height / cells[0].Picture.Width;
        var step = new SKSizeI(cellWidth + Gap, cellHeight + CaptionHeight);
        int rows = (cells.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(step.Width * Math.Min(columns, cells.Count), step.Height * rows));
        using var typeface = SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", "OpenSans-Bold.ttf"));
        using var font = new SKFont(typeface, 15);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        surface.Canvas.Clear(SKColors.Black);
        foreach ((int index, (string caption, var picture)) in cells.Index())
        {
            var place = SKRect.Create(index % columns * step.Width, index / columns * step.Height + CaptionHeight, cellWidth, cellHeight);
            surface.Canvas.DrawImage(picture, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            surface.Canvas.DrawText(caption, place.Left + Gap, place.Top - 6, SKTextAlign.Left, font, ink);
        }

        using var sheet = surface.Snapshot();
        GameHost.WritePng(sheet, file);
    }

    public void Dispose() => cells.ForEach(cell => cell.Picture.Dispose());
}
