namespace Game.Player.Avatars;

/// <summary>The cards that can stand for the player.</summary>
public class PhotosInfoVO : BaseVO
{
    public List<PhotoInfo>? avatar;
}
