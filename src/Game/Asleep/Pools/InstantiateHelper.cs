using System.Collections;

namespace Game.Asleep.Pools;

/// <summary>Makes copies of templates below a container.</summary>
public static class InstantiateHelper
{
    /// <summary>A copy at the container's origin, but at the template's own depth.</summary>
    public static T Instantiate<T>(ViewObject container, T template) where T : Component
    {
        var copy = template.Copy(container);
        copy.LocalPosition = copy.LocalPosition with { Z = template.LocalPosition.Z };
        return copy;
    }

    public static T[] MultiInstantiate<T>(ViewObject container, T template, int count, Action<int, T>? onStep = null) where T : Component =>
        Repeat(() => template.Copy(container), count, onStep);

    public static ViewObject[] MultiInstantiateGO(ViewObject container, ViewObject template, int count, Action<int, ViewObject>? onStep = null) =>
        Repeat(() => template.Copy(container), count, onStep);

    /// <summary>Makes one copy a frame, the first at once. Template and copies are hidden; the callers show what they filled.</summary>
    public static void MultiInstantiateRoutine<T>(
        ViewObject container, T template, int count, Action<int, T>? onStep = null, Action<T[]>? endCallback = null) where T : Component =>
        DevelopHost.Instance.StartRoutine(MakeOneByOne(container, template, new T[Math.Max(count, 0)], onStep, endCallback));

    private static T[] Repeat<T>(Func<T> copy, int count, Action<int, T>? onStep)
    {
        var items = new T[count];
        for (int i = 0; i < count; i++)
        {
            items[i] = copy();
            onStep?.Invoke(i, items[i]);
        }

        return items;
    }

    private static IEnumerator MakeOneByOne<T>(
        ViewObject container, T template, T[] items, Action<int, T>? onStep, Action<T[]>? endCallback) where T : Component
    {
        template.SetActive(false);
        for (int i = 0; i < items.Length; i++)
        {
            items[i] = template.Copy(container);
            onStep?.Invoke(i, items[i]);
            yield return null;
        }

        endCallback?.Invoke(items);
    }
}
