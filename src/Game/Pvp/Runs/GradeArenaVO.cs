namespace Game.Pvp.Runs;

public sealed class GradeArenaVO : BaseVO
{
    public string? id;
    public string? name;
    public string? leagueType;
    public bool enroll;
    public bool isInLeague;
    public bool hasParty;
    public int entranceFeeItem;
    public EntranceCost? entranceCost;
    public int remainTime;
    public string? deckRank;
    public int HP;
    public int ATK;
    public Grade_BattleFieldRewardsVO[]? rewards;
    public RankItemInfo? userrank;
    public BattleFieldVO? battlefield;

    public sealed class BattleFieldVO : RunFieldVO
    {
        /// <summary>What the run pays if it ends now.</summary>
        public Grade_BattleFieldRewardsVO? quit;
    }
}
