namespace Game.Vip.Previews;

/// <summary>The rewards of one tier.</summary>
public sealed class RareItemVO
{
    /// <summary>Type and id of each, of cards or anything else: "2_17,1_4".</summary>
    public string? cardId;

    public int rare;
}
