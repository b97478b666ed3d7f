using Lua;

namespace Game.Assets.Scripts;

/// <summary>The functions that the main script has for the game, in its global table "LuaMain".</summary>
public interface ILuaMainFunc
{
    void Release();

    void LuaCallHandler(string _msg, object? _param);

    void MvcNotificationHandler(string name, object? body, string? type);

    void ApplicationQuit();

    /// <summary>A table for the script of one view object, whose number is given.</summary>
    LuaTable? LuaCreateInstance(int goId, string path);
}
