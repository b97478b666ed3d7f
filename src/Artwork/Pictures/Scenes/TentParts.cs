using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The war tent in which parties are put together. What it holds stands at the sides, for the middle is the party's.</summary>
internal static class TentParts
{
    private const float FloorLine = 0.76f;
    private const int Breadths = 62;

    private static readonly SKColor Red = SKColor.Parse("6E2234");
    private static readonly SKColor Cream = SKColor.Parse("8A6A52");
    private static readonly SKColor Earth = SKColor.Parse("3E2A28");
    private static readonly SKColor Pole = SKColor.Parse("5A3822");

    public static void Tent(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Height * 1.44f, scene.Height * 0.22f), scene.Height * 0.55f);
        scene.Paint(() =>
        {
            Cloth(scene, lamp);
            Ground(scene, lamp);
        });
        SKRect At(float x, float y, float wide, float tall) =>
            SKRect.Create(scene.Height * x, scene.Height * y, scene.Height * wide, scene.Height * tall);
        foreach (float x in (ReadOnlySpan<float>)[0.245f, 1.295f])
            ForgeParts.Beam(scene, lamp, At(x, 0, 0.026f, FloorLine + 0.02f), Pole);

        // At the left what the fight needs
        ForgeParts.Beam(scene, lamp, At(0.01f, 0.44f, 0.21f, 0.016f), Pole);
        lamp.Put(scene, "spears", At(0.015f, 0.30f, 0.20f, 0.47f), "steel", stands: false);
        lamp.Put(scene, "checked-shield", At(0.115f, 0.60f, 0.12f, 0.17f), "red");
        lamp.Put(scene, "wooden-crate", At(0.00f, 0.71f, 0.13f, 0.13f), "wood");
        lamp.Put(scene, "visored-helm", At(0.025f, 0.625f, 0.08f, 0.09f), "steel");

        // At the right the standard and the map
        lamp.Put(scene, "vertical-banner", At(1.34f, 0.30f, 0.21f, 0.44f), "gold");
        ForgeParts.Beam(scene, lamp, At(1.34f, 0.80f, 0.012f, 0.13f), Pole);
        ForgeParts.Beam(scene, lamp, At(1.535f, 0.80f, 0.012f, 0.13f), Pole);
        lamp.Put(scene, "treasure-map", At(1.365f, 0.735f, 0.10f, 0.055f), "parchment", stands: false);
        lamp.Put(scene, "candlebright", At(1.475f, 0.70f, 0.06f, 0.088f), "gold", stands: false);
        ForgeParts.Beam(scene, lamp, At(1.32f, 0.785f, 0.245f, 0.02f), Pole);
        lamp.Put(scene, "drum", At(1.60f, 0.88f, 0.12f, 0.11f), "red");
        ForgeParts.Lantern(scene, scene.Height * 1.44f);
        ForgeParts.Lantern(scene, scene.Height * 0.12f);
    }

    /// <summary>Breadths of cloth that run together above the middle.</summary>
    private static void Cloth(Scene scene, Hearthlight lamp)
    {
        var top = new SKPoint(scene.Width / 2, -scene.Height * 0.42f);
        float foot = scene.Height * (FloorLine + 0.01f), step = scene.Width * 3.6f / Breadths;
        for (int i = 0; i < Breadths; i++)
        {
            float left = scene.Width * -1.3f + i * step;
            using var breadth = Polygon.Of([top, new(left + step + 1, foot), new(left, foot)]);
            var dye = (i % 2 == 0 ? Red : Cream).Mix(scene.Mood.Near, 0.42f);
            var (near, far) = (lamp.On(dye, left, scene.Height * 0.3f), lamp.On(dye, left, foot).Mix(SKColors.Black, 0.25f));
            using (var face = Brush.Down(0, foot, dye.Mix(SKColors.Black, 0.45f), near, far))
                scene.Canvas.DrawPath(breadth, face);
            using var fold = Brush.Linear(
                new(left, foot), new(left + step, foot), SKColors.Black.Fade(0.38f),
                SKColors.Black.Fade(0), SKColors.White.Fade(0.05f), SKColors.Black.Fade(0.12f));
            scene.Canvas.DrawPath(breadth, fold);
        }
    }

    private static void Ground(Scene scene, Hearthlight lamp)
    {
        float top = scene.Height * FloorLine;
        using (var earth = scene.Down(top, scene.Height, Earth.Mix(scene.Mood.Near, 0.4f), Earth.Mix(scene.Mood.Near, 0.65f)))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height - top, earth);
        using (var shade = Brush.Down(top, top + scene.Height * 0.05f, SKColors.Black.Fade(0.6f), SKColors.Black.Fade(0)))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height * 0.05f, shade);
        float middle = scene.Height * 0.79f;
        foreach (var (far, near, colour) in new[]
            {
                (0.42f, 0.62f, Cream), (0.405f, 0.597f, Red), (0.36f, 0.53f, Cream), (0.35f, 0.515f, Red.Mix(SKColors.Black, 0.3f)),
            })
        {
            using var rug = Polygon.Of([
                new(middle - scene.Height * far, top + scene.Height * 0.04f), new(middle + scene.Height * far, top + scene.Height * 0.04f),
                new(middle + scene.Height * near, scene.Height * 0.985f), new(middle - scene.Height * near, scene.Height * 0.985f)]);
            using var weave = Brush.Solid(lamp.On(colour.Mix(scene.Mood.Near, 0.4f), middle, scene.Height));
            scene.Canvas.DrawPath(rug, weave);
        }

        scene.Canvas.Save();
        scene.Canvas.ClipRect(new SKRect(0, top, scene.Width, scene.Height));
        Light.Glow(scene.Canvas, new SKPoint(lamp.Place.X, scene.Height * 0.86f), scene.Height * 0.6f, Hearthlight.Warm.Fade(0.4f), 0.3f);
        scene.Canvas.Restore();
    }
}
