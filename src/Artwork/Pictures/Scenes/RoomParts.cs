using Artwork.Pictures.Figures;
using Artwork.Pictures.People.Surroundings;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Indoors: walls, floor and furniture in the light of lamps.</summary>
internal static class RoomParts
{
    /// <summary>What stands on shelves.</summary>
    private static readonly (string Glyph, string Tone)[] Wares =
    [
        ("round-potion", "green"), ("spell-book", "purple"), ("crystal-ball", "blue"),
        ("chest", "wood"), ("candle-light", "gold"), ("tied-scroll", "bone"),
        ("crown", "gold"), ("skull-crack", "bone"), ("beer-stein", "orange"),
        ("amphora", "bronze"), ("old-lantern", "gold"), ("health-potion", "red"),
    ];

    public const float FloorLine = 0.74f;

    private static readonly SKColor Oak = SKColor.Parse("5E3A22"), Flame = SKColor.Parse("FF9A3C");

    /// <summary>The night behind a window, from the sky down to the land.</summary>
    private static readonly SKColor HighGlass = SKColor.Parse("A8C4EE"), LowGlass = SKColor.Parse("5A4690");

    /// <summary>Half the width of a window, as a share of the height.</summary>
    private const float Window = 0.070f;

    /// <summary>Where torches hang, as shares of the width: on columns, or on the posts between shelves.</summary>
    private static readonly float[] Posts = [0.245f, 0.755f];

    public static void Wall(Scene scene)
    {
        var mood = scene.Mood;
        float foot = scene.Height * FloorLine;
        scene.IsIndoors = true;
        var stone = new Masonry(
            scene, scene.Chance(60), mood.Near.Mix(mood.High, 0.5f), mood.High.Mix(mood.Middle, 0.42f), mood.Middle.Mix(mood.Low, 0.12f));
        scene.Paint(() =>
        {
            scene.Canvas.DrawColor(stone.Joint);
            stone.Lay((along, down) => new(along, down), scene.Width, foot, scene.Height * 0.062f, (along, down) =>
                0.04f + 0.5f * down / foot + 0.05f * MathF.Sin(along / scene.Height * 7));
        });
        using var lamp = Brush.Radial(
            scene.Width / 2, scene.Height * 0.4f, scene.Height * 0.8f,
            scene.Mood.Lamp.Fade(0.20f), scene.Mood.Lamp.Fade(0.05f), scene.Mood.Lamp.Fade(0));
        scene.Canvas.FillSoftly(SKRect.Create(scene.Width, scene.Height), lamp);
    }

    public static void Floor(Scene scene)
    {
        float top = scene.Height * FloorLine;
        var floor = new SKRect(0, top, scene.Width, scene.Height);
        using (var paint = scene.Down(top, scene.Height, scene.Mood.Near, scene.Mood.Near.Mix(SKColors.Black, 0.4f)))
            scene.Canvas.DrawRect(floor, paint);

        scene.Canvas.Save();
        scene.Canvas.ClipRect(floor);
        const int Rows = 6;
        float slab = scene.Height * 0.05f, wide = scene.Width / scene.Height * 10;
        new Masonry(
            scene, scene.Chance(65), scene.Mood.Near, scene.Mood.Near.Mix(scene.Mood.Middle, 0.30f),
            scene.Mood.Near.Mix(scene.Mood.Middle, 0.65f)).Lay(
            (along, deep) =>
            {
                float near = MathF.Pow(deep / slab / Rows, 1.6f);
                return new(scene.Width / 2 + (along / slab - wide) * scene.Height * (0.055f + 0.095f * near), top + near * (scene.Height - top));
            },
            slab * wide * 2, slab * Rows, slab, (along, deep) => 0.55f - 0.4f * deep / slab / Rows - 0.3f * MathF.Abs(along / slab / wide - 1));
        using (var contact = Brush.Down(top, top + scene.Height * 0.03f, scene.InkColour.Fade(0.6f), scene.InkColour.Fade(0)))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height * 0.03f, contact);
        Light.Glow(scene.Canvas, new SKPoint(scene.Width / 2, scene.Height * 0.86f), scene.Height * 0.55f, scene.Mood.Lamp.Fade(0.16f));
        scene.Windows.ForEach(sill => LayMoonlight(scene, sill));
        scene.Canvas.Restore();
    }

    /// <summary>The light of a window on the floor below it: a soft patch for each of its halves, brightest near the wall.</summary>
    private static void LayMoonlight(Scene scene, SKPoint sill)
    {
        float half = scene.Height * Window;
        SKPoint At(float across, float deep) =>
            new(sill.X - half * deep + half * (1 + 0.45f * deep) * across, scene.Height * (FloorLine + 0.025f + 0.14f * deep));
        using var light = Brush.Down(At(0, 0).Y, At(0, 1).Y, HighGlass.Fade(0.30f), HighGlass.Fade(0.16f), HighGlass.Fade(0)).Blur(half * 0.16f);
        using var builder = new SKPathBuilder();
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            builder.AddPoly([At(side * 0.12f, 0), At(side * 0.95f, 0), At(side * 0.95f, 1), At(side * 0.12f, 1)], true);
        using var patches = builder.Detach();
        scene.Canvas.DrawPath(patches, light);
    }

    public static void Carpet(Scene scene) => LayCarpet(scene, FloorLine, 0.115f, 0.30f, Colours.Of(350, 0.40f, 0.45f).Mix(scene.Mood.Near, 0.20f));

    /// <summary>A woven carpet that runs towards the viewer. Half its width at either end is a share of the height.</summary>
    public static void LayCarpet(Scene scene, float level, float far, float close, SKColor dye)
    {
        const int Rows = 7;
        var (top, middle, gold) = (scene.Height * level, scene.Width / 2, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.32f));
        // Like the slabs of the floor, what is woven grows towards the viewer.
        SKPoint At(float across, float rows)
        {
            float near = MathF.Pow(rows / Rows, 1.6f);
            return new(middle + across * scene.Height * float.Lerp(far, close, near), top + near * (scene.Height - top));
        }

        SKPath Band(float from, float to) => Polygon.Of([At(from, 0), At(to, 0), At(to, Rows), At(from, Rows)]);
        scene.Paint(new SKRect(
            middle - close * scene.Height * 1.1f, top - scene.Height * 0.02f, middle + close * scene.Height * 1.1f, scene.Height), () =>
        {
            using (var shade = Brush.Solid(scene.InkColour.Fade(0.6f)).Blur(scene.Height * 0.008f))
            using (var shadow = Band(-1.05f, 1.05f))
                scene.Canvas.DrawPath(shadow, shade);
            scene.Ink(Band(-1, 1), gold);
            using (var field = Brush.Down(top, scene.Height, dye.Mix(scene.Mood.Near, 0.45f), dye, dye.Mix(scene.Mood.Near, 0.15f)))
                scene.Ink(Band(-0.89f, 0.89f), field);
            using SKPaint
                thread = Brush.Solid(gold.Fade(0.75f)).Line(MathF.Max(1, scene.Height * 0.0025f)),
                dark = Brush.Solid(dye.Mix(scene.Mood.Near, 0.55f));
            foreach (float side in (ReadOnlySpan<float>)[-0.78f, 0.78f])
                scene.Canvas.DrawLine(At(side, 0), At(side, Rows), thread);
            for (float row = 0; row < Rows; row++)
            {
                foreach (var (across, half) in (ReadOnlySpan<(float, float)>)[(0, 0.30f), (-0.54f, 0.13f), (0.54f, 0.13f)])
                {
                    using var lozenge =
                        Polygon.Of([At(across, row + 0.06f), At(across + half, row + 0.5f), At(across, row + 0.94f), At(across - half, row + 0.5f)]);
                    scene.Canvas.DrawPath(lozenge, dark);
                    scene.Canvas.DrawPath(lozenge, thread);
                }
            }
        });
    }

    public static void Columns(Scene scene)
    {
        var stone = Stones(scene, 67).Dyed(scene.Mood.Low, 0.30f);
        float half = scene.Height * 0.036f;
        foreach (float place in (float[])[0.06f, .. Posts, 0.94f])
        {
            var foot = new SKPoint(scene.Width * place, scene.Height * 0.775f);
            scene.Paint(new SKRect(foot.X - half * 1.7f, 0, foot.X + half * 2.6f, foot.Y + half * 2.2f), () =>
            {
                using (var shade = Brush.Solid(scene.InkColour.Fade(0.55f)).Blur(scene.Height * 0.012f))
                    scene.Canvas.DrawRect(foot.X - half * 1.1f, 0, half * 2.9f, foot.Y + half, shade);
                FlutedColumn.Draw(stone, foot, scene.Height * 0.70f, half, isWhole: true);
                foreach (var (wide, rise, light) in (ReadOnlySpan<(float, float, float)>)[
                    (1.55f, 1.05f, 0.1f), (1.36f, 0.52f, 0.5f), (1.16f, 0, 0.25f),
                ])
                    scene.Ink(Polygon.Of(new SKRect(
                        foot.X - half * wide, foot.Y + half * (rise - 0.04f), foot.X + half * wide,
                        foot.Y + half * (rise + 0.52f))), stone.Body.Mix(stone.Lit, light));
                // What the column bears
                scene.Ink(Polygon.Of(new SKRect(foot.X - half * 1.6f, -half, foot.X + half * 1.6f, foot.Y - scene.Height * 0.70f - half * 0.95f)),
                    stone.Body.Mix(stone.Shade, 0.5f));
            });
        }
    }

    /// <summary>High windows of small panes, with the night behind them.</summary>
    public static void Windows(Scene scene)
    {
        var stone = Stones(scene, 66);
        float half = scene.Height * Window, tall = scene.Height * 0.30f, top = scene.Height * 0.20f;
        using var light = scene.Down(
            top, scene.Height, scene.Mood.Moon.Fade(0), scene.Mood.Moon.Fade(0.06f), scene.Mood.Moon.Fade(0.04f),
            scene.Mood.Moon.Fade(0.024f), scene.Mood.Moon.Fade(0));
        foreach (float place in (ReadOnlySpan<float>)[0.15f, 0.38f, 0.62f, 0.85f])
        {
            var sill = new SKPoint(scene.Width * place, scene.Height * 0.56f);
            scene.Windows.Add(sill);
            scene.Paint(new SKRect(sill.X - half * 1.5f, sill.Y - tall - half * 2.2f, sill.X + half * 1.5f, sill.Y + half * 0.4f), () =>
            {
                using var arch = Masonry.PointedArch(sill, half, tall);
                DrawPanes(stone, arch);
                stone.Frame(arch, half * 0.26f);
                scene.Ink(Polygon.Of(
                    SKRect.Create(sill.X - half * 1.4f, sill.Y - half * 0.06f, half * 2.8f, half * 0.30f)), stone.Body.Mix(stone.Lit, 0.7f));
            });
            float x = sill.X;
            // The beam fades towards its edges.
            foreach (float wide in (ReadOnlySpan<float>)[1.15f, 0.82f])
            {
                using var ray = Polygon.Of([
                    new(x - half * wide, top), new(x + half * wide, top),
                    new(x - half * (3.4f - 2 * wide), scene.Height), new(x - half * (3.4f + 2 * wide), scene.Height)]);
                scene.Canvas.DrawPath(ray, light);
            }
        }
    }

    public static void Torches(Scene scene)
    {
        foreach (float place in Posts)
        {
            var (x, y, size) = (scene.Width * place, scene.Height * 0.275f, scene.Height * 0.05f);
            Light.Shine(scene.Canvas, new SKPoint(x, y), size * 7, Flame.Mix(scene.Mood.Near, 0.35f).Fade(0.9f));
            Light.Glow(scene.Canvas, new SKPoint(x, y), size * 4.4f, Flame.Fade(0.42f));
            WallTorch.Draw(scene.Canvas, new SKPoint(x, y), size);
        }
    }

    public static void Shelves(Scene scene)
    {
        float step = scene.Height * 0.118f, side = step * 0.80f;
        // Each thing is painted once: a shelf has many, and they are small.
        var pictures = Wares.Select(thing => Ware(scene, thing.Glyph, thing.Tone, side)).ToList();
        var chance = scene.Chance(61);
        var lamp = new Hearthlight(new SKPoint(scene.Width / 2, scene.Height * 0.3f), scene.Height * 0.7f);
        int next = chance.Next(Wares.Length);
        foreach (float row in (ReadOnlySpan<float>)[0.27f, 0.45f, 0.63f])
        {
            for (float x = step * 0.6f; x < scene.Width - step * 0.3f; x += step)
            {
                if (Posts.Any(post => MathF.Abs(scene.Width * post - x) < step * 0.5f))
                    continue;
                // No two neighbours are alike.
                next = (next + 1 + chance.Next(Wares.Length - 1)) % Wares.Length;
                scene.Canvas.DrawImage(
                    pictures[next], SKRect.Create(x - side / 2, scene.Height * row - side, side, side), new SKSamplingOptions(SKFilterMode.Linear));
            }

            ForgeParts.Beam(
                scene, lamp, SKRect.Create(-9, scene.Height * row, scene.Width + 18, scene.Height * 0.022f), Oak.Mix(scene.Mood.Near, 0.25f));
        }

        foreach (float post in Posts)
            ForgeParts.Beam(scene, lamp, SKRect.Create(
                scene.Width * post - scene.Height * 0.014f, -9, scene.Height * 0.028f,
                scene.Height * (FloorLine + 0.015f) + 9), Oak.Mix(scene.Mood.Near, 0.2f));
        pictures.ForEach(picture => picture.Dispose());
    }

    /// <summary>A thing that stands at the foot of its square, in the dusk of the room.</summary>
    private static SKImage Ware(Scene scene, string glyph, string tone, float side)
    {
        float zoom = Brushwork.ZoomOf(scene.Canvas);
        int pixels = (int)MathF.Ceiling(side * zoom);
        using var surface = SKSurface.Create(new SKImageInfo(pixels, pixels));
        surface.Canvas.Scale(pixels / side);
        using var figure = new Figure(glyph, SKRect.Create(side * 0.06f, side * 0.08f, side * 0.88f, side * 0.88f));
        surface.Canvas.Translate(0, side * 0.97f - figure.Bounds.Bottom);
        figure.Draw(surface.Canvas, Tone.Find(tone)!);
        surface.Canvas.DrawColor(scene.Mood.Near.Mix(scene.Mood.Middle, 0.3f).Fade(0.38f), SKBlendMode.SrcATop);
        return surface.Snapshot();
    }

    /// <summary>A table top that fills the picture.</summary>
    public static void Wood(Scene scene)
    {
        var chance = scene.Chance(63);
        float tall = scene.Height / 6;
        for (int plank = 0; plank < 6; plank++)
        {
            var colour = SKColor.Parse("5A3A24").Mix(scene.Mood.Near, 0.30f + 0.16f * chance.NextSingle());
            using (var paint = scene.Down(
                plank * tall, (plank + 1) * tall, colour.Mix(SKColors.White, 0.05f), colour, colour.Mix(SKColors.Black, 0.25f)))
                scene.Canvas.DrawRect(0, plank * tall, scene.Width, tall, paint);
            using var grain = Brush.Solid(SKColors.Black.Fade(0.10f)).Line(MathF.Max(1, scene.Height * 0.0016f));
            for (int line = 0; line < 5; line++)
            {
                float y = tall * (plank + 0.15f + 0.16f * line);
                using var builder = new SKPathBuilder();
                builder.MoveTo(0, y);
                for (float x = 0f; x < scene.Width; x += scene.Height * 0.4f)
                    builder.QuadTo(x + scene.Height * 0.2f, y + tall * 0.16f * (chance.NextSingle() - 0.5f), x + scene.Height * 0.4f, y);
                using var vein = builder.Detach();
                scene.Canvas.DrawPath(vein, grain);
            }
        }

        Light.Glow(scene.Canvas, new SKPoint(scene.Width / 2, scene.Height * 0.4f), scene.Height, scene.Mood.Lamp.Fade(0.22f));
    }

    /// <summary>The stones of the wall, for what is built into it.</summary>
    private static Masonry Stones(Scene scene, int part) =>
        new(scene, scene.Chance(part), scene.Mood.Near.Mix(scene.Mood.High, 0.5f),
            scene.Mood.High.Mix(scene.Mood.Middle, 0.60f), scene.Mood.Middle.Mix(scene.Mood.Low, 0.45f));

    /// <summary>Lozenges of glass between leads. No two let through the same light.</summary>
    private static void DrawPanes(Masonry stone, SKPath arch)
    {
        var (scene, area) = (stone.Scene, arch.Bounds);
        float wide = area.Width / 3.5f, tall = wide * 1.35f;
        scene.Canvas.Save();
        scene.Canvas.ClipPath(arch, antialias: true);
        scene.Canvas.DrawColor(scene.InkColour);
        using var glass = Brush.Solid(scene.Mood.Low);
        int row = 0;
        for (float y = area.Top; y < area.Bottom + tall; y += tall / 2, row++)
        {
            for (float x = area.MidX - wide * (row % 2 == 0 ? 2 : 2.5f); x < area.Right + wide; x += wide)
            {
                float down = Math.Clamp((y - area.Top) / area.Height, 0, 1);
                // Some panes are younger than the others.
                glass.Color = HighGlass.Mix(LowGlass, Brushwork.Smooth(0.05f, 0.95f, down))
                    .Mix(scene.Mood.Middle, 0.12f + 0.2f * stone.Chance.NextSingle())
                    .Mix(SKColors.White, stone.Chance.Next(9) == 0 ? 0.42f : 0);
                using var pane = Polygon.Of([new(x, y - tall * 0.46f), new(x + wide * 0.46f, y), new(x, y + tall * 0.46f), new(x - wide * 0.46f, y)]);
                scene.Canvas.DrawPath(pane, glass);
            }
        }

        scene.Canvas.Restore();
        // A pillar parts the window.
        scene.Ink(Polygon.Of(SKRect.Create(
            area.MidX - area.Width * 0.035f, area.Top + area.Width * 0.35f, area.Width * 0.07f,
            area.Bottom - area.Top - area.Width * 0.35f)), stone.Body.Mix(stone.Lit, 0.45f));
    }
}
