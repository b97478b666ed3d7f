using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Land on which little grows: a moor with a path across, dead trees and boulders.</summary>
internal static class Barrens
{
    /// <summary>A bare ridge along which people walk home, between trees that the wind has bent.</summary>
    public static void Moor(Scene scene)
    {
        var chance = scene.Chance(96);
        var land = scene.Mood.Far.Mix(scene.Mood.Near, 0.50f);
        float Crest(float x) => scene.Height * (0.618f + 0.075f * MathF.Pow(x / scene.Height - scene.Width / scene.Height / 2, 2)
            + 0.005f * MathF.Sin(x / scene.Height * 7) + 0.002f * MathF.Sin(x / scene.Height * 23));
        float Near(float x) => 1 + 1.4f * MathF.Abs(x / scene.Height - scene.Width / scene.Height / 2);
        scene.Paint(() =>
        {
            using (var ground = scene.Below(Crest, scene.Height * 0.008f))
                scene.Fill(ground, land.Mix(scene.Mood.Low, 0.25f), land, scene.Mood.Near, scene.Mood.Near);
            Greenery.Grass(scene, chance, Crest, land);
            SKPoint At(float x, float across) =>
                new(x, Crest(x) + scene.Height * (0.030f + 0.010f * across) * Near(x)
                    + scene.Height * 0.0016f * MathF.Sin(x / scene.Height * (31 + across * 9)));
            var steps = Enumerable.Range(-1, 66).Select(i => scene.Width * i / 63).ToList();
            var earth = scene.Mood.Low.Mix(scene.Mood.Lamp, 0.22f).Mix(scene.Mood.Near, 0.30f);
            scene.Ink(Polygon.Of([.. steps.Select(x => At(x, -1)), .. steps.AsEnumerable().Reverse().Select(x => At(x, 1))]), earth);
            using (var rut = Brush.Solid(earth.Mix(scene.Mood.Near, 0.25f)).Line(MathF.Max(1, scene.Height * 0.003f)))
            {
                foreach (float across in (ReadOnlySpan<float>)[-0.35f, 0.4f])
                {
                    for (float x = 0; x < scene.Width; x += scene.Height * (0.04f + 0.05f * chance.NextSingle()))
                        scene.Canvas.DrawLine(At(x, across), At(x + scene.Height * 0.035f, across), rut);
                }
            }

            Greenery.Tussocks(scene, chance, Enumerable.Range(0, 110).Select(i =>
            {
                float x = scene.Width * chance.NextSingle();
                return (At(x, i % 2 == 0 ? -1.1f : 1.3f + 2.2f * chance.NextSingle()), scene.Height * 0.0065f * Near(x));
            }), land);
            // Two that leave the middle free, but are seen on narrow screens
            float middle = scene.Width / 2 / scene.Height;
            Tree(scene, new Random(11), Foot(-0.655f, 0.012f), 0.64f, 10);
            Tree(scene, new Random(4), Foot(0.655f, 0.010f), 0.58f, 16);
            foreach (var (x, down, size) in (ReadOnlySpan<(float, float, float)>)[
                (-0.74f, 0.004f, 0.024f), (0.53f, 0.010f, 0.030f), (0.68f, 0.13f, 0.06f), (-0.69f, 0.15f, 0.065f), (0.32f, 0.006f, 0.016f),
            ])
                Boulder(scene, chance, Foot(x, down), size * scene.Height);

            SKPoint Foot(float x, float down) => new((middle + x) * scene.Height, Crest((middle + x) * scene.Height) + down * scene.Height);
        });
    }

    /// <summary>One at the left, near the viewer, with a lantern in its boughs.</summary>
    public static void LanternTree(Scene scene)
    {
        scene.Paint(() => Tree(scene, new Random(11), new(scene.Width * 0.03f, scene.Height * 0.94f), 1, 7));
        ForgeParts.Lantern(scene, scene.Width * 0.17f, isOutdoors: true);
    }

    /// <summary>A dead tree, twisted by the wind.</summary>
    /// <param name="chance">Its shape follows from it, and few seeds grow a handsome one: 4 and 11 do.</param>
    public static void Tree(Scene scene, Random chance, SKPoint foot, float share, float lean)
    {
        using var builder = new SKPathBuilder();
        float tall = share * scene.Height;
        Branch(foot + new SKPoint(0, tall * 0.02f), lean, tall * 0.30f, tall * 0.095f, 0);
        foreach (float way in (ReadOnlySpan<float>)[-118, -100, 96, 116])
            Bough(foot - new SKPoint(0, tall * 0.030f), way, tall * 0.13f, tall * 0.055f, 0, way > 0 ? 14 : -14);
        using var tree = builder.Detach();
        var bark = scene.Mood.Far.Mix(scene.Mood.Near, 0.62f);
        using (var line = Brush.Solid(scene.InkColour).Line(MathF.Max(1, scene.Height * 0.004f)))
            scene.Canvas.DrawPath(tree, line);
        var away = new SKPoint(foot.X < scene.Width / 2 ? -tall : tall, tall * 0.3f);
        scene.FillLit(tree, away, bark.Mix(scene.Mood.Moon, 0.42f), (0.008f, bark), (0.024f, bark.Mix(scene.InkColour, 0.5f)));

        void Branch(SKPoint from, float way, float length, float width, int fork)
        {
            var (tip, end) = Bough(from, way, length, width, fork >= 6 ? 0 : width * 0.68f, (chance.NextSingle() - 0.5f) * 60);
            if (fork >= 6)
                return;
            // The wood strives upwards, and the thinner of two branches bends further away.
            float spread = 22 + 20 * chance.NextSingle(), side = chance.Next(2) * 2 - 1;
            end *= 0.8f;
            Branch(tip, end - side * spread * 0.6f, length * (0.72f + 0.14f * chance.NextSingle()), width * 0.66f, fork + 1);
            Branch(tip, end + side * spread * 1.5f, length * (0.56f + 0.18f * chance.NextSingle()), width * 0.46f, fork + 1 + chance.Next(2));
        }

        // A bent piece of wood, from its thick end. Ways are degrees from straight up.
        (SKPoint Tip, float Way) Bough(SKPoint from, float way, float length, float thick, float thin, float bend)
        {
            const int Parts = 6;
            var (left, right, at) = (new List<SKPoint>(), new List<SKPoint>(), from);
            for (int i = 0; i <= Parts; i++)
            {
                float half = float.Lerp(thick, thin, (float)i / Parts) / 2, angle = way * MathF.PI / 180;
                left.Add(at - new SKPoint(MathF.Cos(angle) * half, MathF.Sin(angle) * half));
                right.Insert(0, at + new SKPoint(MathF.Cos(angle) * half, MathF.Sin(angle) * half));
                if (i == Parts)
                    break;
                at = Light.Around(at, length / Parts, angle);
                way += bend / Parts + 7 * (chance.NextSingle() - 0.5f);
            }

            builder.AddPoly([.. left, .. right], true);
            return (at, way);
        }
    }

    /// <summary>A stone with hewn faces, bright on the side of the fire.</summary>
    public static void Boulder(Scene scene, Random chance, SKPoint foot, float size)
    {
        float side = foot.X < scene.Width / 2 ? 1 : -1, lean = 0.2f * (chance.NextSingle() - 0.5f);
        SKPoint On(float across, float up) => new(foot.X + side * (across + lean * up) * size, foot.Y - up * size);
        var stone = scene.Mood.Far.Mix(scene.Mood.Near, 0.45f);
        Light.Shade(scene.Canvas, foot, size * 1.8f, 0.22f, scene.InkColour.Fade(0.8f));
        SKPoint top = On(-0.30f, 0.98f), ridge = On(0.18f, 0.66f), corner = On(0.82f, 0.62f), low = On(0.30f, -0.05f);
        scene.Ink(Polygon.Of(
        [
            On(-1.10f, 0), On(-1.04f, 0.40f), On(-0.72f, 0.80f), top, On(0.42f, 0.94f), corner, On(1.08f, 0.22f), On(1.02f, -0.02f), low,
        ]), stone.Mix(scene.InkColour, 0.35f));
        Face(stone.Mix(scene.Mood.Moon, 0.34f), top, On(0.42f, 0.94f), corner, ridge);
        Face(stone.Mix(scene.Mood.Moon, 0.10f), On(-0.72f, 0.80f), top, ridge, On(-0.30f, 0.46f));
        Face(stone.Mix(scene.Mood.Lamp, 0.20f), ridge, corner, On(1.08f, 0.22f), On(0.62f, 0.10f));
        Face(stone.Mix(scene.InkColour, 0.10f), ridge, On(0.62f, 0.10f), On(1.08f, 0.22f), On(1.02f, -0.02f), low);
        using var line = Brush.Solid(scene.InkColour.Fade(0.7f)).Line(MathF.Max(1, size * 0.025f));
        scene.Canvas.DrawLine(ridge, low, line);
        scene.Canvas.DrawLine(ridge, On(-0.30f, 0.46f), line);
        scene.Canvas.DrawLine(On(-0.30f, 0.46f), On(-0.44f, 0.12f), line);

        void Face(SKColor colour, params SKPoint[] corners)
        {
            using var face = Polygon.Of(corners);
            using var paint = Brush.Solid(colour);
            scene.Canvas.DrawPath(face, paint);
        }
    }
}
