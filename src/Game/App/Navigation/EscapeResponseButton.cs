namespace Game.App.Navigation;

/// <summary>While it is shown, the back key clicks its object. So it only leads on, as all that this key does.</summary>
public sealed class EscapeResponseButton : Component, ILeadsOn
{
    public int priority;

    public bool LeadsOn => EscapeResponseManager.IsNext(Object);

    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, "OnClick", priority);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);
}
