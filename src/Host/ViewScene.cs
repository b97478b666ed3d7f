using System.Numerics;

namespace Host;

/// <summary>A scene for one view: a camera, and an anchor at the top left corner as in the game.</summary>
public static class ViewScene
{
    private static readonly Color Night = Color.Parse("#1F1833");

    /// <summary>Shows a view file. Its mistakes go to the log, and the rest of it is shown.</summary>
    public static ViewObject ShowFile(string path)
    {
        var problems = new List<ViewProblem>();
        var template = ViewReader.ReadFile(path, problems, out bool hasSize);
        foreach (var problem in problems)
            Log.Error(problem.ToString());
        return Show(template ?? throw new FileNotFoundException(problems.Count > 0
            ? $"\"{path}\" can't be read"
            : $"There is no view file \"{path}\""), hasSize);
    }

    /// <summary>Shows a copy of a view: a whole screen, or a part of one in the middle.</summary>
    public static ViewObject Show(ViewObject template, bool isPart = false)
    {
        var scene = new ViewObject("Scene");
        var root = new ViewObject("UI", scene);
        var anchor = new ViewObject("Anchor", root);
        anchor.Add<Panel>();
        var ui = root.Add<UiRoot>();
        ui.Anchor = anchor;
        ui.Camera = root.Add<Camera>();
        ui.Camera.Clear = ClearKind.Color;
        ui.Camera.Background = Night;
        scene.SetParent(World.Root);

        var view = template.CopyInPlace(anchor);
        view.Active = true;
        if (isPart)
            view.LocalPosition += new Vector3(Screen.Width / 2f, -Screen.Height / 2f, 0);
        return view;
    }
}
