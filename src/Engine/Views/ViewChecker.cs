namespace Engine.Views;

/// <summary>Reads view files as the game does and lists all that is wrong in them.</summary>
public static class ViewChecker
{
    public static IReadOnlyList<ViewProblem> Check(string path) => throw new NotImplementedException();

    /// <summary>Checks every view file of all Resources folders.</summary>
    public static IReadOnlyList<ViewProblem> CheckAll() => throw new NotImplementedException();
}
