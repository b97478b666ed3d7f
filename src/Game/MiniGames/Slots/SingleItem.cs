namespace Game.MiniGames.Slots;

/// <summary>A cell of a reel.</summary>
public sealed class SingleItem : Component
{
    public OTA_Texture picture = null!;

    /// <summary>The place of its symbol in the reel's order.</summary>
    [SetByCode] public int ConfigIndex;

    public string? Symbol { get; private set; }

    public void SetContent(string? type)
    {
        Symbol = type;
        if (!string.IsNullOrEmpty(type))
            picture.SetMiscRes(type, needActive: true);
    }
}
