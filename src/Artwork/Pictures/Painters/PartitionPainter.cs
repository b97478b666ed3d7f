using Artwork.Pictures.Scenes;
using SkiaSharp;

namespace Artwork.Pictures.Painters;

/// <summary>
/// A wall that stands on the border between two cells of a board, from one post to the next, with its shadow on the floor. Many make one wall,
/// for they share their posts. A picture that is wider than high shows its front, a high one only its top and the front of the nearer post.
/// </summary>
internal sealed class PartitionPainter : Painter
{
    private const float Cell = 100, Shadow = 28;

    /// <summary>Half of what walls and posts cover of the floor, and how high they rise. Over the wall one sees who stands behind it.</summary>
    private const float Wall = 9, Post = 11, WallRise = 18, Rise = 36;

    /// <summary>Room for the lines around a post.</summary>
    private const float Line = 2, Margin = Post + Line;

    protected override SKSizeI UsualSize => new((int)(Cell + 2 * Margin), (int)(Rise + 2 * Margin + Shadow));

    public override void Paint(SKCanvas canvas, SKSize size, Subject subject)
    {
        var stone = TowerRoom.Walls(canvas, size, subject);
        bool isAcross = size.Width > size.Height;
        canvas.Translate(Margin, Margin + Rise);
        using (var shade = Brush.Solid(stone.Scene.InkColour.Fade(0.85f)).Blur(5))
            canvas.DrawRect(isAcross ? new SKRect(0, 0, Cell, Wall + 12) : new SKRect(0, 0, Wall + 12, Cell), shade);
        DrawPost(stone, 0, 0);
        DrawBlock(stone, isAcross ? new SKRect(Post, -Wall, Cell - Post, Wall) : new SKRect(-Wall, Post, Wall, Cell - Post), WallRise);
        DrawPost(stone, isAcross ? Cell : 0, isAcross ? 0 : Cell);
    }

    private static void DrawPost(Masonry stone, float x, float y) => DrawBlock(stone, new SKRect(x - Post, y - Post, x + Post, y + Post), Rise);

    /// <param name="ground">What it covers of the floor.</param>
    private static void DrawBlock(Masonry stone, SKRect ground, float rise)
    {
        var block = new SKRect(ground.Left, ground.Top - rise, ground.Right, ground.Bottom);
        using (var ink = Brush.Solid(stone.Scene.InkColour))
            stone.Scene.Canvas.DrawRect(SKRect.Inflate(block, Line, Line), ink);
        TowerRoom.DrawWall(stone, block, rise, course: 13);
    }
}
