namespace Game.App.Framework;

/// <summary>
/// Makes a mediator's method hear these notifications. It takes nothing, the body, or the body and the type. One whose body is
/// of another class isn't for it, nor is one without a body, unless the parameter may be null. A body that no method of the
/// mediator can take is an error.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class HearsAttribute(params string[] names) : Attribute
{
    public IReadOnlyList<string> Names => names;
}
