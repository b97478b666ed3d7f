namespace Game.Towers.Floors;

// The cells that the player has stood on. They are kept on the device, for one floor of each player.
public partial class BossTowerMap
{
    private const int BitsPerWord = 32;

    private BossTowerMapRecordVO? playerRecord;

    private static string LevelKey => KeyOf(BossTowerMapConfig.PLAYERSETTINGS_LEVEL);

    private static string RecordKey => KeyOf(BossTowerMapConfig.PLAYERSETTINGS_RECORD);

    public void RestoreExplored(int towerId, int floorId, bool inProgress)
    {
        playerRecord = new BossTowerMapRecordVO { towerId = towerId, floorId = floorId };
        if (inProgress && Preferences.GetString(LevelKey) == Join(towerId, floorId)
            && Json.TryRead(Preferences.GetString(RecordKey), out BossTowerMapRecordVO? stored))
        {
            foreach (Position cell in (stored.exploredPositions ?? []).Where(mapVO.Contains))
            {
                Record(cell);
                Explore(cell);
            }
        }

        Record(playerPos);
    }

    public void SaveExplored()
    {
        if (playerRecord is not { exploredPositions.Count: > 0 })
            return;
        Preferences.SetString(LevelKey, Join(playerRecord.towerId, playerRecord.floorId));
        Preferences.SetString(RecordKey, Json.Write(playerRecord));
        Preferences.Save();
    }

    public void ClearExplored()
    {
        playerRecord = null;
        Preferences.Delete(LevelKey);
        Preferences.Delete(RecordKey);
    }

    /// <summary>A bit for each cell, the lowest first.</summary>
    public uint[] GetExplored()
    {
        if (playerRecord is not { exploredPositions.Count: > 0 })
            return [];
        var words = new uint[(mapVO.row * mapVO.column + BitsPerWord - 1) / BitsPerWord];
        foreach (int index in playerRecord.exploredPositions.Select(mapVO.IndexOf))
            words[index / BitsPerWord] |= 1u << (index % BitsPerWord);
        return words;
    }

    private static string KeyOf(string name) => Join(name, PlayerInfoProxy.GetPlayerInfo()?.uid, PlayerInfoProxy.GetPlayerInfo()?.worldId);

    private static string Join(params object?[] parts) => string.Join(BossTowerMapConfig.PLAYERSETTINGS_SEPARATOR, parts);

    private void Record(Position cell)
    {
        if (playerRecord != null && mapVO.Contains(cell) && !playerRecord.exploredPositions.Contains(cell))
            playerRecord.exploredPositions.Add(cell);
    }
}
