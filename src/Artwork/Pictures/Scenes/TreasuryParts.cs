using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The vault below the castle, where all that is worth keeping lies. Its riches lie at the sides of the player's own.</summary>
internal static class TreasuryParts
{
    private static readonly SKColor Coin = SKColor.Parse("E8A83A");
    private static readonly SKColor Board = SKColor.Parse("5A3822");

    public static void Treasury(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Height * 1.44f, scene.Height * 0.40f), scene.Height * 0.46f);
        ForgeParts.StoneWall(scene, lamp);
        ForgeParts.Flagstones(scene, lamp);
        SKRect At(float x, float y, float wide, float tall) =>
            SKRect.Create(scene.Height * x, scene.Height * y, scene.Height * wide, scene.Height * tall);
        ForgeParts.Lantern(scene, scene.Height * 1.44f);
        ForgeParts.Lantern(scene, scene.Height * 0.12f);

        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(0.005f, 0.40f), (0.005f, 0.60f), (1.335f, 0.42f), (1.335f, 0.61f)])
            ForgeParts.Beam(scene, lamp, At(x, y, 0.225f, 0.016f), Board);
        lamp.Put(scene, "diamond-trophy", At(0.02f, 0.285f, 0.09f, 0.115f), "gold");
        lamp.Put(scene, "amphora", At(0.125f, 0.28f, 0.08f, 0.12f), "bronze");
        lamp.Put(scene, "jewel-crown", At(0.02f, 0.515f, 0.10f, 0.085f), "gold");
        lamp.Put(scene, "gems", At(0.135f, 0.53f, 0.08f, 0.07f), "blue");
        lamp.Put(scene, "gold-bar", At(1.345f, 0.35f, 0.10f, 0.07f), "gold");
        lamp.Put(scene, "crystal-cluster", At(1.46f, 0.32f, 0.085f, 0.10f), "purple");
        lamp.Put(scene, "swap-bag", At(1.345f, 0.51f, 0.095f, 0.10f), "bronze");
        lamp.Put(scene, "gold-stack", At(1.45f, 0.535f, 0.10f, 0.075f), "gold");

        lamp.Put(scene, "open-treasure-chest", At(0.02f, 0.705f, 0.19f, 0.18f), "wood");
        lamp.Put(scene, "locked-chest", At(1.35f, 0.715f, 0.19f, 0.17f), "wood");
        Heap(scene, lamp, 0.10f, 0.26f, 90);
        Heap(scene, lamp, 1.47f, 0.30f, 91);
    }

    /// <summary>Gold coins in a heap at the front edge, its middle and half its width as shares of the height.</summary>
    private static void Heap(Scene scene, Hearthlight lamp, float middle, float half, int part)
    {
        const int Rows = 11;
        var chance = scene.Chance(part);
        float size = scene.Height * 0.014f;
        for (int row = 0; row < Rows; row++)
        {
            float depth = row / (float)(Rows - 1), wide = half * MathF.Sqrt(depth + 0.02f);
            for (float across = -wide; across < wide; across += 0.017f)
            {
                float x = scene.Height * (middle + across + 0.008f * chance.NextSingle());
                float y = scene.Height * (0.875f + 0.125f * depth + 0.012f * chance.NextSingle());
                float light = 0.25f + 0.75f * lamp.At(x, y);
                var gold = Coin.Mix(scene.Mood.Near, 0.75f - 0.65f * light);
                scene.Canvas.Save();
                scene.Canvas.RotateDegrees(chance.Next(-28, 28), x, y);
                using (var rim = Brush.Solid(gold.Mix(SKColors.Black, 0.55f)))
                    scene.Canvas.DrawOval(x, y + size * 0.22f, size, size * 0.58f, rim);
                using (var face = Brush.Linear(
                    new(x - size, y), new(x + size, y), gold, gold.Mix(Hearthlight.Hot, 0.6f * light), gold.Mix(SKColors.Black, 0.15f)))
                    scene.Canvas.DrawOval(x, y, size, size * 0.56f, face);
                scene.Canvas.Restore();
            }
        }
    }
}
