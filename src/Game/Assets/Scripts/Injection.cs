namespace Game.Assets.Scripts;

/// <summary>A thing of a view under the name by which its script knows it.</summary>
public sealed class Injection
{
    public string name = "";
    public ViewObject? value;
}
