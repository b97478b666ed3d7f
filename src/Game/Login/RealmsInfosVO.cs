namespace Game.Login;

public class RealmsInfosVO : BaseVO
{
    public List<RealmInfo>? RealmsInfo;
}
