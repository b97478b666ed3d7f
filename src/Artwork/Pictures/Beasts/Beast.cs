using Artwork.Pictures.Beasts.Bodies;
using Artwork.Pictures.Beasts.Errands;
using Artwork.Pictures.Figures;
using SkiaSharp;

namespace Artwork.Pictures.Beasts;

/// <summary>How a beast looks, from the words of its line.</summary>
internal sealed class Beast
{
    private static readonly string[] Moods = ["calm", "fierce", "sleepy", "startled", "asleep"];
    private static readonly string[] Marks =
    [
        "stripes", "patches", "bands", "blaze", "saddle", "tips", "slit", "ring", "snarl", "mane", "tusks", "wings", "fins", "spikes",
        "beard", "grin", "smile", "crest", "moss", "ears", "shaggy", "heart", "pedestal", "crown",
        "lord", "uniform", "chain", "suit", "glasses", "shades", "bridle", "rearing", "halter", "wide", "low",
        "books", "supper", "grudge", "visitor", "librarian", "ambush", "fence", "waiting", "nervous", "tying", "vain", "indoors", "landlady",
    ];

    private static readonly string[] Growths = ["horns", "antlers", "horn"];

    private static readonly string[] Grounds = ["earth", "water", "sea", "mist", "ground"];

    private static readonly string[] Parts = ["coat", "eyes", "nose", "pale", "dark", "tips", "with"];

    private readonly string name;
    private readonly string kind;
    private readonly HashSet<string> words;
    private readonly Dictionary<string, string> materials;

    public Beast(string name, string line)
    {
        this.name = name;
        string[] all = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        words = [.. all.Skip(1).Where(word => !word.Contains('='))];
        materials = all.Where(word => word.Contains('=')).ToDictionary(word => word[..word.IndexOf('=')], word => word[(word.IndexOf('=') + 1)..]);
        string[] known = [.. Moods, .. Marks, .. Errand.Names, .. Growths, .. Grounds];
        if (words.Except(known).Concat(materials.Keys.Except(Parts)).FirstOrDefault() is { } unknown)
            throw new FormatException($"{name}: no beast looks \"{unknown}\"");
        kind = all[0];
        Mood = Array.Find(Moods, words.Contains) ?? Moods[0];
        Horns = Array.Find(Growths, words.Contains);
        Errand = Errand.Of(words);
        Seed = Subject.SeedOf(name);
    }

    public string Mood { get; }

    /// <summary>What grows on its head, if anything.</summary>
    public string? Horns { get; }

    /// <summary>What it is up to, which shows below its head.</summary>
    public Errand? Errand { get; }

    public int Seed { get; }

    /// <summary>What it has with it, in place of what would lie beside it on its card.</summary>
    public string? Held => materials.GetValueOrDefault("with");

    /// <summary>What it comes out of when it is as large as a boss, or "ground" if it has feet or a bottom to stand on.</summary>
    public string Ground => Array.Find(Grounds, words.Contains) ?? kind switch
    {
        "shark" or "angler" or "octopus" or "squid" or "turtle" or "waterfall" => "water",
        "ship" => "sea",
        "dragon" or "demon" when Has("fins") => "water",
        "skull" when Has("wings") => "mist",
        "ghost" or "smoke" or "axolotl" or "gust" or "jellyfish" or "moth" or "bee" => "mist",
        "spider" or "scarab" or "mimic" or "snail" or "egg" or "bottle" or "stew" or "book" or "books" or "candle"
            or "cloud" or "duck" or "fisher" or "rook" or "wood" or "pawn" or "doll" or "tooth" or "turkey"
            or "adviser" or "chance" or "coffin" or "draught" or "eyestalk" or "headstone" or "knitter" or "mirror"
            or "bonfire" or "cards" or "crown" or "gate" or "grate" or "lamp" or "niche" or "pack" or "portal" or "present"
            or "runestone" or "strongbox" or "thunderhead" or "wicket"
            or "frog" or "gourmet" or "mantis" or "scarecrow" or "scorpion" or "troll" or "widow" => "ground",
        _ => "earth",
    };

    /// <param name="own">The colour of its card, which its fur or scales have unless its line says otherwise.</param>
    public IBeastBody Shape(SKColor own) => ShapeOf(ColourOf("coat", own));

    private IBeastBody ShapeOf(SKColor coat) => kind switch
    {
        "ace" => new AceBody(this, coat),
        "acorn" or "sprout" => new SeedBody(this, kind, coat),
        "adviser" => new AdviserBody(this, coat),
        "angler" => new FishBody(this, coat),
        "armour" => new ArmourBody(this, coat),
        "axolotl" => new AxolotlBody(this, coat),
        "bonfire" => new BonfireBody(this, coat),
        "book" => new BookBody(this, coat),
        "books" or "candle" => new LessonBody(this, kind, coat),
        "bottle" => new BottleBody(this, coat),
        "cactus" => new CactusBody(this, coat),
        "cards" => new CardFanBody(this, coat),
        "chance" => new ChanceBody(this, coat),
        "clock" => new ClockBody(this, coat),
        "clockwork" => new ClockworkBody(this, coat),
        "cloud" => new CloudBody(this, coat),
        "coffin" => new CoffinBody(this, coat),
        "crown" => new CrownBody(this, coat),
        "demon" or "ogre" => new DemonBody(this, kind, coat),
        "doll" => new DollBody(this, coat),
        "door" => new DoorBody(this, coat),
        "dragon" => new DragonBody(this, coat),
        "duck" => new DuckBody(this, coat),
        "draught" => new DraughtBody(this, coat),
        "eagle" => new EagleBody(this, coat),
        "egg" => new EggBody(this, coat),
        "eyestalk" => new EyestalkBody(this, coat),
        "fisher" => new FisherBody(this, coat),
        "flytrap" => new FlytrapBody(this, coat),
        "frog" => new FrogBody(this, coat),
        "gate" or "grate" or "niche" or "wicket" or "portal" => new GateBody(this, kind, coat),
        "ghost" => new GhostBody(this, coat),
        "gorilla" => new GorillaBody(this, coat),
        "gourmet" => new GourmetBody(this, coat),
        "grass" => new GrassBody(this, coat),
        "gust" => new GustBody(this, coat),
        "hat" => new HatBody(this, coat),
        "headstone" => new HeadstoneBody(this, coat),
        "hill" => new HillBody(this, coat),
        "hillock" => new HillockBody(this, coat),
        "hive" => new HiveBody(coat),
        "horse" => new HorseBody(this, coat),
        "hostess" => new HostessBody(this, coat),
        "hummingbird" => new HummingbirdBody(this, coat),
        "imp" or "prince" => new ImpBody(this, kind, coat),
        "jellyfish" => new JellyfishBody(this, coat),
        "keep" => new KeepBody(this, coat),
        "knitter" => new KnitterBody(this, coat),
        "lamp" => new LampBody(this, coat),
        "mantis" => new MantisBody(this, coat),
        "mimic" => new MimicBody(this, coat),
        "mirror" => new MirrorBody(this, coat),
        "moth" or "bee" => new BugBody(this, kind, coat),
        "mummy" => new MummyBody(this, coat),
        "mushroom" => new MushroomBody(this, coat),
        "oak" => new OakBody(this, coat),
        "willow" or "pine" => new TreantBody(this, kind, coat),
        "octopus" or "squid" => new OctopusBody(this, kind, coat),
        "ooze" => new OozeBody(this, coat),
        "owl" => new OwlBody(this, coat),
        "pack" => new PackBody(this, coat),
        "pawn" => new PawnBody(coat),
        "pharaoh" => new PharaohBody(this, coat),
        "present" => new PresentBody(this, coat),
        "pumpkin" or "scarecrow" => new PumpkinBody(this, kind, coat),
        "quill" => new QuillBody(this, coat),
        "raven" => new RavenBody(this, coat),
        "robot" => new RobotBody(this, coat),
        "rook" => new RookBody(this, coat),
        "runestone" => new RunestoneBody(this, coat),
        "scarab" => new ScarabBody(this, coat),
        "scorpion" => new ScorpionBody(this, coat),
        "shark" => new SharkBody(this, coat),
        "ship" => new ShipBody(this, coat),
        "skeleton" => new SkeletonBody(this, coat),
        "skull" => new SkullBody(this, coat),
        "slipper" => new SlipperBody(coat),
        "slug" => new SlugBody(this, coat),
        "smoke" => new SmokeBody(this, coat),
        "snail" => new SnailBody(this, coat),
        "snake" => new SnakeBody(this, coat),
        "songbird" => new BirdBody(this, coat),
        "spider" => new SpiderBody(this, coat),
        "stew" => new StewBody(this, coat),
        "strongbox" => new StrongboxBody(this, coat),
        "sun" => new SunBody(this, coat),
        "taper" => new TaperBody(coat),
        "temper" => new TemperBody(this, coat),
        "thing" => new ThingBody(this, coat),
        "thunderhead" => new ThunderheadBody(this, coat),
        "tooth" => new ToothBody(this, coat),
        "turtle" => new TurtleBody(this, coat),
        "troll" => new TrollBody(this, coat),
        "turkey" => new TurkeyBody(this, coat),
        "wall" => new WallBody(this, coat),
        "waterfall" => new WaterfallBody(this, coat),
        "widow" => new WidowBody(this, coat),
        "winter" => new WinterBody(this, coat),
        "wood" => new WoodBody(this, coat),
        _ => new FurredHead(this, Skull.Find(kind) ?? throw new FormatException($"{name}: no beast has the head of a \"{kind}\""), coat),
    };

    public bool Has(string word) => words.Contains(word);

    /// <summary>The colour of a part, such as "eyes", or else the one given.</summary>
    public SKColor ColourOf(string part, SKColor usual) =>
        !materials.TryGetValue(part, out string? name) ? usual : Materials.Shines(name)
            ? Materials.LightOf(name).Edge
            : Materials.SurfaceOf(name).Base;

    /// <summary>The colour of its eyes: amber, unless its line says otherwise.</summary>
    public SKColor Eyes => ColourOf("eyes", SKColor.Parse("FFC030"));

    /// <summary>Whether the eyes burn by themselves.</summary>
    public bool Glows => materials.TryGetValue("eyes", out string? name) && Materials.Shines(name);
}
