namespace Game.Home.SideBar;

/// <summary>Changes the icon and the caption of a button of the side tool bar.</summary>
public sealed class SideButtonDataVO(string? tag, string? sprite, string? contextKey, string? dirextText)
{
    public string? tag = tag;
    public string? sprite = sprite;

    /// <summary>The key of the caption.</summary>
    public string? contextKey = contextKey;

    /// <summary>The caption itself, for a button without a key.</summary>
    public string? dirextText = dirextText;
}
