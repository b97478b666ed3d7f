namespace Game.Social;

public partial class SystemMessageListVO : BaseVO
{
    public List<SystemMessageVO>? msg;
}
