namespace Game.Pvp.Runs;

/// <summary>The step of the random arena at which the player stands.</summary>
public sealed class EntranceStatusVO : BaseVO
{
    /// <summary>One of the constants of <see cref="RandomArenaProxy"/>.</summary>
    public int status;

    public string? id;
    public string? name;
    public int leagueType;
    public int entranceFeeItem;
    public int entrancePrice = 799;
    public RankItemInfo? userrank;
    public RA_RewardsVO[]? rewards;

    public optionsVO[]? options;

    // Ids of combos or of cards.
    public int[]? candidates;
    public int[]? selected;

    public DeckItemVO[]? cards;
    public int[]? deck;
    public BattleFieldVO? battlefield;

    public sealed class BattleFieldVO : RunFieldVO
    {
        public int rewardLevel;

        /// <summary>What the run pays if it ends now.</summary>
        public RA_RewardsVO? quit;
    }
}
