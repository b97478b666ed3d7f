namespace Game.Siege.Records;

/// <summary>A guild that claims a castle.</summary>
public class CastleClaimItemVO
{
    public string? guildName;
    public int vote;
}
