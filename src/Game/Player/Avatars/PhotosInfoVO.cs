namespace Game.Player.Avatars;

/// <summary>The cards that can stand for the player.</summary>
public sealed class PhotosInfoVO : BaseVO
{
    public List<PhotoInfo>? avatar;
}
