namespace Game.App.Modules;

/// <summary>
/// A mediator that is made together with its view when <see cref="MainContainer.MakeModule"/> first asks for that view file.
/// Its constructor takes the view.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class OnDemandMediatorAttribute(string view) : StartupAttribute
{
    public string View => view;
}
