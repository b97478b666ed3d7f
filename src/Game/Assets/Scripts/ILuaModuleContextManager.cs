namespace Game.Assets.Scripts;

/// <summary>What the module stack tells the scripts' screen, in the global table "ModuleContextManager".</summary>
public interface ILuaModuleContextManager
{
    void HideModule();

    void ShowView();

    void ReturnFromModule(string previousModuleName);

    void PopupModule();
}
