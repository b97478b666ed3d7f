namespace Artwork.Pictures.Scenes;

/// <summary>For a creature that stands on the ground: some stones lie around its feet, unless somebody sweeps there.</summary>
internal sealed class FirmGround(bool isSwept) : Footing
{
    protected override bool IsOpen => false;

    protected override void Draw(Random chance, bool isBefore)
    {
        if (!isSwept)
            DrawStones(chance, isBefore);
    }
}
