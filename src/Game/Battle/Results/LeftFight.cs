namespace Game.Battle.Results;

/// <summary>A fight that the window was closed on. It counts, so whoever comes back hears how it ended.</summary>
public static class LeftFight
{
    private const int Won = 1, Lost = 2;

    /// <summary>Null when there is none, it is known, or another fight has followed.</summary>
    public static string? Outcome => Preferences.GetInt(Key) switch
    {
        Won => DataStr.getString("battle.left.won"),
        Lost => DataStr.getString("battle.left.lost"),
        _ => null,
    };

    private static string Key => "LEFT_FIGHT|" + ApplicationVO.uid;

    public static void Keep(bool isWon) => Preferences.SetInt(Key, isWon ? Won : Lost);

    public static void Forget() => Preferences.Delete(Key);
}
