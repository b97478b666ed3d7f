namespace Game.Login.Realms;

public class RealmsInfosVO : BaseVO
{
    public List<RealmInfo>? RealmsInfo;
}
