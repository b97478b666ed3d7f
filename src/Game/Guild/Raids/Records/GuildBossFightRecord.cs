namespace Game.Guild.Raids.Records;

/// <summary>A member's wins at one level.</summary>
public sealed class GuildBossFightRecord
{
    public int childId;
    public int winCount;
}
