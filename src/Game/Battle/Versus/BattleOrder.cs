namespace Game.Battle.Versus;

/// <summary>The player wants this battle to be fought.</summary>
/// <param name="DeckId">The party chosen; see <see cref="VersusSideVO.CurrentParty"/>.</param>
/// <param name="Failed">Hears of a refusal and of a lost answer. It brings back the screen that the player came from.</param>
public sealed record BattleOrder(VersusVO Versus, int DeckId, Action Failed)
{
    /// <summary>The player skips the rest of a run through the dragon nest.</summary>
    public bool SkipsAll { get; init; }
}
