namespace Game.Events.Boat;

public sealed class MagicBoatVO : BaseVO
{
    /// <summary>The slots.</summary>
    public SingleBoatVO[]? star;

    public MagicBoatConfigVO[]? conf;
    public MagicBoatTimeVO? times;
}
