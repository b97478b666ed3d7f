using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Bridges, gates and temples of hewn stones.</summary>
internal partial class BuildingFigure
{
    private static void DrawBridge(Masonry stone)
    {
        const int Wedges = 13;
        const float Rise = 42, Deck = 10, Arch = 56;
        var scene = stone.Scene;
        SKPoint[] outline =
        [
            .. Enumerable.Range(0, 21).Select(i => new SKPoint(i * 10, Top(i * 10))), new(Side, Foot - 12), new(Middle + Arch + 2, Foot - 8),
            .. Enumerable.Range(0, Wedges).Select(i => On(MathF.PI * i / (Wedges - 1), 0)), new(Middle - Arch - 2, Foot - 8), new(0, Foot - 12),
        ];
        scene.Ink(Polygon.Of(outline), stone.Joint);
        scene.Canvas.Save();
        using (var face = Polygon.Of(outline))
            scene.Canvas.ClipPath(face, antialias: true);
        stone.Lay((along, down) => new(along, Top(along) + down), Side, 100, Course, (along, down) => 0.66f - 0.006f * down - 0.0012f * along);
        scene.Canvas.Restore();
        for (int i = 0; i < Wedges; i++)
        {
            float from = MathF.PI * (i + 0.06f) / Wedges, to = MathF.PI * (i + 0.94f) / Wedges;
            scene.Ink(Polygon.Of([On(from, 0), On(to, 0), On(to, 11), On(from, 11)]), stone.In(0.55f + 0.3f * MathF.Cos(from) + 0.2f * (i % 2)));
        }

        stone.Lay((along, down) => new(along, Top(along) - Deck + down), Side, Deck, Deck, (along, _) => 0.95f - 0.002f * along, 1.6f);

        static float Top(float x) => 136 - Rise * MathF.Sin(MathF.PI * x / Side);

        static SKPoint On(float angle, float above) =>
            new(Middle + (Arch + above) * MathF.Cos(angle), Foot - 10 - (Arch + 6 + above) * MathF.Sin(angle));
    }

    /// <summary>A gate without a wall, between its torches.</summary>
    private static void DrawArch(Masonry stone)
    {
        const float Spring = 104, Thick = 30, Half = 50;
        var scene = stone.Scene;
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            float left = Middle + side * (Half + Thick / 2) - Thick / 2;
            for (float y = Spring; y < Foot - 8; y += 14.4f)
                scene.Ink(Polygon.Of(SKRect.Create(left, y, Thick, 14.4f)), stone.In(0.72f - 0.0022f * left + 0.24f * stone.Chance.NextSingle()));
            scene.Ink(Polygon.Of(SKRect.Create(left - 5, Foot - 10, Thick + 10, 10)), stone.Lit);
        }

        const int Wedges = 9;
        for (int i = 0; i < Wedges; i++)
        {
            var (from, to) = (MathF.PI * i / Wedges, MathF.PI * (i + 1) / Wedges);
            scene.Ink(Polygon.Of(
            [
                On(from, Half), On((from + to) / 2, Half), On(to, Half), On(to, Half + Thick),
                On((from + to) / 2, Half + Thick), On(from, Half + Thick),
            ]), stone.In(0.52f - 0.3f * MathF.Cos(from) + 0.24f * stone.Chance.NextSingle()));
        }

        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
        {
            var flame = new SKPoint(Middle + side * (Half + Thick / 2), 118);
            using var torch = new Figure("primitive-torch", SKRect.Create(flame.X - 15, flame.Y - 14, 30, 44), turn: -45);
            torch.Draw(scene.Canvas, Tone.Find("fire")!);
            Light.Shine(scene.Canvas, flame, 30, Lamp.Mix(Night, 0.5f));
        }

        static SKPoint On(float angle, float radius) => new(Middle - radius * MathF.Cos(angle), Spring - radius * MathF.Sin(angle));
    }

    private static void DrawTemple(Masonry stone)
    {
        var scene = stone.Scene;
        Steps(stone);
        using (var inside = Brush.Down(80, Foot - 27, scene.Mood.Near, scene.Mood.Near.Mix(Lamp, 0.5f)))
            scene.Ink(Polygon.Of(new SKRect(44, 80, 156, Foot - 27)), inside);
        foreach (float x in (ReadOnlySpan<float>)[44, 81, 119, 156])
            Column(stone, x, 84);
        Beam(stone, new SKRect(24, 66, 176, 80));
        scene.Ink(Polygon.Of([new(14, 66), new(Middle, 22), new(186, 66)]), stone.Roof!.Lit);
        scene.Ink(Polygon.Of([new(32, 62), new(Middle, 31), new(168, 62)]), stone.Body);
        scene.Ink(Curves.Oval(Middle, 52, 8, 8), Lamp);
    }

    /// <summary>What is left of one: columns of unlike height and a piece of the roof on two of them.</summary>
    private static void DrawFallenTemple(Masonry stone)
    {
        Steps(stone);
        foreach (var (x, top) in (ReadOnlySpan<(float, float)>)[(48, 66), (84, 66), (120, 118), (156, 92)])
            Column(stone, x, top);
        Beam(stone, new SKRect(30, 46, 108, 60));
        stone.Scene.Ink(Polygon.Of([new(26, 46), new(66, 22), new(78, 27), new(86, 40), new(98, 46)]), stone.Body);
        stone.Scene.Ink(Polygon.Of([new(38, 44), new(66, 27), new(74, 31), new(80, 44)]), stone.Shade);
    }

    private static void Steps(Masonry stone)
    {
        for (int step = 2; step >= 0; step--)
            Beam(stone, new SKRect(28 - 8 * step, Foot - 27 + 9 * step, 172 + 8 * step, Foot - 18 + 9 * step));
    }

    private static void Column(Masonry stone, float x, float top)
    {
        var scene = stone.Scene;
        new RoundTower(stone, x, 10, Foot - 27, 17).DrawWall(top);
        scene.Ink(Polygon.Of(SKRect.Create(x - 14, Foot - 33, 28, 6)), stone.Lit);
        if (top < 90)
            scene.Ink(Polygon.Of(SKRect.Create(x - 14, top - 6, 28, 8)), stone.Lit);
    }

    /// <summary>A row of long stones.</summary>
    private static void Beam(Masonry stone, SKRect place)
    {
        stone.Scene.Ink(Polygon.Of(place), stone.Joint);
        stone.Lay((along, down) => new(place.Left + along, place.Top + down),
            place.Width, place.Height, place.Height, (along, _) => 0.88f - 0.003f * along, 3);
    }
}
