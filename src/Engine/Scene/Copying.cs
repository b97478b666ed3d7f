using System.Collections;
using System.Numerics;
using System.Reflection;

namespace Engine.Scene;

/// <summary>
/// Copies of live objects and templates alike. A copy takes what a view file can set; references inside the tree point
/// into the copy, references out of it stay; state, callbacks and subscribers start fresh.
/// </summary>
public static class Copying
{
    /// <summary>
    /// A copy under a parent, in its layer, at the given place (0, 0, 0 by default) with scale 1. All its
    /// <see cref="Component.Created"/> hooks have run when this returns; a hidden template gives a hidden copy.
    /// </summary>
    public static ViewObject Copy(this ViewObject original, ViewObject? parent, Vector3 position = default)
    {
        var copy = Duplicate(original);
        copy.LocalPosition = position;
        copy.LocalScale = Vector3.One;
        copy.LocalAngles = Vector3.Zero;
        Place(copy, parent);
        return copy;
    }

    /// <summary>The same by a component of the template; gives the copy's component of that place.</summary>
    public static T Copy<T>(this T template, ViewObject? parent, Vector3 position = default) where T : Component =>
        Counterpart(template, Copy(template.Object, parent, position));

    /// <summary>A copy that keeps the place, turn and scale of its original, as for widgets, whose scale is their size.</summary>
    public static ViewObject CopyInPlace(this ViewObject original, ViewObject? parent)
    {
        var copy = Duplicate(original);
        Place(copy, parent);
        return copy;
    }

    public static T CopyInPlace<T>(this T template, ViewObject? parent) where T : Component =>
        Counterpart(template, CopyInPlace(template.Object, parent));

    private static T Counterpart<T>(T template, ViewObject copy) where T : Component =>
        (T)copy.Components[IndexOf(template.Object.Components, template)];

    private static int IndexOf(IReadOnlyList<Component> components, Component component)
    {
        for (int i = 0; i < components.Count; i++)
        {
            if (components[i] == component)
                return i;
        }

        throw new InvalidOperationException($"{component} has left its object");
    }

    private static void Place(ViewObject copy, ViewObject? parent)
    {
        if (parent == null)
            return;
        SetLayer(copy, parent.Layer);
        copy.SetParent(parent);
    }

    private static void SetLayer(ViewObject thing, int layer)
    {
        thing.Layer = layer;
        foreach (var child in thing.Children.Span)
            SetLayer(child, layer);
        foreach (var template in thing.Templates)
            SetLayer(template, layer);
    }

    private static ViewObject Duplicate(ViewObject original)
    {
        var counterparts = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = DuplicateTree(original, counterparts);
        foreach ((object from, object to) in counterparts)
        {
            if (from is Component component)
                CopySettings(component, (Component)to, counterparts);
        }

        return copy;
    }

    private static ViewObject DuplicateTree(ViewObject original, Dictionary<object, object> counterparts)
    {
        var copy = new ViewObject(original.Name) { Tag = original.Tag, Layer = original.Layer, Files = original.Files };
        copy.LocalPosition = original.LocalPosition;
        copy.LocalScale = original.LocalScale;
        copy.LocalAngles = original.LocalAngles;
        copy.Active = original.Active;
        counterparts.Add(original, copy);
        foreach (var component in original.Components)
            counterparts.Add(component, copy.Attach(component.Kind.Make()));
        foreach (var child in original.Children.Span)
            DuplicateTree(child, counterparts).SetParent(copy);
        foreach (var template in original.Templates)
            copy.AddTemplate(DuplicateTree(template, counterparts));
        return copy;
    }

    private static void CopySettings(Component from, Component to, Dictionary<object, object> counterparts)
    {
        to.On = from.On;
        foreach (var field in from.Kind.Settings)
        {
            object? value = field.GetValue(from);
            if (value != null)
                field.SetValue(to, Translate(value, counterparts));
        }
    }

    private static object Translate(object value, Dictionary<object, object> counterparts) => value switch
    {
        string or ValueType => value,
        ViewObject or Component => counterparts.GetValueOrDefault(value, value),
        Array { Rank: 1 } array => TranslateList(array, Array.CreateInstance(value.GetType().GetElementType()!, array.Length), counterparts),
        IList { IsFixedSize: false } list when value.GetType().IsGenericType =>
            TranslateList(list, (IList)Activator.CreateInstance(value.GetType())!, counterparts),
        _ => value,
    };

    private static IList TranslateList(IList from, IList to, Dictionary<object, object> counterparts)
    {
        for (int i = 0; i < from.Count; i++)
        {
            object? item = from[i] == null ? null : Translate(from[i]!, counterparts);
            if (to is Array)
                to[i] = item;
            else
                to.Add(item);
        }

        return to;
    }
}
