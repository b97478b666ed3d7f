using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>A bank of mist that rolls outwards and thins out over the ground, for a creature that floats.</summary>
internal sealed class MistBank : Footing
{
    private static readonly SKColor Mist = SKColor.Parse("A9A4D0");

    protected override float Least => 0.27f;

    protected override float Own => 0.45f;

    protected override bool IsCentred => true;

    protected override void Draw(Random chance, bool isBefore)
    {
        if (!isBefore)
        {
            DrawPuffs(chance, -0.62f, 0.62f, 1.04f, Unit * 0.085f, Mist.Mix(Deep, 0.50f));
            ThinOut();
            return;
        }

        DrawStreaks(chance, 1.15f, Mist.Mix(Deep, 0.35f));
        DrawPuffs(chance, 0.36f, 1.64f, 1.00f, Unit * 0.070f, Mist.Mix(Deep, 0.30f));
        DrawPuffs(chance, 0.56f, 1.44f, 1.28f, Unit * 0.046f, Mist.Mix(Deep, 0.08f));
        ThinOut();
        DrawStreaks(chance, 1.45f, Mist);
    }

    private void ThinOut()
    {
        SKColor[] left = [SKColors.Black, SKColors.Black.Fade(0.8f), SKColors.Black.Fade(0.35f), SKColors.Black.Fade(0)];
        using var end = Brush.Down(Middle.Y + High * 0.2f, Middle.Y + High + Unit * 0.035f, left).Mode(SKBlendMode.DstIn);
        Canvas.DrawPaint(end);
    }

    /// <summary>Thin banks that drift to both sides.</summary>
    private void DrawStreaks(Random chance, float reach, SKColor colour)
    {
        using var fill = Brush.Linear(
            new(Unit * 0.02f, 0), new(Unit * 0.98f, 0),
            colour.Fade(0), colour.Fade(0.75f), colour.Fade(0.55f), colour.Mix(Moon, 0.3f).Fade(0.85f), colour.Fade(0));
        for (int i = 0; i < 6; i++)
        {
            var middle = On(MathF.PI * (0.5f + (i + chance.NextSingle()) / 6), reach);
            float half = Unit * (0.09f + 0.09f * chance.NextSingle()), thick = Unit * (0.006f + 0.006f * chance.NextSingle());
            SKPoint At(float across, float down) => new(middle.X + across * half, middle.Y + down * thick);
            using var streak = Curves.Closed(At(-1, 0), At(-1, 0), At(-0.3f, -1), At(0.4f, -0.6f), At(1, 0.3f), At(1, 0.3f), At(0, 1));
            Canvas.DrawPath(streak, fill);
        }
    }

    /// <summary>Round heaps side by side along the edge, as one shape with a line around it, lit from the right.</summary>
    /// <param name="from">With <paramref name="to"/> a part of the edge, in half turns from the far side.</param>
    private void DrawPuffs(Random chance, float from, float to, float reach, float size, SKColor colour)
    {
        int count = Math.Max(5, (int)(Wide * 2.4f / size));
        var puffs = new List<(SKPoint Place, float Size)>();
        for (int i = 0; i < count; i++)
        {
            float share = (i + 0.5f) / count;
            float radius = size * (0.7f + 0.6f * chance.NextSingle()) * (0.75f + 0.50f * MathF.Abs(MathF.Sin(share * MathF.Tau)));
            puffs.Add((Within(On(MathF.PI * float.Lerp(from, to, share), reach), radius * 1.35f), radius));
        }

        using var bank = Join(puffs);
        using (var line = Brush.Solid(Ink).Line(Unit * 0.010f))
            Canvas.DrawPath(bank, line);
        var scene = new Scene(Canvas, new SKSize(Unit, Unit), Mood, Seed);
        scene.FillLit(
            bank, new(-size, size), colour.Mix(SKColor.Parse("F4ECFF"), 0.62f),
            (0.16f, colour.Mix(SKColors.White, 0.14f)), (0.36f, colour), (0.60f, colour.Mix(Deep, 0.22f)));
        using var curl = Brush.Solid(colour.Mix(Ink, 0.6f)).Line(Unit * 0.004f);
        foreach (var (place, radius) in puffs.Where((_, i) => i % 3 == 1))
        {
            SKPoint At(float across, float down) => new(place.X + across * radius, place.Y + down * radius);
            using var arc = Curves.Open(At(-1.1f, 0.2f), At(-0.8f, -0.7f), At(0.6f, -0.75f), At(0.8f, 0.1f), At(0.1f, 0.3f), At(0, -0.1f));
            Canvas.DrawPath(arc, curl);
        }
    }

    private static SKPath Join(List<(SKPoint Place, float Size)> puffs)
    {
        using var all = new SKPathBuilder();
        foreach (var (place, size) in puffs)
            all.AddOval(new SKRect(place.X - size * 1.35f, place.Y - size, place.X + size * 1.35f, place.Y + size));
        using var overlapping = all.Detach();
        return overlapping.Simplify();
    }
}
