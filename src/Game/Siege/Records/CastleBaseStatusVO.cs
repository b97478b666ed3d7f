namespace Game.Siege.Records;

/// <summary>The castles for the list that opens during a march.</summary>
public sealed class CastleBaseStatusVO : BaseVO
{
    public List<CastleInfoVO>? castles;
}
