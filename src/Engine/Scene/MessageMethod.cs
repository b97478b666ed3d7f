using System.Reflection;

namespace Engine.Scene;

/// <summary>A method that messages reach by its name; it takes the message's argument or ignores it.</summary>
internal sealed class MessageMethod
{
    private readonly MethodInvoker invoker;
    private readonly Type? argumentType;

    public MessageMethod(MethodInfo method)
    {
        invoker = MethodInvoker.Create(method);
        argumentType = method.GetParameters().FirstOrDefault()?.ParameterType;
    }

    public object? Call(Component target, object? argument)
    {
        if (argumentType == null)
            return invoker.Invoke(target);
        return invoker.Invoke(target, Fit(argument, argumentType));
    }

    private static object? Fit(object? argument, Type wanted)
    {
        if (argument == null)
            return wanted.IsValueType ? Activator.CreateInstance(wanted) : null;
        if (wanted.IsInstanceOfType(argument))
            return argument;
        return argument is IConvertible && typeof(IConvertible).IsAssignableFrom(wanted) && !wanted.IsEnum
            ? Convert.ChangeType(argument, wanted, System.Globalization.CultureInfo.InvariantCulture)
            : argument;
    }
}
