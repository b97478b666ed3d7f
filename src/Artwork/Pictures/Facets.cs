using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Cuts a surface like a gem: a net of triangles, each a little lighter or darker as it faces the light.</summary>
internal static class Facets
{
    /// <param name="fineness">Number of cuts across the shape.</param>
    /// <param name="mirrored">Cuts both halves alike, as fits a face, and leaves the right one in the shade.</param>
    public static void Draw(SKCanvas canvas, SKPath shape, int fineness, int seed, float strength, bool mirrored)
    {
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        if (mirrored) DrawHalves(canvas, shape, fineness, seed, strength);
        else DrawNet(canvas, shape, fineness, seed, strength);
        canvas.Restore();
    }

    private static void DrawHalves(SKCanvas canvas, SKPath shape, int fineness, int seed, float strength)
    {
        var area = shape.TightBounds;
        var half = new SKRect(area.Left, area.Top, area.MidX, area.Bottom);
        for (var side = 0; side < 2; side++)
        {
            canvas.Save();
            if (side == 1) canvas.Scale(-1, 1, area.MidX, 0);
            canvas.ClipRect(half);
            DrawNet(canvas, shape, fineness, seed, strength);
            canvas.Restore();
        }
        using var shade = Brush.Solid(SKColors.Black.Fade(0.16f));
        canvas.DrawRect(area.MidX, area.Top, area.Width / 2, area.Height, shade);
    }

    private static void DrawNet(SKCanvas canvas, SKPath shape, int fineness, int seed, float strength)
    {
        var area = shape.TightBounds;
        var step = MathF.Max(area.Width, area.Height) / fineness;
        var (columns, rows) = ((int)(area.Width / step) + 3, (int)(area.Height / step) + 3);
        var chance = new Random(seed);
        var net = new SKPoint3[columns, rows];
        for (var x = 0; x < columns; x++)
            for (var y = 0; y < rows; y++)
                net[x, y] = new SKPoint3(
                    area.Left + (x - 1 + y % 2 * 0.5f + 0.55f * (chance.NextSingle() - 0.5f)) * step,
                    area.Top + (y - 0.7f + 0.55f * (chance.NextSingle() - 0.5f)) * step,
                    step * 0.75f * chance.NextSingle());

        for (var x = 0; x + 1 < columns; x++)
            for (var y = 0; y + 1 < rows; y++)
            {
                var (a, b, c, d) = (net[x, y], net[x + 1, y], net[x, y + 1], net[x + 1, y + 1]);
                if (y % 2 == 0)
                {
                    Cut(canvas, a, b, c, strength);
                    Cut(canvas, b, d, c, strength);
                }
                else
                {
                    Cut(canvas, a, b, d, strength);
                    Cut(canvas, a, d, c, strength);
                }
            }
    }

    private static void Cut(SKCanvas canvas, SKPoint3 a, SKPoint3 b, SKPoint3 c, float strength)
    {
        var (ux, uy, uz) = (b.X - a.X, b.Y - a.Y, b.Z - a.Z);
        var (vx, vy, vz) = (c.X - a.X, c.Y - a.Y, c.Z - a.Z);
        var (nx, ny, nz) = (uy * vz - uz * vy, uz * vx - ux * vz, ux * vy - uy * vx);
        var lit = (-0.4f * nx - 0.8f * ny) / MathF.Max(0.001f, MathF.Sqrt(nx * nx + ny * ny + nz * nz));
        using var builder = new SKPathBuilder();
        builder.AddPoly([new(a.X, a.Y), new(b.X, b.Y), new(c.X, c.Y)], true);
        using var face = builder.Detach();
        using var paint = new SKPaint { Color = lit > 0 ? SKColors.White.Fade(lit * strength) : SKColors.Black.Fade(-lit * strength * 0.55f) };
        canvas.DrawPath(face, paint);
    }
}
