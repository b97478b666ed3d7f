namespace Game.Home.SideBar;

/// <summary>The menus of the side tool bar, one file each.</summary>
[StartupModel(10)]
public sealed class MenuProxy() : Proxy(NAME)
{
    public const string NAME = "MenuProxy";

    private readonly Dictionary<string, MenuVO> allMenus = [];

    /// <summary>
    /// The menu of this name, the same record each time; callers may change it. Without a file it is one without buttons.
    /// </summary>
    public MenuVO GetMenu(string fileName)
    {
        if (!allMenus.TryGetValue(fileName, out var menu))
            allMenus[fileName] = menu = GetVOFromFile(fileName) ?? new MenuVO();
        return menu;
    }

    public MenuVO? GetVOFromFile(string fileName)
    {
        string path = "Menu/" + fileName;
        if (Resources.Text(path) is not { } text)
        {
            Log.Error($"There is no menu {path}");
            return null;
        }

        if (Json.TryRead(text, out MenuVO? menu))
            return menu;
        Log.Error($"The menu {path} can't be read: {Json.LastError}");
        return null;
    }
}
