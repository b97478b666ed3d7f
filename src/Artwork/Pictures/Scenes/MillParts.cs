using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A watermill at the end of a road, and the stream that drives it.</summary>
internal static class MillParts
{
    private static readonly SKColor Timber = SKColor.Parse("8A5A34"), Foam = SKColor.Parse("E6F2FF");

    public static void Mill(Scene scene)
    {
        float x = scene.Width / 2, foot = scene.Height * 0.735f, half = scene.Height * 0.088f, top = foot - scene.Height * 0.27f;
        scene.Site = new SKRect(x - half * 4, foot - half, x + half * 4, foot);
        scene.RoadEnd = (new(x, foot), half * 0.62f * CastleParts.Opening);
        var night = scene.Mood.Far.Mix(scene.Mood.Near, 0.5f);
        float side = scene.Height * 0.40f, reach = scene.Height * 0.118f;
        SKPoint hub = new(x - half * 1.95f, foot - scene.Height * 0.085f), sluice = hub - new SKPoint(reach * 2.75f, reach * 1.52f);
        Pond(scene, sluice, reach);
        using (var barn = BuildingFigure.Picture("barracks", side, Tone.Find("wood")!, scene.Canvas, night))
            scene.Canvas.DrawImage(barn, SKRect.Create(x - half * 0.1f, foot - side * 0.93f, side, side), new SKSamplingOptions(SKFilterMode.Linear));
        scene.Paint(new SKRect(x - scene.Height * 0.75f, foot - scene.Height * 0.6f, x + scene.Height * 0.3f, foot + scene.Height * 0.04f), () =>
        {
            var stone = Masonry.Of(scene, scene.Chance(44));
            var tower = new RoundTower(stone, x, half, foot, scene.Height * 0.020f);
            tower.DrawWall(top);
            tower.DrawRoof(top - half * 0.24f, half * 2.1f, Timber.Mix(scene.Mood.Cloth, 0.35f), scene.Mood.Lamp);
            tower.DrawCrown(top, hasMerlons: false);
            foreach (var (down, aside) in (ReadOnlySpan<(float, float)>)[(0.25f, -0.5f), (0.25f, 0.45f), (0.48f, 0)])
                tower.DrawWindow(top + (foot - top) * down, aside, scene.Height * 0.0095f);
            Light.Shine(scene.Canvas, new SKPoint(x, foot - half * 0.2f), half * 2f, scene.Mood.Lamp.Mix(scene.Mood.Near, 0.45f).Fade(0.8f));
            CastleParts.Gate(scene, x, foot, half * 0.62f);
            Wheel(scene, hub, reach, sluice);
        });
    }

    /// <summary>Turned by the water that falls on it out of a trough.</summary>
    private static void Wheel(Scene scene, SKPoint hub, float reach, SKPoint sluice)
    {
        const int Paddles = 14;
        SKColor wood = Timber.Mix(scene.Mood.Near, 0.30f), lit = Timber.Mix(scene.Mood.Moon, 0.40f), dark = Timber.Mix(scene.InkColour, 0.65f);
        float deep = reach * 0.26f, ink = MathF.Max(1, scene.Height * 0.003f);
        SKPoint On(float share, float turn, float back = 0) =>
            new(hub.X + back * deep + MathF.Sin(turn) * reach * share * 0.94f, hub.Y - back * deep * 0.1f - MathF.Cos(turn) * reach * share);

        var end = On(1.16f, -0.12f);
        foreach (float near in (ReadOnlySpan<float>)[0.30f, 0.62f, 0.92f])
        {
            float half = reach * (0.035f + 0.02f * near);
            var head = Limb.Towards(sluice, end, near);
            scene.Ink(Polygon.Of(new SKRect(head.X - half, head.Y, head.X + half, hub.Y + reach * 0.8f)), wood);
            using var brace = Brush.Solid(dark).Line(half);
            scene.Canvas.DrawLine(head.X, head.Y + reach * 0.45f, head.X + reach * 0.3f, head.Y + reach * 0.15f, brace);
        }

        scene.Ink(Polygon.Of([sluice, end, end + new SKPoint(0, reach * 0.18f), sluice + new SKPoint(0, reach * 0.15f)]), wood);
        using (var stream = Brush.Solid(Foam.Mix(scene.Mood.Low, 0.35f)).Line(reach * 0.05f))
            scene.Canvas.DrawLine(sluice, end, stream);
        Sluice(scene, sluice, reach, wood, lit);

        Ring(1, dark);
        for (int i = 0; i < Paddles; i++)
        {
            float turn = MathF.Tau * i / Paddles;
            SKPoint tip = On(1.06f, turn + 0.05f), behind = On(1.06f, turn + 0.05f, 1);
            scene.Ink(Polygon.Of([On(0.84f, turn), tip, behind, On(0.84f, turn, 1)]), i % 2 == 0 ? wood : dark);
        }

        for (int i = 0; i < 4; i++)
        {
            using var spoke = Brush.Solid(scene.InkColour).Line(reach * 0.10f + ink);
            using var face = Brush.Solid(i % 2 == 0 ? lit : wood).Line(reach * 0.08f);
            float turn = 0.2f + MathF.PI * i / 4;
            scene.Canvas.DrawLine(On(0.86f, turn), On(-0.86f, turn), spoke);
            scene.Canvas.DrawLine(On(0.86f, turn), On(-0.86f, turn), face);
        }

        Ring(0, wood);
        scene.Ink(Curves.Oval(hub, reach * 0.13f, reach * 0.14f), lit);
        // Water over its left side
        for (int i = 0; i < 9; i++)
        {
            using var fall = Brush.Solid(Foam.Fade(0.35f + 0.06f * (i % 4))).Line(reach * (0.025f + 0.012f * (i % 3)));
            float aside = i * 0.035f;
            using var drop = Curves.Open(On(1.13f - aside, -0.10f), On(1.20f - aside, -0.7f), On(1.16f - aside, -1.5f), On(1.10f - aside, -2.3f));
            scene.Canvas.DrawPath(drop, fall);
        }

        void Ring(float back, SKColor colour)
        {
            using var outer = Polygon.Of([.. Enumerable.Range(0, 40).Select(i => On(0.92f, MathF.Tau * i / 40, back))]);
            using (var edge = Brush.Solid(scene.InkColour).Line(reach * 0.13f + ink * 2))
                scene.Canvas.DrawPath(outer, edge);
            using (var rim = Brush.Linear(On(1, -MathF.PI / 2), On(1, MathF.PI / 2), colour, colour.Mix(scene.Mood.Moon, 0.35f)).Line(reach * 0.13f))
                scene.Canvas.DrawPath(outer, rim);
        }
    }

    /// <summary>The hill behind the fields that holds the mill's pond. It ends where the trough begins.</summary>
    private static void Pond(Scene scene, SKPoint sluice, float reach)
    {
        var chance = scene.Chance(48);
        SKPoint At(float across, float up) => sluice + new SKPoint(across * reach, -up * reach);
        // A little nearer than the hills on the horizon
        var grass = Colours.Of(100, 0.30f, 0.30f).Mix(scene.Mood.Far, 0.78f);
        using var hill = Curves.Closed(
            At(3.2f, -2.6f), At(2.6f, -1.95f), At(1.7f, -1.45f), At(0.9f, -0.85f), At(0.42f, -0.30f), At(0.08f, -0.05f),
            At(-0.6f, 0.02f), At(-1.8f, 0.06f), At(-3.2f, -0.25f), At(-5.2f, -1.15f), At(-7.5f, -2.0f), At(-8, -2.8f));
        using (var slope = Brush.Down(sluice.Y, sluice.Y + reach * 2.2f, grass.Mix(scene.Mood.Low, 0.25f), grass, grass.Mix(scene.Mood.Near, 0.45f)))
            scene.Canvas.DrawPath(hill, slope);
        using (var marks = Bristles.OverGround())
            scene.Canvas.DrawPath(hill, marks);
        using (var crest = Brush.Solid(scene.Mood.Moon.Fade(0.22f)).Line(MathF.Max(1, scene.Height * 0.0022f)))
            scene.Canvas.DrawPath(hill, crest);
        for (int i = 0; i < 9; i++)
            Greenery.Bush(scene, chance, At(-0.7f - 0.55f * i, 0.02f - 0.02f * i * i / 3), reach * (0.12f + 0.16f * chance.NextSingle()), 0.3f);
        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 12).Select(_ =>
        {
            float across = 0.9f - 3.5f * chance.NextSingle();
            return (At(across, -0.25f - 1.1f * MathF.Max(0, across) - 1.2f * chance.NextSingle()), reach * 0.11f);
        }), grass.Mix(scene.Mood.Near, 0.45f));
    }

    /// <summary>Two posts and the board between them that holds back the pond.</summary>
    private static void Sluice(Scene scene, SKPoint foot, float reach, SKColor wood, SKColor lit)
    {
        SKRect Piece(float left, float top, float right, float bottom) =>
            new(foot.X + left * reach, foot.Y + top * reach, foot.X + right * reach, foot.Y + bottom * reach);
        scene.Ink(Polygon.Of(Piece(-0.14f, -0.34f, 0.14f, 0.02f)), wood);
        scene.Ink(Polygon.Of(Piece(-0.20f, -0.52f, -0.10f, 0.26f)), wood);
        scene.Ink(Polygon.Of(Piece(0.10f, -0.52f, 0.20f, 0.26f)), lit);
        scene.Ink(Polygon.Of(Piece(-0.27f, -0.60f, 0.27f, -0.50f)), lit);
    }

    /// <summary>From the wheel along the road to the viewer, between stones.</summary>
    public static void Race(Scene scene)
    {
        const float Near = -1.27f, Far = -1.60f, Top = 0.21f;
        const int Stones = 26;
        var chance = scene.Chance(45);
        SKPoint At(float across, float down) => RoadParts.Beside(scene, across, down);
        SKColor deep = scene.Mood.Middle.Mix(SKColor.Parse("2C3C86"), 0.55f), sky = scene.Mood.Low.Mix(SKColor.Parse("9CB8F0"), 0.60f);
        var pool = At(-2.35f, Top);
        using var channel = Curves.Closed(
            pool + new SKPoint(scene.Height * -0.15f, 0), pool + new SKPoint(scene.Height * -0.09f, scene.Height * -0.02f),
            pool + new SKPoint(scene.Height * 0.05f, scene.Height * -0.022f), At(-1.50f, Top * 0.99f), At(Near, 0.30f), At(Near - 0.03f, 0.55f),
            At(Near, 1.3f), At(Far, 1.3f), At(Far + 0.04f, 0.60f), At(Far - 0.05f, 0.36f), At(-2.1f, 0.285f),
            pool + new SKPoint(scene.Height * -0.08f, scene.Height * 0.03f));
        using (var bank = Brush.Solid(scene.Mood.Near.Mix(scene.Mood.Far, 0.25f)).Line(scene.Height * 0.007f))
            scene.Canvas.DrawPath(channel, bank);
        using (var water = Brush.Down(pool.Y, scene.Height, sky, deep.Mix(sky, 0.40f), deep))
            scene.Canvas.DrawPath(channel, water);

        using (SKPaint foam = Brush.Solid(Foam).Line(1), spray = Brush.Solid(Foam))
        {
            for (int i = 0; i < 54; i++)
            {
                float down = Top * 1.3f + (1 - Top) * MathF.Pow(chance.NextSingle(), 1.4f);
                float across = Near + (Far - Near) * (0.12f + 0.76f * chance.NextSingle());
                foam.Color = Foam.Fade(0.16f + 0.4f * chance.NextSingle());
                foam.StrokeWidth = scene.Height * 0.0045f * down;
                scene.Canvas.DrawLine(At(across, down), At(across, down + 0.04f + 0.06f * down), foam);
            }

            // Where the wheel throws it back
            for (int i = 0; i < 16; i++)
            {
                spray.Color = Foam.Fade(0.25f + 0.45f * chance.NextSingle());
                scene.Canvas.DrawOval(
                    pool.X - scene.Height * (0.09f - 0.10f * chance.NextSingle()), pool.Y + scene.Height * 0.016f * (chance.NextSingle() - 0.7f),
                    scene.Height * (0.006f + 0.014f * chance.NextSingle()), scene.Height * 0.0026f, spray);
            }
        }

        foreach (var (aside, down, size) in (ReadOnlySpan<(float, float, float)>)[
            (-0.135f, 0.012f, 0.010f), (-0.112f, 0.022f, 0.013f), (-0.075f, 0.029f, 0.009f), (0.062f, -0.006f, 0.008f), (-0.05f, 0.032f, 0.007f),
        ])
            Barrens.Boulder(scene, chance, pool + new SKPoint(aside * scene.Height, down * scene.Height), size * scene.Height);
        for (int i = 0; i < Stones; i++)
        {
            float down = 0.27f * MathF.Pow(4.2f, (i / 2 + chance.NextSingle()) / (Stones / 2));
            float size = scene.Height * (0.010f + 0.016f * chance.NextSingle()) * down;
            Barrens.Boulder(scene, chance, At(i % 2 == 0 ? Near + 0.02f : Far - 0.02f, down), size);
        }

        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 60).Select(i =>
        {
            float down = 0.26f + 0.8f * chance.NextSingle();
            return (At((i % 2 == 0 ? Near + 0.05f : Far - 0.05f) + 0.08f * (chance.NextSingle() - 0.5f), down), scene.Height * 0.022f * down);
        }), scene.Mood.Far.Mix(scene.Mood.Near, 0.4f));
    }
}
