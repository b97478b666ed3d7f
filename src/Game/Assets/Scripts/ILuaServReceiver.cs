namespace Game.Assets.Scripts;

/// <summary>Hears the answers to what scripts asked the game server, in the global table "DServerConnection".</summary>
public interface ILuaServReceiver
{
    void OnResponseSuccessed(string str);

    void OnResponseFailed();
}
