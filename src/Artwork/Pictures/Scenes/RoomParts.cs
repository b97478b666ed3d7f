using Artwork.Pictures.Figures;
using Artwork.Pictures.Painting;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Indoors: walls, floor and furniture in the light of lamps.</summary>
internal static class RoomParts
{
    /// <summary>What stands on shelves.</summary>
    public static readonly (string Glyph, string Tone)[] Wares =
    [
        ("round-potion", "green"), ("spell-book", "purple"), ("crystal-ball", "blue"), ("chest", "wood"), ("candle-light", "gold"), ("tied-scroll", "bone"),
        ("crown", "gold"), ("skull-crack", "bone"), ("beer-stein", "orange"), ("amphora", "bronze"), ("old-lantern", "gold"), ("health-potion", "red"),
    ];

    public const float FloorLine = 0.74f;

    public static void Wall(Scene scene)
    {
        var mood = scene.Mood;
        float foot = scene.Height * FloorLine;
        scene.IsIndoors = true;
        var stone = new Masonry(scene, scene.Chance(60), mood.Near.Mix(mood.High, 0.5f), mood.High.Mix(mood.Middle, 0.42f), mood.Middle.Mix(mood.Low, 0.12f));
        scene.Paint(() =>
        {
            scene.Canvas.DrawColor(stone.Joint);
            stone.Lay((along, down) => new(along, down), scene.Width, foot, scene.Height * 0.062f, (along, down) => 0.04f + 0.5f * down / foot + 0.05f * MathF.Sin(along / scene.Height * 7));
        });
        using var lamp = Brush.Radial(scene.Width / 2, scene.Height * 0.4f, scene.Height * 0.8f, scene.Mood.Lamp.Fade(0.20f), scene.Mood.Lamp.Fade(0.05f), scene.Mood.Lamp.Fade(0));
        scene.Cover(lamp);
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
        new Masonry(scene, scene.Chance(65), scene.Mood.Near, scene.Mood.Near.Mix(scene.Mood.Middle, 0.30f), scene.Mood.Near.Mix(scene.Mood.Middle, 0.65f)).Lay(
            (along, deep) =>
            {
                float near = MathF.Pow(deep / slab / Rows, 1.6f);
                return new(scene.Width / 2 + (along / slab - wide) * scene.Height * (0.055f + 0.095f * near), top + near * (scene.Height - top));
            },
            slab * wide * 2, slab * Rows, slab, (along, deep) => 0.55f - 0.4f * deep / slab / Rows - 0.3f * MathF.Abs(along / slab / wide - 1));
        using (var contact = Brush.Down(top, top + scene.Height * 0.03f, scene.InkColour.Fade(0.6f), scene.InkColour.Fade(0)))
            scene.Canvas.DrawRect(0, top, scene.Width, scene.Height * 0.03f, contact);
        Light.Glow(scene.Canvas, new SKPoint(scene.Width / 2, scene.Height * 0.86f), scene.Height * 0.55f, scene.Mood.Lamp.Fade(0.16f));
        scene.Canvas.Restore();
    }

    public static void Carpet(Scene scene)
    {
        var (top, middle) = (scene.Height * FloorLine, scene.Width / 2);
        var red = Colours.Of(350, 0.40f, 0.45f);
        Strip(scene, middle, top, 0.115f, 0.30f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.35f));
        Strip(scene, middle, top, 0.105f, 0.275f, red.Mix(scene.Mood.Near, 0.25f));
    }

    public static void Columns(Scene scene)
    {
        float wide = scene.Height * 0.075f;
        foreach (float place in (ReadOnlySpan<float>)[0.06f, 0.245f, 0.755f, 0.94f])
        {
            float x = scene.Width * place;
            Stone(scene, x, wide, -scene.Height * 0.01f, scene.Height * 0.79f);
            Flutes(scene, x, wide / 2);
            for (int step = 0; step < 3; step++)
            {
                Stone(scene, x, wide * (1.5f - step * 0.16f), scene.Height * (0.80f - step * 0.018f), scene.Height * 0.019f);
                Stone(scene, x, wide * (1.5f - step * 0.16f), scene.Height * (0.05f + step * 0.018f), scene.Height * 0.019f);
            }
        }
    }

    /// <summary>High windows with the night behind them.</summary>
    public static void Windows(Scene scene)
    {
        foreach (float place in (ReadOnlySpan<float>)[0.15f, 0.38f, 0.62f, 0.85f])
        {
            var (x, half) = (scene.Width * place, scene.Height * 0.075f);
            var area = new SKRect(x - half, scene.Height * 0.14f, x + half, scene.Height * 0.56f);
            using var builder = new SKPathBuilder();
            builder.MoveTo(area.Left, area.Bottom);
            builder.LineTo(area.Left, area.Top + half * 1.2f);
            builder.QuadTo(area.Left, area.Top + half * 0.4f, x, area.Top);
            builder.QuadTo(area.Right, area.Top + half * 0.4f, area.Right, area.Top + half * 1.2f);
            builder.LineTo(area.Right, area.Bottom);
            builder.Close();
            using var arch = builder.Detach();
            using (var frame = Brush.Solid(scene.Mood.Near).Line(half * 0.28f))
                scene.Canvas.DrawPath(arch, frame);
            using (var sky = Brush.Down(area.Top, area.Bottom, scene.Mood.Middle.Mix(scene.Mood.Moon, 0.10f), scene.Mood.Low, scene.Mood.Low.Mix(scene.Mood.Moon, 0.45f)))
                scene.Canvas.DrawPath(arch, sky);
            using var bars = Brush.Solid(scene.Mood.Near).Line(half * 0.09f);
            scene.Canvas.DrawLine(x, area.Top, x, area.Bottom, bars);
            for (int i = 1; i < 4; i++)
                scene.Canvas.DrawLine(area.Left, area.Top + area.Height * i / 4, area.Right, area.Top + area.Height * i / 4, bars);

            using var beam = new SKPathBuilder();
            beam.AddPoly([new(area.Left, area.Top + half), new(area.Right, area.Top + half), new(area.Right - half * 2.4f, scene.Height), new(area.Left - half * 4.4f, scene.Height)], true);
            using var ray = beam.Detach();
            using var light = Brush.Down(area.Top, scene.Height, scene.Mood.Moon.Fade(0.13f), scene.Mood.Moon.Fade(0));
            scene.Canvas.DrawPath(ray, light);
        }
    }

    public static void Torches(Scene scene)
    {
        foreach (float place in (ReadOnlySpan<float>)[0.225f, 0.775f])
        {
            var (x, y, size) = (scene.Width * place, scene.Height * 0.275f, scene.Height * 0.05f);
            Light.Shine(scene.Canvas, new SKPoint(x, y), size * 7, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f).Fade(0.8f));
            Light.Glow(scene.Canvas, new SKPoint(x, y), size * 4, scene.Mood.Lamp.Fade(0.3f));
            using var torch = new Figure("primitive-torch", SKRect.Create(x - size * 1.3f, y - size * 1.2f, size * 2.6f, size * 3.6f), turn: -45);
            torch.Draw(scene.Canvas, Tone.Find("fire")!);
        }
    }

    public static void Banners(Scene scene)
    {
        foreach (float place in (ReadOnlySpan<float>)[0.15f, 0.85f])
        {
            var (x, half) = (scene.Width * place, scene.Height * 0.065f);
            using SKPath cloth = Polygon.Of([new(x - half, 0), new(x + half, 0), new(x + half, scene.Height * 0.46f), new(x, scene.Height * 0.53f), new(x - half, scene.Height * 0.46f)]);
            using (var dye = Brush.Linear(new(x - half, 0), new(x + half, 0), scene.Mood.Middle, scene.Mood.Low, scene.Mood.Middle, scene.Mood.Low, scene.Mood.Middle))
                scene.Canvas.DrawPath(cloth, dye);
            using (var hem = Brush.Solid(scene.Mood.Lamp.Mix(scene.Mood.Near, 0.3f)).Line(scene.Height * 0.005f))
                scene.Canvas.DrawPath(cloth, hem);
            using var emblem = Glyphs.Fit("ShieldCrown", SKRect.Create(x - half * 0.55f, scene.Height * 0.25f, half * 1.1f, half * 1.3f));
            using var thread = Brush.Solid(scene.Mood.Lamp.Mix(scene.Mood.Near, 0.2f));
            scene.Canvas.DrawPath(emblem, thread);
        }
    }

    public static void Curtains(Scene scene)
    {
        float wide = scene.Height * 0.30f;
        var (light, dark) = (scene.Mood.Low.Mix(scene.Mood.Middle, 0.35f), scene.Mood.High);
        for (int side = 0; side < 2; side++)
        {
            scene.Canvas.Save();
            if (side == 1)
                scene.Canvas.Scale(-1, 1, scene.Width / 2, 0);
            using var builder = new SKPathBuilder();
            builder.MoveTo(0, 0);
            builder.LineTo(wide, 0);
            builder.QuadTo(wide * 0.9f, scene.Height * 0.42f, wide * 0.34f, scene.Height * 0.60f);
            builder.QuadTo(wide * 0.5f, scene.Height * 0.8f, wide * 0.46f, scene.Height);
            builder.LineTo(0, scene.Height);
            builder.Close();
            using var cloth = builder.Detach();
            using (var shadow = Brush.Solid(SKColors.Black.Fade(0.45f)).Blur(scene.Height * 0.015f))
                scene.Canvas.DrawPath(cloth, shadow);
            using var folds = Brush.Linear(new(0, 0), new(wide, 0), dark, light, dark, light, dark, light, dark, light);
            scene.Canvas.DrawPath(cloth, folds);
            using var tie = Brush.Solid(scene.Mood.Lamp.Mix(scene.Mood.Near, 0.15f));
            scene.Canvas.DrawRoundRect(-5, scene.Height * 0.59f, wide * 0.40f, scene.Height * 0.016f, 4, 4, tie);
            scene.Canvas.Restore();
        }
    }

    public static void Shelves(Scene scene)
    {
        float step = scene.Height * 0.105f, side = step * 0.68f;
        // Each thing is painted once: a shelf has many, and they are small.
        var pictures = Wares.Select(thing => Ware(scene, thing.Glyph, thing.Tone, side)).ToList();
        var chance = scene.Chance(61);
        using var wood = Brush.Solid(SKColor.Parse("4A2E1C").Mix(scene.Mood.Near, 0.35f));
        using var edge = Brush.Solid(scene.Mood.Lamp.Fade(0.30f));
        int next = chance.Next(Wares.Length);
        foreach (float row in (ReadOnlySpan<float>)[0.27f, 0.45f, 0.63f])
        {
            for (float x = step * 0.7f; x < scene.Width - step * 0.4f; x += step)
            {
                // No two neighbours are alike.
                next = (next + 1 + chance.Next(Wares.Length - 1)) % Wares.Length;
                scene.Canvas.DrawImage(pictures[next], SKRect.Create(x - side / 2, scene.Height * row - side, side, side), new SKSamplingOptions(SKFilterMode.Linear));
            }

            scene.Canvas.DrawRect(0, scene.Height * row, scene.Width, scene.Height * 0.02f, wood);
            scene.Canvas.DrawRect(0, scene.Height * row, scene.Width, MathF.Max(1, scene.Height * 0.002f), edge);
        }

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
        surface.Canvas.DrawColor(scene.Mood.Near.Mix(scene.Mood.Middle, 0.3f).Fade(0.5f), SKBlendMode.SrcATop);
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
            using (var paint = scene.Down(plank * tall, (plank + 1) * tall, colour.Mix(SKColors.White, 0.05f), colour, colour.Mix(SKColors.Black, 0.25f)))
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

    public static void Parchment(Scene scene)
    {
        var tone = Tone.Find("parchment")!;
        var area = SKRect.Inflate(new SKRect(0, 0, scene.Width, scene.Height), -scene.Height * 0.07f, -scene.Height * 0.06f);
        var chance = scene.Chance(64);
        using var builder = new SKPathBuilder();
        float step = scene.Height * 0.03f;
        float Rough() => scene.Height * 0.007f * (chance.NextSingle() - 0.5f);
        var points = new List<SKPoint>();
        for (float x = area.Left; x < area.Right; x += step)
            points.Add(new(x, area.Top + Rough()));
        for (float y = area.Top; y < area.Bottom; y += step)
            points.Add(new(area.Right + Rough(), y));
        for (float x = area.Right; x > area.Left; x -= step)
            points.Add(new(x, area.Bottom + Rough()));
        for (float y = area.Bottom; y > area.Top; y -= step)
            points.Add(new(area.Left + Rough(), y));
        builder.AddPoly([.. points], true);
        using var sheet = builder.Detach();
        using (var shadow = Brush.Solid(SKColors.Black.Fade(0.6f)).Blur(scene.Height * 0.012f))
            scene.Canvas.DrawPath(sheet, shadow);
        using (var paper = Brush.Radial(area.MidX, area.MidY, area.Width * 0.62f, tone.Light, tone.Base, tone.Dark.Mix(tone.Edge, 0.25f)))
            scene.Canvas.DrawPath(sheet, paper);
        using var burnt = Brush.Solid(tone.Edge.Fade(0.35f)).Line(scene.Height * 0.006f).Blur(scene.Height * 0.004f);
        scene.Canvas.DrawPath(sheet, burnt);
    }

    /// <summary>Grooves along a column, closer at its edges, and the seams between its drums.</summary>
    private static void Flutes(Scene scene, float x, float half)
    {
        const int Count = 9;
        float fine = MathF.Max(1, scene.Height * 0.0022f), foot = scene.Height * 0.78f;
        using var groove = Brush.Solid(scene.InkColour.Fade(0.42f));
        using var ridge = Brush.Solid(scene.Mood.Moon.Fade(0.07f));
        for (int i = 1; i < Count; i++)
        {
            float place = x + half * MathF.Sin(MathF.PI * ((float)i / Count - 0.5f));
            scene.Canvas.DrawRect(place - fine / 2, 0, fine, foot, groove);
            scene.Canvas.DrawRect(place + fine / 2, 0, fine, foot, ridge);
        }

        for (float y = scene.Height * 0.24f; y < foot; y += scene.Height * 0.19f)
        {
            scene.Canvas.DrawRect(x - half, y, half * 2, fine, groove);
            scene.Canvas.DrawRect(x - half, y + fine, half * 2, fine, ridge);
        }
    }

    /// <summary>A round piece of a column, lit along its middle.</summary>
    private static void Stone(Scene scene, float x, float wide, float top, float tall)
    {
        using var paint = Brush.Linear(new(x - wide / 2, 0), new(x + wide / 2, 0),
            scene.Mood.Near, scene.Mood.Middle, scene.Mood.Far.Mix(scene.Mood.Lamp, 0.18f), scene.Mood.Middle, scene.Mood.Near);
        scene.Ink(Polygon.Of(SKRect.Create(x - wide / 2, top, wide, tall)), paint);
    }

    private static void Strip(Scene scene, float middle, float top, float far, float near, SKColor colour)
    {
        using SKPath strip = Polygon.Of([new(middle - scene.Height * far, top), new(middle + scene.Height * far, top), new(middle + scene.Height * near, scene.Height), new(middle - scene.Height * near, scene.Height)]);
        scene.Fill(strip, colour.Mix(scene.Mood.Near, 0.3f), colour);
    }
}
