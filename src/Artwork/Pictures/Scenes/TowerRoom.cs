using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>
/// What the floors of a tower are built of. All is seen from in front and above: the tops of walls lie in the light, their faces in the shade.
/// </summary>
internal static class TowerRoom
{
    /// <summary>The height of the land in which its lines would be as thick.</summary>
    private const float Land = 420;

    /// <summary>Of trodden floors by torchlight.</summary>
    private static readonly SKColor Dust = SKColor.Parse("C9A680");

    /// <summary>How wide the stones on top of a wall are at most.</summary>
    private const float Slab = 12;

    /// <summary>For whatever lies or stands on a board: all of it has lines of the same width.</summary>
    public static Scene SceneOf(SKCanvas canvas, float width, Subject subject) => new(canvas, new SKSize(width, Land), Mood.Of(), subject.Seed);

    /// <summary>Walls of grey stone, of which only the tops are lit.</summary>
    public static Masonry Walls(SKCanvas canvas, SKSize size, Subject subject)
    {
        var (tone, scene) = (subject.Tone("stone"), SceneOf(canvas, size.Width, subject));
        var mood = scene.Mood;
        return new(scene, new Random(subject.Seed), tone.Dark.Mix(mood.Near, 0.42f),
            tone.Dark.Mix(mood.Moon, 0.16f), tone.Base.Mix(mood.Moon, 0.38f));
    }

    /// <summary>What a floor's colour is by the light of the torches: warm, and brighter than the fog over places that nobody has seen.</summary>
    public static SKColor Underfoot(SKColor colour) => colour.Mix(Dust, 0.16f);

    /// <summary>A wall's top and the face below it, without a line of ink around them, so that pieces join.</summary>
    /// <param name="face">How high the face is.</param>
    public static void DrawWall(Masonry stone, SKRect wall, float face, float course = 15)
    {
        var canvas = stone.Scene.Canvas;
        var top = new SKRect(wall.Left, wall.Top, wall.Right, wall.Bottom - face);
        using (var joint = Brush.Solid(stone.Joint))
            canvas.DrawRect(wall, joint);
        if (face > 0)
        {
            stone.Lay((along, down) => new(wall.Left + along, top.Bottom + down),
                wall.Width, face, course, (_, down) => 0.46f - 0.30f * down / face, 1.9f);
            using var shade = Brush.Down(top.Bottom, top.Bottom + course * 0.8f, stone.Scene.InkColour.Fade(0.75f), stone.Scene.InkColour.Fade(0));
            canvas.DrawRect(wall.Left, top.Bottom, wall.Width, course * 0.8f, shade);
        }

        if (top.Height > top.Width)
            stone.Lay((along, down) => new(top.Left + down, top.Top + along), top.Height, top.Width, MathF.Min(top.Width, Slab), Light, 2);
        else
            stone.Lay((along, down) => new(top.Left + along, top.Top + down), top.Width, top.Height, MathF.Min(top.Height, Slab), Light, 2);
        using var edge = Brush.Solid(stone.Lit.Mix(SKColors.White, face > 0 ? 0.35f : 0)).Line(1.6f);
        canvas.DrawLine(top.Left, top.Bottom - 1, top.Right, top.Bottom - 1, edge);

        float Light(float along, float down) => 0.64f + 0.22f * stone.Chance.NextSingle();
    }
}
