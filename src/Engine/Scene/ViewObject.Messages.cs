namespace Engine.Scene;

public partial class ViewObject
{
    /// <summary>
    /// Calls the method of this name on every component here that is on and has it, with one argument or none. Returns
    /// whether there was one; that there is none is an error only when <paramref name="required"/>.
    /// </summary>
    public bool Send(string method, object? argument = null, bool required = false)
    {
        if (IsGone)
            return false;
        bool heard = false;
        // A receiver may add or remove components, or switch one off that comes later.
        var receivers = ArrayPools.Copy(components, out int count);
        for (int i = 0; i < count; i++)
        {
            var receiver = receivers[i];
            if (!receiver.On || receiver.IsGone || receiver.Kind.FindMethod(method) is not { } handler)
                continue;
            heard = true;
            try
            {
                handler.Call(receiver, argument);
            }
            catch (Exception exception)
            {
                Log.Exception(exception, $"{method} of {receiver}");
            }
        }

        ArrayPools.Return(receivers, count);
        if (!heard && required)
            Log.Error($"Nobody on {Path} hears {method}");
        return heard;
    }

    /// <summary>The same for this object and all its parents.</summary>
    public void SendUp(string method, object? argument = null)
    {
        for (var place = this; place != null; place = place.Parent)
            place.Send(method, argument);
    }

    /// <summary>The same for this object and all that is active below it.</summary>
    public void SendDown(string method, object? argument = null)
    {
        Send(method, argument);
        foreach (var child in Children)
        {
            if (child.isActive)
                child.SendDown(method, argument);
        }
    }

    /// <summary>Whether a component here that is on has the method of this name.</summary>
    public bool Hears(string method)
    {
        foreach (var component in components)
        {
            if (component.On && component.Kind.FindMethod(method) != null)
                return true;
        }

        return false;
    }
}
