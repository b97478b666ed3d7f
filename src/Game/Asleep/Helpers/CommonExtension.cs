namespace Game.Asleep.Helpers;

public static class CommonExtension
{
    /// <summary>Asks a question about a text; a missing or empty one answers no.</summary>
    public static bool SafePredicate(this string? _str, Predicate<string> _predicate) => !string.IsNullOrEmpty(_str) && _predicate(_str);
}
