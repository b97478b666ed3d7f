using System.Reflection;

namespace LocalServer.Requests;

/// <summary>Finds the public static methods by which subsystems take part in something, so that no list names them.</summary>
public static class Marked
{
    private static readonly MethodInfo[] Methods = MethodsOf(typeof(Marked).Assembly);

    /// <summary>The methods with this attribute, in a fixed order. Ask once and keep the answer.</summary>
    public static IEnumerable<(TMark Mark, TMethod Run)> With<TMark, TMethod>()
        where TMark : Attribute
        where TMethod : Delegate =>
        Methods.SelectMany(method => method.GetCustomAttributes<TMark>().Select(mark => (mark, method.CreateDelegate<TMethod>())));

    private static MethodInfo[] MethodsOf(Assembly assembly) =>
    [
        .. assembly.GetTypes()
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .SelectMany(type => type.GetMethods(BindingFlags.Public | BindingFlags.Static | BindingFlags.DeclaredOnly)),
    ];
}
