namespace Engine.Tweens;

/// <summary>Methods that view files name for ends and events.</summary>
internal static class NamedMethod
{
    /// <summary>
    /// Calls the method on the receiver, or if that has none on the nearest other component on the caller's object or
    /// above; also on hidden ones and on those that are off, for ends must come.
    /// </summary>
    public static void Call(Component caller, Component? receiver, string name, object? argument)
    {
        if (name.Length == 0)
            return;
        if (!receiver.IsAlive() || receiver.Kind.FindMethod(name) == null)
            receiver = Find(caller, name);
        if (receiver?.Kind.FindMethod(name) is not { } method)
        {
            Log.Error($"{caller} finds no method {name}");
            return;
        }

        try
        {
            method.Call(receiver, argument);
        }
        catch (Exception exception)
        {
            Log.Exception(exception, $"{name} of {receiver}");
        }
    }

    private static Component? Find(Component caller, string name)
    {
        for (var place = caller.Object; place != null; place = place.Parent)
        {
            foreach (var component in place.Components)
            {
                if (component != caller && !component.IsGone && component.Kind.FindMethod(name) != null)
                    return component;
            }
        }

        return null;
    }
}
