namespace Game.App.Navigation;

/// <summary>While it is shown, the back key clicks its object.</summary>
public sealed class EscapeResponseButton : Component
{
    public int priority;

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, "OnClick", priority);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);
}
