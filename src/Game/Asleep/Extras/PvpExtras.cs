namespace Game.Asleep.Extras;

/// <summary>What the classes of Pvp could do besides.</summary>
public static class PvpExtras
{
    extension(ArenaDetail)
    {
        public static bool checkMeetsRequirement(SmallArenaVO arena) => !arena.isForbidden;
    }
}
