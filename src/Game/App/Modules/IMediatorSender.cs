namespace Game.App.Modules;

/// <summary>A view that tells its mediators what the player does: a message's name and body.</summary>
public interface IMediatorSender
{
    event Action<string, object?>? Sender;
}
