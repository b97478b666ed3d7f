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
        Bars(scene, lamp, At(1.35f, 0.36f, 0.09f, 0.06f), 2);
        lamp.Put(scene, "crystal-cluster", At(1.46f, 0.32f, 0.085f, 0.10f), "purple");
        lamp.Put(scene, "swap-bag", At(1.345f, 0.51f, 0.095f, 0.10f), "bronze");
        Bars(scene, lamp, At(1.445f, 0.54f, 0.105f, 0.07f), 3);

        lamp.Put(scene, "open-treasure-chest", At(0.02f, 0.705f, 0.19f, 0.18f), "wood");
        lamp.Put(scene, "locked-chest", At(1.35f, 0.715f, 0.19f, 0.17f), "wood");
        Heap(scene, lamp, 0.10f, 0.26f, 90);
        Heap(scene, lamp, 1.47f, 0.30f, 91);
    }

    /// <summary>Bars of gold in rows, each of one less than that below it. The uppermost sparkles.</summary>
    private static void Bars(Scene scene, Hearthlight lamp, SKRect area, int rows)
    {
        var gold = lamp.On("gold", scene.Mood, area.MidX, area.MidY);
        float wide = area.Width / rows, high = area.Height / rows;
        for (int row = 0; row < rows; row++)
        {
            float foot = area.Bottom - row * high, top = foot - high;
            using var face = Brush.Down(top, foot, gold.Light, gold.Base, gold.Dark);
            for (float left = area.Left + row * wide / 2; left < area.Right - (row + 1) * wide / 2; left += wide)
                scene.Ink(Polygon.Of([new(left, foot), new(left + wide * 0.14f, top), new(left + wide * 0.86f, top), new(left + wide, foot)]), face);
        }

        Light.Glint(scene.Canvas, new(area.MidX - wide * 0.3f, area.Top), area.Width * 0.24f, Hearthlight.Hot.Mix(SKColors.White, 0.6f));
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
