namespace Game.GuildWar.Walks;

public sealed class RequestMaterialVO : BaseVO
{
    public int myMaterials;
}
