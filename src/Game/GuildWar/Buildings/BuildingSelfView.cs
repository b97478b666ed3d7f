namespace Game.GuildWar.Buildings;

/// <summary>How the guild's own buildings fare during the battle.</summary>
public sealed class BuildingSelfView : Component
{
    public List<BuildingOppInfo> mBuildings = [];

    public event Action? OnClosed;

    public void SetContent(GvGOppBuildingPageVO page)
    {
        SetActive(true);
        BuildingOppInfo.Fill(mBuildings, page);
    }

    public void Close()
    {
        SetActive(false);
        OnClosed?.Invoke();
    }

    protected override void Enabled() => MainContainer.ShowScreenMask(true, owner: this);
}
