using System.Globalization;

namespace Game.Siege;

/// <summary>The texts and pictures of castles, clans and states.</summary>
public static class CastleNames
{
    /// <summary>Empty for a castle that the map lacks.</summary>
    public static string GetCastleName(string? castleId) =>
        CastleSiegeProxy.castleSiegeDataPack?.Find(castleId)?.name is { } key ? DataStr.getString(key) : "";

    public static string GetCastleName(int castleId) => GetCastleName(Utils.IntToString(castleId));

    public static string GetFactionName(int clan) => DataStr.getString("castle.factionName_" + TwoDigits(clan));

    public static string GetCastleStateDescription(int state) => DataStr.getString("castle.view.state_" + TwoDigits(state));

    public static string GetDefenseName(DefenseItemType type) => DataStr.getString(type switch
    {
        DefenseItemType.WALL => "castle.view.wall",
        DefenseItemType.GATE => "castle.view.gate",
        _ => "castle.view.troop",
    });

    public static string GetDefenseSprite(DefenseItemType type) => type switch
    {
        DefenseItemType.WALL => "castle_button_wall",
        DefenseItemType.GATE => "castle_button_gate",
        _ => "castle_button_guard",
    };

    public static string GetCastleCitySpriteName(int territory) => "castle_city_" + Utils.IntToString(territory);

    /// <summary>The same castle under the roofs of the clan that holds it.</summary>
    public static string GetHeldCastleSpriteName(int territory, int clan) => $"castle_held_{Utils.IntToString(territory)}_{Utils.IntToString(clan)}";

    public static string GetCastleCityLightSpriteName(int territory) => "castle_city_light_" + Utils.IntToString(territory);

    public static string GetCastleStateSprite(int state) => "castle_state_" + Utils.IntToString(state);

    public static string GetCastleClanSprite(int clan, bool small) => $"castle_clan_{Utils.IntToString(clan)}_{(small ? "s" : "big")}";

    public static string Level(int level) => DataStr.getString("common.lv", level);

    /// <summary>With one decimal at most; the rest is cut off.</summary>
    public static string Minutes(int seconds) => (seconds / 6 / 10m).ToString(CultureInfo.InvariantCulture);

    /// <summary>A dash until the map has come.</summary>
    public static string VotesToClaim() => CastleSiegeProxy.castleSiegeDataPack?.castleCommon?.claimNum.ToString(CultureInfo.InvariantCulture) ?? "-";

    private static string TwoDigits(int number) => number.ToString("00", CultureInfo.InvariantCulture);
}
