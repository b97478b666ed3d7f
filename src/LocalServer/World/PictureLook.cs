namespace LocalServer.World;

/// <summary>What a downloaded picture other than a card's is drawn from.</summary>
/// <param name="Glyph">Its figure.</param>
/// <param name="Colour">The name of a tone, or a hue.</param>
public sealed record PictureLook(string Name, string Glyph, string Colour);
