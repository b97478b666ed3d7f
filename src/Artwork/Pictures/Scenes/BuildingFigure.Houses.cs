using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>Towns, and what stands alone in the country.</summary>
internal partial class BuildingFigure
{
    private static void DrawVillage(Masonry stone)
    {
        House(stone, new SKRect(104, 92, 146, 128), 34);
        House(stone, new SKRect(24, 108, 64, 146), 32);
        House(stone, new SKRect(120, 146, 160, Foot - 4), 28);
        House(stone, new SKRect(42, 140, 92, Foot), 36);
    }

    private static void DrawTown(Masonry stone)
    {
        House(stone, new SKRect(112, 104, 150, 146), 34);
        Tower(stone, 62, 19, 108, 1);
        House(stone, new SKRect(18, 142, 58, Foot - 4), 28);
        House(stone, new SKRect(88, 134, 136, Foot), 38);
    }

    private static void DrawMill(Masonry stone)
    {
        var (scene, hub) = (stone.Scene, new SKPoint(Middle, 78));
        var tower = new RoundTower(stone, Middle, 30, Foot, Course);
        tower.DrawWall(84);
        tower.DrawRoof(86, 46, scene.Mood.Cloth, Lamp);
        tower.DrawWindow(128, -0.2f, 5);
        CastleParts.Gate(scene, Middle, Foot, 12);
        var (wood, sail) = (Lit(scene, "8A5E3A"), Lit(scene, "F2E6CC"));
        for (int i = 0; i < 4; i++)
        {
            float turn = MathF.PI * (0.13f + i / 2f);
            SKPoint At(float reach, float aside) => Light.Around(Light.Around(hub, reach, turn), aside, turn + MathF.PI / 2);
            using (var beam = Brush.Solid(scene.InkColour).Line(6))
                scene.Canvas.DrawLine(hub, At(76, 0), beam);
            using (var cloth = Brush.Linear(At(0, 0), At(0, 19), sail.Mix(Night, 0.25f), sail))
                scene.Ink(Polygon.Of([At(20, 2), At(74, 2), At(74, 20), At(20, 17)]), cloth);
            using var spar = Brush.Solid(wood).Line(2.6f);
            scene.Canvas.DrawLine(hub, At(76, 0), spar);
            for (float way = 32; way < 74; way += 13)
                scene.Canvas.DrawLine(At(way, 0), At(way, 18), spar);
        }

        using var boss = Brush.Solid(wood.Mix(Sun, 0.2f));
        scene.Ink(Curves.Oval(hub, 6, 6), boss);
    }

    private static void DrawLighthouse(Masonry stone)
    {
        var scene = stone.Scene;
        var white = stone with { Shade = stone.Shade.Mix(Sun, 0.25f), Body = stone.Body.Mix(Sun, 0.55f), Lit = Sun };
        scene.Ink(Polygon.Of([new(40, Foot), new(52, Foot - 16), new(84, Foot - 22), new(128, Foot - 20), new(152, Foot - 12), new(164, Foot)]),
            stone.Shade.Mix(stone.Body, 0.5f));
        House(stone, new SKRect(118, 152, 144, Foot - 8), 18);
        for (int band = 0; band < 4; band++)
        {
            var tower = new RoundTower(
                band % 2 == 0 ? white : white.Dyed(SKColor.Parse("D8483E"), 0.8f), Middle - 12, 17 + band * 2.6f, Foot - 10, Course);
            tower.DrawWall(66 + band * 29);
        }

        var lantern = new SKRect(76, 44, 100, 64);
        using (var glass = Brush.Linear(new(lantern.Left, 0), new(lantern.Right, 0), Lamp, SKColor.Parse("FFFBE4"), Lamp))
            scene.Ink(Polygon.Of(lantern), glass);
        new RoundTower(white, Middle - 12, 17, Foot - 10, Course).DrawCrown(68, hasMerlons: false);
        scene.Ink(Polygon.Of([new(70, 45), new(88, 26), new(106, 45)]), SKColor.Parse("C23C38"));
        Light.Glow(scene.Canvas, new SKPoint(lantern.MidX, lantern.MidY), 40, Lamp.Fade(0.5f));
    }

    private static void DrawBarracks(Masonry stone)
    {
        House(stone, new SKRect(34, 112, 92, Foot - 26), 44);
        House(stone, new SKRect(62, 128, 122, Foot), 46);
    }

    /// <summary>A half-timbered house that shows its gable and, in the shade, one side.</summary>
    /// <param name="front">The wall below the gable.</param>
    /// <param name="rise">Of the roof above it.</param>
    private static void House(Masonry stone, SKRect front, float rise)
    {
        var scene = stone.Scene;
        float deep = front.Width * 0.72f, eave = 5, overhang = 4;
        SKColor plaster = Lit(scene, "F0DDB8"), timber = Lit(scene, "7A4C30");
        var (ridge, corner) = (new SKPoint(front.MidX, front.Top - rise), new SKPoint(front.Right, front.Top));
        scene.Ink(Polygon.Of(new SKRect(front.Right, front.Top, front.Right + deep, front.Bottom - 2)), plaster.Mix(Night, 0.42f));
        using (var wall = Brush.Linear(
            new(front.Left, front.Top), new(front.Right, front.Bottom), plaster.Mix(scene.Mood.Moon, 0.4f), plaster, plaster.Mix(Night, 0.14f)))
            scene.Ink(Polygon.Of([new(front.Left, front.Bottom), new(front.Left, front.Top), ridge, corner, new(front.Right, front.Bottom)]), wall);

        using (var beam = Brush.Solid(timber).Line(2.6f))
        {
            scene.Canvas.DrawLine(front.Left, front.Top, front.Right, front.Top, beam);
            scene.Canvas.DrawLine(front.MidX, ridge.Y, front.MidX, front.Top, beam);
            scene.Canvas.DrawLine(front.Left + 1, front.Top, front.Left + 1, front.Bottom, beam);
            scene.Canvas.DrawLine(front.Right - 1, front.Top, front.Right - 1, front.Bottom, beam);
            scene.Canvas.DrawLine(front.Left + 1, front.Bottom, front.Left + front.Width * 0.3f, front.Top, beam);
            beam.Color = timber.Mix(Night, 0.4f);
            scene.Canvas.DrawLine(front.Right + deep / 2, front.Top, front.Right + deep / 2, front.Bottom, beam);
        }

        Opening(new SKRect(front.MidX - 3.5f, front.Top - rise * 0.42f, front.MidX + 3.5f, front.Top - rise * 0.12f), Lamp);
        Opening(new SKRect(
            front.Left + front.Width * 0.58f, front.Bottom - front.Height * 0.6f,
            front.Left + front.Width * 0.82f, front.Bottom), timber.Mix(Night, 0.35f));
        Opening(new SKRect(
            front.Left + front.Width * 0.24f, front.Top + front.Height * 0.28f,
            front.Left + front.Width * 0.46f, front.Top + front.Height * 0.6f), Lamp);
        Opening(new SKRect(
            front.Right + deep * 0.62f, front.Top + front.Height * 0.3f, front.Right + deep * 0.84f, front.Top + front.Height * 0.62f), Lamp);

        // The chimney stands behind the ridge.
        scene.Ink(Polygon.Of(new SKRect(ridge.X + deep * 0.55f, ridge.Y - 9, ridge.X + deep * 0.55f + 8, ridge.Y + 9)), stone.Body);
        float length = MathF.Sqrt(rise * rise + front.Width * front.Width / 4);
        SKPoint On(float along, float down) =>
            new(ridge.X - overhang + along + (corner.X + eave - ridge.X) * down / length, ridge.Y + (rise + eave) * down / length);
        scene.Ink(Polygon.Of([On(0, 0), On(deep + overhang * 2, 0), On(deep + overhang * 2, length), On(0, length)]), stone.Joint);
        stone.Tiles(scene.Mood.Cloth).Lay(On, deep + overhang * 2, length, Course * 0.8f, (_, down) => 0.78f - 0.5f * down / length, 1.1f);
        // The other half of the roof shows only its edge.
        using var edge = Brush.Solid(scene.InkColour).Line(7);
        SKPoint left = new(front.Left - eave, front.Top + eave), top = ridge - new SKPoint(overhang, 0);
        scene.Canvas.DrawLine(left, top, edge);
        using var tiles = Brush.Solid(scene.Mood.Cloth.Mix(Sun, 0.35f)).Line(4);
        scene.Canvas.DrawLine(left, top, tiles);

        void Opening(SKRect place, SKColor colour) => scene.Ink(Polygon.Of(place), colour);
    }
}
