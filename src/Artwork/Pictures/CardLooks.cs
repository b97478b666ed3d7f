namespace Artwork.Pictures;

/// <summary>Fills in what a card's look leaves open, so that every card number has a creature, a colour and a rank.</summary>
internal static class CardLooks
{
    private static readonly string[] Creatures =
    [
        "wolf-head", "lion", "pegasus", "tiger-head", "eagle-head", "bear-head", "raven", "cavalry", "visored-helm", "elf-helmet", "horned-reptile",
    ];

    /// <summary>Dusk for cards without a clan, then steel blue, forest green and blood red.</summary>
    private static readonly float[] SkyHues = [262, 220, 152, 340];

    public static float SkyHue(int clan) => SkyHues[Math.Clamp(clan, 0, SkyHues.Length - 1)];

    public static Look Complete(Look look, Subject subject)
    {
        int number = subject.Id > 0 ? subject.Id : subject.Seed;
        return look with
        {
            Glyph = look.Glyph ?? Creatures[number % Creatures.Length],
            Hue = look.Hue ?? number % 360 * 137 % 360,
            Stars = look.Stars > 0 ? look.Stars : 1 + number % 5,
        };
    }
}
