namespace Game.Assets;

/// <summary>Loads the game's scenes by name.</summary>
public static class ScenesMgr
{
    public const string SCENE_NAME_LOADING = "LoadingScene";
    public const string SCENE_NAME_MAIN = "MainScene";

    /// <summary>Loads a scene before the call returns: alone, or on top of what is there.</summary>
    public static void LoadScene(string name, bool additive = false) => Scenes.LoadNow(name, additive);

    /// <summary>Loads over some frames; a routine can wait for it.</summary>
    public static SceneOperation LoadSceneAsync(string name, bool additive = false) => Scenes.Load(name, additive);
}
