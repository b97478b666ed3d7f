namespace Game.Ui.Visuals;

/// <summary>A frame whose edges and centre are repeated, not stretched.</summary>
public sealed class EXT_TiledSprite : Sprite
{
    public EXT_TiledSprite() => Kind = SpriteKind.Tiled;

    /// <summary>Puts the frame on whole pixels; its size is its own, not the sprite's.</summary>
    public override void MakePixelPerfect()
    {
        var place = LocalPosition;
        LocalPosition = new Vector3(MathF.Round(place.X), MathF.Round(place.Y), MathF.Round(place.Z));
        LocalScale = new Vector3(MathF.Round(LocalScale.X), MathF.Round(LocalScale.Y), 1);
    }
}
