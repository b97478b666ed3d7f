namespace Game.Home.Help;

/// <summary>The name of a group of topics on the help screen.</summary>
public sealed class HelpLabel : Component
{
    public Label name = null!;
}
