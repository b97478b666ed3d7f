using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>What armies hold outside their castles, on a clear ground at night: a watchtower, or as many houses as the look has stars.</summary>
internal sealed class SettlementPainter(bool isTower) : Painter
{
    // Of a picture 240 x 240.
    private const float Side = 240, Middle = 120, Foot = 218;

    /// <summary>From the back to the front: the left corner, the foot, and how large they are.</summary>
    private static readonly (float X, float Foot, float Size)[] houses = [(84, 172, 0.82f), (22, 198, 0.96f), (112, Foot, 1.10f)];

    protected override SKSizeI UsualSize => new((int)Side, (int)Side);

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        canvas.Scale(size.Width / Side, size.Height / Side);
        var (tone, mood, chance) = (subject.Tone("stone"), Mood.Of(subject.Look.Hue ?? 262), new Random(subject.Seed));
        var scene = new Scene(canvas, new SKSize(Side, 420), mood, subject.Seed);
        var stone = new Masonry(scene, chance, tone.Dark.Mix(mood.Near, 0.48f), tone.Dark.Mix(mood.Moon, 0.10f), tone.Base.Mix(mood.Moon, 0.10f));
        // Roofs and flags have the colour of the night, which tells whose they are.
        var dye = Colours.Of(subject.Look.Hue ?? 262, 0.48f, 0.42f);
        scene.Paint(() =>
        {
            if (isTower)
                DrawTower(stone, dye);
            else
                foreach (var (x, foot, scale) in houses.Skip(houses.Length - Math.Clamp(subject.Look.Stars, 1, houses.Length)))
                    DrawHouse(stone, new SKPoint(x, foot), scale, dye);
        });
        float reach = isTower ? 60 : 100;
        Greenery.Tussocks(scene, chance, Enumerable.Range(0, 22).Select(i => (new SKPoint(Middle - reach + 2 * reach * (i + chance.NextSingle()) / 22, Foot + 2 + 4 * chance.NextSingle()), 4 + 3 * chance.NextSingle())),
            Colours.Of(112, 0.30f, 0.28f).Mix(mood.Near, 0.4f));
    }

    private static void DrawTower(Masonry stone, SKColor dye)
    {
        const float Half = 44, Top = 92, Door = 15;
        var scene = stone.Scene;
        DrawShadow(scene, new SKPoint(Middle, Foot + 2), 66);
        CastleParts.Pennant(scene, new SKPoint(Middle, Top), 74, dye);
        var tower = new RoundTower(stone, Middle, Half, Foot, 11);
        tower.DrawWall(Top);
        tower.DrawCrown(Top, hasMerlons: true);
        tower.DrawWindow(140, -0.45f, 8);
        tower.DrawWindow(132, 0.4f, 8);
        using (var gate = Masonry.PointedArch(new SKPoint(Middle, Foot + 4), Door, 20))
        {
            stone.Frame(gate, 8);
            using var wood = Brush.Linear(new(Middle - Door, 0), new(Middle + Door, 0), SKColor.Parse("4A2E1C"), SKColor.Parse("7A4E2C"), SKColor.Parse("3A2418"));
            scene.Canvas.DrawPath(gate, wood);
        }

        using var board = Brush.Solid(scene.InkColour.Fade(0.7f)).Line(1.4f);
        for (float x = Middle - Door + 6; x < Middle + Door; x += 6)
            scene.Canvas.DrawLine(x, Foot - 26, x, Foot + 4, board);
    }

    /// <summary>A half-timbered house, seen from a corner.</summary>
    private static void DrawHouse(Masonry stone, SKPoint corner, float scale, SKColor dye)
    {
        const float Gable = 38, Long = 62, Wall = 34, Rise = 34, Eaves = 6;
        var (scene, mood) = (stone.Scene, stone.Scene.Mood);
        SKPoint At(float x, float up) => corner + new SKPoint(x * scale, -up * scale);
        DrawShadow(scene, At((Gable + Long) / 2, 1), 64 * scale);
        var (plaster, timber) = (SKColor.Parse("D8BE94").Mix(mood.Near, 0.22f), SKColor.Parse("4E3222").Mix(mood.Near, 0.25f));
        scene.Ink(Polygon.Of([At(Gable + 34, Wall + Rise - 6), At(Gable + 34, Wall + Rise + 16), At(Gable + 45, Wall + Rise + 16), At(Gable + 45, Wall + Rise - 6)]), stone.Body);
        scene.Ink(Polygon.Of([At(Gable, 0), At(Gable + Long, 0), At(Gable + Long, Wall), At(Gable, Wall)]), plaster);
        scene.Ink(Polygon.Of([At(0, 0), At(Gable, 0), At(Gable, Wall), At(Gable / 2, Wall + Rise), At(0, Wall)]), plaster.Mix(mood.Near, 0.28f));
        using (var beam = Brush.Solid(timber).Line(3.4f * scale))
        {
            foreach (var (x, up, toX, toUp) in (ReadOnlySpan<(float, float, float, float)>)[
                (Gable + 1, 1, Gable + 1, Wall), (Gable + 22, 1, Gable + 22, Wall), (Gable + 42, 1, Gable + 42, Wall), (Gable + Long - 1, 1, Gable + Long - 1, Wall), (Gable + 1, 2, Gable + Long - 1, 2), (Gable + 42, 3, Gable + Long - 1, Wall - 2),
                (2, 1, 2, Wall), (2, 2, Gable, 2), (2, Wall, Gable, Wall), (Gable / 2, Wall, Gable / 2, Wall + Rise - 4), (6, Wall, Gable / 2, Wall + 18), (Gable - 6, Wall, Gable / 2, Wall + 18)])
                scene.Canvas.DrawLine(At(x, up), At(toX, toUp), beam);
        }

        var window = At(Gable + 12, 18);
        CastleParts.Window(scene, window.X, window.Y, 3.6f * scale, 4.2f * scale);
        window = At(Gable / 2, 18);
        CastleParts.Window(scene, window.X, window.Y, 3.6f * scale, 4.2f * scale);

        // Rows of tiles from the ridge down to the eaves
        SKPoint On(float along, float down) => At(Gable / 2 - 4 + (Long + 8) * along + (Gable / 2 + Eaves) * down, Wall + Rise + 2 - (Rise + Eaves) * down);
        scene.Ink(Polygon.Of([On(0, 0), On(1, 0), On(1, 1), On(0, 1)]), stone.Joint);
        float length = Long * scale, slope = 46 * scale;
        stone.Dyed(dye, 0.62f).Lay((along, down) => On(along / length, down / slope), length, slope, 8 * scale, (along, down) => 0.42f + 0.25f * along / length - 0.10f * down / slope, 1.1f);
        using var verge = Brush.Solid(timber.Mix(mood.Moon, 0.12f)).Line(4 * scale);
        scene.Canvas.DrawLine(At(-5, Wall - 6), At(Gable / 2 - 2, Wall + Rise + 3), verge);
        scene.Canvas.DrawLine(On(0, 0), On(0, 1), verge);
    }

    private static void DrawShadow(Scene scene, SKPoint middle, float reach)
    {
        using var shade = Brush.Solid(SKColors.Black.Fade(0.55f)).Blur(4);
        scene.Canvas.DrawOval(middle.X, middle.Y, reach, reach * 0.14f, shade);
    }
}
