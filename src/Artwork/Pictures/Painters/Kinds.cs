namespace Artwork.Pictures.Painters;

/// <summary>The kinds of picture that a recipe can ask for.</summary>
internal static class Kinds
{
    /// <summary>No picture itself: a line of this kind says how all pictures of one card look.</summary>
    public const string CardLook = "cardlook";

    private static readonly Dictionary<string, Painter> Painters = new(StringComparer.OrdinalIgnoreCase)
    {
        ["button"] = new PlatePainter(new Plate(220, 68, 16, 6, 2, "gold") { Gloss = true }),
        ["smallbutton"] = new PlatePainter(new Plate(120, 52, 12, 5, 2, "gold") { Gloss = true }),
        ["panel"] = new PlatePainter(new Plate(160, 160, 18, 16, 3, "night") { GoldEdge = true, InnerLine = true }),
        ["inner"] = new PlatePainter(new Plate(96, 96, 12, 0, 1, "night") { Sunk = true, Opacity = 0.75f }),
        ["row"] = new PlatePainter(new Plate(160, 88, 12, 6, 1, "night") { InnerLine = true }),
        ["parchment"] = new PlatePainter(new Plate(160, 120, 14, 10, 2, "parchment") { GoldEdge = true }),
        ["tab"] = new PlatePainter(new Plate(140, 54, 12, 4, 2, "night") { GoldEdge = true }),
        ["field"] = new PlatePainter(new Plate(160, 44, 10, 0, 2, "night") { GoldEdge = true, Sunk = true }),
        ["tip"] = new PlatePainter(new Plate(120, 64, 10, 8, 1, "night") { GoldEdge = true, Opacity = 0.96f }),
        ["track"] = new PlatePainter(new Plate(160, 28, 64, 0, 2, "night") { GoldEdge = true, Sunk = true }),
        ["bar"] = new PlatePainter(new Plate(156, 24, 64, 0, 0, "green") { Gloss = true }),
        ["badge"] = new PlatePainter(new Plate(32, 32, 64, 3, 1, "red") { Gloss = true }),
        ["knob"] = new PlatePainter(new Plate(44, 44, 64, 4, 2, "gold") { Gloss = true }),
        ["cardtab"] = new PlatePainter(new Plate(48, 28, 6, 3, 2, "red") { GoldEdge = true, Gloss = true }),
        ["cardcorner"] = new PlatePainter(new Plate(56, 48, 12, 2, 3, "blue") { GoldEdge = true }),
        ["chainframe"] = new ChainFramePainter(),
        ["icon"] = new IconPainter(),
        ["figure"] = new FigurePainter(),
        ["puppet"] = new PuppetPainter(),
        ["snowball"] = new SnowPainter(SnowPainter.Shape.Ball),
        ["snowheap"] = new SnowPainter(SnowPainter.Shape.Heap),
        ["snowfield"] = new SnowPainter(SnowPainter.Shape.Field),
        ["boss"] = new BossPainter(),
        ["hero"] = new HeroPainter(),
        ["standing"] = new StandingPainter(),
        ["flagstones"] = new FlagstonePainter(),
        ["spell"] = new SpellPainter(),
        ["shine"] = new ShinePainter(),
        ["ring"] = new RingPainter(),
        ["star"] = new StarPainter(),
        ["gem"] = new GemPainter(),
        ["coin"] = new CoinPainter(),
        ["check"] = new CheckPainter(),
        ["bubble"] = new BubblePainter(),
        ["ribbon"] = new RibbonPainter(),
        ["divider"] = new DividerPainter(),
        ["fill"] = new FillPainter(),
        ["glow"] = new LightPainter(LightShape.Glow),
        ["spark"] = new LightPainter(LightShape.Spark),
        ["halo"] = new LightPainter(LightShape.Ring),
        ["rays"] = new LightPainter(LightShape.Rays),
        ["beam"] = new LightPainter(LightShape.Beam),
        ["chest"] = new ChestPainter(isLid: false),
        ["prizewheel"] = new PrizeWheelPainter(),
        ["links"] = new LinksPainter(),
        ["foil"] = new FoilPainter(),
        ["masonry"] = new MasonryPainter(MasonryPainter.Shape.Flat),
        ["storey"] = new MasonryPainter(MasonryPainter.Shape.Storey),
        ["battlements"] = new MasonryPainter(MasonryPainter.Shape.Battlements),
        ["rampart"] = new MasonryPainter(MasonryPainter.Shape.Rampart),
        ["fog"] = new FogPainter(),
        ["fade"] = new FadePainter(),
        ["chestlid"] = new ChestPainter(isLid: true),
        ["wheel"] = new WheelPainter(),
        ["lightframe"] = new LightFramePainter(),
        ["flag"] = new FlagPainter(),
        ["portrait"] = new PortraitPainter(),
        ["card"] = new CardPainter(),
        ["cardplace"] = new CardPainter(CardLayers.Place),
        ["cardmagic"] = new CardPainter(CardLayers.Magic),
        ["cardcreature"] = new CardPainter(CardLayers.Creature),
        ["cardsparks"] = new CardPainter(CardLayers.Sparks),
        ["cardshade"] = new CardPainter(CardLayers.Shade),
        ["metalframe"] = new MetalFramePainter(),
        ["cardface"] = new CardFacePainter(hasPlate: true),
        ["cardseal"] = new CardSealPainter(),
        ["cardrim"] = new CardFacePainter(hasPlate: false),
        ["background"] = new BackgroundPainter(),
        ["worldmap"] = new WorldMapPainter(),
        ["camp"] = new CampPainter(isAtWar: false),
        ["battlefield"] = new CampPainter(isAtWar: true),
        ["building"] = new BuildingPainter(),
        ["shroud"] = new ShroudPainter(),
        ["cloud"] = new CloudPainter(),
        ["title"] = new TitlePainter(),
    };

    public static string Names => string.Join(", ", Painters.Keys.Append(CardLook));

    public static bool Has(string kind) => Painters.ContainsKey(kind) || kind.Equals(CardLook, StringComparison.OrdinalIgnoreCase);

    public static Painter Get(string kind) => Painters[kind];
}
