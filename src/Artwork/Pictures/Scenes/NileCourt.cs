using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>What stands in the courts of the old temple: painted sandstone, water, palms and fire. The moon lights it from the right.</summary>
/// <param name="scene">Its height says how thick the lines of ink are.</param>
/// <param name="rock">What it is hewn of, if that isn't sandstone.</param>
internal sealed class NileCourt(Scene scene, Random chance, SKColor? rock = null)
{
    public static readonly SKColor Sand = SKColor.Parse("D9AE78"), Lapis = SKColor.Parse("2F5FB4"), Teal = SKColor.Parse("1F8F8A");
    public static readonly SKColor Red = SKColor.Parse("B8452F"), Gold = SKColor.Parse("F2BE4A"), Fire = SKColor.Parse("FFB050");

    private static readonly SKColor Basalt = SKColor.Parse("3E3A5C"), Leaf = SKColor.Parse("4E9A52"), Bark = SKColor.Parse("8A6248");

    /// <summary>In the order in which they are written down the shafts.</summary>
    private static readonly string[] signs = ["eye-of-horus", "ankh", "egyptian-bird", "scarab-beetle"];

    private readonly SKCanvas canvas = scene.Canvas;
    private readonly SKColor rock = rock ?? Sand;

    /// <summary>The same in the light of the moon.</summary>
    public Masonry Stone { get; } = InMoonlight(scene, chance, rock ?? Sand);

    /// <summary>A piece with a lit edge on the right and shade on the left.</summary>
    /// <param name="line">How thick the line around it is, as a share of the usual one.</param>
    public void Add(SKPath shape, SKColor colour, float depth = 3, float line = 1)
    {
        using (shape)
        {
            using (var ink = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.005f * line)))
                canvas.DrawPath(shape, ink);
            scene.FillLit(shape, new SKPoint(-depth, depth * 0.4f), colour.Mix(scene.Mood.Moon, 0.5f), (0.6f, colour), (2.4f, colour.Mix(scene.Mood.Near, 0.26f)), (4.2f, colour.Mix(scene.Mood.Near, 0.50f)));
        }
    }

    /// <summary>The shadow on the ground, away from the moon.</summary>
    public void Shade(SKPoint foot, float half)
    {
        canvas.Save();
        canvas.Translate(foot.X - half * 0.2f, foot.Y);
        canvas.Scale(1, 0.26f);
        float reach = half * 1.36f;
        using var shade = Brush.Radial(0, 0, reach, scene.InkColour, scene.InkColour.Fade(0.8f), scene.InkColour.Fade(0));
        canvas.DrawCircle(0, 0, reach, shade);
        canvas.Restore();
    }

    /// <summary>A block with a lit top, for whatever stands on it.</summary>
    public void Plinth(SKPoint foot, float half, float tall)
    {
        Shade(foot, half);
        float top = tall * 0.3f;
        Add(Polygon.Of(new SKRect(foot.X - half, foot.Y - tall, foot.X + half, foot.Y)), Stone.Body);
        Stone.Lay((along, down) => new(foot.X - half + along, foot.Y - tall + top + down), half * 2, tall - top, (tall - top) / 2, (along, _) => 0.12f + 0.22f * along / half, 2.4f);
        using var lit = Brush.Solid(Stone.Lit);
        canvas.DrawRect(foot.X - half, foot.Y - tall, half * 2, top, lit);
    }

    public void Obelisk(SKPoint foot, float half, float tall)
    {
        Plinth(foot, half * 1.7f, half * 0.9f);
        float bottom = foot.Y - half * 0.7f, shoulder = foot.Y - tall + half * 1.1f;
        Add(Polygon.Of([new(foot.X - half, bottom), new(foot.X - half * 0.62f, shoulder), new(foot.X + half * 0.62f, shoulder), new(foot.X + half, bottom)]), Sand.Mix(Red, 0.16f), half * 0.16f);
        Add(Polygon.Of([new(foot.X - half * 0.62f, shoulder), new(foot.X, foot.Y - tall), new(foot.X + half * 0.62f, shoulder)]), Gold, half * 0.16f);
        Write(new SKRect(foot.X - half * 0.42f, shoulder + half * 0.3f, foot.X + half * 0.42f, bottom - half * 0.2f), half * 0.95f);
    }

    /// <summary>A column that opens like papyrus; a broken one ends in a jagged edge.</summary>
    public void Column(SKPoint foot, float half, float tall, bool isWhole = true)
    {
        Shade(foot, half * 1.5f);
        Add(Curves.Oval(foot.X, foot.Y - half * 0.2f, half * 1.5f, half * 0.5f), Stone.Body);
        float top = foot.Y - tall, bell = isWhole ? top + half * 2.3f : top;
        SKPoint[] edge = isWhole ? [new(foot.X - half * 0.8f, bell), new(foot.X + half * 0.8f, bell)]
            : [new(foot.X - half * 0.86f, bell + half * 0.9f), new(foot.X - half * 0.3f, bell), new(foot.X + half * 0.1f, bell + half * 0.7f), new(foot.X + half * 0.84f, bell + half * 0.2f)];
        Add(Polygon.Of([new(foot.X - half, foot.Y - half * 0.3f), .. edge, new(foot.X + half, foot.Y - half * 0.3f)]), Sand, half * 0.2f);
        Bands(foot.X, foot.Y - half * 1.3f, half * 0.96f, half * 0.34f, Lapis, Gold, Red);
        if (!isWhole)
            return;
        Write(new SKRect(foot.X - half * 0.5f, bell + half * 1.7f, foot.X + half * 0.5f, foot.Y - half * 1.7f), half * 1.1f);
        Bands(foot.X, bell + half * 1.2f, half * 0.84f, half * 0.34f, Red, Gold, Lapis);
        Add(Curves.Closed(new(foot.X - half * 0.8f, bell + half * 0.2f), new(foot.X - half * 0.9f, bell - half * 0.8f), new(foot.X - half * 1.7f, top + half * 0.5f), new(foot.X - half * 1.7f, top + half * 0.3f),
            new(foot.X + half * 1.7f, top + half * 0.3f), new(foot.X + half * 1.7f, top + half * 0.5f), new(foot.X + half * 0.9f, bell - half * 0.8f), new(foot.X + half * 0.8f, bell + half * 0.2f)), Teal, half * 0.2f);
        for (int i = -2; i <= 2; i++)
        {
            using var petal = Curves.Closed(new(foot.X + i * half * 0.28f, bell), new(foot.X + i * half * 0.52f - half * 0.16f, top + half * 1.1f), new(foot.X + i * half * 0.62f, top + half * 0.55f), new(foot.X + i * half * 0.52f + half * 0.16f, top + half * 1.1f));
            using var colour = Brush.Solid(i % 2 == 0 ? Gold : Red);
            canvas.DrawPath(petal, colour);
        }

        Add(Polygon.Of(SKRect.Create(foot.X - half * 1.1f, top - half * 0.3f, half * 2.2f, half * 0.6f)), Stone.Lit);
    }

    /// <summary>A small temple for a golden idol, open in front, under a painted cornice.</summary>
    public void Shrine(SKPoint foot, float half, float tall)
    {
        for (int step = 0; step < 2; step++)
            Plinth(foot - new SKPoint(0, step * 13), half * (1.16f - 0.12f * step), 18);
        float floor = foot.Y - 28, top = foot.Y - tall, thick = half * 0.30f;
        Add(Polygon.Of([new(foot.X - half, floor), new(foot.X - half * 0.93f, top + 20), new(foot.X + half * 0.93f, top + 20), new(foot.X + half, floor)]), Sand, 4);
        Stone.Lay((along, down) => new(foot.X - half + 4 + along, top + 24 + down), half * 2 - 8, floor - top - 26, 13, (along, _) => 0.26f + 0.26f * along / half, 2.2f);
        var door = new SKRect(foot.X - half + thick * 1.4f, top + 48, foot.X + half - thick * 1.4f, floor);
        using (var inside = Brush.Down(door.Top, door.Bottom, scene.Mood.Near, Red.Mix(scene.Mood.Near, 0.5f), Fire))
            scene.Ink(Polygon.Of(door), inside);
        Light.Glow(canvas, new SKPoint(foot.X, floor - 26), half * 0.6f, Fire.Fade(0.8f));
        Cat(new SKPoint(foot.X, floor - 1), door.Height * 0.74f, Gold);
        Bands(foot.X, door.Top - 5, door.Width / 2 + 4, 5, Gold, Lapis);

        Cornice(new SKPoint(foot.X, top + 24), half * 0.96f, 24);
        WingedSun(new SKPoint(foot.X, top + 11), half * 0.78f, 9);
    }

    /// <summary>A gate between two sloping towers with painted giants.</summary>
    public void Pylon(SKPoint foot, float half, float tall)
    {
        float rim = tall * 0.075f, floor = foot.Y - tall * 0.05f;
        Shade(foot, half);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(foot.X + side * x * half, floor - y * tall);
            using var face = Polygon.Of([At(0.26f, 0), At(0.33f, 0.86f), At(0.90f, 0.86f), At(1, 0)]);
            Add(Polygon.Of([At(0.26f, 0), At(0.33f, 0.86f), At(0.90f, 0.86f), At(1, 0)]), Sand, half * 0.02f);
            canvas.Save();
            canvas.ClipPath(face, antialias: true);
            float wide = half * 0.74f, left = side < 0 ? foot.X - half : foot.X + half * 0.26f;
            Stone.Lay((along, down) => new(left + along, floor - tall * 0.85f + down), wide, tall * 0.85f, tall * 0.062f,
                (along, down) => 0.34f + 0.30f * along / wide - 0.16f * down / tall, 2.3f);
            // They look at each other.
            using (var giant = Glyphs.Fit("egyptian-walk", SKRect.Create(-half * 0.27f, 0, half * 0.54f, tall * 0.46f)))
            {
                canvas.Translate(foot.X + side * half * 0.68f, floor - tall * 0.79f);
                canvas.Scale(-side, 1);
                Carve(giant, side < 0 ? Lapis : Red, MathF.Max(1, tall * 0.006f));
            }

            canvas.Restore();
            Cornice(At(0.615f, 0.86f), half * 0.30f, rim);
            Mast(At(0.38f, 0), At(0.40f, 1.06f), half * 0.2f, side < 0 ? Red : Teal);
        }

        Gate(foot, half * 0.30f, tall * 0.72f);
    }

    /// <summary>A door full of light, under its winged sun.</summary>
    public void Gate(SKPoint foot, float half, float tall)
    {
        float floor = foot.Y - tall * 0.07f, top = foot.Y - tall * 0.89f;
        Shade(foot, half * 1.2f);
        Add(Polygon.Of(new SKRect(foot.X - half, top, foot.X + half, floor)), Sand, half * 0.07f);
        var door = new SKRect(foot.X - half * 0.56f, top + tall * 0.17f, foot.X + half * 0.56f, floor);
        using (var light = Brush.Down(door.Top, door.Bottom, Fire.Mix(Red, 0.4f), Gold, SKColor.Parse("FFF6D0"), SKColors.White))
            scene.Ink(Polygon.Of(door), light);
        Light.Glow(canvas, new SKPoint(door.MidX, door.Bottom - door.Height * 0.3f), half * 1.3f, Fire.Fade(0.75f));
        Cornice(new SKPoint(foot.X, top), half * 1.06f, tall * 0.11f);
        WingedSun(new SKPoint(foot.X, top + tall * 0.09f), half * 0.9f, tall * 0.052f);
        for (int step = 2; step >= 0; step--)
            Add(Polygon.Of(SKRect.Create(foot.X - half * (0.74f + 0.16f * step), floor + tall * 0.023f * step, half * (1.48f + 0.32f * step), tall * 0.023f)), Stone.Lit.Mix(Fire, 0.25f), 1);
    }

    /// <summary>A gilded coffer on its feet, with a scarab on the lock.</summary>
    public void Coffer(SKPoint foot, float half)
    {
        Shade(foot, half * 1.1f);
        SKPoint At(float x, float y) => new(foot.X + x * half, foot.Y - y * half);
        foreach (float x in (ReadOnlySpan<float>)[-0.82f, 0.82f])
            Add(Polygon.Of([At(x - 0.13f, 0.3f), At(x - 0.1f, 0), At(x + 0.1f, 0), At(x + 0.13f, 0.3f)]), Gold, half * 0.05f);
        Add(Polygon.Of([At(-0.92f, 0.16f), At(-0.96f, 0.98f), At(0.96f, 0.98f), At(0.92f, 0.16f)]), Gold, half * 0.07f);
        foreach (float x in (ReadOnlySpan<float>)[-0.57f, 0.57f])
        {
            scene.Ink(Polygon.Of(new SKRect(At(x - 0.25f, 0).X, At(0, 0.84f).Y, At(x + 0.25f, 0).X, At(0, 0.30f).Y)), Lapis);
            using var gem = Light.Star(At(x, 0.57f), half * 0.20f, half * 0.09f, 4);
            using var light = Brush.Solid(Gold.Mix(SKColors.White, 0.3f));
            canvas.DrawPath(gem, light);
        }

        // The lid slopes towards the viewer.
        Add(Polygon.Of([At(-1.06f, 0.98f), At(-0.80f, 1.44f), At(0.80f, 1.44f), At(1.06f, 0.98f)]), Gold.Mix(SKColors.White, 0.16f), half * 0.06f);
        using (var stripes = Brush.Solid(Red.Mix(Gold, 0.1f)).Line(half * 0.10f))
        {
            foreach (float x in (ReadOnlySpan<float>)[-0.62f, -0.31f, 0.31f, 0.62f])
                canvas.DrawLine(At(x * 1.2f, 1.07f), At(x, 1.37f), stripes);
        }

        Add(Polygon.Of([At(-1.08f, 0.92f), At(-1.08f, 1.04f), At(1.08f, 1.04f), At(1.08f, 0.92f)]), Gold, half * 0.04f);
        Add(Curves.Oval(foot.X, foot.Y - half * 0.82f, half * 0.26f, half * 0.30f), Teal, half * 0.05f);
        using var scarab = Glyphs.Fit("scarab-beetle", SKRect.Create(foot.X - half * 0.21f, foot.Y - half * 1.04f, half * 0.42f, half * 0.44f));
        using var cut = Brush.Solid(scene.InkColour.Fade(0.85f));
        canvas.DrawPath(scarab, cut);
    }

    /// <summary>A thick slab on a foot, whose face is smooth for a picture.</summary>
    public void Stele(SKPoint foot, float half, float tall)
    {
        const float Thick = 10;
        Plinth(foot, half * 1.12f, 22);
        float top = foot.Y - tall, front = top + Thick;
        Add(Polygon.Of(new SKRect(foot.X - half, front, foot.X + half, foot.Y - 15)), Stone.Body, 2.4f);
        scene.Ink(Polygon.Of([new(foot.X - half + 4, top), new(foot.X + half - 4, top), new(foot.X + half, front), new(foot.X - half, front)]), Stone.Lit);
        using (var edge = Brush.Solid(Stone.Lit.Mix(SKColors.White, 0.5f)).Line(1.4f))
            canvas.DrawLine(foot.X - half, front, foot.X + half, front, edge);
        Bands(foot.X, foot.Y - 8, half * 1.1f, 4, Lapis, Gold);
    }

    /// <summary>A cat that sits upright, as the old gods liked to.</summary>
    public void Cat(SKPoint foot, float tall, SKColor? colour = null)
    {
        SKPoint At(float x, float y) => new(foot.X + x * tall, foot.Y - y * tall);
        var stone = colour ?? Basalt;
        Add(Curves.Closed(At(0.16f, 0.02f), At(0.40f, 0.00f), At(0.42f, 0.08f), At(0.24f, 0.12f)), stone, tall * 0.02f);
        Add(Curves.Closed(At(-0.23f, -0.02f), At(-0.28f, 0.16f), At(-0.20f, 0.40f), At(-0.13f, 0.64f), At(0.13f, 0.64f), At(0.20f, 0.40f), At(0.28f, 0.16f), At(0.23f, -0.02f)), stone, tall * 0.03f);
        Add(Curves.Closed(At(-0.17f, 0.74f), At(-0.20f, 0.86f), At(-0.19f, 1.06f), At(-0.15f, 1.06f), At(-0.07f, 0.93f), At(0.07f, 0.93f), At(0.15f, 1.06f), At(0.19f, 1.06f), At(0.20f, 0.86f), At(0.17f, 0.74f), At(0, 0.62f)), stone, tall * 0.025f);
        using (var line = Brush.Solid(scene.InkColour.Fade(0.8f)).Line(MathF.Max(1, tall * 0.014f)))
        {
            foreach (float x in (ReadOnlySpan<float>)[-0.085f, 0, 0.085f])
                canvas.DrawLine(At(x, 0.02f), At(x, x == 0 ? 0.40f : 0.24f), line);
        }

        using (var collar = Brush.Solid(colour == null ? Gold : Lapis).Line(tall * 0.055f))
        using (var round = Curves.Open(At(-0.12f, 0.60f), At(0, 0.50f), At(0.12f, 0.60f)))
            canvas.DrawPath(round, collar);
        using var eye = Brush.Solid(colour == null ? Gold : scene.InkColour);
        foreach (float x in (ReadOnlySpan<float>)[-0.075f, 0.075f])
            canvas.DrawOval(At(x, 0.81f), new SKSize(tall * 0.034f, tall * 0.018f), eye);
    }

    /// <summary>A basin with lotus, seen from above.</summary>
    public void Pool(SKRect rim)
    {
        const float Wide = 17, Front = 15;
        Shade(new SKPoint(rim.MidX, rim.Bottom + Front - 6), rim.Width * 0.46f);
        Add(Polygon.Of(rim with { Bottom = rim.Bottom + Front }), Stone.Shade);
        Stone.Lay((along, down) => new(rim.Left + along, rim.Bottom + down), rim.Width, Front, Front, (_, _) => 0.2f, 2.6f);
        foreach (float top in (ReadOnlySpan<float>)[rim.Top, rim.Bottom - Wide])
            Stone.Lay((along, down) => new(rim.Left + along, top + down), rim.Width, Wide, Wide, Light, 2);
        foreach (float left in (ReadOnlySpan<float>)[rim.Left, rim.Right - Wide])
            Stone.Lay((along, down) => new(left + down, rim.Top + Wide + along), rim.Height - 2 * Wide, Wide, Wide, Light, 1.7f);

        var water = SKRect.Inflate(rim, -Wide, -Wide);
        using (var deep = Brush.Down(water.Top, water.Bottom, SKColor.Parse("123B5E"), SKColor.Parse("1E6F8C"), SKColor.Parse("3FB0A8")))
            scene.Ink(Polygon.Of(water), deep);
        canvas.Save();
        canvas.ClipRect(water);
        using (var wall = Brush.Down(water.Top, water.Top + 16, Stone.Shade, Stone.Shade.Mix(scene.InkColour, 0.5f)))
            canvas.DrawRect(water.Left, water.Top, water.Width, 13, wall);
        using (var glitter = Brush.Solid(scene.Mood.Moon.Fade(0.55f)).Line(1.6f))
        {
            for (int i = 0; i < 34; i++)
            {
                float down = chance.NextSingle(), x = water.Left + water.Width * (0.66f + 0.5f * (chance.NextSingle() - 0.5f) * (0.4f + down)), y = water.Top + 18 + (water.Height - 20) * down, half = 3 + 9 * chance.NextSingle();
                canvas.DrawLine(x - half, y, x + half, y, glitter);
            }
        }

        for (int i = 0; i < 11; i++)
        {
            SKPoint pad = new(water.Left + 16 + (water.Width - 32) * ((i * 0.382f + 0.1f) % 1), water.Top + 24 + (water.Height - 34) * (i + 0.5f) / 11);
            float size = 9 + 6 * chance.NextSingle();
            scene.Ink(Curves.Oval(pad.X, pad.Y, size, size * 0.45f), Leaf.Mix(Teal, 0.4f * chance.NextSingle()));
            if (i % 3 == 1)
                Lotus(pad - new SKPoint(0, 2), size * 0.9f);
        }

        canvas.Restore();
        float Light(float along, float down) => 0.50f + 0.32f * chance.NextSingle();
    }

    public void Palm(SKPoint foot, float tall, float lean)
    {
        Shade(foot, tall * 0.16f);
        SKPoint crown = new(foot.X + lean * tall, foot.Y - tall * 0.80f), bend = new(foot.X + lean * tall * 0.2f, foot.Y - tall * 0.42f);
        float thick = tall * 0.042f;
        Add(Curves.Closed(new(foot.X - thick * 1.8f, foot.Y + 2), new(bend.X - thick, bend.Y), new(crown.X - thick * 0.8f, crown.Y), new(crown.X + thick * 0.8f, crown.Y), new(bend.X + thick, bend.Y), new(foot.X + thick * 1.8f, foot.Y + 2)), Bark, thick * 0.3f);
        using (var ring = Brush.Solid(scene.InkColour.Fade(0.55f)).Line(1.3f))
        {
            for (float share = 0.08f; share < 0.95f; share += 0.075f)
            {
                var middle = new SKPoint((1 - share) * (1 - share) * foot.X + 2 * share * (1 - share) * bend.X + share * share * crown.X, float.Lerp(foot.Y, crown.Y, share));
                using var scar = Curves.Open(middle - new SKPoint(thick * 0.9f, 1), middle + new SKPoint(0, thick * 0.5f), middle + new SKPoint(thick * 0.9f, -1));
                canvas.DrawPath(scar, ring);
            }
        }

        // The far ones first: those that point up.
        foreach (var (angle, length) in (ReadOnlySpan<(float, float)>)[(-96, 0.34f), (-62, 0.40f), (-126, 0.40f), (-30, 0.46f), (-156, 0.46f), (4, 0.44f), (178, 0.44f), (-78, 0.28f), (32, 0.36f), (150, 0.36f)])
            Frond(crown, angle + 8 * (chance.NextSingle() - 0.5f), tall * length);
        for (int i = 0; i < 5; i++)
            scene.Ink(Curves.Oval(crown.X + (i - 2) * thick * 0.7f, crown.Y + thick * (0.9f + 0.5f * (i % 2)), thick * 0.5f, thick * 0.62f), Red.Mix(Gold, 0.35f));
    }

    public void Papyrus(SKPoint foot, float tall)
    {
        for (int i = 0; i < 9; i++)
        {
            float lean = (i - 4) * 0.11f + 0.06f * chance.NextSingle(), high = tall * (1 - 0.05f * MathF.Abs(i - 4)) * (0.8f + 0.25f * chance.NextSingle());
            SKPoint head = new(foot.X + lean * tall, foot.Y - high), from = new(foot.X + (i - 4) * 2.2f, foot.Y);
            foreach (var (colour, wide) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, 3.6f), (Leaf, 2)])
            {
                using var stem = Brush.Solid(colour).Line(wide);
                using var line = Curves.Open(from, new(from.X, foot.Y - high * 0.5f), head);
                canvas.DrawPath(line, stem);
            }

            float size = tall * 0.15f;
            Add(Curves.Closed(head + new SKPoint(0, size * 0.35f), head + new SKPoint(-size, -size * 0.35f), head + new SKPoint(-size * 0.5f, -size), head + new SKPoint(size * 0.5f, -size), head + new SKPoint(size, -size * 0.35f)), Leaf.Mix(Gold, 0.25f), 1);
        }
    }

    public void Jar(SKPoint foot, float tall, SKColor glaze)
    {
        Shade(foot, tall * 0.32f);
        SKPoint At(float x, float y) => new(foot.X + x * tall, foot.Y - y * tall);
        Add(Curves.Closed(At(-0.14f, -0.02f), At(-0.38f, 0.36f), At(-0.38f, 0.66f), At(-0.10f, 0.84f), At(-0.17f, 1), At(0.17f, 1), At(0.10f, 0.84f), At(0.38f, 0.66f), At(0.38f, 0.36f), At(0.14f, -0.02f)), glaze, tall * 0.05f);
        using var band = Brush.Solid(Gold.Mix(scene.Mood.Near, 0.12f)).Line(tall * 0.05f);
        foreach (var (half, y) in (ReadOnlySpan<(float, float)>)[(0.30f, 0.62f), (0.29f, 0.34f)])
        {
            using var line = Curves.Open(At(-half, y), At(0, y - 0.09f), At(half, y));
            canvas.DrawPath(line, band);
        }
    }

    /// <summary>A bowl of fire on a foot; it lights up what was painted before.</summary>
    public void Brazier(SKPoint foot, float tall)
    {
        Shade(foot, tall * 0.24f);
        canvas.Save();
        canvas.Scale(1, 0.5f, foot.X, foot.Y);
        Light.Shine(canvas, foot, tall * 1.5f, Fire.Mix(scene.Mood.Near, 0.45f));
        canvas.Restore();
        SKPoint At(float x, float y) => new(foot.X + x * tall, foot.Y - y * tall);
        Add(Polygon.Of([At(-0.17f, 0), At(-0.06f, 0.10f), At(-0.05f, 0.40f), At(0.05f, 0.40f), At(0.06f, 0.10f), At(0.17f, 0)]), Stone.Body, tall * 0.02f);
        Light.Glow(canvas, At(0, 0.72f), tall * 0.66f, Fire.Fade(0.6f));
        foreach (var (wide, high, colour) in (ReadOnlySpan<(float, float, SKColor)>)[(0.22f, 0.52f, SKColor.Parse("E8562A")), (0.155f, 0.38f, SKColor.Parse("FF9A2A")), (0.09f, 0.22f, SKColor.Parse("FFF2A0"))])
        {
            using var flame = Curves.Closed(At(-wide, 0.50f), At(-wide, 0.50f + high * 0.34f), At(-wide * 0.35f, 0.50f + high * 0.56f), At(-wide * 0.1f, 0.5f + high * 1.08f), At(wide * 0.5f, 0.50f + high * 0.72f), At(wide * 0.9f, 0.50f + high * 0.66f), At(wide, 0.50f));
            using var paint = Brush.Solid(colour);
            canvas.DrawPath(flame, paint);
        }

        Add(Curves.Closed(At(-0.27f, 0.58f), At(-0.27f, 0.55f), At(-0.15f, 0.36f), At(0.15f, 0.36f), At(0.27f, 0.55f), At(0.27f, 0.58f)), SKColor.Parse("C07A3A"), tall * 0.03f);
    }

    private static Masonry InMoonlight(Scene scene, Random chance, SKColor rock) =>
        new(scene, chance, rock.Mix(scene.Mood.Near, 0.62f), rock.Mix(scene.Mood.Near, 0.30f), rock.Mix(scene.Mood.Moon, 0.30f));

    private void Lotus(SKPoint heart, float size)
    {
        foreach (float turn in (ReadOnlySpan<float>)[-150, -30, -118, -62, -90])
        {
            SKPoint tip = Limb.From(heart, turn, size), left = Limb.From(heart, turn - 26, size * 0.62f), right = Limb.From(heart, turn + 26, size * 0.62f);
            scene.Ink(Curves.Closed(heart, left, tip, right), SKColor.Parse("F4A8C8").Mix(SKColors.White, turn == -90 ? 0.45f : 0.1f));
        }
    }

    private void Frond(SKPoint root, float angle, float length)
    {
        const int Leaves = 9;
        var tip = Limb.From(root, angle, length) + new SKPoint(0, length * 0.34f);
        var over = Limb.From(root, angle - 14 * MathF.Cos(angle * MathF.PI / 180), length * 0.62f);
        List<SKPoint> upper = [], lower = [];
        for (int i = 1; i <= Leaves; i++)
        {
            float share = (float)i / Leaves, wide = length * 0.17f * MathF.Sin(MathF.PI * MathF.Min(0.98f, share * 0.86f + 0.1f));
            var rib = On(share);
            float along = Limb.Direction(On(share - 0.05f), rib);
            upper.AddRange([On(share - 0.03f), Limb.From(rib, along - 62, wide)]);
            lower.AddRange([On(share - 0.03f), Limb.From(rib, along + 62, wide)]);
        }

        lower.Reverse();
        bool isLit = MathF.Cos(angle * MathF.PI / 180) > -0.2f;
        Add(Polygon.Of([root, .. upper, tip, .. lower]), isLit ? Leaf : Leaf.Mix(scene.Mood.Near, 0.28f), length * 0.014f, line: 0.6f);
        using var line = Brush.Solid(scene.InkColour.Fade(0.5f)).Line(1.2f);
        using var middle = Curves.Open(root, over, tip);
        canvas.DrawPath(middle, line);

        SKPoint On(float share) => new(
            (1 - share) * (1 - share) * root.X + 2 * share * (1 - share) * over.X + share * share * tip.X,
            (1 - share) * (1 - share) * root.Y + 2 * share * (1 - share) * over.Y + share * share * tip.Y);
    }

    /// <summary>The upper edge of a wall, which spreads like a row of palm leaves.</summary>
    private void Cornice(SKPoint middle, float half, float tall)
    {
        int leaves = (int)(half * 2 / MathF.Max(3.5f, tall * 0.42f));
        Add(Polygon.Of([new(middle.X - half, middle.Y), new(middle.X - half * 1.16f, middle.Y - tall), new(middle.X + half * 1.16f, middle.Y - tall), new(middle.X + half, middle.Y)]), Sand, tall * 0.1f);
        for (int i = 0; i < leaves; i++)
        {
            float x = 2 * (i + 0.5f) / leaves - 1;
            using var leaf = Brush.Solid((i % 3 == 0 ? Red : i % 3 == 1 ? Lapis : Teal).Mix(scene.Mood.Near, 0.1f)).Line(half / leaves * 1.1f);
            canvas.DrawLine(middle.X + x * half, middle.Y - tall * 0.14f, middle.X + x * half * 1.12f, middle.Y - tall * 0.78f, leaf);
        }
    }

    private void WingedSun(SKPoint middle, float reach, float size)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            SKPoint At(float x, float y) => new(middle.X + side * x * reach, middle.Y + y * size);
            Add(Curves.Closed(At(0, -0.4f), At(0.64f, -1), At(1, -0.2f), At(0.64f, 0.7f), At(0, 0.7f)), Gold, size * 0.16f);
        }

        Add(Curves.Oval(middle.X, middle.Y, size, size), Red, size * 0.18f);
    }

    /// <summary>A pole with a long pennant, which blows away from the moon.</summary>
    private void Mast(SKPoint foot, SKPoint top, float reach, SKColor cloth)
    {
        foreach (var (colour, wide) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, reach * 0.16f), (Bark.Mix(scene.Mood.Moon, 0.2f), reach * 0.08f)])
        {
            using var pole = Brush.Solid(colour).Line(MathF.Max(1, wide));
            canvas.DrawLine(foot, top, pole);
        }

        SKPoint At(float x, float y) => top + new SKPoint(-x * reach, y * reach);
        Add(Curves.Closed(At(0, 0.05f), At(0.5f, -0.1f), At(1.5f, 0.34f), At(1.5f, 0.36f), At(0.6f, 0.34f), At(0, 0.55f)), cloth, reach * 0.06f);
    }

    /// <summary>Colour in a carving, whose edges catch the light.</summary>
    public void Carve(SKPath shape, SKColor colour, float depth)
    {
        foreach (var (away, paint) in (ReadOnlySpan<(float, SKColor)>)[(depth, Stone.Lit), (-depth * 0.7f, scene.InkColour), (0, colour.Mix(Stone.Shade, 0.16f))])
        {
            canvas.Save();
            canvas.Translate(away, -away * 0.3f);
            using var fill = Brush.Solid(paint);
            canvas.DrawPath(shape, fill);
            canvas.Restore();
        }
    }

    private void Bands(float x, float top, float half, float thick, params ReadOnlySpan<SKColor> colours)
    {
        for (int i = 0; i < colours.Length; i++)
        {
            using var band = Brush.Linear(new(x - half, 0), new(x + half, 0), colours[i].Mix(scene.Mood.Near, 0.55f), colours[i].Mix(scene.Mood.Near, 0.1f), colours[i].Mix(scene.Mood.Moon, 0.2f));
            canvas.DrawRect(x - half, top - i * thick, half * 2, thick * 0.86f, band);
        }
    }

    /// <summary>Signs below each other, cut into the stone.</summary>
    private void Write(SKRect area, float step)
    {
        int first = chance.Next(signs.Length);
        using SKPaint cut = Brush.Solid(scene.Mood.Near.Mix(Red, 0.3f).Fade(0.8f)), lit = Brush.Solid(Stone.Lit.Fade(0.7f));
        for (int i = 0; area.Top + (i + 1) * step <= area.Bottom; i++)
        {
            using var sign = Glyphs.Fit(signs[(first + i) % signs.Length], SKRect.Create(area.Left, area.Top + i * step, area.Width, step * 0.8f));
            canvas.Save();
            canvas.Translate(-0.8f, 0.8f);
            canvas.DrawPath(sign, lit);
            canvas.Restore();
            canvas.DrawPath(sign, cut);
        }
    }
}
