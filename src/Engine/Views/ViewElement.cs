namespace Engine.Views;

/// <summary>An element where it is used, with all that its attributes and its place for further elements mean there.</summary>
internal readonly record struct ViewElement(ViewNode Node, ViewScope Scope, ViewParameters Parameters, IReadOnlyList<ViewElement> Slot)
{
    public string? Value(string attribute) => Node.Find(attribute) is { } found ? Parameters.Fill(found.Value) : null;

    /// <summary>The elements inside this one, those that its user put in among them.</summary>
    public List<ViewElement> Children()
    {
        var children = new List<ViewElement>(Node.Children.Count);
        foreach (var child in Node.Children)
        {
            if (child.Name == ViewNode.Slot)
                children.AddRange(Slot);
            else
                children.Add(this with { Node = child });
        }

        return children;
    }
}
