namespace Game.GuildWar.Walks;

/// <summary>What a step in a building has brought.</summary>
public sealed class GvGQuestMoveVO : BaseVO
{
    public const int NoBoss = -1;

    public UserGuildInfo userGuildInfo = new();
    public int dropFeat;
    public DropVO? drop;

    /// <summary>The defender who bars the way now.</summary>
    public int bIndex = NoBoss;

    /// <summary>1 when the building is taken.</summary>
    public int isFinal;

    /// <summary>Feats for taking it.</summary>
    public int buildReward;

    /// <summary>The number of the step that asked, as the client counts them.</summary>
    [NotOnWire] public int ticket;
}
