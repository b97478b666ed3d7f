using SkiaSharp;

namespace Artwork.Pictures.Scenes;

/// <summary>The dark hole through which a creature has come up.</summary>
internal sealed class BrokenEarth : BrokenGround
{
    protected override float Least => 0.23f;

    protected override (float Wide, float Close) Shade => (0.35f, 0.40f);

    protected override void Draw(Random chance, bool isBefore)
    {
        if (isBefore)
        {
            DrawSoil(chance);
            DrawSlabs(chance, isBefore);
            DrawStones(chance, isBefore);
            return;
        }

        using (var dark = Brush.Down(Middle.Y - High, Middle.Y + High, SKColor.Parse("0A060E"), Deep))
            DrawHole(chance, dark);
        DrawSlabs(chance, isBefore);
    }
}
