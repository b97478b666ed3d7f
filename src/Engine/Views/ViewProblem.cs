namespace Engine.Views;

/// <summary>Something wrong in a view file.</summary>
public sealed record ViewProblem(string File, int Line, string Message)
{
    public override string ToString() => $"{File}({Line}): {Message}";
}
