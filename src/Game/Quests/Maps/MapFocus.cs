namespace Game.Quests.Maps;

/// <summary>Which map stands in the middle of the screen when the world map opens.</summary>
public static class MapFocus
{
    public const string HomeTown = "0_0";

    private const string AnyCity = "questmap";

    /// <param name="focus">A map's type, "_" and its id; empty for the home town or else the furthest open city.</param>
    public static QuestMapVO? Find(List<QuestMapVO> maps, string? focus)
    {
        if (string.IsNullOrEmpty(focus))
        {
            return maps.Find(map => !map.IsDoor() && map.id == HomeTown)
                ?? maps.FindLast(map => !map.IsDoor() && !map.IsEvent() && map.mapType != MapKinds.Guild && !map.locked);
        }

        if (focus.Split('_', 2) is not [{ Length: > 0 } kind, var id])
            return null;
        return maps.Find(map => map.id == id && (Names(map.mapType) || (Names(AnyCity) && !map.IsEvent())));

        bool Names(string? type) => kind.Equals(type, StringComparison.OrdinalIgnoreCase);
    }
}
