namespace Game.Pvp.Arenas;

/// <summary>Plays a battle that the server makes up, for those who try out its rules.</summary>
[StartupModel(24)]
public sealed class SimulatorProxy() : Proxy(NAME)
{
    public const string NAME = "SimulatorProxy";

    public void Battle() => Ask<PVPInfoVO>("PVPService.simulator", [], reply =>
    {
        reply.mergeSelfData();
        SendNotification(ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);
    });
}
