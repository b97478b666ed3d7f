namespace Game.Siege.Records;

/// <summary>A guild that claims a castle.</summary>
public sealed class CastleClaimItemVO
{
    public string? guildName;
    public int vote;
}
