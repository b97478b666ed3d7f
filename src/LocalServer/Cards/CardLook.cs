namespace LocalServer.Cards;

/// <summary>What a card's picture is drawn from.</summary>
/// <param name="Id">The id that pictures are asked for by.</param>
/// <param name="Glyph">Its figure.</param>
/// <param name="Colour">The name of a tone, or a hue.</param>
public sealed record CardLook(int Id, string Glyph, string Colour, int Clan, int Stars)
{
    /// <summary>A small figure before the large one: a tool, a weapon, a sign of office.</summary>
    public string? Prop { get; init; }

    /// <summary>The card's evolve level. Its forms have one figure, in ever more light.</summary>
    public int Form { get; init; } = 1;

    /// <summary>The greatest cards have art in layers, which moves in large pictures.</summary>
    public bool IsLayered => HasLayers(Stars);

    public static bool HasLayers(int stars) => stars == 9;
}
