namespace LocalServer.World;

/// <summary>What a downloaded picture other than a card's is drawn from.</summary>
/// <param name="Glyph">An icon of the icon package, by its name.</param>
/// <param name="Hue">0 to 359.</param>
public sealed record PictureLook(string Name, string Glyph, int Hue);
