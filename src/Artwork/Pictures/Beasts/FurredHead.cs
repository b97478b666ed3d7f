using Artwork.Pictures.People;
using SkiaSharp;
using Layers = Artwork.Pictures.People.Layers;

namespace Artwork.Pictures.Beasts;

/// <summary>The head, neck and chest of a beast with fur, which looks ahead and a little to the right.</summary>
internal sealed class FurredHead(Beast beast, Skull skull, SKColor coat) : IBeastBody
{
    private const float Radius = 34;
    private const float Turn = 0.55f;

    private static readonly float[] Sides = [1, -1];
    private static readonly SKColor Ink = SKColor.Parse("1C0F1E"), Shade = SKColor.Parse("2A1040"), Pink = SKColor.Parse("E08A8C");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Shade, 0.6f));
    private readonly SKColor face = beast.Has("patches") ? beast.ColourOf("pale", coat) : coat;

    public float Foot => skull.Foot;

    public void Add(Layers layers)
    {
        AddNeck(layers);
        foreach (float side in Sides)
        {
            if (beast.Horns is { } horns)
                Horns.Add(layers, horns, (x, y) => On(side * (skull.Brow * 0.55f + x), skull.Top + 4 + y));
            AddEar(layers, side);
        }

        AddSkull(layers);
        AddMarks(layers);
        AddMane(layers);
        Fur.Lay(layers, beast.Seed, 60, 7, chance =>
        {
            float angle = chance.NextSingle() * MathF.Tau, far = 0.5f + 0.55f * chance.NextSingle();
            var from = On(MathF.Cos(angle) * skull.Cheek * far, MathF.Sin(angle) * 24 * far - 2);
            return (from, Limb.Direction(On(0, 9), from));
        }, skull.Tuft > 0 ? 1 : 0.6f);
        switch (skull.Snout)
        {
            case Snout.Pads:
                AddPads(layers);
                break;
            case Snout.Trunk:
                AddTrunk(layers);
                break;
            default:
                AddNostrils(layers);
                break;
        }
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        foreach (float side in Sides)
            DrawEye(canvas, side);
        if (skull.Snout == Snout.Pads)
            DrawNose(canvas);
        else if (skull.Snout == Snout.Nostrils)
            DrawNostrils(canvas);
    }

    /// <summary>Where a place on the head lies once it is turned.</summary>
    /// <param name="reach">How far it stands out towards the viewer.</param>
    private static SKPoint On(float x, float y, float reach = 0) =>
        new(Radius * MathF.Sin(MathF.Asin(Math.Clamp(x / Radius, -1, 1)) + Turn * 0.3f) - Radius * Turn * 0.18f + (MathF.Abs(x) > Radius ? x - MathF.CopySign(Radius, x) : 0) + reach * Turn, y);

    /// <summary>How far the jaw hangs.</summary>
    private float Gape => beast.Has("snarl") ? skull.Muzzle * 0.95f : 0;

    private SKPoint Nose(float x, float y) => On(x, skull.MuzzleAt + y, skull.Reach);

    private void AddNeck(Layers layers)
    {
        float wide = skull.Neck, foot = skull.Foot, chest = skull.Low, hump = skull.Hump;
        AddTail(layers);
        if (beast.Has("wings"))
            Wings.Add(layers, new(0, foot - 4), 0.86f, coat, dark);
        float tuft = skull.Tuft * 0.5f;
        layers.Add(Curves.Closed(
        [
            new(-wide * 0.6f, hump), new(wide * 0.5f, hump), new(wide * 0.9f, hump + 8),
            .. Fur.Tufts(new(wide * 0.92f, 14), new(wide * 1.5f, foot - 6), 3, tuft), new(wide * 1.65f, foot + 9), new(-wide * 1.75f, foot + 9),
            .. Fur.Tufts(new(-wide * 0.98f, 14), new(-wide * 1.6f, foot - 6), 3, -tuft).Reverse(), new(-wide, hump + 8),
        ]), coat.Mix(Shade, 0.13f));
        Fur.Lay(layers, beast.Seed + 1, 46, 9, chance => (new SKPoint((chance.NextSingle() * 2.8f - 1.4f) * wide, foot - chance.NextSingle() * 40), 90));
        if (beast.Has("nemes"))
            AddNemes(layers);
        if (beast.Has("shaggy"))
            for (int i = 2; i >= 0; i--)
                Fur.Hang(layers, beast.Seed + 5 + i, skull.Hump + 12 + i * 24, wide * (0.95f + i * 0.2f), 9, coat.Mix(Shade, 0.1f + i * 0.07f));
        // The shoulders bulge beside the chest.
        foreach (float side in Sides)
            layers.Dent(Curves.Closed(new(side * wide * 0.8f, foot - 24), new(side * wide * 0.92f, foot - 20), new(side * wide * 0.78f, foot - 4), new(side * wide * 0.86f, foot + 9), new(side * wide * 0.62f, foot + 9)), 0.55f);
        if (skull.HasRuff)
        {
            layers.Add(Curves.Closed(
            [
                new(-wide * 0.6f, chest - 18), new(wide * 0.6f, chest - 18), new(wide * 0.95f, chest - 8),
                .. Fur.Tufts(new(wide * 0.98f, chest), new(wide * 0.06f, chest + 27), 4, 6),
                .. Fur.Tufts(new(-wide * 1.04f, chest), new(wide * 0.02f, chest + 27), 4, -6).Reverse(), new(-wide, chest - 8),
            ]), pale, 0.35f);
            Fur.Lay(layers, beast.Seed + 2, 40, 9, chance =>
            {
                var from = new SKPoint((chance.NextSingle() * 1.8f - 0.9f) * wide, chest + chance.NextSingle() * 18);
                return (from, 90 - from.X * 1.5f);
            });
        }

        // The head's shadow.
        layers.Tint(Curves.Closed(new(-wide, chest - 20), new(wide * 1.2f, chest - 20), new(wide, chest + 4), new(6, chest + 9), new(-wide * 0.7f, chest + 2)), Shade.Fade(0.4f));
    }

    /// <summary>The striped cloth of those who judge the dead, and their collar.</summary>
    private void AddNemes(Layers layers)
    {
        var stripe = beast.ColourOf("tips", pale);
        layers.Add(Curves.Closed(new(-12, -32), new(14, -32), new(30, -20), new(36, 10), new(40, 50), new(36, 56), new(20, 54), new(14, 20), new(-12, 20), new(-18, 54), new(-36, 56), new(-40, 50), new(-35, 10), new(-29, -20)), dark);
        for (float y = -26; y < 58; y += 9)
            layers.Tint(Curves.Closed(new(-50, y + 5), new(0, y), new(50, y + 5), new(50, y + 9), new(0, y + 4), new(-50, y + 9)), stripe);
        layers.Add(Curves.Closed(new(-14, 38), new(16, 38), new(22, 48), new(18, 60), new(0, 64), new(-17, 60), new(-20, 48)), dark);
        foreach (float y in (ReadOnlySpan<float>)[44, 51])
            layers.Cut(Curves.Open(new(-20, y - 2), new(0, y + 4), new(21, y - 2)), 1, stripe);
    }

    private void AddTail(Layers layers)
    {
        if (skull.Tail == 0)
            return;
        float t = skull.Tail, foot = skull.Foot;
        layers.Add(Tail.Along((new(12, foot), t * 0.8f), (new(36, foot - 6), t), (new(47, foot - 20), t * 1.1f), (new(48, foot - 34), t), (new(42, foot - 46), t * 0.7f), (new(38, foot - 53), t * 0.25f)), coat);
        layers.Tint(Curves.Closed(new(70, foot - 38), new(50, foot - 32), new(44, foot - 38), new(38, foot - 33), new(20, foot - 40), new(20, foot - 70), new(70, foot - 70)), beast.Has("stripes") ? dark : pale);
        Fur.Lay(layers, beast.Seed + 3, 14, 8, chance => (new SKPoint(48 + (chance.NextSingle() * 2 - 1) * t, foot - 10 - chance.NextSingle() * 34), 260));
    }

    private void AddEar(Layers layers, float side)
    {
        SKPoint P(float x, float y) => On(side * x, skull.Top + y);
        float x = skull.Brow;
        SKPoint[] outer, inner;
        switch (skull.Ears)
        {
            case Ears.Pointed:
                outer = [P(3, 5), P(x * 0.55f, -11), P(x + 1, -23), P(x + 1, -23), P(x + 6, -6), P(x + 4, 16), P(10, 14)];
                inner = [P(8, 5), P(x * 0.72f, -8), P(x + 0.6f, -17), P(x + 0.6f, -17), P(x + 2.5f, -4), P(x, 12)];
                break;
            case Ears.Tall:
                outer = [P(3, 5), P(x * 0.5f, -14), P(x + 2, -28), P(x + 2, -28), P(x + 8, -8), P(x + 5, 16), P(10, 14)];
                inner = [P(8, 4), P(x * 0.7f, -10), P(x + 1.4f, -20), P(x + 1.4f, -20), P(x + 4, -6), P(x, 12)];
                break;
            case Ears.Round:
                outer = [P(x - 13, 3), P(x - 11, -9), P(x + 4, -13), P(x + 11, -1), P(x + 6, 13), P(x - 6, 15)];
                inner = [P(x - 6, 2), P(x - 4, -4), P(x + 3, -6), P(x + 6, 0), P(x + 3, 8)];
                break;
            case Ears.Long when side < 0:
                // One of them is bent.
                outer = [P(3, 8), P(2, -12), P(7, -30), P(18, -36), P(30, -26), P(33, -10), P(33, -10), P(23, -17), P(18, -14), P(15, 10)];
                inner = [P(7, 4), P(6, -12), P(10, -27), P(16, -26), P(14, -14), P(12, 6)];
                break;
            case Ears.Long:
                outer = [P(2, 8), P(1, -12), P(6, -38), P(13, -44), P(18, -28), P(15, 10)];
                inner = [P(6, 4), P(5, -14), P(9, -34), P(12, -36), P(14, -22), P(11, 6)];
                break;
            case Ears.Hanging:
                outer = [P(x - 9, 2), P(x + 1, 0), P(x + 9, 16), P(x + 15, 42), P(x + 9, 64), P(x - 3, 60), P(x - 4, 40), P(x - 3, 20)];
                inner = [P(x + 1, 30), P(x + 5, 34), P(x + 6, 50), P(x + 1, 50)];
                break;
            case Ears.Fluffy:
                var tufts = Fur.Tufts(P(x - 4, -6), P(x + 15, 14), 6, side * 5).ToArray();
                outer = [P(x - 16, 6), P(x - 12, -8), .. tufts, P(x + 6, 20), P(x - 6, 20)];
                inner = [P(x - 4, 4), P(x, -2), P(x + 9, 4), P(x + 9, 14), P(x + 2, 15)];
                break;
            case Ears.Fan:
                outer = [P(x - 8, 6), P(x + 4, -8), P(x + 24, -10), P(x + 38, 6), P(x + 36, 28), P(x + 24, 50), P(x + 18, 54), P(x + 6, 44), P(x - 8, 36)];
                inner = [P(x + 4, 6), P(x + 20, -1), P(x + 30, 10), P(x + 28, 26), P(x + 19, 42), P(x + 6, 34)];
                break;
            case Ears.Flap:
                outer = [P(x - 8, 22), P(x + 8, 14), P(x + 20, 20), P(x + 20, 38), P(x + 10, 50), P(x - 6, 44)];
                inner = [P(x + 2, 28), P(x + 12, 24), P(x + 14, 36), P(x + 6, 42)];
                break;
            default:
                outer = [P(x - 6, 10), P(x + 4, 2), P(x + 18, -2), P(x + 30, 1), P(x + 30, 1), P(x + 22, 15), P(x + 8, 20), P(x - 6, 20)];
                inner = [P(x + 1, 11), P(x + 10, 5), P(x + 26, 2.5f), P(x + 26, 2.5f), P(x + 17, 13), P(x + 6, 16)];
                break;
        }

        var colour = beast.Has("patches") ? dark : coat;
        layers.Add(Curves.Closed(outer), colour);
        if (beast.Has("tips"))
            layers.Tint(Curves.Closed(P(0, -40), P(x + 20, -40), P(x + 20, -9), P(x + 1, -13), P(4, -7)), dark);
        layers.Tint(Curves.Closed(inner), beast.Has("patches") ? dark.Mix(SKColors.White, 0.14f) : Pink.Mix(colour, 0.3f).Mix(Shade, 0.3f));
        layers.Dent(Curves.Closed(inner), 0.6f);
        if (skull.Ears is Ears.Pointed or Ears.Tall && !beast.Has("patches"))
            layers.Tint(Curves.Closed(P(3, 12), P(5, 2), P(x * 0.62f, -9), P(x * 0.62f, -9), P(x * 0.68f, -2), P(x * 0.86f, -7), P(x * 0.86f, -7), P(x * 0.8f, 2), P(x, 0), P(x, 0), P(x - 4, 12)), pale.Mix(coat, 0.2f));
    }

    private void AddSkull(Layers layers)
    {
        var s = skull;
        layers.Add(Curves.Closed([.. Half(1), .. Half(-1).Reverse()]), face);

        IEnumerable<SKPoint> Half(float side)
        {
            SKPoint P(float x, float y) => On(side * x, y, y > 18 ? s.Reach * 0.3f : 0);
            yield return P(s.Brow * 0.45f, s.Top - 2);
            yield return s.Ears is Ears.Round or Ears.Fluffy ? P(s.Brow * 0.66f, s.Top + 1) : P(s.Brow * (s.Tuft > 0 ? 0.84f : 0.95f), s.Top + (s.Tuft > 0 ? 3 : 6));
            if (s.Ears is Ears.Round or Ears.Fluffy)
                yield return P(s.Brow * 0.94f, s.Top + 10);
            yield return P(s.Brow + 0.6f, -6);
            if (s.Tuft > 0)
                foreach (var point in Fur.Tufts(P(s.Cheek, 2), P(s.Chin + 3, s.Low - 3), 4, side * s.Tuft))
                    yield return point;
            else
            {
                yield return P(s.Cheek, s.Low * 0.25f);
                yield return P(s.Cheek * 0.75f, s.Low * 0.6f);
            }

            yield return P(s.Chin, s.Low);
        }
    }

    private void AddMarks(Layers layers)
    {
        var s = skull;
        foreach (float side in Sides)
        {
            SKPoint P(float x, float y) => On(side * x, y);
            if (beast.Has("patches"))
                layers.Tint(Curves.Closed(P(s.EyeAt - 6, -6), P(s.EyeAt + 2, -9), P(s.EyeAt + 8, 0), P(s.EyeAt + 8, 9), P(s.EyeAt + 1, 11), P(s.EyeAt - 6, 4)), dark);
            else if (s.Snout == Snout.Pads)
            {
                // Pale cheeks, and a pale spot over each eye.
                layers.Tint(Curves.Closed(P(2, 9), P(7, 7), P(s.Cheek - 6, 8), P(s.Cheek + 2, 3), P(s.Cheek + s.Tuft + 5, 10), P(s.Cheek + s.Tuft, 24), P(s.Chin, s.Low + 6), P(0, s.Low + 6), P(0, 12)), pale);
                layers.Tint(Curves.Closed(P(s.EyeAt - 6, -s.Eye - 1), P(s.EyeAt - 1, -s.Eye - 5), P(s.EyeAt + 4, -s.Eye - 4), P(s.EyeAt, -s.Eye - 1)), pale.Mix(coat, 0.3f));
            }

            // The hollow of the eye, and the side of the nose.
            layers.Tint(Curves.Closed(P(s.EyeAt - s.Eye - 3, -2), P(s.EyeAt, -s.Eye - 1), P(s.EyeAt + s.Eye + 2, -3), P(s.EyeAt + 3, s.Eye), P(s.EyeAt - 5, s.Eye + 2)), Shade.Fade(0.22f));
            layers.Dent(Curves.Closed(P(s.EyeAt - s.Eye - 1, -4), P(s.EyeAt, -7), P(s.EyeAt + s.Eye + 1, -4), P(s.EyeAt + 3, 5), P(s.EyeAt - 5, 7)), 0.6f);
            if (s.Reach > 6)
                layers.Dent(Curves.Closed(P(4.5f, -4), P(7, 0), On(side * (s.Muzzle + 2), s.MuzzleAt - 4, s.Reach), On(side * (s.Muzzle - 2), s.MuzzleAt - 6, s.Reach)), 0.5f);
            if (!beast.Has("stripes"))
                continue;
            for (int i = 0; i < 3; i++)
            {
                float x = s.Cheek + 3, y = 2 + i * 6;
                layers.Tint(Curves.Closed(P(x + 4, y - 1), P(x + 4, y + 3), P(x - 9 + i, y + 0.6f), P(x - 9 + i, y + 0.6f)), dark);
            }

            layers.Tint(Curves.Closed(P(5, s.Top - 3), P(9, s.Top - 2), P(6.5f, -11), P(6.5f, -11)), dark);
        }

        if (beast.Has("stripes"))
            layers.Tint(Curves.Closed(On(-2, s.Top - 4), On(2, s.Top - 4), On(0, -8), On(0, -8)), dark);
        if (beast.Has("saddle"))
            layers.Tint(Curves.Closed(On(-9, s.Top - 4), On(9, s.Top - 4), On(6, -12), On(3.5f, -4), On(3, 6, s.Reach * 0.5f), On(-3, 6, s.Reach * 0.5f), On(-3.5f, -4), On(-6, -12)), dark.Fade(0.75f));
    }

    /// <summary>Curls between the horns.</summary>
    private void AddMane(Layers layers)
    {
        if (!beast.Has("mane"))
            return;
        float top = skull.Top;
        layers.Add(Curves.Closed([On(-17, top + 8), On(-10, top - 5), On(10, top - 5), On(17, top + 8), .. Fur.Tufts(On(15, top + 13), On(1, top + 18), 3, 6), .. Fur.Tufts(On(-15, top + 13), On(1, top + 18), 3, -6).Reverse()]), dark, 0.7f);
        Fur.Lay(layers, beast.Seed + 4, 24, 6, chance => (On(chance.NextSingle() * 28 - 14, top + chance.NextSingle() * 14), 90));
    }

    private void AddPads(Layers layers)
    {
        float wide = skull.Muzzle;
        var colour = pale.Mix(SKColors.White, 0.16f);
        layers.Dent(Curves.Closed(Nose(-wide - 2.5f, -1), Nose(-wide * 0.6f, -7), Nose(wide * 0.6f, -7), Nose(wide + 2.5f, -1), Nose(wide, 10), Nose(0, 14), Nose(-wide, 10)), 0.55f);
        float gape = Gape;
        layers.Add(Curves.Closed(Nose(-wide * 0.5f, 4), Nose(wide * 0.5f, 4), Nose(wide * 0.62f, 10 + gape), Nose(0, 12.5f + gape * 1.15f), Nose(-wide * 0.62f, 10 + gape)), colour.Mix(Shade, 0.08f), gape > 0 ? 0.8f : 0);
        layers.Tint(Curves.Closed(Nose(-wide, 2), Nose(wide, 2), Nose(wide, 7.5f), Nose(0, 8.5f), Nose(-wide, 7.5f)), Shade.Fade(0.3f));
        foreach (float side in Sides)
            layers.Add(Curves.Closed(Nose(0, -5), Nose(side * wide * 0.7f, -5), Nose(side * (wide + 1), 1), Nose(side * wide * 0.8f, 7.4f), Nose(side * 0.4f, 6)), colour, 0);
        layers.Dent(Curves.Closed(Nose(-0.8f, -4), Nose(0.8f, -4), Nose(0.8f, 7), Nose(-0.8f, 7)), 0.7f);
    }

    private void AddTrunk(Layers layers)
    {
        float wide = skull.Muzzle, top = skull.MuzzleAt;
        foreach (float side in Sides)
        {
            SKPoint P(float x, float y) => On(side * x, top + y, 3);
            layers.Add(beast.Has("tusks")
                ? Curves.Closed(P(6, 4), P(14, 6), P(24, 20), P(40, 20), P(46, 2), P(38, -14), P(38, -14), P(54, -2), P(54, 22), P(40, 36), P(18, 34), P(6, 16))
                : Curves.Closed(P(7, 5), P(13, 4), P(17, 18), P(26, 24), P(36, 18), P(36, 18), P(30, 32), P(18, 33), P(9, 20)), SKColor.Parse("F2E6CC"));
        }

        var colour = coat.Mix(SKColors.White, 0.08f);
        layers.Add(Curves.Closed(
            On(-8, -10), On(8, -10), Nose(wide, 0), Nose(wide * 0.86f, 14), Nose(wide * 0.7f, 28), Nose(wide * 1.1f, 36), Nose(wide * 2f, 33), Nose(wide * 2.4f, 27), Nose(wide * 3, 32), Nose(wide * 2.6f, 42), Nose(wide * 1.2f, 48), Nose(-wide * 0.2f, 44),
            Nose(-wide * 0.74f, 30), Nose(-wide * 0.9f, 14), Nose(-wide, 0)), colour, 0.9f);
        for (int i = 0; i < 7; i++)
        {
            float y = -4 + i * 5.4f, half = wide * (0.84f - i * 0.03f);
            layers.Cut(Curves.Open(Nose(-half, y), Nose(0, y + 3.4f), Nose(half * (i % 2 == 0 ? 0.5f : 0.85f), y + 1)), 0.6f, colour.Mix(Shade, 0.5f));
        }
    }

    private void AddNostrils(Layers layers)
    {
        float wide = skull.Muzzle;
        layers.Add(Curves.Closed(Nose(-wide * 0.5f, 4), Nose(wide * 0.5f, 4), Nose(wide * 0.6f, 12), Nose(0, 14), Nose(-wide * 0.6f, 12)), pale.Mix(Shade, 0.2f), 0.6f);
        layers.Add(Curves.Closed(Nose(-wide * 0.6f, -9), Nose(wide * 0.6f, -9), Nose(wide * 1.05f, 0), Nose(wide * 0.9f, 7), Nose(0, 8.5f), Nose(-wide * 0.9f, 7), Nose(-wide * 1.05f, 0)), pale, 0.6f);
        foreach (float side in Sides)
            layers.Dent(Curves.Closed(Nose(side * wide * 0.2f, 1), Nose(side * wide * 0.7f, -6), Nose(side * wide * 0.95f, 0), Nose(side * wide * 0.5f, 4)), 0.5f);
    }

    private void DrawNostrils(SKCanvas canvas)
    {
        float wide = skull.Muzzle;
        using var hole = Brush.Solid(Ink);
        foreach (float side in Sides)
            using (var nostril = Curves.Closed(Nose(side * wide * 0.32f, 0), Nose(side * wide * 0.62f, -4.4f), Nose(side * wide * 0.86f, -1), Nose(side * wide * 0.62f, 0.4f), Nose(side * wide * 0.44f, 2.4f)))
                canvas.DrawPath(nostril, hole);
        if (beast.Has("tusks"))
            DrawTusks(canvas);
        if (!beast.Has("ring"))
            return;
        using var edge = Brush.Solid(SKColor.Parse("5A3410")).Line(3);
        using var gold = Brush.Solid(SKColor.Parse("F5C84C")).Line(1.7f);
        var middle = Nose(0, 5.5f);
        foreach (var line in (SKPaint[])[edge, gold])
            canvas.DrawArc(new SKRect(middle.X - 5, middle.Y - 5, middle.X + 5, middle.Y + 6), -40, 260, false, line);
    }

    private void DrawTusks(SKCanvas canvas)
    {
        float wide = skull.Muzzle;
        using var edge = Brush.Solid(Ink).Line(2);
        using var bone = Brush.Down(skull.MuzzleAt - 10, skull.MuzzleAt + 8, SKColor.Parse("FFF8E4"), SKColor.Parse("CDB58A"));
        foreach (float side in Sides)
            using (var tusk = Curves.Closed(Nose(side * wide * 0.7f, 8), Nose(side * wide * 1.3f, 8), Nose(side * wide * 1.75f, -1), Nose(side * wide * 1.6f, -11), Nose(side * wide * 1.6f, -11), Nose(side * wide * 1.25f, -1), Nose(side * wide * 0.75f, 4)))
            {
                canvas.DrawPath(tusk, edge);
                canvas.DrawPath(tusk, bone);
            }
    }

    private void DrawNose(SKCanvas canvas)
    {
        float n = skull.Nose, high = skull.NoseHeight, wide = skull.Muzzle;
        using var line = Brush.Solid(Ink).Line(1.1f);
        if (Gape > 0)
            DrawJaws(canvas);
        else
            using (var mouth = Curves.Open(Nose(-wide * 0.85f, 5.6f), Nose(-wide * 0.42f, 9), Nose(0, 4.6f), Nose(wide * 0.42f, 9), Nose(wide * 0.85f, 5.6f)))
                canvas.DrawPath(mouth, line);
        canvas.DrawLine(Nose(0, -3), Nose(0, 6.2f), line);
        using var nose = Curves.Closed(Nose(-n, -high), Nose(0, -high - 1.4f), Nose(n, -high), Nose(n * 0.95f, -3.4f), Nose(0, 0), Nose(-n * 0.95f, -3.4f));
        var colour = beast.ColourOf("nose", SKColor.Parse("3A2834"));
        using (var skin = Brush.Down(skull.MuzzleAt - high - 1, skull.MuzzleAt - 1, colour.Mix(SKColors.White, 0.12f), colour.Mix(Ink, 0.6f)))
            canvas.DrawPath(nose, skin);
        canvas.DrawPath(nose, line);
        using var gleam = Brush.Solid(SKColors.White.Fade(0.6f));
        var spot = Nose(-n * 0.3f, 1 - high);
        canvas.DrawOval(spot.X, spot.Y, n * 0.38f, 0.8f, gleam);
        if (skull.Tuft == 0 || Gape > 0)
            return;
        using var whisker = Brush.Solid(SKColors.White.Fade(0.6f)).Line(0.4f);
        using var root = Brush.Solid(Ink.Fade(0.5f));
        foreach (float side in Sides)
            for (int i = 0; i < 3; i++)
            {
                var from = Nose(side * wide * 0.6f, i * 1.7f);
                canvas.DrawCircle(from, 0.45f, root);
                using var hair = Curves.Open(from, Nose(side * (wide + 8), -3 + i * 3), Nose(side * (wide + 16), -1 + i * 5));
                canvas.DrawPath(hair, whisker);
            }
    }

    private void DrawJaws(SKCanvas canvas)
    {
        float wide = skull.Muzzle, low = 8.5f + Gape;
        using var mouth = Curves.Closed(Nose(-wide * 0.95f, 5), Nose(-wide * 0.95f, 5), Nose(-wide * 0.4f, 8), Nose(0, 4.6f), Nose(wide * 0.4f, 8), Nose(wide * 0.95f, 5), Nose(wide * 0.95f, 5), Nose(wide * 0.6f, low - 1), Nose(0, low + 1), Nose(-wide * 0.6f, low - 1));
        using (var dark = Brush.Solid(SKColor.Parse("3A0A18")))
            canvas.DrawPath(mouth, dark);
        canvas.Save();
        canvas.ClipPath(mouth, antialias: true);
        var middle = Nose(0, low + 1);
        using (var tongue = Brush.Solid(SKColor.Parse("C8504E")))
            canvas.DrawOval(middle.X, middle.Y, wide * 0.42f, Gape * 0.55f, tongue);
        canvas.Restore();
        using var teeth = new SKPathBuilder();
        foreach (float side in Sides)
        {
            Add(0.62f, 6.2f, 1.5f, Gape * 0.75f);
            Add(0.34f, 6.6f, 0.9f, Gape * 0.3f);
            Add(0.12f, 5.4f, 0.9f, Gape * 0.28f);
            Add(0.46f, low - 0.4f, 1.2f, -Gape * 0.5f);
            Add(0.2f, low + 0.2f, 0.9f, -Gape * 0.2f);

            void Add(float x, float y, float half, float length)
            {
                teeth.MoveTo(Nose(side * wide * x - half, y));
                teeth.LineTo(Nose(side * wide * x + half, y));
                teeth.LineTo(Nose(side * wide * (x - 0.03f), y + length));
                teeth.Close();
            }
        }

        using (var path = teeth.Detach())
        using (var white = Brush.Solid(SKColor.Parse("FFF6E0")))
            canvas.DrawPath(path, white);
        using var rim = Brush.Solid(Ink).Line(1);
        canvas.DrawPath(mouth, rim);
    }

    private void DrawEye(SKCanvas canvas, float side)
    {
        var s = skull;
        SKPoint P(float x, float y) => On(side * (s.EyeAt + x), y);
        float open = beast.Mood switch { "fierce" => 0.66f, "sleepy" => 0.42f, "startled" => 1.05f, _ => 0.88f } * s.Eye;
        BeastEye.Draw(canvas, P, s.Eye, s.Tilt, open, beast.ColourOf("eyes", SKColor.Parse("C88A30")), beast.Has("slit") ? 0.2f : beast.Glows ? 0.26f : 0.5f, beast.Glows);
        if (beast.Mood != "fierce")
            return;
        using var brow = Curves.Closed(P(-s.Eye - 4, 1), P(-s.Eye - 4, 1), P(-s.Eye * 0.3f, -open - 0.6f), P(s.Eye + 3, -open - 3.4f), P(s.Eye + 3, -open - 3.4f), P(0, -open - 5.4f), P(-s.Eye - 2, -open - 2));
        using var hide = Brush.Solid(face.Mix(Shade, 0.55f));
        canvas.DrawPath(brow, hide);
    }
}
