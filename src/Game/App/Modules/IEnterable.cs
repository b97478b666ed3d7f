namespace Game.App.Modules;

/// <summary>A model that opens its module by asking the server.</summary>
public interface IEnterable
{
    void Enter();
}
