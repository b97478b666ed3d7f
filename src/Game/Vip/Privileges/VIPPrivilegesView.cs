namespace Game.Vip.Privileges;

public sealed class VIPPrivilegesView : Component
{
    public CollapsibleTable table = null!;
}
