using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A table for games of cards, seen from above. What lies on it keeps to the edges, for the middle is the player's hand.</summary>
internal static class GamingParts
{
    private static readonly SKColor Felt = SKColor.Parse("1F6B4A");
    private static readonly SKColor Leather = SKColor.Parse("4A2418");
    private static readonly SKColor Inlay = SKColor.Parse("D9A441");

    public static void CardTable(Scene scene)
    {
        float tall = scene.Height;
        var candle = new Hearthlight(new SKPoint(tall * 0.185f, tall * 0.22f), tall * 1.3f);
        var top = SKRect.Create(tall * 0.03f, tall * 0.035f, scene.Width - tall * 0.06f, tall * 0.93f);
        Cloth(scene, top);

        void Put(string glyph, float x, float y, float size, string tone, float turn = 0) =>
            candle.Put(scene, glyph, SKRect.Create(tall * x, tall * y, tall * size, tall * size), tone, turn);

        Light.Glow(scene.Canvas, candle.Place, tall * 0.42f, scene.Mood.Lamp.Fade(0.42f));
        Put("candle-light", 0.115f, 0.17f, 0.14f, "gold");
        Flame(scene, new SKPoint(tall * 0.185f, tall * 0.222f), tall * 0.022f);
        Put("card-random", 0.085f, 0.53f, 0.16f, "red", -18);
        Put("two-coins", 0.15f, 0.73f, 0.10f, "gold");
        Put("two-coins", 0.235f, 0.79f, 0.10f, "gold", 30);
        Put("perspective-dice-six-faces-random", 0.37f, 0.84f, 0.07f, "bone", 12);

        float right = scene.Width / tall;
        Put("rolling-dices", right - 0.69f, 0.835f, 0.09f, "bone");
        Put("card-random", right - 0.54f, 0.76f, 0.16f, "blue", 24);
        Put("jeweled-chalice", right - 0.36f, 0.67f, 0.14f, "gold");
    }

    private static void Flame(Scene scene, SKPoint foot, float wide)
    {
        Light.Glow(scene.Canvas, foot, wide * 6, scene.Mood.Lamp.Fade(0.6f));
        using var builder = new SKPathBuilder();
        builder.MoveTo(foot.X, foot.Y - wide * 2.3f);
        builder.CubicTo(foot.X + wide * 0.5f, foot.Y - wide * 1.3f, foot.X + wide * 1.5f, foot.Y + wide, foot.X, foot.Y + wide);
        builder.CubicTo(foot.X - wide * 1.5f, foot.Y + wide, foot.X - wide * 0.5f, foot.Y - wide * 1.3f, foot.X, foot.Y - wide * 2.3f);
        using var shape = builder.Detach();
        using var fire = Brush.Radial(foot.X, foot.Y + wide * 0.2f, wide * 2.4f, SKColors.White, scene.Mood.Lamp, Hearthlight.Hot);
        scene.Canvas.DrawPath(shape, fire);
    }

    /// <summary>Felt with an inlaid line, held by a rim of leather with brass nails.</summary>
    private static void Cloth(Scene scene, SKRect top)
    {
        float tall = scene.Height, round = tall * 0.30f, rim = tall * 0.034f;
        using (var shade = Brush.Solid(SKColors.Black.Fade(0.6f)).Blur(tall * 0.015f))
            scene.Canvas.DrawRoundRect(SKRect.Create(top.Left, top.Top + tall * 0.012f, top.Width, top.Height), round, round, shade);
        var leather = Leather.Mix(scene.Mood.Near, 0.2f);
        using (var edge = Brush.Down(top.Top, top.Bottom, leather.Mix(SKColors.White, 0.16f), leather, leather.Mix(SKColors.Black, 0.35f)))
            scene.Canvas.DrawRoundRect(top, round, round, edge);

        var felt = SKRect.Inflate(top, -rim, -rim);
        float inner = round - rim;
        var green = Felt.Mix(scene.Mood.Near, 0.28f);
        using (var cloth = Brush.Radial(
            felt.MidX, felt.MidY, felt.Width * 0.6f, green.Mix(SKColors.White, 0.08f), green, green.Mix(SKColors.Black, 0.5f)))
            scene.Canvas.DrawRoundRect(felt, inner, inner, cloth);
        using (var hollow = Brush.Solid(SKColors.Black.Fade(0.45f)).Line(tall * 0.012f).Blur(tall * 0.006f))
            scene.Canvas.DrawRoundRect(felt, inner, inner, hollow);

        using (var line = Brush.Solid(Inlay.Fade(0.55f)).Line(tall * 0.0035f))
            scene.Canvas.DrawRoundRect(SKRect.Inflate(felt, -rim, -rim), inner - rim, inner - rim, line);
        Nails(scene, SKRect.Inflate(top, -rim / 2, -rim / 2), round - rim / 2);
    }

    private static void Nails(Scene scene, SKRect way, float round)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(way, round, round);
        using var outline = builder.Detach();
        using var measure = new SKPathMeasure(outline);
        const int Count = 96;
        float size = scene.Height * 0.0052f;
        for (int i = 0; i < Count; i++)
        {
            var place = measure.GetPosition(measure.Length * i / Count);
            using var nail = Brush.Radial(
                place.X - size * 0.3f, place.Y - size * 0.3f, size * 1.2f, Inlay.Mix(SKColors.White, 0.5f), Inlay, Inlay.Mix(SKColors.Black, 0.6f));
            scene.Canvas.DrawCircle(place, size, nail);
        }
    }
}
