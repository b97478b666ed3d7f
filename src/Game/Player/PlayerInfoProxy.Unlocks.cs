namespace Game.Player;

// Functions that open at a level.
public partial class PlayerInfoProxy
{
    private const int ResetPointFunction = 2;

    // No player gets there.
    private const int NeverUnlocked = 1000;

    public static int GetUnlockLevel(int LockId) =>
        GetPlayerInfo()?.unlockData?.Find(entry => entry.unlockID == LockId && entry.conditions is { Count: > 0 })?.conditions![0].count
        ?? NeverUnlocked;

    public static bool IsLevelUnlocked(int LockId) => GetPlayerInfo() is { } player && player.level >= GetUnlockLevel(LockId);

    public static int GetResetPointFunctionUnlockLevel() => GetUnlockLevel(ResetPointFunction);

    public static bool IsResetPointFunctionUnlock() => IsLevelUnlocked(ResetPointFunction);
}
