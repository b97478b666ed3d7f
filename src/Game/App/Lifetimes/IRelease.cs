namespace Game.App.Lifetimes;

/// <summary>A service that can drop what it holds for the moment, as when the game restarts.</summary>
public interface IRelease
{
    void Release();
}
