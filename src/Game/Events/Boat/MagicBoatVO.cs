namespace Game.Events.Boat;

public class MagicBoatVO : BaseVO
{
    /// <summary>The slots.</summary>
    public SingleBoatVO[]? star;

    public MagicBoatConfigVO[]? conf;
    public MagicBoatTimeVO? times;

    /// <summary>The own ids of the cards that stay ashore, because a party has a place for them.</summary>
    public int[]? spared;
}
