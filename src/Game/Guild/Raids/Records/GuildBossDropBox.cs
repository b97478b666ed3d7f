namespace Game.Guild.Raids.Records;

/// <summary>A box that a boss drops during a fight. It opens once the fight is won.</summary>
public sealed class GuildBossDropBox
{
    /// <summary>It drops when the boss has no more than this many per cent of its health.</summary>
    public int progress;

    public List<QuestRewardNewVO>? items;

    public bool hasItems => items is { Count: > 0 };
}
