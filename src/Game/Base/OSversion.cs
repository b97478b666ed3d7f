using System.Globalization;

namespace Game.Base;

/// <summary>The first three numbers of a version such as "10.3.1"; what is missing or no number counts 0.</summary>
public class OSversion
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

    public float floatValue() => verA + (verB / 10f) + (verC / 100f);

    /// <summary>Whether this is the given version or a later one.</summary>
    public bool isLaterThan(int va, int vb = 0, int vc = 0) => (verA, verB, verC).CompareTo((va, vb, vc)) >= 0;

    public string ToVersionString() => $"{verA}.{verB}.{verC}";

    private static int Read(string[] parts, int index) =>
        index < parts.Length && int.TryParse(parts[index], NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
