namespace Game.Login.Realms;

public sealed class RealmsInfosVO : BaseVO
{
    public List<RealmInfo>? RealmsInfo;
}
