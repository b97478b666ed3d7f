namespace Game.App.Boot;

/// <summary>Builds the game's registries: commands first, then mediators, then models.</summary>
public sealed class StartupCommand : MacroCommand
{
    public StartupCommand()
    {
        AddSubCommand<InitControllerCommand>();
        AddSubCommand<InitViewCommand>();
        AddSubCommand<InitModelCommand>();
    }
}

/// <summary>Answers "preload", which nobody sends.</summary>
public sealed class PreLoadCommand : SimpleCommand
{
    public override void Execute(INotification notification) { }
}
