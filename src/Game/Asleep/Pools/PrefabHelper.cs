namespace Game.Asleep.Pools;

/// <summary>Finds the templates that the program brings with it.</summary>
public static class PrefabHelper
{
    public static ViewObject? GetPrefab(string path) => Resources.Template(path);
}
