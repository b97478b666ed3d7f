using SkiaSharp;

namespace Artwork.Pictures.People;

/// <summary>How someone looks. The words of a line say it, in any order; what they leave open follows from the figure's name.</summary>
internal sealed class Person
{
    private static readonly string[] Ages = ["child", "young", "grown", "old"];
    private static readonly string[] Moods = ["calm", "merry", "stern", "sly", "singing", "worried", "dreamy", "furious"];
    private static readonly string[] Noses = ["snub", "straight", "hooked", "broad"];
    private static readonly string[] Turns = ["aside", "halfway", "ahead"];
    private static readonly string[] Beards = ["shaven", "moustache", "goatee", "bearded", "longbeard", "overcast"];
    private static readonly string[] MensHair = ["crop", "swept", "curls", "bald"];
    private static readonly string[] WomensHair = ["long", "braid", "bun", "bob", "curls", "ponytail", "waves", "braids", "snakes", "flames"];
    private static readonly string[] Marks =
    [
        "woman", "man", "freckles", "mask", "pointed", "glasses", "scar", "earrings",
        "painted", "gown", "collar", "fangs", "wings", "throne", "beak", "stairs", "oaken", "gate", "girdle", "unfinished", "asleep", "smitten",
        "chequered",
    ];

    /// <summary>How they carry their head, and from where a card shows them.</summary>
    private static readonly string[] Views = ["left", "up", "bent", "bowing", "profile", "close", "far"];

    private static readonly string[] Faces = ["oval", "round", "narrow", "square", "heart"];
    private static readonly string[] Gazes = ["clear", "large", "hooded", "slanted"];
    private static readonly string[] Clothes =
        ["tunic", "cloak", "coat", "robe", "armour", "fur", "ruff", "scarf", "apron", "barrel", "stripes", "vest"];

    /// <summary>The ways in which a dress is made.</summary>
    private static readonly Dictionary<string, string[]> Cuts = new()
    {
        ["robe"] = ["plain", "toga", "stole", "necklace"],
        ["coat"] = ["plain", "uniform"],
        ["armour"] = ["plain", "tabard", "scales"],
    };

    private static readonly Dictionary<string, string> Skins = new()
    {
        ["pale"] = "FFD8BC", ["rosy"] = "FCB88C", ["tan"] = "EBA566", ["brown"] = "BC6E3C", ["dark"] = "96532E", ["ashen"] = "CFC6DC",
        ["bone"] = "EFE4C8", ["thunder"] = "7C8A92",
        ["marble"] = "CFC8BE", ["gilded"] = "EDBE52", ["ember"] = "F7A23C",
    };

    private static readonly Dictionary<string, string> Hairs = new()
    {
        ["raven"] = "30284A", ["chestnut"] = "7A4526", ["ginger"] = "CC6226", ["blond"] = "E0AE52", ["grey"] = "A6A3B4",
        ["white"] = "ECE6E4", ["jade"] = "4FA348", ["marbled"] = "A79F96", ["fiery"] = "EE5A20", ["golden"] = "D2942C",
    };

    private static readonly string[] EyeColours = ["8A5426", "3E86C0", "8A5426", "4C9A5A", "7A8AA8"];

    private static readonly HashSet<string> Known =
    [
        .. Ages, .. Stature.Names, .. Moods, .. Noses, .. Turns, .. Beards, .. MensHair, .. WomensHair, .. Clothes,
        .. Cuts.Values.SelectMany(cuts => cuts), .. Marks, .. Mantle.Names, .. Foreground.Names, .. Views, .. Faces, .. Gazes, .. Skins.Keys,
        .. Hairs.Keys,
    ];

    private readonly HashSet<string> words;
    private readonly int seed;

    public Person(string name, string line)
    {
        string[] all = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        words = [.. all.Where(word => !word.Contains('='))];
        var figures = all.Where(word => word.Contains('=')).ToDictionary(word => word[..word.IndexOf('=')], word => word[(word.IndexOf('=') + 1)..]);
        seed = Subject.SeedOf(figures.GetValueOrDefault("as", name));
        Hat = figures.GetValueOrDefault("hat");
        Held = figures.GetValueOrDefault("with");
        Other = figures.GetValueOrDefault("other");
        Pose = Pose.Find(figures.GetValueOrDefault("pose"));
        Gesture = figures.GetValueOrDefault("free");
        Lining = figures.GetValueOrDefault("lining");
        string? unknown = words.FirstOrDefault(word => !Known.Contains(word))
            ?? figures.Keys.FirstOrDefault(key => key is not ("as" or "hat" or "with" or "other" or "pose" or "free" or "lining"))
            ?? (Lining == null || Outfit.HasDye(Lining) ? null : Lining)
            ?? (Gesture == null || People.Gesture.Has(Gesture) ? null : Gesture);
        if (unknown != null)
            throw new FormatException($"{name}: nobody looks \"{unknown}\"");
        IsWoman = words.Contains("woman") || !words.Contains("man") && seed % 2 == 0;
        Age = Array.IndexOf(Ages, Pick(Ages[1..], 3, Ages));
        Stature = Stature.Of(Pick(Stature.Names, 5));
        Mood = Pick(Moods[..3], 7, Moods);
        Nose = Pick(IsWoman || Age == 0 ? Noses[..2] : Noses, 11, Noses);
        Face = Pick(Faces, 43);
        Gaze = Pick(Gazes, 47);
        Turn = Pick(Turns, 13) switch { "aside" => 0.85f, "halfway" => 0.5f, _ => 0.1f };
        Skin = SKColor.Parse(Skins[Pick([.. Skins.Keys.Take(5)], 17, [.. Skins.Keys])]);
        Hair = SKColor.Parse(Hairs[Pick(Age == 3 ? ["grey", "white"] : ["raven", "chestnut", "ginger", "blond"], 19, [.. Hairs.Keys])]);
        Quirk = seed / 41 % 5 / 2f - 1;
        Taste = seed / 53 % 97;
        string ownEyes = EyeColours[seed / 37 % EyeColours.Length];
        Eyes = SKColor.Parse(Has("fangs") ? "F03018" : Has("marble") ? "8E8A92" : Has("gilded") ? "B87A20" : ownEyes);
        Style = Pick(IsWoman ? WomensHair[..8] : MensHair, 23, [.. WomensHair, .. MensHair]);
        Beard = Pick(IsWoman || Age == 0 ? Beards[..1] : Beards[..5], 29, Beards);
        Dress = Pick(Clothes[..4], 31, Clothes);
        Cut = Cuts.TryGetValue(Dress, out string[]? cuts) ? Pick(cuts, 59) : "plain";
    }

    public bool IsWoman { get; }

    /// <summary>From 0, a child, to 3, old.</summary>
    public int Age { get; }

    public Stature Stature { get; }

    public string Mood { get; }
    public string Nose { get; }

    /// <summary>The outline of the face.</summary>
    public string Face { get; }

    /// <summary>The shape of the eyes.</summary>
    public string Gaze { get; }

    /// <summary>Sets faces of one kind apart, from -1, short with large eyes, to 1.</summary>
    public float Quirk { get; }

    /// <summary>Chooses among clothes and ways to stand where no word says which.</summary>
    public int Taste { get; }

    /// <summary>How far the head is turned to the right; at 1 one ear is out of sight.</summary>
    public float Turn { get; }

    public SKColor Skin { get; }
    public SKColor Hair { get; }
    public SKColor Eyes { get; }
    public string Style { get; }
    public string Beard { get; }
    public string Dress { get; }

    /// <summary>How it is made.</summary>
    public string Cut { get; }

    /// <summary>What they wear on the head: a figure, or what <see cref="Headgear"/> draws.</summary>
    public string? Hat { get; }

    /// <summary>What they hold, whatever their card has with it.</summary>
    public string? Held { get; }

    /// <summary>What is in their nearer hand besides.</summary>
    public string? Other { get; }

    /// <summary>The colour of their second cloth.</summary>
    public string? Lining { get; }

    /// <summary>Angels wear white, and their wings are as large as they are.</summary>
    public bool IsAngel => Hat == "halo" && Has("wings");

    /// <summary>None for a bust.</summary>
    public Pose? Pose { get; }

    /// <summary>What their free hand does; see <see cref="People.Gesture"/>.</summary>
    public string? Gesture { get; }

    public bool Has(string word) => words.Contains(word);

    /// <summary>Whichever of all the words the line has, or else one of the usual ones.</summary>
    private string Pick(string[] usual, int salt, string[]? all = null) =>
        Array.Find(all ?? usual, words.Contains) ?? usual[seed / salt % usual.Length];
}
