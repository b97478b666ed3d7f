namespace Game.GuildWar.Buildings;

/// <summary>The guild's land before the battle.</summary>
[StartupView(120, ApplicationFacade.MODULE_BUILDING_OWN, KeepsDepth = true)]
public sealed class BuildingOwnView : Component
{
    public List<BuildingOwnInfo> mBuildings = [];

    public void SetContent(GvGOwnBuildingPageVO page)
    {
        foreach (var (widget, building) in mBuildings.Zip(page.buildings ?? []))
            widget.SetContent(page, building);
    }
}
