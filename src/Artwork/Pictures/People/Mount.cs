using Artwork.Pictures.Beasts;
using Artwork.Pictures.Beasts.Bodies;
using SkiaSharp;
using static Artwork.Pictures.Painting.Palette;

namespace Artwork.Pictures.People;

/// <summary>A walking horse below its rider, in the measures of <see cref="Head"/>. Its neck and head come with the hand on the reins.</summary>
internal static class Mount
{
    public const float Foot = 281;

    /// <summary>Where its neck and head stand, which lean forwards.</summary>
    private static readonly SKMatrix Head = SKMatrix.CreateTranslation(34, 140)
        .PreConcat(SKMatrix.CreateRotationDegrees(15)).PreConcat(SKMatrix.CreateScale(1.1f, 1.1f)).PreConcat(SKMatrix.CreateTranslation(15, -84));

    /// <summary>Where the rider's body is, behind the horse's neck.</summary>
    public static readonly SKMatrix Seat = SKMatrix.CreateTranslation(-14, 0);

    /// <summary>The body, which the rider sits on.</summary>
    public static void Add(Layers layers, SKColor coat, SKColor cloth)
    {
        var far = coat.Mix(Dusk, 0.28f);
        SKColor mane = Thing.ManeOf(coat), hoof = Horn.Mix(Leather, 0.45f);
        // One foreleg is lifted, the other legs bear the weight.
        AddLeg(far, (new(64, 166), 16), (new(86, 196), 10), (new(98, 210), 7.4f), (new(90, 234), 5), (new(86, 246), 6), (new(84, 254), 5));
        AddLeg(far, (new(-62, 160), 22), (new(-50, 188), 15), (new(-58, 212), 9), (new(-62, 224), 7.6f), (new(-50, 250), 5.2f),
            (new(-46, 262), 6.2f), (new(-40, 270), 5.2f));
        layers.Add(Curves.Closed(
            new(-86, 126), new(-106, 118), new(-126, 146), new(-126, 196), new(-140, 238),
            new(-140, 238), new(-112, 220), new(-102, 180), new(-92, 150)), mane);
        layers.Fold((new(-98, 128), new(-114, 164), new(-132, 228), 5), (new(-94, 136), new(-106, 170), new(-116, 214), 4));
        AddLeg(coat, (new(-80, 156), 25), (new(-74, 186), 18), (new(-88, 210), 10), (new(-96, 223), 8.2f), (new(-90, 250), 5.6f),
            (new(-88, 262), 6.6f), (new(-82, 270), 5.6f));
        AddLeg(coat, (new(56, 164), 19), (new(60, 196), 12), (new(62, 220), 8), (new(60, 248), 5.4f), (new(61, 261), 6.6f), (new(66, 270), 5.4f));
        layers.Add(Curves.Closed(
            new(80, 114), new(88, 144), new(74, 176), new(44, 186), new(0, 190), new(-40, 182), new(-66, 188),
            new(-100, 176), new(-107, 140), new(-88, 117), new(-46, 118), new(0, 124), new(40, 110)), coat);
        layers.Fold((new(-62, 184), new(-72, 160), new(-66, 134), 6));
        layers.Add(Curves.Closed(
            new(-50, 116), new(-50, 116), new(-54, 156), new(-56, 188), new(-56, 188),
            new(-10, 196), new(36, 188), new(36, 188), new(34, 156), new(30, 116), new(30, 116)), cloth);
        layers.Trim(Curves.Open(new(-54, 180), new(-10, 188), new(35, 180)), 4, Gold);

        void AddLeg(SKColor colour, params (SKPoint Place, float Radius)[] joints)
        {
            layers.Add(Limb.Along(joints), colour);
            var (foot, radius) = joints[^1];
            layers.Add(Polygon.Of(
            [
                foot + new SKPoint(-radius - 1.4f, 1), foot + new SKPoint(radius + 1, -2), foot + new SKPoint(13, 8), foot + new SKPoint(14, 12),
                foot + new SKPoint(-9, 12),
            ]), hoof);
        }
    }

    /// <summary>Of what nobody has painted yet.</summary>
    public static void AddSketch(Layers layers) =>
        layers.Sketch(Polygon.Of(
            new(-58, 100), new(-76, 130), new(-64, 142), new(-80, 152), new(-62, 170), new(-58, 188), new(-72, 300), new(-170, 300), new(-170, 100)));

    /// <summary>Its neck and head before the rider, and the reins.</summary>
    /// <param name="hand">The one that holds them.</param>
    public static void AddHead(Layers layers, SKPoint hand, SKColor coat)
    {
        var head = Seat.Invert().PreConcat(Head);
        using (layers.Transform(head))
        {
            HeadOf(coat).Add(layers);
            foreach (var strap in new[]
            {
                Limb.Along((new(-11, -33), 1.5f), (new(0, 0), 1.5f), (new(16, 18), 1.5f)), Limb.Along((new(23, -5), 1.5f), (new(15, 30), 1.5f)),
                Limb.Along((new(-12, -30), 1.5f), (new(12, -24), 1.5f)),
            })
                layers.Add(strap, Leather, 0.8f);
            layers.Add(Curves.Oval(17, 19, 2.6f, 2.6f), Gold, 0.8f);
        }

        layers.Add(Limb.Along((head.MapPoint(17, 19), 1.4f), (new(hand.X + 30, hand.Y + 12), 1.4f), (hand, 1.4f)), Leather, 0.8f);
    }

    public static void DrawFeatures(SKCanvas canvas, SKColor coat)
    {
        canvas.Save();
        canvas.Concat(Head);
        HeadOf(coat).DrawFeatures(canvas);
        canvas.Restore();
    }

    private static HorseBody HeadOf(SKColor coat) => new(new Beast("mount", "horse bridle eyes=leather"), coat);

    /// <summary>The shoulder, into which the neck passes without a line, and the rider's nearer leg.</summary>
    public static void AddBefore(Layers layers, Person person, SKColor coat, SKColor cloth)
    {
        layers.Add(Curves.Closed(new(34, 100), new(66, 96), new(78, 118), new(81, 140), new(74, 162), new(44, 168), new(30, 146)), coat, 0);
        bool isArmoured = person.Dress == "armour";
        var boot = isArmoured ? Steel : Leather;
        float thick = 1 + person.Stature.Flesh * 0.1f;
        layers.Add(Limb.Along(
            (new(-24, 126), 17 * thick), (new(-6, 141), 17 * thick), (new(20, 160), 11.5f * thick),
            (new(10, 190), 9 * thick)), isArmoured ? Steel.Mix(Dusk, 0.25f) : cloth.Mix(Dusk, 0.62f));
        if (isArmoured)
            layers.Polish(0.7f);
        else
            layers.Fold((new(12, 172), new(6, 158), new(-12, 148), 3.4f), (new(-8, 158), new(-20, 146), new(-34, 138), 3.4f));
        // The stirrup hangs from a strap.
        layers.Add(Limb.Along((new(24, 172), 1.6f), (new(20, 202), 1.6f)), Leather, 0.8f);
        layers.Add(Limb.Along((new(6, 213), 8), (new(18, 216), 6.8f), (new(32, 219), 5)), boot);
        layers.Add(Limb.Along((new(16, 172), 10 * thick), (new(9, 186), 10.6f * thick), (new(5, 210), 7 * thick)), boot);
        if (isArmoured)
        {
            layers.Polish();
            layers.Add(Curves.Closed(
                new(8, 152), new(22, 146), new(33, 156), new(30, 170), new(18, 178), new(8, 168)), boot.Mix(SKColors.White, 0.15f));
            layers.Polish();
            layers.Trim(Curves.Open(new(8, 166), new(18, 175), new(30, 168)), 1.8f, Gold);
        }

        layers.Add(Limb.Along((new(21, 203), 1.8f), (new(13, 225), 1.8f), (new(31, 227), 2.4f), (new(21, 203), 1.8f)), Gold, 0.8f);
    }
}
