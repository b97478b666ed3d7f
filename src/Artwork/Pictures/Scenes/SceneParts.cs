namespace Artwork.Pictures.Scenes;

/// <summary>The layers that a background can be composed of, by name.</summary>
internal static class SceneParts
{
    private static readonly Dictionary<string, Action<Scene>> Parts = new(StringComparer.OrdinalIgnoreCase)
    {
        ["sky"] = SkyParts.Sky,
        ["stars"] = SkyParts.Stars,
        ["moon"] = SkyParts.Moon,
        ["aurora"] = SkyParts.Aurora,
        ["clouds"] = SkyParts.Clouds,
        ["rays"] = SkyParts.Rays,
        ["mountains"] = LandParts.Mountains,
        ["farhills"] = LandParts.FarHills,
        ["hills"] = LandParts.Hills,
        ["ground"] = LandParts.Ground,
        ["moor"] = Barrens.Moor,
        ["lanterntree"] = Barrens.LanternTree,
        ["clearing"] = LandParts.Clearing,
        ["road"] = RoadParts.Road,
        ["forest"] = WoodParts.Forest,
        ["woodedge"] = WoodParts.WoodEdge,
        ["pines"] = WoodParts.Pines,
        ["lake"] = WaterParts.Lake,
        ["sea"] = WaterParts.Sea,
        ["deep"] = DeepParts.Deep,
        ["meadow"] = WildParts.Meadow,
        ["bamboo"] = WildParts.Bamboo,
        ["dunes"] = WildParts.Dunes,
        ["pumpkins"] = PumpkinParts.Field,
        ["winter"] = static scene => scene.IsSnowy = true,
        ["snowfield"] = SnowParts.Field,
        ["snowslope"] = SnowParts.Slope,
        ["crystals"] = LandParts.Crystals,
        ["altar"] = RuinParts.Altar,
        ["basin"] = RuinParts.Basin,
        ["lair"] = LairParts.Lair,
        ["pit"] = PitParts.Pit,
        ["castle"] = CastleParts.Castle,
        ["roadcastle"] = CastleParts.RoadCastle,
        ["lanterncastle"] = CastleParts.LanternCastle,
        ["city"] = CastleParts.City,
        ["tower"] = CastleParts.Tower,
        ["roadtower"] = CastleParts.RoadTower,
        ["roadruin"] = CastleParts.RoadRuin,
        ["bridge"] = BridgeParts.Bridge,
        ["mill"] = MillParts.Mill,
        ["millrace"] = MillParts.Race,
        ["fields"] = FieldParts.Fields,
        ["cornfield"] = FieldParts.Edge,
        ["wall"] = RoomParts.Wall,
        ["floor"] = RoomParts.Floor,
        ["carpet"] = RoomParts.Carpet,
        ["columns"] = RoomParts.Columns,
        ["windows"] = RoomParts.Windows,
        ["torches"] = RoomParts.Torches,
        ["banners"] = Drapery.Banners,
        ["curtains"] = Drapery.Curtains,
        ["shelves"] = RoomParts.Shelves,
        ["arena"] = ArenaParts.Arena,
        ["smithy"] = ForgeParts.Smithy,
        ["hearth"] = ForgeParts.Hearth,
        ["firelight"] = ForgeParts.Firelight,
        ["anvil"] = ForgeParts.Anvil,
        ["sparks"] = ForgeParts.Sparks,
        ["library"] = LibraryParts.Library,
        ["drawers"] = ArchiveParts.Drawers,
        ["tent"] = TentParts.Tent,
        ["treasury"] = TreasuryParts.Treasury,
        ["market"] = MarketParts.Market,
        ["balcony"] = BalconyParts.Balcony,
        ["casement"] = CasementParts.Casement,
        ["bathroom"] = BathroomParts.Bathroom,
        ["candles"] = LibraryParts.Candles,
        ["lanternroad"] = RoadParts.LanternRoad,
        ["wood"] = RoomParts.Wood,
        ["cardtable"] = GamingParts.CardTable,
        ["mist"] = SkyParts.Mist,
        ["snow"] = SkyParts.Snow,
        ["embers"] = SkyParts.Embers,
        ["fireflies"] = SkyParts.Fireflies,
        ["vignette"] = SkyParts.Vignette,
        ["dim"] = SkyParts.Dim,
    };

    public static string Names => string.Join(", ", Parts.Keys);

    public static bool Has(string part) => Parts.ContainsKey(part);

    public static void Draw(Scene scene, IEnumerable<string> parts)
    {
        foreach (string part in parts)
            Parts[part](scene);
    }
}
