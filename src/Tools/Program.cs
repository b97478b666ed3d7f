namespace Tools;

/// <summary>The tools behind the scripts of the project's folder: the first word says which.</summary>
internal static class Program
{
    private static int Main(string[] args) => args switch
    {
        ["shot", .. var rest] => Shot.Run(rest),
        _ => Fail("Which tool? shot"),
    };

    private static int Fail(string message)
    {
        Console.Error.WriteLine(message);
        return 2;
    }
}
