namespace Engine.Scene;

public partial class ViewObject
{
    /// <summary>The first component of a class or interface on this object.</summary>
    public T? Get<T>() where T : class
    {
        if (IsGone)
            return null;
        foreach (var component in components)
        {
            if (component is T found)
                return found;
        }

        return null;
    }

    /// <summary>The nearest one on this object or its parents.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var place = this; place != null; place = place.Parent)
        {
            if (place.Get<T>() is { } found)
                return found;
        }

        return null;
    }

    /// <summary>The first one on this object or below it.</summary>
    public T? GetInChildren<T>(bool hiddenToo = false) where T : class
    {
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Children.Span)
        {
            if ((hiddenToo || child.isActive) && child.GetInChildren<T>(hiddenToo) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>All of them on this object and below it, in the order of the tree.</summary>
    public List<T> GetAll<T>(bool hiddenToo = false) where T : class
    {
        var found = new List<T>();
        GetAll(found, hiddenToo);
        return found;
    }

    public void GetAll<T>(List<T> into, bool hiddenToo = false) where T : class
    {
        if (IsGone)
            return;
        foreach (var component in components)
        {
            if (component is T found)
                into.Add(found);
        }

        foreach (var child in Children.Span)
        {
            if (hiddenToo || child.isActive)
                child.GetAll(into, hiddenToo);
        }
    }

    /// <summary>A child by its name, or a descendant by the names on the way: "Content/Mask". Hidden ones too.</summary>
    public ViewObject? Find(string path)
    {
        var place = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            place = place.FindChild(path.AsSpan(part));
            if (place == null)
                return null;
        }

        return place;
    }

    /// <summary>The first object of this name below this one, however deep.</summary>
    public ViewObject? FindDeep(string name)
    {
        foreach (var child in Children.Span)
        {
            if (child.Name == name)
                return child;
            if (child.FindDeep(name) is { } found)
                return found;
        }

        return null;
    }

    public bool IsUnder(ViewObject other)
    {
        for (var place = this; place != null; place = place.Parent)
        {
            if (place == other)
                return true;
        }

        return false;
    }

    private ViewObject? FindChild(ReadOnlySpan<char> name)
    {
        foreach (var child in Children.Span)
        {
            if (name.SequenceEqual(child.Name))
                return child;
        }

        return null;
    }
}
