namespace Engine.Input;

public enum Trigger { Click, Press, Release, DoubleClick, HoverOver, HoverOut }

/// <summary>
/// Calls a method by its name when the object is touched, with the argument set here or else the touched object.
/// </summary>
public sealed class ButtonMessage : Component
{
    /// <summary>Whose components have the method; by default those of the touched object.</summary>
    public ViewObject? Target;

    [Calls(nameof(Target), Argument = nameof(Argument))] public string Method = "";
    public string? Argument;
    public Trigger When;

    /// <summary>Binds the method of an object's components to the clicks of another one.</summary>
    public static ButtonMessage Bind(ViewObject button, ViewObject target, string method)
    {
        var message = button.GetOrAdd<ButtonMessage>();
        message.Target = target;
        message.Method = method;
        return message;
    }

    private void OnClick() => SendWhen(Trigger.Click);

    private void OnDoubleClick() => SendWhen(Trigger.DoubleClick);

    private void OnPress(bool pressed) => SendWhen(pressed ? Trigger.Press : Trigger.Release);

    private void OnHover(bool over) => SendWhen(over ? Trigger.HoverOver : Trigger.HoverOut);

    private void SendWhen(Trigger trigger)
    {
        if (When == trigger && Method.Length > 0)
            (Target ?? Object).Send(Method, Argument ?? (object)Object);
    }
}
