namespace Game.GuildWar.Walks;

public class RequestMaterialVO : BaseVO
{
    public int myMaterials;
}
