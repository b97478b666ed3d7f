namespace Game.Login.Loading;

/// <summary>A link from outside that opens a place in the game: the word that the program was started with.</summary>
public static class DeepLink
{
    /// <summary>The host sets it before the game starts.</summary>
    public static string StartWord { get; set; } = "";
}
