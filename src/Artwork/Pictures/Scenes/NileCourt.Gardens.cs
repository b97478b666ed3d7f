using SkiaSharp;

namespace Artwork.Pictures.Scenes;

// Water and plants, and what people have put between them.
internal partial class NileCourt
{
    /// <summary>A basin with lotus, seen from above.</summary>
    public void Pool(SKRect rim)
    {
        const float Wide = 17, Front = 15;
        Shade(new SKPoint(rim.MidX, rim.Bottom + Front - 6), rim.Width * 0.46f);
        Add(Polygon.Of(rim with { Bottom = rim.Bottom + Front }), Stone.Shade);
        Stone.Lay((along, down) => new(rim.Left + along, rim.Bottom + down), rim.Width, Front, Front, (_, _) => 0.2f, 2.6f);
        foreach (float top in (ReadOnlySpan<float>)[rim.Top, rim.Bottom - Wide])
            Stone.Lay((along, down) => new(rim.Left + along, top + down), rim.Width, Wide, Wide, Lit, 2);
        foreach (float left in (ReadOnlySpan<float>)[rim.Left, rim.Right - Wide])
            Stone.Lay((along, down) => new(left + down, rim.Top + Wide + along), rim.Height - 2 * Wide, Wide, Wide, Lit, 1.7f);

        var water = SKRect.Inflate(rim, -Wide, -Wide);
        using (var deep = Brush.Down(water.Top, water.Bottom, SKColor.Parse("123B5E"), SKColor.Parse("1E6F8C"), SKColor.Parse("3FB0A8")))
            scene.Ink(Polygon.Of(water), deep);
        canvas.Save();
        canvas.ClipRect(water);
        using (var wall = Brush.Down(water.Top, water.Top + 16, Stone.Shade, Stone.Shade.Mix(scene.InkColour, 0.5f)))
            canvas.DrawRect(water.Left, water.Top, water.Width, 13, wall);
        DrawGlitter(water);
        DrawLotus(water);
        canvas.Restore();

        float Lit(float along, float down) => 0.50f + 0.32f * chance.NextSingle();
    }

    public void Palm(SKPoint foot, float tall, float lean)
    {
        const int Dates = 5;
        float thick = tall * 0.042f;
        SKPoint crown = new(foot.X + lean * tall, foot.Y - tall * 0.80f), bend = new(foot.X + lean * tall * 0.2f, foot.Y - tall * 0.42f);
        SKPoint Aside(SKPoint place, float share, float down = 0) => new(place.X + share * thick, place.Y + down);
        Shade(foot, tall * 0.16f);
        SKPoint[] trunk = [Aside(foot, -1.8f, 2), Aside(bend, -1), Aside(crown, -0.8f), Aside(crown, 0.8f), Aside(bend, 1), Aside(foot, 1.8f, 2)];
        Add(Curves.Closed(trunk), Bark, thick * 0.3f);
        using (var ring = Brush.Solid(scene.InkColour.Fade(0.55f)).Line(1.3f))
        {
            for (float share = 0.08f; share < 0.95f; share += 0.075f)
            {
                var middle = new SKPoint(On(foot, bend, crown, share).X, float.Lerp(foot.Y, crown.Y, share));
                using var scar = Curves.Open(Aside(middle, -0.9f, -1), Aside(middle, 0, thick * 0.5f), Aside(middle, 0.9f, -1));
                canvas.DrawPath(scar, ring);
            }
        }

        // The far ones first: those that point up.
        foreach (var (angle, length) in (ReadOnlySpan<(float, float)>)[
            (-96, 0.34f), (-62, 0.40f), (-126, 0.40f), (-30, 0.46f), (-156, 0.46f),
            (4, 0.44f), (178, 0.44f), (-78, 0.28f), (32, 0.36f), (150, 0.36f)])
            DrawFrond(crown, angle + 8 * (chance.NextSingle() - 0.5f), tall * length);
        for (int i = 0; i < Dates; i++)
        {
            var date = Aside(crown, 0.7f * (i - Dates / 2), thick * (0.9f + 0.5f * (i % 2)));
            scene.Ink(Curves.Oval(date, thick * 0.5f, thick * 0.62f), Red.Mix(Gold, 0.35f));
        }
    }

    public void Papyrus(SKPoint foot, float tall)
    {
        const int Stems = 9;
        float size = tall * 0.15f;
        for (int i = 0; i < Stems; i++)
        {
            int aside = i - Stems / 2;
            float lean = aside * 0.11f + 0.06f * chance.NextSingle(), high = (1 - 0.05f * Math.Abs(aside)) * (0.8f + 0.25f * chance.NextSingle());
            SKPoint head = new(foot.X + lean * tall, foot.Y - high * tall), from = new(foot.X + aside * 2.2f, foot.Y);
            foreach (var (colour, wide) in (ReadOnlySpan<(SKColor, float)>)[(scene.InkColour, 3.6f), (Leaf, 2)])
            {
                using var stem = Brush.Solid(colour).Line(wide);
                using var line = Curves.Open(from, new(from.X, (from.Y + head.Y) / 2), head);
                canvas.DrawPath(line, stem);
            }

            Add(Curves.Closed(Twofold(head, size, (0, -0.35f), (1, 0.35f), (0.5f, 1))), Leaf.Mix(Gold, 0.25f), 1);
        }
    }

    public void Jar(SKPoint foot, float tall, SKColor glaze)
    {
        Shade(foot, tall * 0.32f);
        Add(Curves.Closed(Twofold(foot, tall, (0.14f, -0.02f), (0.38f, 0.36f), (0.38f, 0.66f), (0.10f, 0.84f), (0.17f, 1))), glaze, tall * 0.05f);
        using var band = Brush.Solid(Gold.Mix(scene.Mood.Near, 0.12f)).Line(tall * 0.05f);
        foreach (var (half, up) in (ReadOnlySpan<(float, float)>)[(0.30f, 0.62f), (0.29f, 0.34f)])
        {
            SKPoint At(float x, float y) => new(foot.X + x * tall, foot.Y - y * tall);
            using var line = Curves.Open(At(-half, up), At(0, up - 0.09f), At(half, up));
            canvas.DrawPath(line, band);
        }
    }

    /// <summary>A gilded coffer on its feet, with a scarab for a lock.</summary>
    public void Coffer(SKPoint foot, float half)
    {
        SKPoint At(float x, float y) => new(foot.X + x * half, foot.Y - y * half);
        Shade(foot, half * 1.1f);
        foreach (float x in (ReadOnlySpan<float>)[-0.82f, 0.82f])
            Add(Polygon.Of(Twofold(At(x, 0), half, (0.1f, 0), (0.13f, 0.3f))), Gold, half * 0.05f);
        Add(Polygon.Of(Twofold(foot, half, (0.92f, 0.16f), (0.96f, 0.98f))), Gold, half * 0.07f);
        foreach (float x in (ReadOnlySpan<float>)[-0.57f, 0.57f])
        {
            scene.Ink(Polygon.Of(Twofold(At(x, 0), half, (0.25f, 0.30f), (0.25f, 0.84f))), Lapis);
            using var star = Light.Star(At(x, 0.57f), half * 0.20f, half * 0.09f, 4);
            using var light = Brush.Solid(Gold.Mix(SKColors.White, 0.3f));
            canvas.DrawPath(star, light);
        }

        // The lid slopes towards the viewer.
        Add(Polygon.Of(Twofold(foot, half, (1.06f, 0.98f), (0.80f, 1.44f))), Gold.Mix(SKColors.White, 0.16f), half * 0.06f);
        using (var stripes = Brush.Solid(Red.Mix(Gold, 0.1f)).Line(half * 0.10f))
        {
            foreach (float x in (ReadOnlySpan<float>)[-0.62f, -0.31f, 0.31f, 0.62f])
                canvas.DrawLine(At(x * 1.2f, 1.07f), At(x, 1.37f), stripes);
        }

        Add(Polygon.Of(Twofold(foot, half, (1.08f, 0.92f), (1.08f, 1.04f))), Gold, half * 0.04f);
        var stone = At(0, 0.82f);
        Add(Curves.Oval(stone, half * 0.26f, half * 0.30f), Teal, half * 0.05f);
        using var scarab = Glyphs.Fit("scarab-beetle", SKRect.Create(stone.X - half * 0.21f, stone.Y - half * 0.22f, half * 0.42f, half * 0.44f));
        using var cut = Brush.Solid(scene.InkColour.Fade(0.85f));
        canvas.DrawPath(scarab, cut);
    }

    /// <summary>A bowl of fire on a foot, with its light on the ground.</summary>
    public void Brazier(SKPoint foot, float tall)
    {
        SKPoint At(float x, float y) => new(foot.X + x * tall, foot.Y - y * tall);
        Light.Glow(canvas, foot, tall * 1.6f, Fire.Fade(0.7f), 0.5f);
        Shade(foot, tall * 0.24f);
        Add(Polygon.Of(Twofold(foot, tall, (0.17f, 0), (0.06f, 0.10f), (0.05f, 0.40f))), Stone.Body, tall * 0.02f);
        Light.Glow(canvas, At(0, 0.72f), tall * 0.66f, Fire.Fade(0.6f));
        foreach (var (wide, high, colour) in (ReadOnlySpan<(float, float, string)>)[
            (0.22f, 0.52f, "E8562A"), (0.155f, 0.38f, "FF9A2A"), (0.09f, 0.22f, "FFF2A0")])
        {
            SKPoint Tongue(float x, float y) => At(x * wide, 0.5f + y * high);
            using var flame = Curves.Closed(
                Tongue(-1, 0), Tongue(-1, 0.34f), Tongue(-0.35f, 0.56f), Tongue(-0.1f, 1.08f),
                Tongue(0.5f, 0.72f), Tongue(0.9f, 0.66f), Tongue(1, 0));
            using var paint = Brush.Solid(SKColor.Parse(colour));
            canvas.DrawPath(flame, paint);
        }

        Add(Curves.Closed(Twofold(foot, tall, (0.15f, 0.36f), (0.27f, 0.55f), (0.27f, 0.58f))), SKColor.Parse("C07A3A"), tall * 0.03f);
    }

    /// <summary>Where the moon falls on the water.</summary>
    private void DrawGlitter(SKRect water)
    {
        const int Waves = 34;
        using var glitter = Brush.Solid(scene.Mood.Moon.Fade(0.55f)).Line(1.6f);
        for (int i = 0; i < Waves; i++)
        {
            float down = chance.NextSingle(), across = 0.66f + 0.5f * (chance.NextSingle() - 0.5f) * (0.4f + down);
            float x = water.Left + water.Width * across, y = water.Top + 18 + (water.Height - 20) * down, half = 3 + 9 * chance.NextSingle();
            canvas.DrawLine(x - half, y, x + half, y, glitter);
        }
    }

    private void DrawLotus(SKRect water)
    {
        const int Leaves = 11;
        for (int i = 0; i < Leaves; i++)
        {
            float across = (i * 0.382f + 0.1f) % 1, down = (i + 0.5f) / Leaves, size = 9 + 6 * chance.NextSingle();
            var leaf = new SKPoint(water.Left + 16 + (water.Width - 32) * across, water.Top + 24 + (water.Height - 34) * down);
            scene.Ink(Curves.Oval(leaf, size, size * 0.45f), Leaf.Mix(Teal, 0.4f * chance.NextSingle()));
            if (i % 3 == 1)
                DrawBlossom(leaf - new SKPoint(0, 2), size * 0.9f);
        }
    }

    private void DrawBlossom(SKPoint heart, float size)
    {
        foreach (float turn in (ReadOnlySpan<float>)[-150, -30, -118, -62, -90])
        {
            SKPoint left = Limb.From(heart, turn - 26, size * 0.62f), right = Limb.From(heart, turn + 26, size * 0.62f);
            var petal = SKColor.Parse("F4A8C8").Mix(SKColors.White, turn == -90 ? 0.45f : 0.1f);
            scene.Ink(Curves.Closed(heart, left, Limb.From(heart, turn, size), right), petal);
        }
    }

    private void DrawFrond(SKPoint root, float angle, float length)
    {
        const int Leaves = 9;
        float aside = MathF.Cos(angle * MathF.PI / 180);
        SKPoint tip = Limb.From(root, angle, length) + new SKPoint(0, length * 0.34f), over = Limb.From(root, angle - 14 * aside, length * 0.62f);
        List<SKPoint> upper = [], lower = [];
        for (int i = 1; i <= Leaves; i++)
        {
            float share = (float)i / Leaves, wide = length * 0.17f * MathF.Sin(MathF.PI * MathF.Min(0.98f, share * 0.86f + 0.1f));
            SKPoint rib = On(root, over, tip, share), notch = On(root, over, tip, share - 0.03f);
            float along = Limb.Direction(On(root, over, tip, share - 0.05f), rib);
            upper.AddRange([notch, Limb.From(rib, along - 62, wide)]);
            lower.AddRange([notch, Limb.From(rib, along + 62, wide)]);
        }

        lower.Reverse();
        Add(Polygon.Of([root, .. upper, tip, .. lower]), aside > -0.2f ? Leaf : Leaf.Mix(scene.Mood.Near, 0.28f), length * 0.014f, line: 0.6f);
        using var line = Brush.Solid(scene.InkColour.Fade(0.5f)).Line(1.2f);
        using var middle = Curves.Open(root, over, tip);
        canvas.DrawPath(middle, line);
    }

    /// <summary>A place on the curve between two points that bends towards a third.</summary>
    private static SKPoint On(SKPoint from, SKPoint over, SKPoint to, float share) =>
        Limb.Towards(Limb.Towards(from, over, share), Limb.Towards(over, to, share), share);
}
