namespace Game.Player.Avatars;

public class PhotoInfo
{
    public int cardId;

    /// <summary>How the avatar is unlocked.</summary>
    public string? unlock;

    /// <summary>The player can take it.</summary>
    public bool status;
}
