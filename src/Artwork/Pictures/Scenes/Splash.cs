using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Water out of which a creature rises: a flooded hole in the broken ground, or the open sea.</summary>
internal sealed class Splash(bool isSea) : Footing
{
    /// <summary>Where the water ends between broken slabs, as for <see cref="Footing.On"/>.</summary>
    private const float Shore = 1.24f;

    private static readonly SKColor Water = SKColor.Parse("2C6E8C"), Foam = SKColor.Parse("C4E4EA");

    protected override float Own => 0.72f;

    protected override void Draw(Random chance, bool isBefore)
    {
        if (!isBefore)
        {
            if (isSea)
                DrawSea(chance);
            else
                DrawPool(chance);
            foreach (float reach in (ReadOnlySpan<float>)[1.08f, 1.18f])
                DrawRipples(chance, reach, 0, 2);
            return;
        }

        for (int i = 0; i < 4; i++)
        {
            float strength = 1.06f - 0.16f * i;
            DrawTongue(chance, strength, 1);
            DrawTongue(chance, strength, -1);
        }

        DrawWave(chance);
        DrawRipples(chance, 1.25f, 0.55f, 1.45f);
        if (isSea)
            return;
        DrawSlabs(chance, isBefore, Shore);
        DrawStones(chance, isBefore);
    }

    /// <summary>The ground has burst, and water stands in the hole.</summary>
    private void DrawPool(Random chance)
    {
        DrawCracks(chance);
        using (var water = Polygon.Of([.. Enumerable.Range(0, 26).Select(i => On(i * MathF.Tau / 26, Shore + 0.05f * chance.NextSingle()))]))
        using (var fill = Brush.Linear(
            On(-MathF.PI / 2, Shore), On(MathF.PI / 2, Shore), Water.Mix(Deep, 0.75f), Water.Mix(Deep, 0.45f), Water, Water.Mix(Moon, 0.25f)))
        using (var line = Brush.Solid(Ink).Line(Unit * 0.008f))
        {
            Canvas.DrawPath(water, line);
            Canvas.DrawPath(water, fill);
        }

        DrawSlabs(chance, isBefore: false, Shore);
    }

    private void DrawSea(Random chance)
    {
        using (var pool = Curves.Closed([.. Enumerable.Range(0, 18).Select(i => On(i * MathF.Tau / 18, 1.34f + 0.14f * chance.NextSingle()))]))
        using (var fill = Brush.Linear(
            On(-MathF.PI / 2, 1.4f), On(MathF.PI / 2, 1.4f),
            Water.Mix(Deep, 0.65f).Fade(0.7f), Water.Mix(Deep, 0.35f), Water, Water.Mix(Moon, 0.35f).Fade(0.8f)))
            Canvas.DrawPath(pool, fill.Blur(Unit * 0.008f));
    }

    /// <param name="from">With <paramref name="to"/> a part of the ring, in half turns from the far side.</param>
    private void DrawRipples(Random chance, float reach, float from, float to)
    {
        using var light = Brush.Solid(Foam.Fade(0.6f)).Line(Unit * 0.004f);
        for (float turn = from; turn < to; turn += 0.16f + 0.16f * chance.NextSingle())
        {
            float length = 0.08f + 0.11f * chance.NextSingle(), at = reach + 0.05f * (chance.NextSingle() - 0.5f);
            using var line = Curves.Open([.. Enumerable.Range(0, 6).Select(i => On(MathF.PI * (turn + length * i / 5), at))]);
            Canvas.DrawPath(line, light);
        }
    }

    /// <summary>Water that the creature throws up beside itself, with a drop above it.</summary>
    private void DrawTongue(Random chance, float strength, int side)
    {
        float tall = Unit * (0.02f + 0.10f * strength * strength * (0.7f + 0.5f * chance.NextSingle())), half = Unit * (0.018f + 0.016f * strength);
        var foot = Within(On(MathF.PI * (1 - side * strength / 2), 1.02f), half * 2.7f);
        SKPoint At(float across, float up) => new(foot.X + side * across * half, foot.Y - up * tall);
        using var line = Brush.Solid(Ink).Line(Unit * 0.010f);
        using (var tongue = Curves.Closed(
            At(-1.2f, -0.2f), At(-1, 0.25f), At(-0.6f, 0.9f), At(0.9f, 1.2f), At(1.9f, 0.9f), At(1, 0.7f), At(0.8f, 0.4f), At(1.5f, -0.2f)))
        using (var fill = Brush.Down(foot.Y - tall, foot.Y, Foam, Water.Mix(Foam, 0.45f), Water))
        {
            Canvas.DrawPath(tongue, line);
            Canvas.DrawPath(tongue, fill);
        }

        float size = Unit * (0.004f + 0.005f * chance.NextSingle());
        var drop = At(1.6f + chance.NextSingle(), 1.15f + 0.3f * chance.NextSingle());
        using var light = Brush.Solid(Foam);
        Canvas.DrawCircle(drop, size, line);
        Canvas.DrawCircle(drop, size, light);
    }

    /// <summary>The wave before the creature, with foam on its crest.</summary>
    private void DrawWave(Random chance)
    {
        const int Steps = 18;
        SKPoint Along(int step, float reach, float down) => On(MathF.PI * (0.43f + 1.14f * step / Steps), reach) + new SKPoint(0, Unit * down);
        SKPoint[] crest = [.. Enumerable.Range(0, Steps + 1).Select(i => Along(i, 1, i % 2 == 0 ? -0.004f : -0.026f - 0.014f * chance.NextSingle()))];
        var back = Enumerable.Range(0, Steps + 1).Reverse();
        using (var edge = Curves.Open(crest))
        using (var line = Brush.Solid(Ink).Line(Unit * 0.010f))
            Canvas.DrawPath(edge, line);
        using (var wave = Curves.Closed([.. crest, .. back.Select(i => Along(i, 1.22f, 0.016f))]))
        using (var fill = Brush.Down(Middle.Y + High * 0.9f, Middle.Y + High * 1.22f + Unit * 0.016f, Water, Water.Fade(0)))
            Canvas.DrawPath(wave, fill);
        using (var foam = Curves.Closed([.. crest, .. back.Select(i => Along(i, 1.05f, i % 2 == 0 ? 0.018f : 0.004f))]))
        using (var fill = Brush.Linear(On(-MathF.PI / 2), On(MathF.PI / 2), Foam.Mix(Water, 0.35f), Foam, Foam.Mix(SKColors.White, 0.6f)))
            Canvas.DrawPath(foam, fill);
    }
}
