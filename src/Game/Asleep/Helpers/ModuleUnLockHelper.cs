namespace Game.Asleep.Helpers;

/// <summary>Remembers whether the player has ever entered a module.</summary>
public sealed class ModuleUnLockHelper(string moduleName = "")
{
    public bool isModuleEntered
    {
        get => Preferences.GetInt(Key) == 1;
        set => Preferences.SetInt(Key, value ? 1 : 0);
    }

    private string Key => "moudleunlock : " + moduleName;
}
