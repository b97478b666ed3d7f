namespace Game.Quests.Bosses;

/// <summary>The bosses that the player has found.</summary>
public sealed class BossListVO : BaseVO
{
    public List<BossItemVO>? bossList;
}
