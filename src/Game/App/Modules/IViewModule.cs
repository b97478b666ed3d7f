namespace Game.App.Modules;

/// <summary>What the module stack can do with a module.</summary>
public interface IViewModule
{
    void HideModule();

    void ShowView();

    /// <summary>The module above this one, whose name is given, was closed.</summary>
    void ReturnFromModule(string lastModuleName);

    string? GetModuleName();

    void PopupModule();
}
