using System.Text.RegularExpressions;
using SkiaSharp;

namespace Artwork.Pictures;

/// <summary>Finds a fitting picture for a name that nobody wrote a recipe for.</summary>
internal static partial class NameReader
{
    /// <summary>Words of the game whose icon bears another name.</summary>
    private static readonly Dictionary<string, string> Motifs = new(StringComparer.OrdinalIgnoreCase)
    {
        ["achievement"] = "Trophy", ["alchemy"] = "FlaskRoundBottom", ["ap"] = "Flash", ["arena"] = "ShieldSword", ["atk"] = "Sword",
        ["attack"] = "Sword", ["auction"] = "Gavel", ["bag"] = "BagPersonal", ["battle"] = "SwordCross", ["boss"] = "Skull", ["bp"] = "SwordCross",
        ["card"] = "CardsPlaying", ["cards"] = "CardsPlaying", ["chest"] = "TreasureChest", ["city"] = "Castle", ["combo"] = "CardsPlaying",
        ["craft"] = "Anvil", ["daily"] = "CalendarStar", ["deck"] = "Cards",
        ["def"] = "Shield", ["enhance"] = "AutoFix", ["equipment"] = "ShieldSword",
        ["event"] = "PartyPopper", ["evolve"] = "StarShooting", ["exp"] = "ChevronTripleUp", ["festival"] = "PartyPopper", ["forge"] = "Anvil",
        ["fp"] = "HandHeart", ["friend"] = "AccountHeart", ["gacha"] = "CrystalBall", ["gems"] = "DiamondStone", ["gem"] = "DiamondStone",
        ["gold"] = "Gold", ["guild"] = "ShieldHome", ["gvg"] = "Fencing", ["helmet"] = "RacingHelmet", ["hero"] = "ChessKnight", ["home"] = "Castle",
        ["hp"] = "Heart", ["mail"] = "Email", ["maze"] = "Labyrinth", ["mission"] = "ScriptText", ["npc"] = "WizardHat", ["payment"] = "DiamondStone",
        ["potion"] = "BottleTonic", ["pvp"] = "SwordCross", ["quest"] = "MapLegend", ["rank"] = "Podium", ["reward"] = "Gift", ["rewards"] = "Gift",
        ["shop"] = "Store", ["siege"] = "ChessRook", ["skill"] = "AutoFix",
        ["slots"] = "SlotMachine", ["summon"] = "CrystalBall", ["task"] = "ScriptText",
        ["tournament"] = "Trophy", ["tower"] = "ChessRook", ["treasure"] = "TreasureChest", ["upgrade"] = "ArrowUpBold", ["vip"] = "Crown",
        ["war"] = "Fencing", ["weapon"] = "Sword", ["zodiac"] = "ZodiacLeo",
    };

    /// <summary>Words that say where a picture is used, not what it shows.</summary>
    private static readonly HashSet<string> Fillers = new(StringComparer.OrdinalIgnoreCase)
    {
        "ui", "bg", "icon", "icons", "common", "button", "btn", "sprite", "image", "img", "pic", "texture", "item", "vitem", "small", "big", "new",
        "normal", "default", "panel", "module", "prefabs", "effect", "the", "a", "of", "on", "off", "left", "right", "up", "down", "chrome", "misc",
    };

    private static readonly string[] Charms =
    [
        "TreasureChest", "BottleTonic", "CrystalBall", "ScriptText", "Feather", "Necklace", "Ring", "Key", "Candle", "BookOpenVariant", "Anvil",
        "Sword", "Shield", "Crown", "Hourglass", "FlaskRoundBottom", "Bell", "Compass", "Horseshoe", "Trophy", "Leaf", "Mushroom", "Torch", "Bone",
    ];

    /// <summary>An icon whose name is a word of the given name, or one that always stays with this name.</summary>
    public static string GlyphFor(string name)
    {
        string[] words = Words(name);
        foreach (string word in words)
        {
            if (Motifs.TryGetValue(word, out string? motif) && Glyphs.Has(motif))
                return motif;
        }

        foreach (string word in words)
        {
            if (word.Length < 3)
                continue;
            if (Glyphs.Has(word))
                return word;
            if (word.EndsWith('s') && Glyphs.Has(word[..^1]))
                return word[..^1];
        }

        return Charms[Subject.SeedOf(name) % Charms.Length];
    }

    public static Recipe Guess(string name)
    {
        var (kind, size) = KindFor(name);
        return new Recipe(name, kind, new Look { Size = size }, "name");
    }

    /// <summary>The words of a name as a heading.</summary>
    public static string Title(string name)
    {
        string text = string.Join(' ', WordPattern().Matches(name[(name.LastIndexOf('/') + 1)..]).Select(m => m.Value.ToLowerInvariant()));
        return text.Length == 0 ? name : char.ToUpperInvariant(text[0]) + text[1..];
    }

    private static (string Kind, SKSizeI Size) KindFor(string name)
    {
        bool Says(string word) => name.Contains(word, StringComparison.OrdinalIgnoreCase);
        if (Says("button") || Says("btn"))
            return ("button", default);
        if (Says("border") || Says("frame"))
            return ("metalframe", default);
        if (Says("panel") || Says("_bg"))
            return ("panel", default);
        if (Says("bg_") || Says("background") || Says("map"))
            return ("background", default);
        if (Says("head_") || Says("avatar") || Says("npc"))
            return ("portrait", default);
        if (Says("flag"))
            return ("flag", default);
        if (Says("arrow"))
            return ("icon", new SKSizeI(48, 48));
        return ("icon", default);
    }

    private static string[] Words(string name) =>
        [.. WordPattern().Matches(name).Select(m => m.Value).Where(w => !Fillers.Contains(w)).Reverse()];

    [GeneratedRegex("[A-Z]?[a-z]+|[A-Z]+(?![a-z])")]
    private static partial Regex WordPattern();
}
