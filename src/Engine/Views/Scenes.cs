namespace Engine.Views;

/// <summary>Scenes are view files: loaded alone, which ends the others, or on top of what is there.</summary>
public static class Scenes
{
    /// <summary>Loads over some frames, so that a loading screen can move on.</summary>
    public static SceneOperation Load(string name, bool additive = false) => throw new NotImplementedException();

    /// <summary>Loads before the call returns.</summary>
    public static ViewObject? LoadNow(string name, bool additive = false) => throw new NotImplementedException();

    /// <summary>Lets an object outlive the scene that it belongs to.</summary>
    public static void Keep(ViewObject thing) => throw new NotImplementedException();
}
