namespace Engine.Text;

/// <summary>
/// Texts mark warnings and gains in pure colours, which glare or vanish on the game's grounds. They are drawn in the house's
/// shade of the same colour: a light one beside light letters, a dark one beside ink.
/// </summary>
internal static class MarkShades
{
    private static readonly Dictionary<Color, (Color OnNight, Color OnParchment)> Shades = new()
    {
        [Color.Parse("#FF0000")] = (Color.Parse("#FF7A6B"), Color.Parse("#B3261E")),
        [Color.Parse("#00FF00")] = (Color.Parse("#8FE07A"), Color.Parse("#2F7D2B")),
        [Color.Parse("#00FFFF")] = (Color.Parse("#9AD4FF"), Color.Parse("#1F5F9E")),
        [Color.Parse("#FF00FF")] = (Color.Parse("#E3A6FF"), Color.Parse("#8A2FB0")),
        [Color.Parse("#FFFF00")] = (Color.Parse("#FFE9A0"), Color.Parse("#8A5A00")),
        [Color.Parse("#43FF00")] = (Color.Parse("#8FE07A"), Color.Parse("#2F7D2B")),
        [Color.Parse("#00FF35")] = (Color.Parse("#8FE07A"), Color.Parse("#2F7D2B")),
    };

    /// <summary>The same for a text that has such a colour as a whole, which only those on dark grounds do.</summary>
    public static Color Of(Color letters) => Shades.TryGetValue(letters.WithAlpha(1), out var shade) ? shade.OnNight.WithAlpha(letters.A) : letters;

    public static Color Of(Color mark, Color letters)
    {
        if (!Shades.TryGetValue(mark.WithAlpha(1), out var shade))
            return mark;
        bool isInk = letters.R + letters.G + letters.B < 1.5f;
        return isInk ? shade.OnParchment : shade.OnNight;
    }
}
