namespace Game.App.Helpers;

/// <summary>Lets a reference be asked whether it refers to anything.</summary>
public abstract class ImplicitNullChecker
{
    public static implicit operator bool(ImplicitNullChecker? thing) => thing != null;
}
