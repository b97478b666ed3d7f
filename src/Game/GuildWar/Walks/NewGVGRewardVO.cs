namespace Game.GuildWar.Walks;

/// <summary>The feats that a fight or a last step has earned.</summary>
public sealed record NewGVGRewardVO(int battleReward, int buildingReward, int isFinal);
