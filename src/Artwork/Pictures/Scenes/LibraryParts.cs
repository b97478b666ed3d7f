using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The library behind the catalog: a wall of shelves on whose boards the rows of cards stand.</summary>
internal static class LibraryParts
{
    /// <summary>The upper edges of the boards. Cards end just above all but the first.</summary>
    private static readonly float[] Boards = [0.108f, 0.385f, 0.659f, 0.932f];

    private const float Thick = 0.016f;

    private static readonly SKColor Oak = SKColor.Parse("5E3A22");

    /// <summary>Leather of the spines, muted so that the cards before them shine.</summary>
    private static readonly (float Hue, float Light)[] Leathers =
        [(8, 0.36f), (28, 0.42f), (150, 0.34f), (215, 0.36f), (345, 0.32f), (265, 0.34f), (42, 0.50f), (190, 0.38f)];

    public static void Library(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Width * 0.45f, scene.Height * 0.05f), scene.Height * 0.62f);
        using (var back = scene.Down(0, scene.Height, SKColor.Parse("2A1710"), SKColor.Parse("1C0F10"), SKColor.Parse("120A10")))
            scene.Cover(back);
        float top = 0;
        for (int shelf = 0; shelf < Boards.Length; shelf++)
        {
            Books(scene, lamp, top, scene.Height * Boards[shelf], 80 + shelf);
            top = scene.Height * (Boards[shelf] + Thick);
        }

        foreach (float board in Boards)
            Board(scene, lamp, scene.Height * board);
        Uprights(scene, lamp);
        Plinth(scene, lamp);
        // Quiet behind the screen's name
        using var quiet = Brush.Linear(
            new(0, 0), new(scene.Height * 0.42f, 0), SKColors.Black.Fade(0.62f), SKColors.Black.Fade(0.5f), SKColors.Black.Fade(0));
        scene.Canvas.DrawRect(0, 0, scene.Height * 0.42f, scene.Height * Boards[0], quiet);
    }

    private static void Books(Scene scene, Hearthlight lamp, float top, float foot, int part)
    {
        var chance = scene.Chance(part);
        // The uppermost shelf ends at the picture's edge; its books are as high as the others.
        float tall = MathF.Max(foot - top, scene.Height * 0.12f) * 0.86f;
        if (tall > scene.Height * 0.17f)
            tall = scene.Height * 0.20f;
        for (float x = -scene.Height * 0.01f; x < scene.Width;)
        {
            if (chance.Next(15) == 0)
            {
                x += scene.Height * 0.05f;
                continue;
            }

            var (hue, light) = Leathers[chance.Next(Leathers.Length)];
            int set = 1 + chance.Next(4);
            float wide = scene.Height * (0.020f + 0.022f * chance.NextSingle()), high = tall * (0.66f + 0.34f * chance.NextSingle());
            bool hasBands = chance.Next(3) > 0;
            for (int i = 0; i < set; i++, x += wide)
                Book(scene, lamp, SKRect.Create(x, foot - high, wide - 1, high), Colours.Of(hue, light, 0.34f), hasBands);
        }

        using var shade = Brush.Down(top, top + (foot - top) * 0.5f, SKColors.Black.Fade(0.6f), SKColors.Black.Fade(0));
        if (top > 0)
            scene.Canvas.DrawRect(0, top, scene.Width, (foot - top) * 0.5f, shade);
    }

    private static void Book(Scene scene, Hearthlight lamp, SKRect area, SKColor leather, bool hasBands)
    {
        float light = lamp.At(area.MidX, area.MidY);
        var lit = leather.Mix(scene.Mood.Near, 0.62f - 0.5f * light).Mix(Hearthlight.Warm, 0.20f * light);
        using (var back = Brush.Linear(
            new(area.Left, 0), new(area.Right, 0), lit.Mix(SKColors.Black, 0.4f),
            lit.Mix(SKColors.White, 0.12f), lit, lit.Mix(SKColors.Black, 0.5f)))
            scene.Canvas.DrawRoundRect(area, scene.Height * 0.003f, scene.Height * 0.003f, back);
        if (!hasBands)
            return;
        using var gold = Brush.Solid(Hearthlight.Hot.Mix(lit, 0.45f - 0.3f * light).Fade(0.75f));
        foreach (float band in (ReadOnlySpan<float>)[0.12f, 0.17f, 0.78f, 0.86f])
            scene.Canvas.DrawRect(
                area.Left + area.Width * 0.08f, area.Top + area.Height * band, area.Width * 0.84f, MathF.Max(1, scene.Height * 0.0022f), gold);
    }

    private static void Board(Scene scene, Hearthlight lamp, float top)
    {
        float thick = scene.Height * Thick;
        using (var shade = Brush.Down(top + thick, top + thick * 2.6f, SKColors.Black.Fade(0.7f), SKColors.Black.Fade(0)))
            scene.Canvas.DrawRect(0, top + thick, scene.Width, thick * 1.6f, shade);
        for (float x = 0f; x < scene.Width; x += scene.Height * 0.1f)
        {
            var lit = lamp.On(Oak, x, top);
            using var face = Brush.Down(top, top + thick, lit.Mix(Hearthlight.Hot, 0.38f), lit, lit.Mix(SKColors.Black, 0.4f));
            scene.Canvas.DrawRect(x, top, scene.Height * 0.1f + 1, thick, face);
        }
    }

    /// <summary>Carved posts at both ends of the shelves and between the cards' field and the side bar.</summary>
    private static void Uprights(Scene scene, Hearthlight lamp)
    {
        foreach (var (left, wide) in (ReadOnlySpan<(float, float)>)[(-0.012f, 0.038f), (1.517f, 0.062f)])
        {
            var area = SKRect.Create(scene.Height * left, 0, scene.Height * wide, scene.Height * 0.96f);
            using (var shade = Brush.Solid(SKColors.Black.Fade(0.6f)).Blur(scene.Height * 0.010f))
                scene.Canvas.DrawRect(area, shade);
            var lit = lamp.On(Oak, area.MidX, scene.Height * 0.4f);
            using (var wood = Brush.Linear(
                new(area.Left, 0), new(area.Right, 0), lit.Mix(SKColors.White, 0.14f), lit, lit.Mix(SKColors.Black, 0.45f)))
                scene.Canvas.DrawRect(area, wood);
            using var groove = Brush.Solid(SKColors.Black.Fade(0.35f)).Line(scene.Height * 0.003f);
            for (int i = 1; i < 4; i++)
                scene.Canvas.DrawLine(
                    area.Left + area.Width * i / 4, scene.Height * 0.13f, area.Left + area.Width * i / 4, scene.Height * 0.92f, groove);
        }
    }

    private static void Plinth(Scene scene, Hearthlight lamp)
    {
        float top = scene.Height * (Boards[^1] + Thick);
        var lit = lamp.On(Oak, scene.Width / 2, top);
        using (var wood = scene.Down(
            top, scene.Height, lit.Mix(SKColors.Black, 0.55f), lit.Mix(SKColors.Black, 0.25f), lit.Mix(SKColors.Black, 0.6f)))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height - top, wood);
        using var line = Brush.Solid(Hearthlight.Warm.Fade(0.35f)).Line(MathF.Max(1, scene.Height * 0.002f));
        for (float x = scene.Height * 0.05f; x < scene.Width; x += scene.Height * 0.30f)
            scene.Canvas.DrawRoundRect(x, top + scene.Height * 0.013f, scene.Height * 0.26f, scene.Height * 0.026f, 3, 3, line);
    }

    /// <summary>Candles along the upper shelf, and a globe and books at the foot of the shelves.</summary>
    public static void Candles(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Height * 1.73f, scene.Height * 0.89f), scene.Height * 0.30f);
        lamp.Put(scene, "globe", SKRect.Create(scene.Height * 1.580f, scene.Height * 0.885f, scene.Height * 0.078f, scene.Height * 0.103f), "gold");
        lamp.Put(scene, "book-pile", SKRect.Create(
            scene.Height * 1.665f, scene.Height * 0.925f, scene.Height * 0.105f, scene.Height * 0.065f), "red");
        Candle(scene, scene.Height * 1.715f, scene.Height * 0.930f);
        foreach (float x in (ReadOnlySpan<float>)[0.44f, 0.72f, 0.985f])
            Candle(scene, scene.Height * x, scene.Height * Boards[0]);
    }

    private static void Candle(Scene scene, float x, float foot)
    {
        float tall = scene.Height * 0.034f, half = scene.Height * 0.0075f;
        using (var glow = Brush.Radial(
            x, foot - tall * 1.4f, scene.Height * 0.22f, Hearthlight.Warm.Fade(0.75f),
            Hearthlight.Warm.Fade(0.22f), Hearthlight.Warm.Fade(0.06f), Hearthlight.Warm.Fade(0)).Mode(SKBlendMode.SoftLight))
            scene.Canvas.DrawCircle(x, foot - tall * 1.4f, scene.Height * 0.22f, glow);
        using (var glow = Brush.Radial(
            x, foot - tall * 1.4f, scene.Height * 0.10f, Hearthlight.Warm.Fade(0.55f),
            Hearthlight.Warm.Fade(0.15f), Hearthlight.Warm.Fade(0)).Mode(SKBlendMode.Screen))
            scene.Canvas.DrawCircle(x, foot - tall * 1.4f, scene.Height * 0.10f, glow);
        using (var wax = Brush.Linear(new(x - half, 0), new(x + half, 0), SKColor.Parse("FFE8B8"), SKColor.Parse("D8A868"), SKColor.Parse("8A5A38")))
            scene.Canvas.DrawRoundRect(x - half, foot - tall, half * 2, tall, 2, 2, wax);
        using var builder = new SKPathBuilder();
        builder.MoveTo(x, foot - tall * 1.95f);
        builder.QuadTo(x + half * 1.5f, foot - tall * 1.2f, x, foot - tall * 1.02f);
        builder.QuadTo(x - half * 1.5f, foot - tall * 1.2f, x, foot - tall * 1.95f);
        using var flame = builder.Detach();
        using var fire = Brush.Down(foot - tall * 1.95f, foot - tall, SKColor.Parse("FFB040"), SKColor.Parse("FFF6D0"), SKColor.Parse("FFD070"));
        scene.Canvas.DrawPath(flame, fire);
    }
}
