namespace Game.App.Boot;

/// <summary>
/// For a start-up view that has an alternative: it is built only while a public static flag has this value. A mediator
/// without its view is left out.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StartupSwitchAttribute(Type owner, string flag, bool value) : Attribute
{
    public bool IsOn => value.Equals(owner.GetField(flag)!.GetValue(null));
}
