using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Ripe wheat, ear by ear.</summary>
internal static class FieldParts
{
    private static readonly SKColor Straw = SKColor.Parse("F0B84A");

    /// <summary>On flat land up to the viewer, with a strip of grass along the road.</summary>
    public static void Fields(Scene scene)
    {
        const int Rows = 17;
        var chance = scene.Chance(46);
        float top = scene.Site?.Bottom ?? scene.Height * 0.70f;
        var grass = Colours.Of(100, 0.30f, 0.30f).Mix(scene.Mood.Far, 0.45f);
        using (var land = scene.Below(_ => top - scene.Height * 0.004f, scene.Width))
            scene.Spread(land, grass.Mix(scene.Mood.Low, 0.25f), grass.Mix(scene.Mood.Near, 0.35f), grass.Mix(scene.Mood.Near, 0.7f));
        for (int row = 0; row < Rows; row++)
        {
            float down = 0.21f + 0.98f * MathF.Pow((row + 0.5f) / Rows, 1.7f);
            var ripe = Straw.Mix(scene.Mood.Low, 0.52f - 0.20f * row / Rows);
            SKPoint End(float across) => RoadParts.Beside(scene, across + 0.08f * (chance.NextSingle() - 0.5f), down);
            // A stream has room at the left of the road.
            Row(scene, chance, End(-1.94f), End(1.60f), scene.Height * 0.115f * down, ripe);
        }
    }

    /// <summary>In the middle of the picture, behind a clearing.</summary>
    public static void Edge(Scene scene)
    {
        const int Rows = 6;
        var chance = scene.Chance(47);
        for (int row = 0; row < Rows; row++)
        {
            var middle = new SKPoint(scene.Width / 2, scene.Height * (0.475f + 0.011f * row));
            Row(scene, chance, middle, middle, scene.Height * (0.030f + 0.006f * row), Straw.Mix(scene.Mood.Low, 0.58f - 0.07f * row));
        }
    }

    /// <summary>From two places to the picture's edges: a piece of it is painted, and repeated.</summary>
    private static void Row(Scene scene, Random chance, SKPoint left, SKPoint right, float tall, SKColor ripe)
    {
        const int Ears = 40;
        float step = tall * 0.13f, length = step * Ears, zoom = Brushwork.ZoomOf(scene.Canvas);
        using var straw = Brush.Down(0, tall, ripe.Mix(scene.Mood.Near, 0.38f), ripe.Mix(scene.Mood.Near, 0.85f));
        using var gold = Brush.Down(0, tall * 0.5f, ripe.Mix(scene.Mood.Moon, 0.35f), ripe, ripe.Mix(scene.Mood.Near, 0.3f));
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(length * zoom), (int)MathF.Ceiling(tall * 1.1f * zoom)));
        surface.Canvas.Scale(zoom);
        surface.Canvas.Translate(0, tall * 0.1f);
        Draw(surface.Canvas, Ears, 1);
        using var piece = surface.Snapshot();
        Lay(left, -1, left.X);
        Lay(right, 1, scene.Width - right.X);

        void Lay(SKPoint end, int side, float room)
        {
            if (room < 0)
                return;
            // It ends in a few low stalks.
            scene.Canvas.Save();
            scene.Canvas.Translate(end.X, end.Y - tall);
            scene.Canvas.Scale(side, 1);
            Draw(scene.Canvas, 3, 0.5f);
            scene.Canvas.Restore();
            for (float way = step * 2.5f; way < room; way += length)
            {
                var place = new SKPoint(MathF.Round(end.X + (side < 0 ? -way - length : way)), MathF.Round(end.Y - tall * 1.1f));
                scene.Canvas.DrawImage(piece, SKRect.Create(place, new SKSize(piece.Width / zoom, piece.Height / zoom)), SKSamplingOptions.Default);
            }
        }

        void Draw(SKCanvas canvas, int count, float first)
        {
            using SKPathBuilder stalks = new(), ears = new();
            stalks.MoveTo(0, tall);
            for (int i = 0; i <= count; i++)
            {
                float grown = float.Lerp(first, 1, (float)i / count), lean = step * (0.2f + 0.8f * chance.NextSingle()), x = step * i;
                float tip = tall * (1 - grown * (0.76f + 0.26f * chance.NextSingle())), half = step * 0.30f, ear = tall * 0.26f;
                stalks.LineTo(x, tip + ear * 0.7f);
                ears.AddPoly([
                    new(x + lean, tip), new(x + lean * 0.8f + half, tip + ear * 0.35f), new(x + lean * 0.5f + half, tip + ear * 0.7f),
                    new(x, tip + ear), new(x + lean * 0.4f - half, tip + ear * 0.6f), new(x + lean * 0.8f - half, tip + ear * 0.25f)], true);
            }

            stalks.LineTo(step * count, tall);
            stalks.Close();
            using SKPath field = stalks.Detach(), heads = ears.Detach();
            canvas.DrawPath(field, straw);
            canvas.DrawPath(heads, gold);
        }
    }
}
