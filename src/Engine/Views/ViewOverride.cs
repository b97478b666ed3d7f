namespace Engine.Views;

/// <summary>An attribute that the user of a look or part sets on an element inside it.</summary>
internal sealed class ViewOverride(string id, ViewAttribute attribute)
{
    public string Id => id;

    public ViewAttribute Attribute => attribute;

    public bool IsUsed { get; set; }
}
