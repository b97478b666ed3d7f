using System.Text;

namespace LocalServer.Players;

/// <summary>
/// Many letters look like those of another alphabet. A name that mixes them could pass for somebody else's, so its letters are of one
/// alphabet. Chinese, Japanese and Korean ones look like no others and stand beside any, but two of them show nothing at all.
/// </summary>
internal static class Alphabet
{
    public static bool IsOne(string name) =>
        name.IsNormalized(NormalizationForm.FormKC) && !name.Any(letter => letter is '\u115F' or '\u1160')
        && name.Where(letter => char.IsAsciiLetter(letter) || !char.IsAscii(letter)).Select(Of).Where(alphabet =>
            alphabet != "").Distinct().Count() <= 1;

    /// <summary>Whether two names can be taken for one another: letter case doesn't count, and some letters look like digits.</summary>
    public static bool LooksLike(string name, string other) =>
        name.Length == other.Length && name.Zip(other).All(pair => Shape(pair.First) == Shape(pair.Second));

    private static char Shape(char letter) => char.ToLowerInvariant(letter) switch
    {
        'i' or 'l' or '\u0131' or '\u01C0' => '1',
        'o' or '\u03BF' or '\u043E' => '0',
        var plain => plain,
    };

    private static string Of(char letter) => letter switch
    {
        (>= '\u3040' and < '\uA000') or (>= '\uAC00' and < '\uD7B0') => "",
        < '\u0250' or (>= '\u1E00' and < '\u1F00') => "Latin",
        (>= '\u0370' and < '\u0400') or (>= '\u1F00' and < '\u2000') => "Greek",
        >= '\u0400' and < '\u0530' => "Cyrillic",
        _ => "other",
    };
}
