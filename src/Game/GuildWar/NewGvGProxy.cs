namespace Game.GuildWar;

/// <summary>The league's war for buildings.</summary>
[StartupModel(50)]
public partial class NewGvGProxy() : Proxy(NAME)
{
    public const string NAME = "NewGvGProxy";

    public void RequestOwnBuildingInfo() => SideBarClickCommand.Open(ApplicationFacade.MODULE_BUILDING_OWN, null);

    public void RequestOppBuildingInfo() => SideBarClickCommand.Open(ApplicationFacade.MODULE_BUILDING_OPP, null);
}
