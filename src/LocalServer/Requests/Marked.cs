using System.Reflection;

namespace LocalServer.Requests;

/// <summary>Finds the entries that subsystems declare by an attribute in their own folders.</summary>
internal static class Marked
{
    private static readonly MethodInfo[] All =
    [
        .. typeof(Marked).Assembly.GetTypes()
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)),
    ];

    /// <summary>The public static methods with this attribute, in a fixed order.</summary>
    public static IEnumerable<(TMark Mark, TDelegate Run)> Methods<TMark, TDelegate>()
        where TMark : Attribute
        where TDelegate : Delegate =>
        All.SelectMany(method => method.GetCustomAttributes<TMark>(), (method, mark) => (mark, method.CreateDelegate<TDelegate>()));
}
