namespace Game.Siege.Castles;

/// <summary>A guild's votes for a castle.</summary>
public sealed class CastleClaimItem : Component
{
    public Label guildName = null!;
    public Label vote = null!;

    /// <summary>Without a record it hides.</summary>
    public void SetContent(CastleClaimItemVO? claim)
    {
        SetActive(claim != null);
        guildName.Text = claim?.guildName ?? "";
        vote.Text = $"{Utils.IntToString(claim?.vote ?? 0)}/{CastleNames.VotesToClaim()}";
    }
}
