using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>What leads over the water.</summary>
internal static class BridgeParts
{
    private const int Arches = 9;

    /// <summary>Of stone, from edge to edge. A lake that is painted after it begins at its piers.</summary>
    public static void Bridge(Scene scene)
    {
        float top = scene.Height * 0.42f, foot = scene.Height * 0.62f, rail = scene.Height * 0.022f;
        int count = Math.Max(Arches, (int)(scene.Width / scene.Height * Arches));
        float span = scene.Width / count, half = span * 0.36f, crown = top + rail * 2.4f;
        scene.Site = new SKRect(0, top, scene.Width, foot);
        var stone = scene.Mood.Far.Mix(scene.Mood.Moon, 0.26f);
        scene.Paint(new SKRect(0, top - rail, scene.Width, foot), () =>
        {
            using var wall = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
            wall.AddRect(new SKRect(-span, top, scene.Width + span, foot + span));
            for (int i = 0; i < count; i++)
            {
                float x = (i + 0.5f) * span;
                wall.MoveTo(x - half, foot + span);
                wall.LineTo(x - half, crown + half);
                wall.ArcTo(new SKRect(x - half, crown, x + half, crown + half * 2), 180, 180, false);
                wall.LineTo(x + half, foot + span);
                wall.Close();
            }

            using var shape = wall.Detach();
            using (var fill = Brush.Down(top, foot, stone.Mix(SKColors.White, 0.12f), stone, stone.Mix(scene.Mood.Near, 0.4f)))
                scene.Ink(shape, fill);
            using var parapet = Polygon.Of(new SKRect(-span, top - rail, scene.Width + span, top + rail));
            scene.Ink(parapet, stone.Mix(SKColors.White, 0.24f));
        });
    }
}
