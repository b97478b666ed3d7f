namespace Game.Vip.Privileges;

public class VIPPrivilegesView : Component
{
    public CollapsibleTable table = null!;
}
