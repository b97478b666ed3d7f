using Artwork.Pictures.Beasts.Errands;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.Beasts.Bodies;

/// <summary>A horse's head and neck from the side, with its mane in the wind. It looks to the right, unless it lies in wait.</summary>
internal sealed class HorseBody(Beast beast, SKColor coat) : IBeastBody
{
    private readonly SKColor pale = beast.ColourOf("pale", coat.Mix(SKColors.White, 0.6f));
    private readonly SKColor dark = beast.ColourOf("dark", coat.Mix(Dusk, 0.6f));

    private readonly SKMatrix stance = SKMatrix.CreateScale(beast.Has("ambush") ? -1 : 1, 1);

    public float Foot => beast.Has("fence") ? Trespass.Foot : beast.Has("pedestal") ? Chessmen.Near : 62;

    public float Belt => beast.Has("fence") ? Trespass.Belt : Foot;

    public (float Left, float Right) Core => beast.Has("rearing") ? (-64, 66) : IBeastBody.Uncut;

    public void Add(Layers layers)
    {
        using var moved = layers.Transform(stance);
        if (beast.Has("rearing"))
            Rearing.AddBehind(layers, coat, dark);
        if (beast.Has("fence"))
            Trespass.AddBehind(layers, coat, dark);
        if (beast.Has("pedestal"))
            Chessmen.AddMane(layers, dark);
        AddMane(layers);
        AddNeck(layers);
        if (beast.Has("pedestal"))
            Chessmen.AddBase(layers, coat);
        if (beast.Has("fence"))
            Trespass.AddCollar(layers);
        AddFace(layers);
        layers.Add(Curves.Closed(new(-14, -30), new(-15, -44), new(-7, -60), new(-7, -60), new(0, -46), new(-2, -32)), coat);
        layers.Tint(Curves.Closed(new(-10, -34), new(-11, -44), new(-7, -54), new(-7, -54), new(-3, -44), new(-5, -34)), Dusk.Fade(0.4f));
        if (beast.Horns != null)
            Horns.AddOne(layers, new(7, -33), 26);
        AddLock(layers, new(-2, -38), new(14, -34), new(17, -14), 7);
        AddLock(layers, new(-4, -38), new(6, -36), new(9, -24), 6);
        if (beast.Has("rearing"))
            Rearing.AddBefore(layers, coat, dark);
        if (beast.Has("halter"))
            Rearing.AddHalter(layers);
        if (beast.Has("ambush"))
            Chessmen.AddPawn(layers, new(56, Chessmen.Near), 1.2f, SKColor.Parse("B8483C"));
        if (beast.Has("fence"))
            Trespass.AddBefore(layers, coat, dark);
    }

    /// <summary>Locks of the mane behind the neck, from below upwards.</summary>
    private void AddMane(Layers layers)
    {
        ReadOnlySpan<(SKPoint Root, SKPoint Bend, SKPoint Tip)> locks =
        [
            (new(-42, 48), new(-62, 50), new(-74, 66)), (new(-44, 32), new(-66, 30), new(-80, 46)), (new(-42, 16), new(-64, 10), new(-81, 24)),
            (new(-38, 0), new(-60, -8), new(-78, 2)), (new(-32, -16), new(-52, -26), new(-70, -20)), (new(-22, -30), new(-40, -42), new(-58, -40)),
        ];
        // A rider sits close behind it.
        float length = beast.Has("bridle") ? 0.45f : 1;
        if (!beast.Has("rearing") && !beast.Has("pedestal"))
        {
            foreach (var (root, bend, tip) in locks)
                AddLock(layers, root, Limb.Towards(root, bend, length), Limb.Towards(root, tip, length), 10);
        }
    }

    private void AddNeck(Layers layers)
    {
        ReadOnlySpan<SKPoint> chest = beast.Has("rearing") ? Rearing.Trunk
            : beast.Has("fence") ? Trespass.Trunk
            : beast.Has("pedestal") ? [new(-50, 52), new(14, 52)]
            : [new(-56, 84), new(26, 84)];
        layers.Add(Curves.Closed(
        [
            new(-14, -38), new(-30, -32), new(-42, -8), new(-48, 22), new(-52, 50), .. chest,
            new(16, 58), new(4, 40), new(-5, 24), new(-4, 8), new(6, -10), new(0, -32),
        ]), coat.Mix(Dusk, 0.07f));
        Fur.Lay(layers, beast.Seed, 40, 9, chance => (new SKPoint(-50 + chance.NextSingle() * 60, chance.NextSingle() * 70), 100), 0.7f);
        layers.Dent(Curves.Closed(new(-10, 20), new(-14, 36), new(-2, 62), new(2, 84), new(-6, 84), new(-16, 56), new(-20, 32)), 0.4f);
        layers.Tint(Curves.Closed(new(-24, 8), new(-10, 18), new(4, 16), new(12, 30), new(0, 44), new(-16, 34)), Dusk.Fade(0.35f));
    }

    /// <summary>With the farther ear behind it.</summary>
    private void AddFace(Layers layers)
    {
        layers.Add(Curves.Closed(new(-2, -30), new(0, -44), new(8, -56), new(8, -56), new(12, -42), new(6, -28)), coat.Mix(Dusk, 0.25f));
        layers.Add(Curves.Closed(
            new(-18, -30), new(-8, -39), new(4, -36), new(12, -26), new(20, -10), new(29, 4), new(38, 12), new(41, 20),
            new(37, 27), new(30, 29), new(28, 34), new(21, 35), new(13, 29), new(5, 23), new(-6, 21), new(-17, 12), new(-22, -6)), coat);
        if (beast.Has("blaze"))
            layers.Tint(Curves.Closed(new(2, -38), new(8, -26), new(16, -8), new(25, 6), new(34, 14), new(48, 14), new(30, -10), new(14, -40)), pale);
        layers.Tint(
            Curves.Closed(new(24, 10), new(34, 6), new(46, 16), new(40, 40), new(16, 40), new(18, 26)),
            beast.Has("blaze") ? dark.Mix(coat, 0.35f) : SKColor.Parse("E8A0A8").Mix(coat, 0.35f));
        // Cheek, the bone below the eye, and the hollow over it.
        layers.Dent(Curves.Closed(new(-4, 18), new(6, 14), new(10, 4), new(14, 6), new(10, 18), new(2, 22)), 0.55f);
        layers.Dent(Curves.Closed(new(12, -4), new(22, 10), new(20, 13), new(9, 0)), 0.5f);
        layers.Dent(Curves.Closed(new(-8, -20), new(2, -27), new(10, -20), new(6, -10), new(-4, -11)), 0.5f);
        layers.Cut(Curves.Open(new(-8, 19), new(5, 15), new(8, 2)), 0.7f, coat.Mix(Dusk, 0.45f));
        Fur.Lay(layers, beast.Seed + 1, 24, 5, chance => (new SKPoint(-16 + chance.NextSingle() * 26, -24 + chance.NextSingle() * 38), 40), 0.6f);
    }

    public void DrawFeatures(SKCanvas canvas)
    {
        canvas.Concat(in stance);
        var (open, lid) = beast.Has("ambush") ? (2.4f, -19.6f) : (4, -21.5f);
        BeastEye.Draw(canvas, (x, y) => new(3 - x * 0.95f, -17 + y), 5, 0.4f, open,
            beast.ColourOf("eyes", SKColor.Parse("8A5426")), 0.52f, beast.Glows);
        using var hole = Brush.Solid(Ink);
        using (var nostril = Curves.Closed(new(30, 13), new(34, 12), new(37, 17), new(34, 20), new(32, 17)))
            canvas.DrawPath(nostril, hole);
        using var line = Brush.Solid(Ink).Line(1.1f);
        using var mouth = Curves.Open(new(33, 28.5f), new(26, 29), beast.Has("ambush") ? new(14, 15) : new(19, 24));
        canvas.DrawPath(mouth, line);
        using var lash = Brush.Solid(Ink).Line(0.9f);
        for (int i = 0; i < 3; i++)
            canvas.DrawLine(7 - i * 3, lid - i * 0.4f, 9.4f - i * 3, lid - 3.5f - i * 0.2f, lash);
    }

    private void AddLock(Layers layers, SKPoint root, SKPoint bend, SKPoint tip, float half)
    {
        float way = Limb.Direction(root, tip);
        SKPoint upper = Limb.From(root, way + 90, half), lower = Limb.From(root, way - 90, half);
        layers.Add(Curves.Closed(upper, Limb.From(bend, way + 90, half * 0.7f), tip, tip, Limb.From(bend, way - 90, half * 0.7f), lower), dark, 0.8f);
        layers.Cut(Curves.Open(root, bend, Limb.Towards(bend, tip, 0.7f)), 0.5f, dark.Mix(Dusk, 0.6f));
    }
}
