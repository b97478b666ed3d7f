namespace Game.Towers.Floors;

// The cells that the player has stood on. They are kept on the device, for each floor that waits for the player.
public partial class BossTowerMap
{
    private const int BitsPerWord = 32;

    private BossTowerMapRecordVO? playerRecord;

    /// <summary>Older versions kept a single floor.</summary>
    private static string OldRecordKey => string.Join(
        BossTowerMapConfig.PLAYERSETTINGS_SEPARATOR,
        BossTowerMapConfig.PLAYERSETTINGS_RECORD, PlayerInfoProxy.GetPlayerInfo()?.uid, PlayerInfoProxy.GetPlayerInfo()?.worldId);

    private string RecordKey => string.Join(BossTowerMapConfig.PLAYERSETTINGS_SEPARATOR, OldRecordKey, floor);

    public void RestoreExplored(int towerId, int floorId, bool inProgress)
    {
        playerRecord = new BossTowerMapRecordVO { towerId = towerId, floorId = floorId };
        if (Json.TryRead(Preferences.GetString(OldRecordKey), out BossTowerMapRecordVO? old) && old.floorId == floorId)
        {
            Preferences.SetString(RecordKey, Preferences.GetString(OldRecordKey));
            Preferences.Delete(OldRecordKey);
        }

        if (!inProgress)
        {
            Preferences.Delete(RecordKey);
        }
        else if (Json.TryRead(Preferences.GetString(RecordKey), out BossTowerMapRecordVO? stored))
        {
            foreach (var cell in (stored.exploredPositions ?? []).Where(mapVO.Contains))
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
        Preferences.SetString(RecordKey, Json.Write(playerRecord));
        Preferences.Save();
    }

    public void ClearExplored()
    {
        playerRecord = null;
        Preferences.Delete(RecordKey);
    }

    /// <summary>A bit for each cell, the lowest first.</summary>
    public uint[] GetExplored()
    {
        if (playerRecord is not { exploredPositions.Count: > 0 })
            return [];
        uint[] words = new uint[(mapVO.row * mapVO.column + BitsPerWord - 1) / BitsPerWord];
        foreach (int index in playerRecord.exploredPositions.Select(mapVO.IndexOf))
            words[index / BitsPerWord] |= 1u << (index % BitsPerWord);
        return words;
    }

    private void Record(Position cell)
    {
        if (playerRecord != null && mapVO.Contains(cell) && !playerRecord.exploredPositions.Contains(cell))
            playerRecord.exploredPositions.Add(cell);
    }
}
