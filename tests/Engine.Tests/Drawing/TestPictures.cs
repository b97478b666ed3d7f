using SkiaSharp;

namespace Engine.Tests.Drawing;

/// <summary>
/// Pictures of a few pixels: single colours; "halves" (red, then blue); "frame" (30 x 30: red corners of 10, green edges,
/// blue centre); "tile" (the same with edges and centre that are green on the left and blue on the right); "shadow" (a blue
/// shape of 20 x 20 with 5 of red around it).
/// </summary>
public sealed class TestPictures : IPictureSource
{
    private readonly Dictionary<string, SpriteData> pictures = new(StringComparer.OrdinalIgnoreCase);
    private int drawn;

    public TestPictures()
    {
        Add("red", 10, 10);
        Add("green", 10, 10);
        Add("blue", 10, 10);
        Add("halves", 20, 20);
        Add("frame", 30, 30, new Edges(10, 10, 10, 10));
        Add("tile", 30, 30, new Edges(10, 10, 10, 10));
        Add("shadow", 30, 30, default, new Edges(5, 5, 5, 5));
    }

    public IEnumerable<string> Names => pictures.Keys;

    /// <summary>Whoever draws waits for this.</summary>
    public ManualResetEventSlim Brush { get; } = new(true);

    /// <summary>How often a picture was drawn.</summary>
    public int Drawn => drawn;

    public void Add(string name, int width, int height, Edges border = default, Edges padding = default) =>
        pictures[name] = new SpriteData(name, width, height, border, padding);

    public bool Has(string name) => pictures.ContainsKey(name);

    public SpriteData? Describe(string name) => pictures.GetValueOrDefault(name);

    public SKImage Draw(string name, int width, int height)
    {
        Brush.Wait();
        Interlocked.Increment(ref drawn);
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var canvas = surface.Canvas;
        switch (name[(name.LastIndexOf('/') + 1)..].ToLowerInvariant())
        {
            case "frame":
                canvas.Clear(SKColors.Red);
                Fill(canvas, 10, 0, width - 10, height, new SKColor(0, 255, 0));
                Fill(canvas, 0, 10, width, height - 10, new SKColor(0, 255, 0));
                Fill(canvas, 10, 10, width - 10, height - 10, SKColors.Blue);
                break;
            case "tile":
                canvas.Clear(SKColors.Red);
                Fill(canvas, 10, 0, 15, height, new SKColor(0, 255, 0));
                Fill(canvas, 15, 0, 20, height, SKColors.Blue);
                break;
            case "shadow":
                canvas.Clear(SKColors.Red);
                Fill(canvas, 5, 5, width - 5, height - 5, SKColors.Blue);
                break;
            case "halves":
                canvas.Clear(SKColors.Red);
                Fill(canvas, width / 2f, 0, width, height, SKColors.Blue);
                break;
            case "green":
                canvas.Clear(new SKColor(0, 255, 0));
                break;
            case "blue":
                canvas.Clear(SKColors.Blue);
                break;
            default:
                canvas.Clear(SKColors.Red);
                break;
        }

        return surface.Snapshot();
    }

    private static void Fill(SKCanvas canvas, float left, float top, float right, float bottom, SKColor color)
    {
        using var paint = new SKPaint { Color = color };
        canvas.DrawRect(new SKRect(left, top, right, bottom), paint);
    }
}
