namespace Game.GuildWar.Walks;

/// <summary>What the player has for the walk and has earned on it, as the newest answer says.</summary>
/// <param name="Supplies">What steps cost.</param>
/// <param name="Feats">Earned in this war.</param>
/// <param name="IsNextStepPaid">A step that is paid for still has its defender or the conquest to come, so the next one costs nothing.</param>
public readonly record struct WalkPurse(int Supplies, int Feats, bool IsNextStepPaid)
{
    public static WalkPurse After(GvGQuestMoveVO step) => new(
        step.userGuildInfo.gvgMaterials, step.userGuildInfo.gvgGotFeat, step.bIndex != GvGQuestMoveVO.NoBoss || step.isFinal == 1);

    public bool Affords(int cost) => Supplies >= cost || IsNextStepPaid;
}
