namespace Engine.Views;

/// <summary>Makes templates of view files.</summary>
public static class ViewReader
{
    /// <summary>Reads a view from text.</summary>
    /// <param name="file">Its name in messages.</param>
    /// <param name="xml">The text.</param>
    /// <param name="problems">Takes what is wrong in it.</param>
    /// <param name="assets">Gives pictures and sounds by type and name before the built-in ones are asked.</param>
    public static ViewObject? Read(string file, string xml, ICollection<ViewProblem> problems, Func<Type, string, object?>? assets = null) =>
        ViewFiles.Read(file, new StringReader(xml), problems) is { } root
            ? new ViewBuilder(problems, assets).Build(root, System.IO.Path.GetFileNameWithoutExtension(file))
            : null;

    /// <summary>Reads a file of the Resources folders anew, for tools.</summary>
    /// <param name="path">Its path without extension.</param>
    /// <param name="problems">Takes what is wrong in it.</param>
    /// <param name="hasSize">Whether it is the part of a screen, with a size of its own.</param>
    public static ViewObject? ReadFile(string path, ICollection<ViewProblem> problems, out bool hasSize)
    {
        var builder = new ViewBuilder(problems);
        var template = ViewFiles.Find(path, problems) is { } root ? builder.Build(root, NameOf(path)) : null;
        hasSize = builder.HasSize;
        return template;
    }

    /// <summary>The template for the game: what is wrong in the file is logged, the rest of the view works.</summary>
    internal static ViewObject? ReadTemplate(string path, Action<ViewObject> built)
    {
        if (KeptViews.Find(path, built) is { } kept)
            return kept;
        var problems = new List<ViewProblem>();
        var template = ViewFiles.Find(path, problems) is { } root
            ? new ViewBuilder(problems).Build(root, NameOf(path), built)
            : null;
        foreach (var problem in problems)
            Log.Error(problem.ToString());
        // Faults are told at each start.
        if (template != null && problems.Count == 0)
            KeptViews.Keep(path, template);
        return template;
    }

    private static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];
}
