namespace Game.Siege.Castles;

/// <summary>A castle without a guild: the button to vote for one's own, the votes, or why the player has none.</summary>
public sealed class CastleClaimView : Component
{
    public ViewObject claimButton = null!;
    public ViewObject voteTable = null!;
    public List<CastleClaimItem> rows = [];
    public ViewObject information = null!;

    public void ShowView(CastleInfoVO castle)
    {
        voteTable.Active = castle.isClaimed;
        claimButton.Active = castle is { isClaimed: false, canClaim: true };
        information.Active = castle is { isClaimed: false, canClaim: false };
        foreach ((int i, var row) in rows.Index())
            row.SetContent(castle.claimItems?.ElementAtOrDefault(i));
    }
}
