namespace Engine.Views;

/// <summary>Scenes are view files: loaded alone, which ends the others, or on top of what is there.</summary>
public static class Scenes
{
    private static readonly List<SceneOperation> Loading = [];
    private static readonly HashSet<string> Loaded = [];
    private static readonly List<ViewObject> Ended = [];
    private static bool isAnew;
    private static ViewObject? kept;

    /// <summary>Loads over some frames, so that a loading screen can move on.</summary>
    public static SceneOperation Load(string name, bool additive = false)
    {
        var operation = new SceneOperation(name, additive);
        Loading.Add(operation);
        return operation;
    }

    /// <summary>Loads before the call returns. A scene that can't be found changes nothing.</summary>
    public static ViewObject? LoadNow(string name, bool additive = false)
    {
        if (Resources.Template(name) is not { } template)
        {
            Log.Error($"There is no scene \"{name}\"");
            return null;
        }

        if (additive)
            return Add(template);
        EndAll();
        isAnew |= !Loaded.Add(name);
        // Nothing is left that was placed for another width.
        Screen.TakeShape();
        return Add(Resources.Template(name)!);
    }

    /// <summary>Puts a scene on top of what is there that doesn't come with the program, such as a bundle's template.</summary>
    public static ViewObject Add(ViewObject template)
    {
        // Made without a parent it keeps the layers of its file.
        var scene = template.CopyInPlace(null);
        scene.SetParent(World.Root);
        return scene;
    }

    /// <summary>Lets an object outlive the scene that it belongs to.</summary>
    public static void Keep(ViewObject thing)
    {
        if (!kept.IsAlive())
            kept = new ViewObject("Kept", World.Root);
        thing.SetParent(kept, keepPlace: true);
    }

    internal static void Step()
    {
        for (int i = 0; i < Loading.Count; i++)
            Loading[i].Step();
        Loading.RemoveAll(static operation => operation.IsDone);
    }

    /// <summary>
    /// When the game begins anew, all that it had is garbage at once. The system gets that memory back now, behind the loading
    /// screen; otherwise each restart would take more.
    /// </summary>
    internal static void EndFrame()
    {
        Ended.ForEach(static scene => scene.TakeApart());
        Ended.Clear();
        if (!isAnew)
            return;
        isAnew = false;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    internal static void Reset()
    {
        Loading.Clear();
        Loaded.Clear();
        Ended.Clear();
        isAnew = false;
    }

    private static void EndAll()
    {
        foreach (var scene in World.Root.Children)
        {
            if (scene == kept)
                continue;
            scene.DestroyNow();
            Ended.Add(scene);
        }
    }
}
