namespace Game.Home.HomeScreen;

/// <summary>A tab of the billboard. It is refreshed when the player comes back to it from another screen.</summary>
public interface IRefreshView
{
    void Refresh();
}
