namespace Artwork.Pictures;

/// <summary>Fills in what a card's look leaves open, so that every card number has a creature, a colour and a rank.</summary>
internal static class CardLooks
{
    private static readonly string[] Creatures =
    [
        "Dragon", "Wolf", "Lion", "Demon", "Helm", "Phoenix", "Stag", "Golem", "Raven", "Bear", "Boar", "Cobra", "Reaper", "Witch", "Valkyrie",
        "Tiger", "Scarab", "Owl", "Unicorn", "Spider", "Cat", "Bat", "Snake", "Ghost", "Skull", "Horse", "Ninja", "Pirate", "Shark", "Tortoise",
        "Jellyfish", "Elephant", "Dolphin", "Butterfly", "Turtle", "ChessKnight", "ChessQueen", "ChessKing", "ChessRook", "ChessBishop",
        "WizardHat", "Halloween", "Fire", "Snowflake", "FlowerPoppy", "Mushroom", "AxeBattle", "BowArrow", "SwordCross", "CrystalBall",
        "SkullCrossbones", "GuyFawkesMask", "Eye",
    ];

    private static readonly string[] Companions = ["SwordCross", "Shield", "Hexagram"];

    /// <summary>Hues of the three clans: steel blue, forest green, blood red; cards keep near to their clan's.</summary>
    private static readonly float[] ClanHues = [250, 215, 140, 350];

    public static Look Complete(Look look, Subject subject)
    {
        var number = subject.Id > 0 ? subject.Id : subject.Seed;
        var hue = look.Clan is > 0 and < 4 ? ClanHues[look.Clan] + number * 37 % 90 - 45 : number * 137 % 360;
        return look with
        {
            Glyph = look.Glyph ?? Creatures[(uint)(number * 31) % Creatures.Length],
            Hue = look.Hue ?? hue,
            Stars = look.Stars > 0 ? look.Stars : 1 + number % 5,
            Second = look.Second ?? (number % 4 == 1 ? Companions[(uint)(number / 4) % Companions.Length] : null),
        };
    }
}
