namespace Game.GuildWar.Buildings;

/// <summary>One of a guild's buildings in the league war.</summary>
public sealed class GvGBuildingVO
{
    private static readonly string[] buildingNames =
        ["gvg.battlefield.building.castle", "gvg.battlefield.building.watchtower", "gvg.battlefield.building.village"];

    private static readonly string[] questResArr = ["city_NightsofTerrors2", "city_UnderworldRescue2", "Farmland_2"];

    public int id;

    /// <summary>1 castle, 2 watchtower, 3 village.</summary>
    public int type;

    /// <summary>How many defenders it has room for.</summary>
    public int defender;

    /// <summary>How many defenders it has.</summary>
    public int num;

    /// <summary>0 or less while nobody has conquered it.</summary>
    public int conquerorImgId;

    public string? conquerorName;

    /// <summary>Its number among the buildings of its type, from 1.</summary>
    [NotOnWire] public int index;

    public string name => DataStr.getString(buildingNames[TypeIndex], index);

    /// <summary>The landscape of the walk through it.</summary>
    public string questRes => questResArr[TypeIndex];

    private int TypeIndex => Math.Clamp(type, 1, buildingNames.Length) - 1;
}
