namespace Game.Pvp.Runs;

public sealed class GradeArenaPartyVO : BaseVO
{
    public List<string>? limitCardRarity;
    public MirrorDeckItemVO?[]? party;
    public DeckItemVO[]? cards;
    public int[] deck = new int[DeckProxy.nTeamSize];
}
