using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The smithy behind the workshops. Its hearth stands at the left, where a workshop has its bench.</summary>
internal static class ForgeParts
{
    private const float FloorLine = 0.745f;
    private const float Middle = 0.301f;

    private static readonly SKColor Stone = Colours.Of(300, 0.27f, 0.10f);
    private static readonly SKColor Shadow = Colours.Of(285, 0.15f, 0.12f);

    private static Hearthlight Fire(Scene scene) => new(new SKPoint(scene.Height * Middle, scene.Height * 0.38f), scene.Height * 0.46f);

    /// <summary>Walls of rough stone, a beamed ceiling and flagstones.</summary>
    public static void Smithy(Scene scene)
    {
        var fire = Fire(scene);
        StoneWall(scene, fire);
        Flagstones(scene, fire);
        Window(scene, scene.Height * 1.06f);
        Beams(scene, fire);
        Tools(scene, fire);
    }

    public static void Hearth(Scene scene)
    {
        var fire = Fire(scene);
        float x = scene.Height * Middle;
        SKRect At(float left, float top, float right, float bottom) =>
            new(x + left * scene.Height, top * scene.Height, x + right * scene.Height, bottom * scene.Height);

        using (var shade = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(scene.Height * 0.02f))
            scene.Canvas.DrawRect(At(-0.27f, 0, 0.285f, FloorLine + 0.01f), shade);
        Blocks(scene, fire, At(-0.235f, 0, 0.235f, 0.10f), 2, 5, 71);
        Blocks(scene, fire, At(-0.262f, 0.13f, 0.262f, FloorLine + 0.012f), 8, 6, 72);

        var mouth = At(-0.20f, 0.155f, 0.20f, 0.545f);
        using var builder = new SKPathBuilder();
        builder.MoveTo(mouth.Left, mouth.Bottom);
        builder.LineTo(mouth.Left, mouth.Top + mouth.Height * 0.30f);
        builder.CubicTo(
            mouth.Left, mouth.Top - mouth.Height * 0.02f, mouth.Right,
            mouth.Top - mouth.Height * 0.02f, mouth.Right, mouth.Top + mouth.Height * 0.30f);
        builder.LineTo(mouth.Right, mouth.Bottom);
        builder.Close();
        using var arch = builder.Detach();
        using (var rim = Brush.Solid(fire.On(scene.Mood.Near, x, mouth.Top).Mix(SKColors.Black, 0.35f)).Line(scene.Height * 0.036f))
            scene.Canvas.DrawPath(arch, rim);
        using (var edge = Brush.Solid(Hearthlight.Hot.Fade(0.75f)).Line(scene.Height * 0.006f))
            scene.Canvas.DrawPath(arch, edge);
        scene.Canvas.Save();
        scene.Canvas.ClipPath(arch, antialias: true);
        using (var soot = Brush.Down(
            mouth.Top, mouth.Bottom, SKColor.Parse("12060A"), SKColor.Parse("2A0A0C"), SKColor.Parse("6A1A0E"), SKColor.Parse("C8501A")))
            scene.Canvas.DrawRect(mouth, soot);
        Flames(scene, mouth);
        scene.Canvas.Restore();

        Ledge(scene, fire, At(-0.285f, 0.098f, 0.285f, 0.134f), SKColor.Parse("4A2C1C"));
        Ledge(scene, fire, At(-0.285f, 0.542f, 0.285f, 0.572f), Stone);
    }

    /// <summary>The glow with which the hearth fills the room.</summary>
    public static void Firelight(Scene scene)
    {
        using var glow = Brush.Radial(
            scene.Height * Middle, scene.Height * 0.42f, scene.Height * 0.95f, Hearthlight.Warm.Fade(0.42f),
            Hearthlight.Warm.Fade(0.14f), Hearthlight.Warm.Fade(0.04f), Hearthlight.Warm.Fade(0)).Mode(SKBlendMode.Screen);
        scene.Cover(glow);
    }

    /// <summary>The anvil before the fire, with a piece of glowing iron on it.</summary>
    public static void Anvil(Scene scene)
    {
        var (x, top) = (scene.Height * Middle, scene.Height * 0.420f);
        var stump = new SKRect(x - scene.Height * 0.085f, scene.Height * 0.558f, x + scene.Height * 0.085f, scene.Height * 0.815f);
        Light.Shade(scene.Canvas, new SKPoint(x, stump.Bottom), scene.Height * 0.175f, 0.25f, SKColors.Black.Fade(0.8f));
        using (var bark = Brush.Linear(
            new(stump.Left, 0), new(stump.Right, 0), SKColor.Parse("A8602C"), SKColor.Parse("2C1812"),
            SKColor.Parse("20110E"), SKColor.Parse("2C1812"), SKColor.Parse("A8602C")))
            scene.Canvas.DrawRoundRect(stump, scene.Height * 0.012f, scene.Height * 0.012f, bark);
        using (var iron = Brush.Linear(
            new(stump.Left, 0), new(stump.Right, 0), SKColor.Parse("E09A50"),
            SKColor.Parse("2A2430"), SKColor.Parse("2A2430"), SKColor.Parse("E09A50")))
        {
            foreach (float hoop in (ReadOnlySpan<float>)[0.18f, 0.72f])
                scene.Canvas.DrawRect(stump.Left - 1, stump.Top + stump.Height * hoop, stump.Width + 2, scene.Height * 0.014f, iron);
        }

        var area = SKRect.Create(x - scene.Height * 0.12f, top, scene.Height * 0.24f, scene.Height * 0.138f);
        using var figure = new Figure("anvil", area);
        figure.DrawAura(scene.Canvas, Hearthlight.Hot.Fade(0.55f), 0.03f);
        figure.DrawBacklight(scene.Canvas, Hearthlight.Hot, 0.034f, new SKPoint(0, -0.010f));
        figure.Draw(scene.Canvas, new Tone(
            SKColor.Parse("C08A72"), SKColor.Parse("4A3F58"), SKColor.Parse("272036"), SKColor.Parse("120C1C"), SKColors.White), isPlain: true);

        var piece = new SKRect(
            x - scene.Height * 0.045f, figure.Bounds.Top - scene.Height * 0.012f,
            x + scene.Height * 0.055f, figure.Bounds.Top + scene.Height * 0.004f);
        Light.Glow(scene.Canvas, new SKPoint(piece.MidX, piece.MidY), scene.Height * 0.13f, Hearthlight.Hot.Fade(0.7f));
        using var hot = Brush.Linear(
            new(piece.Left, 0), new(piece.Right, 0), SKColor.Parse("FF9A3A"),
            SKColor.Parse("FFF6C8"), SKColor.Parse("FFC860"), SKColor.Parse("E0501C"));
        scene.Canvas.DrawRoundRect(piece, scene.Height * 0.005f, scene.Height * 0.005f, hot);
    }

    /// <summary>Sparks that rise from the fire and drift into the room.</summary>
    public static void Sparks(Scene scene)
    {
        var chance = scene.Chance(77);
        using var paint = Brush.Solid(Hearthlight.Hot);
        for (int i = 0; i < 90; i++)
        {
            float height = chance.NextSingle();
            float aside = (chance.NextSingle() + chance.NextSingle() - 0.9f) * (0.16f + 0.75f * height * height);
            var place = new SKPoint(scene.Height * (Middle + aside), scene.Height * (0.52f - 0.50f * height));
            float size = scene.Height * (0.0010f + 0.0022f * chance.NextSingle());
            Light.Glow(scene.Canvas, place, size * 5, Hearthlight.Warm.Fade(0.5f));
            paint.Color = Hearthlight.Hot.Fade(0.95f - 0.6f * height);
            scene.Canvas.DrawCircle(place, size, paint);
        }
    }

    /// <summary>A wall of rough stones in the light of a fire.</summary>
    public static void StoneWall(Scene scene, Hearthlight fire)
    {
        using (var mortar = scene.Down(0, scene.Height, scene.Mood.Near.Mix(SKColors.Black, 0.45f), scene.Mood.Near.Mix(SKColors.Black, 0.2f)))
            scene.Cover(mortar);
        Blocks(scene, fire, new SKRect(0, 0, scene.Width, scene.Height * FloorLine), 12, 15 * scene.Width / scene.Height / 1.78f, 70);
        // Damp and soot towards the floor and the ceiling
        using var soot = scene.Down(
            0, scene.Height * FloorLine, SKColors.Black.Fade(0.5f), SKColors.Black.Fade(0), SKColors.Black.Fade(0.05f), SKColors.Black.Fade(0.42f));
        scene.Canvas.DrawRect(0, 0, scene.Width, scene.Height * FloorLine, soot);
    }

    /// <summary>Rows of stones of uneven length.</summary>
    private static void Blocks(Scene scene, Hearthlight fire, SKRect area, int rows, float perRow, int part)
    {
        var chance = scene.Chance(part);
        float tall = area.Height / rows, joint = scene.Height * 0.0028f;
        using (var mortar = Brush.Solid(fire.On(scene.Mood.Near.Mix(SKColors.Black, 0.5f), area.MidX, area.MidY).Mix(SKColors.Black, 0.55f)))
            scene.Canvas.DrawRect(area, mortar);
        scene.Canvas.Save();
        scene.Canvas.ClipRect(area);
        for (int row = 0; row < rows; row++)
        {
            for (float x = area.Left - area.Width / perRow * (0.15f + 0.5f * (row % 2)); x < area.Right;)
            {
                float wide = area.Width / perRow * (0.72f + 0.56f * chance.NextSingle());
                var stone = SKRect.Inflate(SKRect.Create(x, area.Top + row * tall, wide, tall), -joint / 2, -joint / 2);
                var dark = Stone.Mix(Shadow, 0.15f + 0.55f * chance.NextSingle());
                using (var face = fire.Shade(stone, dark))
                    scene.Canvas.DrawRoundRect(stone, scene.Height * 0.008f, scene.Height * 0.008f, face);
                using var edge = Brush.Solid(fire.On(Stone, stone.MidX, stone.MidY).Mix(SKColors.White, 0.15f)
                    .Fade(0.12f + 0.4f * fire.At(stone.MidX, stone.MidY)));
                scene.Canvas.DrawRect(stone.Left + joint * 2, stone.Top, stone.Width - joint * 4, MathF.Max(1, scene.Height * 0.0018f), edge);
                x += wide;
            }
        }

        scene.Canvas.Restore();
    }

    public static void Flagstones(Scene scene, Hearthlight fire)
    {
        const int Rows = 6;
        float top = scene.Height * FloorLine, depth = scene.Height - top, vanishing = scene.Height * 0.42f;
        var chance = scene.Chance(73);
        using (var mortar = Brush.Solid(scene.Mood.Near.Mix(SKColors.Black, 0.6f)))
            scene.Canvas.DrawRect(0, top, scene.Width, depth, mortar);
        float Row(int row) => top + depth * MathF.Pow(row / (float)Rows, 1.6f);
        float Across(float place, float y) => scene.Width / 2 + place * scene.Height * (y - vanishing) / (scene.Height - vanishing);
        for (int row = 0; row < Rows; row++)
        {
            var (far, near) = (Row(row), Row(row + 1));
            float joint = scene.Height * 0.0035f;
            for (float place = -2.2f + 0.13f * (row % 2); place < 2.2f;)
            {
                float wide = 0.20f + 0.12f * chance.NextSingle();
                var dark = Stone.Mix(Shadow, 0.10f + 0.45f * chance.NextSingle());
                using var slab = Polygon.Of([
                    new(Across(place, far) + joint, far + joint * 0.5f), new(Across(place + wide, far), far + joint * 0.5f),
                    new(Across(place + wide, near), near), new(Across(place, near) + joint, near)]);
                if (slab.Bounds.Right > 0 && slab.Bounds.Left < scene.Width)
                {
                    using var face = fire.Shade(slab.Bounds, dark);
                    scene.Canvas.DrawPath(slab, face);
                }

                place += wide;
            }
        }

        scene.Canvas.Save();
        scene.Canvas.ClipRect(new SKRect(0, top, scene.Width, scene.Height));
        Light.Glow(scene.Canvas, new SKPoint(fire.Place.X, scene.Height * 0.86f), scene.Height * 0.75f, Hearthlight.Warm.Fade(0.5f), 0.36f);
        scene.Canvas.Restore();
    }

    /// <summary>A small window high in the wall, the only cool light.</summary>
    private static void Window(Scene scene, float x)
    {
        float half = scene.Height * 0.056f;
        var area = new SKRect(x - half, scene.Height * 0.17f, x + half, scene.Height * 0.37f);
        using var builder = new SKPathBuilder();
        builder.MoveTo(area.Left, area.Bottom);
        builder.LineTo(area.Left, area.Top + half);
        builder.CubicTo(area.Left, area.Top - half * 0.34f, area.Right, area.Top - half * 0.34f, area.Right, area.Top + half);
        builder.LineTo(area.Right, area.Bottom);
        builder.Close();
        using var arch = builder.Detach();
        using (var frame = Brush.Solid(scene.Mood.Near.Mix(SKColors.Black, 0.4f)).Line(half * 0.42f))
            scene.Canvas.DrawPath(arch, frame);
        using (var night = Brush.Down(
            area.Top, area.Bottom, Colours.Of(250, 0.30f, 0.34f), Colours.Of(240, 0.42f, 0.34f), Colours.Of(225, 0.60f, 0.26f)))
            scene.Canvas.DrawPath(arch, night);
        using (var bars = Brush.Solid(scene.Mood.Near.Mix(SKColors.Black, 0.3f)).Line(half * 0.10f))
        {
            for (int i = -1; i <= 1; i++)
                scene.Canvas.DrawLine(x + i * half * 0.5f, area.Top, x + i * half * 0.5f, area.Bottom, bars);
            for (int i = 1; i < 4; i++)
                scene.Canvas.DrawLine(area.Left, area.Top + area.Height * i / 4, area.Right, area.Top + area.Height * i / 4, bars);
        }

        using var ray = Polygon.Of(
        [
            new(area.Left, area.Top + half), new(area.Right, area.Top + half),
            new(area.Right + half * 3.5f, scene.Height), new(area.Left + half * 0.8f, scene.Height),
        ]);
        using var light = Brush.Down(area.Top, scene.Height * 0.95f, Colours.Of(220, 0.80f, 0.20f).Fade(0.13f), Colours.Of(220, 0.80f, 0.20f).Fade(0))
            .Mode(SKBlendMode.Screen);
        scene.Canvas.DrawPath(ray, light);
    }

    private static void Beams(Scene scene, Hearthlight fire)
    {
        var wood = SKColor.Parse("3A2418").Mix(scene.Mood.Near, 0.25f);
        foreach (float x in (ReadOnlySpan<float>)[0.70f, 1.47f])
            Beam(scene, fire, new SKRect(scene.Height * x, 0, scene.Height * (x + 0.05f), scene.Height * (FloorLine + 0.015f)), wood);
        Beam(scene, fire, new SKRect(-4, -4, scene.Width + 4, scene.Height * 0.05f), wood);
    }

    /// <summary>A squared timber, upright or level.</summary>
    public static void Beam(Scene scene, Hearthlight fire, SKRect area, SKColor wood)
    {
        using (var shade = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(scene.Height * 0.010f))
            scene.Canvas.DrawRect(SKRect.Create(area.Left, area.Top, area.Width + scene.Height * 0.008f, area.Height + scene.Height * 0.006f), shade);
        bool isPost = area.Height > area.Width;
        int pieces = isPost ? 8 : 24;
        for (int i = 0; i < pieces; i++)
        {
            var piece = isPost
                ? SKRect.Create(area.Left, area.Top + area.Height * i / pieces, area.Width, area.Height / pieces + 1)
                : SKRect.Create(area.Left + area.Width * i / pieces, area.Top, area.Width / pieces + 1, area.Height);
            var lit = wood.Mix(fire.On(wood, piece.MidX, piece.MidY), 0.6f);
            using var face = isPost
                ? Brush.Linear(
                    new(area.Left, 0), new(area.Right, 0),
                    lit.Mix(Hearthlight.Warm, 0.30f * fire.At(piece.MidX, piece.MidY) + 0.04f), lit, lit.Mix(SKColors.Black, 0.45f))
                : Brush.Down(
                    area.Top, area.Bottom, lit.Mix(SKColors.Black, 0.45f), lit,
                    lit.Mix(Hearthlight.Warm, 0.30f * fire.At(piece.MidX, piece.MidY) + 0.04f));
            scene.Canvas.DrawRect(piece, face);
        }

        using var ink = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.0025f));
        scene.Canvas.DrawRect(area, ink);
        // The grain breaks off here and there.
        var chance = new Random((int)(area.Left + area.Top * 7));
        using var grain = Brush.Solid(SKColors.Black.Fade(0.26f)).Line(MathF.Max(1, scene.Height * 0.0016f));
        float length = MathF.Max(area.Width, area.Height), thick = MathF.Min(area.Width, area.Height);
        for (int line = 1; line < 4; line++)
        {
            for (float from = 0; from < length; from += thick * (1.5f + 2 * chance.NextSingle()))
            {
                float to = MathF.Min(length, from + thick * (1 + 3 * chance.NextSingle())), aside = thick * (line + 0.3f * chance.NextSingle()) / 4;
                scene.Canvas.DrawLine(
                    isPost ? new(area.Left + aside, area.Top + from) : new(area.Left + from, area.Top + aside),
                    isPost ? new(area.Left + aside, area.Top + to) : new(area.Left + to, area.Top + aside), grain);
                from = to;
            }
        }
    }

    /// <summary>A timber or stone slab that juts out, its lower edge in the fire's light.</summary>
    private static void Ledge(Scene scene, Hearthlight fire, SKRect area, SKColor colour)
    {
        using (var shade = Brush.Solid(SKColors.Black.Fade(0.55f)).Blur(scene.Height * 0.008f))
            scene.Canvas.DrawRect(SKRect.Create(area.Left, area.Top + scene.Height * 0.008f, area.Width, area.Height), shade);
        var lit = fire.On(colour, area.MidX, area.MidY);
        using (var face = Brush.Down(area.Top, area.Bottom, lit.Mix(SKColors.White, 0.16f), lit, lit.Mix(SKColors.Black, 0.4f)))
            scene.Canvas.DrawRoundRect(area, scene.Height * 0.005f, scene.Height * 0.005f, face);
        using var edge = Brush.Solid(Hearthlight.Hot.Fade(0.55f));
        scene.Canvas.DrawRect(area.Left + area.Width * 0.02f, area.Top, area.Width * 0.96f, MathF.Max(1, scene.Height * 0.0022f), edge);
    }

    /// <summary>Tongues of fire over a bed of coals, the hot ones in front.</summary>
    private static void Flames(Scene scene, SKRect mouth)
    {
        var chance = scene.Chance(74);
        Light.Glow(scene.Canvas, new SKPoint(mouth.MidX, mouth.Bottom - mouth.Height * 0.15f), mouth.Width * 0.75f, Hearthlight.Hot.Fade(0.8f));
        (int Count, float Tall, float Wide, SKColor Foot, SKColor Top)[] rows =
        [
            (8, 0.92f, 0.20f, SKColor.Parse("F0581A"), SKColor.Parse("B8240E")),
            (8, 0.70f, 0.16f, SKColor.Parse("FF9A2A"), SKColor.Parse("F0601A")),
            (7, 0.50f, 0.13f, SKColor.Parse("FFC850"), SKColor.Parse("FFA030")),
            (6, 0.32f, 0.11f, SKColor.Parse("FFF6CC"), SKColor.Parse("FFE080")),
        ];
        foreach (var (count, tall, wide, foot, top) in rows)
        {
            for (int i = 0; i < count; i++)
            {
                float share = (i + 0.2f + 0.6f * chance.NextSingle()) / count;
                float hump = 1 - MathF.Pow(MathF.Abs(share * 2 - 1), 1.8f) * 0.55f;
                float x = mouth.Left + mouth.Width * share, half = mouth.Width * wide * (0.4f + 0.25f * chance.NextSingle());
                float height = mouth.Height * tall * hump * (0.65f + 0.45f * chance.NextSingle()), sway = (chance.NextSingle() - 0.5f) * half * 3.4f;
                using var builder = new SKPathBuilder();
                builder.MoveTo(x - half, mouth.Bottom);
                builder.CubicTo(
                    x - half * 1.5f, mouth.Bottom - height * 0.45f, x + sway - half * 0.1f,
                    mouth.Bottom - height * 0.55f, x + sway, mouth.Bottom - height);
                builder.CubicTo(
                    x + sway + half * 0.5f, mouth.Bottom - height * 0.62f, x + half * 1.7f, mouth.Bottom - height * 0.42f, x + half, mouth.Bottom);
                builder.Close();
                using var tongue = builder.Detach();
                using var fire = Brush.Down(mouth.Bottom - height, mouth.Bottom, top.Fade(0.55f), top.Fade(0.92f), foot);
                scene.Canvas.DrawPath(tongue, fire);
            }
        }

        for (int i = 0; i < 90; i++)
        {
            var (x, y) = (mouth.Left + mouth.Width * chance.NextSingle(), mouth.Bottom - mouth.Height * 0.055f * chance.NextSingle());
            float size = mouth.Width * (0.014f + 0.016f * chance.NextSingle());
            using var coal = Brush.Radial(x, y - size * 0.4f, size * 1.5f, SKColor.Parse("7A2410"), SKColor.Parse("42120C"), SKColor.Parse("1A0808"));
            scene.Canvas.DrawOval(x, y, size * 1.2f, size * 0.85f, coal);
        }
    }

    private static void Tools(Scene scene, Hearthlight fire)
    {
        SKRect At(float x, float y, float wide, float tall) =>
            SKRect.Create(scene.Height * x, scene.Height * y, scene.Height * wide, scene.Height * tall);
        Beam(scene, fire, At(0.765f, 0.205f, 0.17f, 0.018f), SKColor.Parse("4A2E1E"));
        fire.Put(scene, "flat-hammer", At(0.77f, 0.235f, 0.075f, 0.13f), "steel", -45, stands: false);
        fire.Put(scene, "horseshoe", At(0.865f, 0.235f, 0.055f, 0.08f), "bronze", stands: false);
        Beam(scene, fire, At(1.18f, 0.236f, 0.27f, 0.018f), SKColor.Parse("4A2E1E"));
        fire.Put(scene, "broadsword", At(1.185f, 0.262f, 0.12f, 0.20f), "steel", 135, stands: false);
        fire.Put(scene, "round-shield", At(1.325f, 0.266f, 0.12f, 0.12f), "bronze", stands: false);
        Workbench(scene, fire, At(0.80f, 0.585f, 0.62f, 0.022f));
        fire.Put(scene, "visored-helm", At(1.27f, 0.485f, 0.09f, 0.10f), "steel");
        fire.Put(scene, "sword-smithing", At(0.86f, 0.465f, 0.15f, 0.12f), "steel");
        fire.Put(scene, "cauldron", At(1.09f, 0.505f, 0.10f, 0.08f), "bronze");
        fire.Put(scene, "barrel", At(1.55f, 0.575f, 0.17f, 0.22f), "wood");
        fire.Put(scene, "barrel", At(1.64f, 0.675f, 0.17f, 0.22f), "wood");
        fire.Put(scene, "bellows", At(0.605f, 0.60f, 0.19f, 0.19f), "wood");
        Lantern(scene, scene.Height * 1.265f);
    }

    private static void Workbench(Scene scene, Hearthlight fire, SKRect top)
    {
        float leg = scene.Height * 0.028f;
        using (var shade = Brush.Solid(SKColors.Black.Fade(0.5f)).Blur(scene.Height * 0.016f))
            scene.Canvas.DrawRect(new SKRect(top.Left, scene.Height * 0.78f, top.Right, scene.Height * 0.81f), shade);
        foreach (float x in (ReadOnlySpan<float>)[top.Left + leg, top.Right - leg * 2])
            Beam(scene, fire, SKRect.Create(x, top.Bottom, leg, scene.Height * 0.795f - top.Bottom), SKColor.Parse("3A2418"));
        Beam(scene, fire, SKRect.Create(top.Left + leg, scene.Height * 0.70f, top.Width - leg * 2, scene.Height * 0.018f), SKColor.Parse("3A2418"));
        Beam(scene, fire, top, SKColor.Parse("6A4228"));
    }

    /// <summary>A lantern on a chain, so that the far side of a room isn't lost.</summary>
    /// <param name="isOutdoors">Whether what it hangs from is above the picture.</param>
    public static void Lantern(Scene scene, float x, bool isOutdoors = false)
    {
        float top = scene.Height * 0.05f, side = scene.Height * 0.075f, low = scene.Height * 0.074f;
        using (var chain = Brush.Solid(Shadow.Mix(SKColors.Black, 0.4f)).Line(scene.Height * 0.004f))
            scene.Canvas.DrawLine(x, isOutdoors ? 0 : top, x, top + low + side * 0.1f, chain);
        var middle = new SKPoint(x, top + low + side * 0.6f);
        using (var glow = Brush.Radial(
            middle.X, middle.Y, scene.Height * 0.42f, Hearthlight.Warm.Fade(0.50f),
            Hearthlight.Warm.Fade(0.15f), Hearthlight.Warm.Fade(0.04f), Hearthlight.Warm.Fade(0)).Mode(SKBlendMode.Screen))
            scene.Canvas.DrawCircle(middle, scene.Height * 0.42f, glow);
        using var figure = new Figure("old-lantern", SKRect.Create(x - side / 2, top + low, side, side * 1.1f));
        figure.Draw(scene.Canvas, Tone.Find("gold")!);
    }
}
