using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The court's balcony above the land at night. What invites a guest to stay stands at the edges, for the middle is theirs.</summary>
internal static class BalconyParts
{
    private const float RailTop = 0.60f;
    private const float FloorLine = 0.785f;
    private const float PelmetFoot = 0.085f;

    private static readonly SKColor Marble = SKColor.Parse("8A7A9C");
    private static readonly SKColor Velvet = SKColor.Parse("86204F");
    private static readonly SKColor Gold = SKColor.Parse("E2AC4A");

    public static void Balcony(Scene scene)
    {
        var lamp = new Hearthlight(new SKPoint(scene.Width / 2, scene.Height * 0.30f), scene.Height * 0.6f);
        Floor(scene, lamp);
        Balustrade(scene, lamp);
        var lantern = new SKPoint(scene.Height * 0.185f, scene.Height * 0.33f);
        var side = new Hearthlight(lantern, scene.Height * 0.5f);
        foreach (bool isMirrored in (ReadOnlySpan<bool>)[false, true])
        {
            scene.Canvas.Save();
            if (isMirrored)
                scene.Canvas.Scale(-1, 1, scene.Width / 2, 0);
            Column(scene, side, lantern.X);
            Lantern(scene, lantern);
            if (isMirrored)
                side.Put(scene, "telescope", At(0.02f, 0.60f, 0.185f, 0.30f), "gold");
            else
                side.Put(scene, "armchair", At(0.005f, 0.70f, 0.215f, 0.22f), "red");
            scene.Canvas.Restore();
        }

        new Drapery(scene, Velvet.Mix(scene.Mood.Near, 0.15f), Velvet.Mix(Hearthlight.Warm, 0.7f)).DrawPair(0.145f, 0.46f, 4);
        Pelmet(scene, lamp);

        SKRect At(float x, float y, float wide, float tall) =>
            SKRect.Create(scene.Height * x, scene.Height * y, scene.Height * wide, scene.Height * tall);
    }

    /// <summary>Chequered marble and a carpet in the colour of the curtains.</summary>
    private static void Floor(Scene scene, Hearthlight lamp)
    {
        const int Rows = 5;
        float top = scene.Height * FloorLine, depth = scene.Height - top, vanishing = scene.Height * 0.5f, middle = scene.Width / 2;
        float Row(int row) => top + depth * MathF.Pow(row / (float)Rows, 1.5f);
        float Across(float place, float y) => middle + place * scene.Height * (y - vanishing) / (scene.Height - vanishing);
        for (int row = 0; row < Rows; row++)
        {
            var (far, near) = (Row(row), Row(row + 1));
            for (int tile = -11; tile < 11; tile++)
            {
                using var slab = Polygon.Of(
                [
                    new(Across(tile * 0.2f, far), far), new(Across(tile * 0.2f + 0.2f, far), far),
                    new(Across(tile * 0.2f + 0.2f, near), near), new(Across(tile * 0.2f, near), near),
                ]);
                var stone = Marble.Mix(scene.Mood.Near, (row + tile) % 2 == 0 ? 0.55f : 0.8f);
                using var face = Brush.Solid(lamp.On(stone, slab.Bounds.MidX, slab.Bounds.MidY));
                scene.Canvas.DrawPath(slab, face);
            }
        }

        RoomParts.LayCarpet(scene, FloorLine, 0.262f, 0.46f, Velvet.Mix(scene.Mood.Near, 0.2f));
    }

    private static void Balustrade(Scene scene, Hearthlight lamp)
    {
        const float Step = 0.068f;
        float top = scene.Height * (RailTop + 0.022f), tall = scene.Height * (FloorLine - 0.02f) - top;
        for (float x = scene.Width / 2 % (scene.Height * Step); x < scene.Width + scene.Height * Step; x += scene.Height * Step)
        {
            using var post = Baluster(x, top, tall);
            using var stone = lamp.Shade(post.Bounds, Marble.Mix(scene.Mood.Near, 0.35f));
            scene.Ink(Baluster(x, top, tall), stone);
            using var moonlight = Brush.Linear(
                new(post.Bounds.Left, 0), new(post.Bounds.Right, 0), SKColors.Black.Fade(0.45f),
                SKColors.Black.Fade(0), scene.Mood.Moon.Fade(0.28f));
            scene.Canvas.DrawPath(post, moonlight);
        }

        Slab(scene, lamp, RailTop - 0.012f, 0.036f);
        Slab(scene, lamp, FloorLine - 0.026f, 0.034f);
    }

    /// <summary>A turned post: a belly on a thin neck.</summary>
    private static SKPath Baluster(float x, float top, float tall)
    {
        float half = tall * 0.17f;
        using var builder = new SKPathBuilder();
        builder.MoveTo(x - half * 0.75f, top);
        builder.CubicTo(x - half * 0.1f, top + tall * 0.30f, x - half * 1.5f, top + tall * 0.50f, x - half * 1.05f, top + tall * 0.74f);
        builder.QuadTo(x - half * 0.4f, top + tall * 0.88f, x - half, top + tall);
        builder.LineTo(x + half, top + tall);
        builder.QuadTo(x + half * 0.4f, top + tall * 0.88f, x + half * 1.05f, top + tall * 0.74f);
        builder.CubicTo(x + half * 1.5f, top + tall * 0.50f, x + half * 0.1f, top + tall * 0.30f, x + half * 0.75f, top);
        builder.Close();
        return builder.Detach();
    }

    /// <summary>A rail from edge to edge, with the moon on its upper side.</summary>
    private static void Slab(Scene scene, Hearthlight lamp, float y, float thick)
    {
        var area = SKRect.Create(0, scene.Height * y, scene.Width, scene.Height * thick);
        var stone = lamp.On(Marble.Mix(scene.Mood.Near, 0.3f), scene.Width / 2, area.MidY);
        using (var shade = Brush.Down(area.Bottom, area.Bottom + area.Height * 0.7f, SKColors.Black.Fade(0.45f), SKColors.Black.Fade(0)))
            scene.Canvas.DrawRect(0, area.Bottom, scene.Width, area.Height * 0.7f, shade);
        using (var face = scene.Down(area.Top, area.Bottom, stone.Mix(scene.Mood.Moon, 0.35f), stone, stone.Mix(SKColors.Black, 0.35f)))
            scene.Canvas.DrawRect(area, face);
        using var edge = Brush.Solid(scene.Mood.Moon.Fade(0.55f));
        scene.Canvas.DrawRect(0, area.Top, scene.Width, MathF.Max(1, scene.Height * 0.003f), edge);
    }

    /// <summary>A fluted column with gold at its head and foot.</summary>
    private static void Column(Scene scene, Hearthlight lamp, float x)
    {
        float half = scene.Height * 0.034f, foot = scene.Height * (FloorLine + 0.05f);
        Light.Shade(scene.Canvas, new SKPoint(x, foot), half * 2.4f, 0.33f, SKColors.Black.Fade(0.7f));
        var stone = lamp.On(Marble.Mix(scene.Mood.Near, 0.25f), x, scene.Height * 0.4f);
        FlutedColumn.Draw(new Masonry(
            scene, scene.Chance(91), stone.Mix(scene.Mood.Near, 0.7f), stone.Mix(scene.Mood.Near, 0.15f),
            stone.Mix(scene.Mood.Moon, 0.4f)), new SKPoint(x, foot), foot, half, isWhole: true);
        foreach (var (y, wide, tall) in new[]
            {
                (FloorLine + 0.005f, 1.25f, 0.018f), (FloorLine + 0.022f, 1.5f, 0.032f), (0.150f, 1.25f, 0.016f), (PelmetFoot, 1.5f, 0.066f),
            })
        {
            var ring = SKRect.Create(x - half * wide, scene.Height * y, half * wide * 2, scene.Height * tall);
            using var metal = Brush.Linear(
                new(ring.Left, 0), new(ring.Right, 0), Gold.Mix(SKColors.Black, 0.65f),
                Gold.Mix(SKColors.Black, 0.2f), Gold.Mix(SKColors.White, 0.35f), Gold.Mix(SKColors.Black, 0.4f));
            scene.Ink(Polygon.Of(ring), metal);
        }
    }

    private static void Lantern(Scene scene, SKPoint place)
    {
        Light.Glow(scene.Canvas, place, scene.Height * 0.26f, Hearthlight.Warm.Fade(0.55f));
        using var figure = new Figure("old-lantern", SKRect.Create(
            place.X - scene.Height * 0.036f, place.Y - scene.Height * 0.045f, scene.Height * 0.072f, scene.Height * 0.09f));
        figure.Draw(scene.Canvas, Tone.Find("gold")!);
    }

    /// <summary>Scallops of velvet with a gold fringe below the ceiling.</summary>
    private static void Pelmet(Scene scene, Hearthlight lamp)
    {
        float foot = scene.Height * PelmetFoot, wide = scene.Height * 0.148f, drop = scene.Height * 0.045f;
        using (var shade = Brush.Down(foot, foot + scene.Height * 0.09f, SKColors.Black.Fade(0.5f), SKColors.Black.Fade(0)))
            scene.Canvas.DrawRect(0, foot, scene.Width, scene.Height * 0.09f, shade);
        for (float x = scene.Width / 2 % wide - wide; x < scene.Width; x += wide)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(x, 0);
            builder.LineTo(x + wide, 0);
            builder.LineTo(x + wide, foot);
            builder.CubicTo(x + wide * 0.85f, foot + drop * 1.3f, x + wide * 0.15f, foot + drop * 1.3f, x, foot);
            builder.Close();
            using var cloth = builder.Detach();
            var dye = lamp.On(Velvet.Mix(scene.Mood.Near, 0.25f), x + wide / 2, foot);
            using (var folds = Brush.Linear(
                new(x, 0), new(x + wide, 0), dye.Mix(SKColors.Black, 0.55f), dye,
                dye.Mix(SKColors.Black, 0.2f), dye, dye.Mix(SKColors.Black, 0.55f)))
                scene.Canvas.DrawPath(cloth, folds);
            scene.Canvas.Save();
            scene.Canvas.ClipRect(new SKRect(x, scene.Height * 0.05f, x + wide, scene.Height));
            foreach (var (colour, thick) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, 0.015f), (Gold.Mix(SKColors.Black, 0.12f), 0.009f)])
            {
                using var fringe = Brush.Solid(colour).Line(scene.Height * thick);
                scene.Canvas.DrawPath(cloth, fringe);
            }

            scene.Canvas.Restore();
        }

        using var dusk = Brush.Down(0, foot, SKColors.Black.Fade(0.45f), SKColors.Black.Fade(0));
        scene.Canvas.DrawRect(0, 0, scene.Width, foot, dusk);
    }
}
