using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A market stall at night: an awning, below it shelves with goods, and a counter.</summary>
internal static class MarketParts
{
    private const float AwningFoot = 0.115f;

    private static readonly float[] Boards = [0.30f, 0.49f, 0.68f];
    private static readonly SKColor Oak = SKColor.Parse("5E3A22");
    private static readonly SKColor Red = SKColor.Parse("7A2638");
    private static readonly SKColor Cream = SKColor.Parse("9A7C62");

    private static readonly (string Glyph, string Tone)[] Goods =
    [
        ("amphora", "bronze"), ("cheese-wedge", "gold"), ("potion-ball", "blue"), ("basket", "wood"), ("round-potion", "red"), ("honey-jar", "gold"),
        ("square-bottle", "green"), ("bread", "bronze"), ("teapot", "silver"),
        ("pumpkin", "orange"), ("wine-bottle", "green"), ("tied-scroll", "parchment"),
        ("garlic", "bone"), ("old-lantern", "gold"), ("jug", "blue"), ("grapes", "purple"),
    ];

    public static void Market(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Height * 1.05f, scene.Height * 0.20f), scene.Height * 0.80f);
        using (var back = scene.Down(0, scene.Height, SKColor.Parse("2C1A18"), SKColor.Parse("1E1014"), SKColor.Parse("140A12")))
            scene.Cover(back);
        var chance = scene.Chance(95);
        foreach (float board in Boards)
        {
            int next = chance.Next(Goods.Length);
            for (float x = 0.02f; x < scene.Width / scene.Height; x += 0.115f)
            {
                var (glyph, tone) = Goods[next++ % Goods.Length];
                float tall = 0.085f + 0.03f * chance.NextSingle();
                lamp.Put(scene, glyph, SKRect.Create(
                    scene.Height * x, scene.Height * (board - tall), scene.Height * 0.09f, scene.Height * tall), tone);
            }

            ForgeParts.Beam(scene, lamp, new SKRect(0, scene.Height * board, scene.Width, scene.Height * (board + 0.02f)), Oak);
        }

        ForgeParts.Beam(scene, lamp, new SKRect(0, scene.Height * 0.84f, scene.Width, scene.Height * 0.875f), Oak);
        using (var counter = scene.Down(scene.Height * 0.875f, scene.Height, Oak.Mix(SKColors.Black, 0.45f), Oak.Mix(SKColors.Black, 0.7f)))
            scene.Canvas.DrawRect(0, scene.Height * 0.875f, scene.Width, scene.Height, counter);
        foreach (float x in (ReadOnlySpan<float>)[-0.012f, 1.535f])
            ForgeParts.Beam(scene, lamp, new SKRect(scene.Height * x, 0, scene.Height * (x + 0.035f), scene.Height * 0.86f), Oak);
        Awning(scene, lamp);
    }

    /// <summary>Striped cloth with a scalloped edge that throws its shadow on the goods.</summary>
    private static void Awning(Scene scene, Hearthlight lamp)
    {
        float foot = scene.Height * AwningFoot, wide = scene.Height * 0.085f;
        using (var shade = Brush.Down(foot, foot + scene.Height * 0.12f, SKColors.Black.Fade(0.7f), SKColors.Black.Fade(0)))
            scene.Canvas.DrawRect(0, foot, scene.Width, scene.Height * 0.12f, shade);
        int stripe = 0;
        for (float x = 0; x < scene.Width; x += wide, stripe++)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(x, 0);
            builder.LineTo(x + wide + 0.5f, 0);
            builder.LineTo(x + wide + 0.5f, foot);
            builder.CubicTo(x + wide, foot + wide * 0.5f, x, foot + wide * 0.5f, x, foot);
            builder.Close();
            using var cloth = builder.Detach();
            // Dark at the left, where the screen's name stands
            var dye = lamp.On((stripe % 2 == 0 ? Red : Cream).Mix(scene.Mood.Near, 0.35f + 0.25f * MathF.Max(0, 1 - x / scene.Height)), x, foot);
            using (var face = Brush.Down(
                0, foot + wide * 0.4f, dye.Mix(SKColors.Black, 0.5f), dye.Mix(SKColors.Black, 0.12f), dye.Mix(SKColors.Black, 0.3f)))
                scene.Canvas.DrawPath(cloth, face);
        }

        using var seam = Brush.Solid(Hearthlight.Warm.Fade(0.35f));
        scene.Canvas.DrawRect(0, foot, scene.Width, MathF.Max(1, scene.Height * 0.003f), seam);
    }
}
