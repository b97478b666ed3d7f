namespace Engine.Views;

/// <summary>Makes templates of view files.</summary>
public static class ViewReader
{
    /// <summary>Reads a view from text; <paramref name="file"/> names it in messages.</summary>
    public static ViewObject? Read(string file, string xml, ICollection<ViewProblem> problems) =>
        ViewFiles.Read(file, new StringReader(xml), problems) is { } root
            ? new ViewBuilder(problems).Build(root, System.IO.Path.GetFileNameWithoutExtension(file))
            : null;

    /// <summary>Reads a file of the Resources folders; what is wrong in it is logged, the rest of the view works.</summary>
    internal static ViewObject? ReadFile(string path, Action<ViewObject> built)
    {
        var problems = new List<ViewProblem>();
        ViewObject? template = ViewFiles.Find(path, problems) is { } root
            ? new ViewBuilder(problems).Build(root, path[(path.LastIndexOf('/') + 1)..], built)
            : null;
        foreach (ViewProblem problem in problems)
            Log.Error(problem.ToString());
        return template;
    }
}
