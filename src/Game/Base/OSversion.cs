namespace Game.Base;

/// <summary>The first three numbers of a version such as "10.3.1"; what is missing or isn't a number counts as 0.</summary>
public sealed class OSversion
{
    public OSversion(string? ver)
    {
        string[] parts = (ver ?? "").Split('.');
        verA = Read(parts, 0);
        verB = Read(parts, 1);
        verC = Read(parts, 2);
    }

    public int verA { get; set; }

    public int verB { get; set; }

    public int verC { get; set; }

    private static int Read(string[] parts, int index) => Utils.NumberOf(parts.ElementAtOrDefault(index)) ?? 0;
}
