namespace Artwork.Pictures.Scenes;

/// <summary>For a creature that stands on the ground: some stones lie around its feet.</summary>
internal sealed class FirmGround : Footing
{
    protected override bool IsOpen => false;

    protected override void Draw(Random chance, bool isBefore) => DrawStones(chance, isBefore);
}
