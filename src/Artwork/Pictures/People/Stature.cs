namespace Artwork.Pictures.People;

/// <summary>The shape of a body.</summary>
/// <param name="Flesh">Of face and limbs, from 0, slim, to 2, stout.</param>
/// <param name="Girth">The same of the waist.</param>
/// <param name="Shoulders">How much wider they are than is usual for such a body.</param>
/// <param name="Neck">How much higher it carries the head.</param>
internal sealed record Stature(int Flesh, float Girth, float Shoulders = 0, float Neck = 0)
{
    private static readonly Dictionary<string, Stature> Known = new()
    {
        ["slim"] = new(0, 0), ["lanky"] = new(0, -0.2f, -4, 7),
        ["sturdy"] = new(1, 1), ["brawny"] = new(1, 0.8f, 9, -3),
        ["stout"] = new(2, 2), ["portly"] = new(2, 3.6f, -9, -2),
    };

    public static string[] Names => [.. Known.Keys];

    public static Stature Of(string name) => Known[name];
}
