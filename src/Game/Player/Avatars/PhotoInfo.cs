namespace Game.Player.Avatars;

public sealed class PhotoInfo
{
    private const string ByCard = "4";

    public int cardId;

    /// <summary>How the avatar is unlocked: a kind, an underscore and a value.</summary>
    public string? unlock;

    /// <summary>The player can take it.</summary>
    public bool status;

    /// <summary>The condition in words.</summary>
    public string desc => unlock?.Split('_') is [var kind, var value]
        ? DataStr.getString("rolelooks.unlock." + kind, kind == ByCard ? Names.OfCard(value) : value)
        : "-";
}
