using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Beasts.Bodies.Halves;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>The head, neck and chest of a beast with fur, which looks ahead and a little to the right.</summary>
internal sealed partial class FurredHead(Beast beast, Skull skull, SKColor coat) : IBeastBody
{
    private const float Radius = 34;
    private const float Turn = 0.55f;

    private static readonly SKColor Pink = SKColor.Parse("E08A8C");

    /// <summary>What a coat's shadows tend to.</summary>
    private static readonly SKColor CoatShadow = SKColor.Parse("30082E");

    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));
    private readonly SKColor face = beast.Has("patches") || beast.Has("bands") ? beast.ColourOf("pale", coat) : coat;

    public Errand? Errand => beast.Errand;

    public float Foot => Errand?.Foot ?? skull.Foot;

    public (float Left, float Right) Core
    {
        get
        {
            if (Errand != null)
                return Errand.Core;
            if (beast.Has("wings") || skull.Tail > 0)
                return IBeastBody.Uncut;
            bool isWide = beast.Horns != null || skull.Ears is Ears.Leaf or Ears.Fan or Ears.Flap or Ears.Fluffy;
            float half = MathF.Max(skull.Neck * 1.3f, isWide ? 58 : 34);
            return (-half, half);
        }
    }

    public void Add(Layers layers)
    {
        layers.Place = layers.Place.PreConcat(Stance);
        AddNeck(layers);
        using (layers.Transform(Lean))
        {
            foreach (float side in Sides)
            {
                if (beast.Horns is { } horns && !(side < 0 && Errand is { HasOneHorn: true }))
                    Horns.Add(layers, horns, (x, y) => On(side * (skull.Brow * 0.55f + x), skull.Top + 4 + y));
                AddEar(layers, side);
            }

            AddSkull(layers);
            AddMarks(layers);
            AddMane(layers);
            if (beast.Mood == "fierce" && skull.Snout == Snout.Nostrils)
                AddBrows(layers);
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

        Errand?.AddBefore?.Invoke(layers, Coat);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(Stance);
        canvas.Concat(Lean);
        foreach (float side in Sides)
            DrawEye(canvas, side);
        if (skull.Snout == Snout.Pads)
            DrawNose(canvas);
        else if (skull.Snout == Snout.Nostrils)
            DrawNostrils(canvas);
        if (beast.Has("glasses"))
            BeastEye.DrawGlasses(canvas, skull.EyeAt, 1, skull.Eye * 1.9f);
        if (beast.Has("shades"))
            BeastEye.DrawShades(canvas, skull.EyeAt, 0, skull.Eye * 1.9f);
    }

    private SKMatrix Stance => Errand?.Stance ?? SKMatrix.Identity;

    /// <summary>Of the head, towards whoever has to hear this.</summary>
    private SKMatrix Lean => Errand?.Leaning ?? SKMatrix.Identity;

    private Coat Coat => new(coat, pale, dark, beast.Seed, AddHeadShadow);

    /// <summary>Where a place on the head lies once it is turned.</summary>
    /// <param name="reach">How far it stands out towards the viewer.</param>
    private static SKPoint On(float x, float y, float reach = 0) =>
        new(Radius * MathF.Sin(MathF.Asin(Math.Clamp(x / Radius, -1, 1)) + Turn * 0.3f) - Radius * Turn * 0.18f + (MathF.Abs(x) > Radius
            ? x - MathF.CopySign(Radius, x)
            : 0) + reach * Turn, y);

    /// <summary>How far the jaw hangs.</summary>
    private float Gape => beast.Has("snarl") ? skull.Muzzle * 0.95f : 0;

    private SKPoint Nose(float x, float y) => On(x, skull.MuzzleAt + y, skull.Reach);

    private void AddSkull(Layers layers)
    {
        var s = skull;
        layers.Add(Curves.Closed([.. Half(1), .. Half(-1).Reverse()]), face);

        IEnumerable<SKPoint> Half(float side)
        {
            SKPoint P(float x, float y) => On(side * x, y, y > 18 ? s.Reach * 0.3f : 0);
            bool isRound = s.Ears is Ears.Round or Ears.Fluffy;
            yield return P(s.Brow * (isRound ? 0.3f : 0.45f), s.Top - (isRound ? 6 : 2));
            yield return isRound
                ? P(s.Brow * 0.74f, s.Top - 1)
                : P(s.Brow * (s.Tuft > 0 ? 0.84f : 0.95f), s.Top + (s.Tuft > 0 ? 3 : 6));
            if (isRound)
                yield return P(s.Brow * 0.98f, s.Top + 12);
            yield return P(s.Brow + 0.6f, -6);
            if (s.Tuft > 0)
            {
                foreach (var point in Fur.Tufts(P(s.Cheek, 2), P(s.Chin + 3, s.Low - 3), 4, side * s.Tuft))
                    yield return point;
            }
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
            {
                layers.Tint(Curves.Closed(
                    P(s.EyeAt - 6, -6), P(s.EyeAt + 2, -9), P(s.EyeAt + 8, 0), P(s.EyeAt + 8, 9), P(s.EyeAt + 1, 11), P(s.EyeAt - 6, 4)), dark);
            }
            else if (beast.Has("bands"))
            {
                layers.Tint(Curves.Closed(
                    P(s.EyeAt - 4, s.Top - 6), P(s.EyeAt + 5, s.Top - 2), P(s.EyeAt + 7, 0), P(s.EyeAt + 2, 12), P(s.EyeAt - 2, s.Low),
                    P(s.EyeAt - 5, s.Low), P(s.EyeAt - 5, 10), P(s.EyeAt - 7, -2)), dark);
            }
            else if (s.Snout == Snout.Pads)
            {
                // Pale cheeks, and a pale spot over each eye.
                layers.Tint(Curves.Closed(
                    P(2, 9), P(7, 7), P(s.Cheek - 6, 8), P(s.Cheek + 2, 3), P(s.Cheek + s.Tuft + 5, 10),
                    P(s.Cheek + s.Tuft, 24), P(s.Chin, s.Low + 6), P(0, s.Low + 6), P(0, 12)), pale);
                layers.Tint(
                    Curves.Closed(P(s.EyeAt - 6, -s.Eye - 1), P(s.EyeAt - 1, -s.Eye - 5), P(s.EyeAt + 4, -s.Eye - 4), P(s.EyeAt, -s.Eye - 1)),
                    pale.Mix(coat, 0.3f));
            }

            // The hollow of the eye, and the side of the nose.
            layers.Tint(Curves.Closed(
                P(s.EyeAt - s.Eye - 3, -2), P(s.EyeAt, -s.Eye - 1), P(s.EyeAt + s.Eye + 2, -3),
                P(s.EyeAt + 3, s.Eye), P(s.EyeAt - 5, s.Eye + 2)), Dusk.Fade(0.22f));
            layers.Dent(
                Curves.Closed(P(s.EyeAt - s.Eye - 1, -4), P(s.EyeAt, -7), P(s.EyeAt + s.Eye + 1, -4), P(s.EyeAt + 3, 5), P(s.EyeAt - 5, 7)), 0.6f);
            if (s.Reach > 6)
                layers.Dent(Curves.Closed(P(4.5f, -4), P(7, 0), On(
                    side * (s.Muzzle + 2), s.MuzzleAt - 4, s.Reach), On(side * (s.Muzzle - 2), s.MuzzleAt - 6, s.Reach)), 0.5f);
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
            layers.Tint(Curves.Closed(
                On(-9, s.Top - 4), On(9, s.Top - 4), On(6, -12), On(3.5f, -4),
                On(3, 6, s.Reach * 0.5f), On(-3, 6, s.Reach * 0.5f), On(-3.5f, -4), On(-6, -12)), dark.Fade(0.75f));
    }

    /// <summary>Curls between the horns.</summary>
    private void AddMane(Layers layers)
    {
        if (!beast.Has("mane"))
            return;
        float top = skull.Top;
        layers.Add(Curves.Closed(
        [
            On(-17, top + 8), On(-10, top - 5), On(10, top - 5), On(17, top + 8),
            .. Fur.Tufts(On(15, top + 13), On(1, top + 18), 3, 6), .. Fur.Tufts(On(-15, top + 13), On(1, top + 18), 3, -6).Reverse(),
        ]), dark, 0.7f);
        Fur.Lay(layers, beast.Seed + 4, 24, 6, chance => (On(chance.NextSingle() * 28 - 14, top + chance.NextSingle() * 14), 90));
    }

    /// <summary>Heavy ones, drawn down over the eyes.</summary>
    private void AddBrows(Layers layers)
    {
        var s = skull;
        foreach (float side in Sides)
        {
            SKPoint P(float x, float y) => On(side * x, y);
            layers.Add(Curves.Closed(
                P(3, 4), P(3, 4), P(s.EyeAt - 7, -6), P(s.EyeAt + 2, -12), P(s.Brow + 3, -13), P(s.Brow + 3, -13),
                P(s.Brow + 1, -5), P(s.EyeAt + 1, -2.6f), P(s.EyeAt - 6, 2)), face.Mix(SKColors.White, 0.08f), 0.9f);
        }

        layers.Cut(Curves.Open(On(-2.4f, -8), On(-1.4f, -3), On(-2, 2)), 0.8f);
        layers.Cut(Curves.Open(On(2.4f, -8), On(1.4f, -3), On(2, 2)), 0.8f);
    }

    private void DrawEye(SKCanvas canvas, float side)
    {
        var s = skull;
        SKPoint P(float x, float y) => On(side * (s.EyeAt + x), y);
        if (beast.Mood == "asleep")
        {
            using var lashes = Brush.Solid(Ink).Line(1.8f);
            using var lid = Curves.Open(P(-s.Eye - 1.4f, 0), P(0, 5.4f), P(s.Eye + 1.4f, 0));
            canvas.DrawPath(lid, lashes);
            return;
        }

        float open = beast.Mood switch { "fierce" => 0.66f, "sleepy" => 0.42f, "startled" => 1.05f, _ => 0.88f } * s.Eye;
        BeastEye.Draw(
            canvas, P, s.Eye, s.Tilt, open, beast.ColourOf("eyes", SKColor.Parse("C88A30")),
            beast.Has("slit") ? 0.2f : beast.Glows ? 0.26f : 0.5f, beast.Glows);
        if (beast.Mood != "fierce")
            return;
        using var brow = Curves.Closed(
            P(-s.Eye - 4, 1), P(-s.Eye - 4, 1), P(-s.Eye * 0.3f, -open - 0.6f), P(s.Eye + 3, -open - 3.4f),
            P(s.Eye + 3, -open - 3.4f), P(0, -open - 5.4f), P(-s.Eye - 2, -open - 2));
        using var hide = Brush.Solid(face.Mix(Dusk, 0.55f));
        canvas.DrawPath(brow, hide);
    }
}
