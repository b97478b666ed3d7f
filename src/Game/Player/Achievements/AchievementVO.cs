namespace Game.Player.Achievements;

/// <summary>All achievements, with how far the player has come.</summary>
public sealed class AchievementVO : BaseVO
{
    public List<AchievementItemVO>? items;

    /// <summary>
    /// What the list shows: of each chain those whose predecessor is completed, without the claimed ones whose successor is claimed
    /// too. First what can be claimed, last what has been.
    /// </summary>
    public List<AchievementItemVO> Listed()
    {
        var all = items ?? [];
        var completed = all.Where(item => item.IsCompleted()).ToLookup(item => item.ID);
        var reached = all.FindAll(item => item.DependencyAchievementID == 0 || completed.Contains(item.DependencyAchievementID));
        HashSet<int> outgrown =
        [
            .. reached
                .Where(item => item is { bClaimed: true, DependencyAchievementID: not 0 }
                    && completed[item.DependencyAchievementID].Any(before => before.bClaimed))
                .Select(item => item.DependencyAchievementID),
        ];
        return [.. reached.Where(item => !outgrown.Contains(item.ID)).OrderBy(item =>
            item.bClaimed ? 2 : item.IsCompleted() ? 0 : 1).ThenBy(item => item.ID)];
    }
}
