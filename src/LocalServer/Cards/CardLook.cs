namespace LocalServer.Cards;

/// <summary>What a card's picture is drawn from.</summary>
/// <param name="Id">The id that pictures are asked for by; all forms of a card share it.</param>
/// <param name="Glyph">An icon of the icon package, by its name.</param>
/// <param name="Hue">0 to 359.</param>
public sealed record CardLook(int Id, string Glyph, int Hue, int Clan, int Stars, string Name)
{
    /// <summary>The greatest cards have art in layers, which moves in large pictures.</summary>
    public bool IsLayered => HasLayers(Stars);

    public static bool HasLayers(int stars) => stars == 9;
}
