namespace Tools.Testing;

/// <summary>A test class, or some methods of it.</summary>
/// <param name="Methods">By full name.</param>
/// <param name="IsWhole">Whether these are all its methods.</param>
internal sealed record TestClass(TestProgram Program, string Name, IReadOnlyList<string> Methods, bool IsWhole)
{
    /// <summary>What tells the test program to run it. Never "-class": beside a "-method" it would only narrow the choice.</summary>
    public IEnumerable<string> Arguments => IsWhole ? ["-method", $"{Name}.*"] : Methods.SelectMany(method => (string[])["-method", method]);
}
