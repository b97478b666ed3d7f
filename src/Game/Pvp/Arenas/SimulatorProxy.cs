namespace Game.Pvp.Arenas;

/// <summary>Plays a battle that the server makes up, for those who try out its rules.</summary>
[StartupModel(24)]
public class SimulatorProxy() : BaseProxy(NAME)
{
    public const string NAME = "SimulatorProxy";

    public void Battle() => Post<PVPInfoVO>(GenDic("PVPService.simulator", RequestConsts.Gateway), reply =>
    {
        reply.mergeSelfData();
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
    });
}
