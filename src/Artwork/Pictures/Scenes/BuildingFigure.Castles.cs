using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Castles, towers and walls.</summary>
internal partial class BuildingFigure
{
    private static void DrawCastle(Masonry stone)
    {
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Tower(stone, Middle + side * 44, 15, 98, 1);
        Tower(stone, Middle, 20, 105, 1);
        CastleParts.Curtain(stone, new SKRect(26, Foot - 48, 174, Foot), Course);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Tower(stone, Middle + side * 74, 15, 66, 0);
        CastleParts.Gatehouse(stone, Middle, Foot, 30, Course);
    }

    private static void DrawKeep(Masonry stone)
    {
        Tower(stone, 56, 14, 88, 1);
        Tower(stone, 144, 14, 80, 1);
        Tower(stone, Middle, 27, 80, 1);
        CastleParts.Curtain(stone, new SKRect(30, Foot - 40, 170, Foot), Course);
        Tower(stone, 32, 14, 52, 0);
        Tower(stone, 168, 14, 52, 0);
        CastleParts.Gate(stone.Scene, Middle, Foot, 17);
    }

    private static void DrawFortress(Masonry stone)
    {
        var dark = stone with { Shade = stone.Shade.Mix(Night, 0.55f), Body = stone.Body.Mix(Night, 0.62f), Lit = stone.Lit.Mix(Night, 0.45f) };
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Tower(dark, Middle + side * 42, 15, 112, 1);
        CastleParts.Curtain(dark, new SKRect(58, Foot - 104, 142, Foot), Course);
        CastleParts.Curtain(dark, new SKRect(24, Foot - 44, 176, Foot), Course);
        foreach (float side in (ReadOnlySpan<float>)[-1, 1])
            Tower(dark, Middle + side * 74, 16, 66, 1);
        CastleParts.Gatehouse(dark, Middle, Foot, 32, Course);
    }

    private static void DrawHillFort(Masonry stone)
    {
        var scene = stone.Scene;
        var (grass, earth) = (Lit(scene, "6E9A48"), Lit(scene, "D8BC8C"));
        using (var slope = Brush.Linear(new(30, 0), new(170, 0), grass.Mix(scene.Mood.Moon, 0.22f), grass, grass.Mix(Night, 0.45f)))
            scene.Ink(Curves.Closed(
                new(4, Foot + 4), new(4, Foot + 4), new(30, 160), new(54, 118), new(100, 108),
                new(146, 118), new(170, 160), new(196, Foot + 4), new(196, Foot + 4)), slope);
        scene.Ink(Curves.Closed(
            new(84, Foot + 3), new(76, 178), new(112, 164), new(118, 152), new(98, 138), new(95, 114),
            new(105, 114), new(112, 134), new(138, 150), new(124, 170), new(104, 178), new(120, Foot + 3)), earth);
        Greenery.Tussocks(
            scene, stone.Chance,
            [(new(36, 176), 6), (new(58, 152), 5), (new(148, 164), 6), (new(166, 182), 7), (new(60, 184), 6), (new(144, 140), 4), (new(74, 132), 4)],
            grass);
        scene.Canvas.Save();
        scene.Canvas.Translate(Middle * 0.46f, 116 - Foot * 0.54f);
        scene.Canvas.Scale(0.54f);
        DrawCastle(stone);
        scene.Canvas.Restore();
    }

    private static void DrawRuin(Masonry stone)
    {
        var scene = stone.Scene;
        Tower(stone, 132, 24, 108, 0);
        // Walls that end where their stones fell
        foreach (var (left, right, top, fall) in (ReadOnlySpan<(float, float, float, float)>)[
            (22, 62, 92, 30), (58, 150, 138, 18), (146, 180, 132, 26),
        ])
        {
            scene.Canvas.Save();
            using (var broken = Polygon.Of(
            [
                new(left, Foot), new(left, top + fall * 0.5f), new(left + (right - left) * 0.25f, top + fall * 0.4f),
                new(left + (right - left) * 0.3f, top), new(left + (right - left) * 0.55f, top + fall * 0.15f),
                new(left + (right - left) * 0.6f, top + fall * 0.7f), new(right, top + fall), new(right, Foot),
            ]))
                scene.Canvas.ClipPath(broken, antialias: true);
            Face(stone, new SKRect(left, top, right, Foot));
            scene.Canvas.Restore();
        }

        CastleParts.Gate(scene, 90, Foot, 16);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(24, 9), (44, 6), (122, 7), (172, 9)])
            scene.Ink(Polygon.Of(
            [
                new(x - size, Foot), new(x - size * 0.8f, Foot - size), new(x + size * 0.3f, Foot - size * 1.2f),
                new(x + size, Foot - size * 0.3f), new(x + size, Foot),
            ]), stone.Body);
    }

    private static void DrawHighTower(Masonry stone)
    {
        CastleParts.Curtain(stone, new SKRect(40, Foot - 30, 160, Foot), Course);
        for (int floor = 0; floor < 3; floor++)
        {
            var tower = new RoundTower(stone, Middle, 26 + 7 * floor, Foot, Course);
            float top = 69 + 38 * floor;
            tower.DrawWall(top);
            if (floor == 0)
                tower.DrawRoof(top - 6, 42, stone.Scene.Mood.Cloth, Lamp);
            tower.DrawCrown(top, hasMerlons: floor > 0);
            foreach (float aside in (ReadOnlySpan<float>)[-0.62f, 0, 0.62f])
                tower.DrawWindow(top + 24, aside, 3.4f);
        }

        CastleParts.Gate(stone.Scene, Middle, Foot, 14);
    }

    private static void DrawWatchtower(Masonry stone)
    {
        Tower(stone, Middle, 46, 142, 0);
        CastleParts.Gate(stone.Scene, Middle, Foot, 16);
    }

    private static void DrawTurret(Masonry stone)
    {
        Tower(stone, Middle, 28, 78, 1);
        CastleParts.Gate(stone.Scene, Middle, Foot, 11);
    }

    /// <summary>A round wall of snow with a flag, behind which somebody waits for the next snowball.</summary>
    private static void DrawSnowFort(Masonry stone)
    {
        var snow = stone with { Shade = SKColor.Parse("7E9CC8"), Body = SKColor.Parse("C4D8F0"), Lit = SKColors.White };
        Pennant(stone.Scene, new(50, 120), 106, Lit(stone.Scene, "D8483E"), 2);
        var wall = new RoundTower(snow, Middle, 66, Foot - 14, 22);
        wall.DrawWall(124);
        wall.DrawCrown(124, hasMerlons: true);
    }

    private static void DrawWall(Masonry stone)
    {
        CastleParts.Curtain(stone, new SKRect(24, Foot - 74, 176, Foot), Course);
        foreach (float x in (ReadOnlySpan<float>)[28, 172])
            Tower(stone, x, 20, 88, 0);
        foreach (float x in (ReadOnlySpan<float>)[78, 122])
            CastleParts.Banner(stone.Scene, new SKPoint(x, Foot - 62), 9);
    }

    private static void Tower(Masonry stone, float x, float half, float tall, int roof) =>
        CastleParts.DrawTower(stone, x, Foot, half, tall, roof, Course);

    private static void Face(Masonry stone, SKRect area)
    {
        stone.Scene.Canvas.DrawColor(stone.Joint);
        stone.Lay((along, down) => new(area.Left + along, area.Top + down), area.Width, area.Height, Course, (along, down) =>
            0.7f - 0.003f * along - 0.002f * down);
    }
}
