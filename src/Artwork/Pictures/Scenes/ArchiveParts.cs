using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A wall of small drawers for what people write to an office. Some don't close any more.</summary>
internal static class ArchiveParts
{
    private static readonly SKColor Oak = SKColor.Parse("7A4A2E"), Brass = SKColor.Parse("E0B050"), Paper = SKColor.Parse("EADFC8");

    public static void Drawers(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Width * 0.6f, scene.Height * 0.1f), scene.Height * 0.85f);
        float high = scene.Height * 0.105f, wide = high * 1.45f, gap = high * 0.1f;
        var chance = scene.Chance(91);
        using (var back = scene.Down(0, scene.Height, SKColor.Parse("24130F"), SKColor.Parse("140A10")))
            scene.Cover(back);
        scene.Paint(() =>
        {
            for (float y = -high * 0.4f; y < scene.Height; y += high)
            {
                for (float x = -wide * 0.3f; x < scene.Width; x += wide)
                    Drawer(scene, lamp, SKRect.Create(x + gap / 2, y + gap / 2, wide - gap, high - gap), chance.Next(7) == 0, chance);
            }
        });
    }

    private static void Drawer(Scene scene, Hearthlight lamp, SKRect area, bool isFull, Random chance)
    {
        float light = lamp.At(area.MidX, area.MidY), unit = area.Height;
        SKColor In(SKColor colour) => colour.Mix(scene.Mood.Near, 0.66f - 0.5f * light).Mix(Hearthlight.Warm, 0.16f * light);
        if (isFull)
        {
            for (int i = 0; i < 4; i++)
            {
                float x = area.Left + area.Width * (0.1f + i * 0.2f), lean = unit * (chance.NextSingle() - 0.5f) * 0.3f;
                scene.Ink(Polygon.Of(
                    [new(x, area.Top + unit * 0.3f), new(x + lean, area.Top - unit * 0.26f), new(x + lean + unit * 0.3f, area.Top - unit * 0.2f),
                    new(x + unit * 0.3f, area.Top + unit * 0.3f)]), In(Paper));
            }

            area.Top += unit * 0.12f;
        }

        var front = In(Oak.Mix(SKColors.Black, chance.NextSingle() * 0.16f));
        using (var fill = Brush.Down(area.Top, area.Bottom, front.Mix(SKColors.White, 0.14f), front, front.Mix(SKColors.Black, 0.3f)))
            scene.Ink(Polygon.Of(area), fill);
        scene.Ink(Polygon.Of(SKRect.Create(area.MidX - unit * 0.34f, area.Top + unit * 0.14f, unit * 0.68f, unit * 0.26f)), In(Paper));
        scene.Ink(Curves.Oval(area.MidX, area.Top + unit * 0.62f, unit * 0.09f, unit * 0.09f), In(Brass));
    }
}
