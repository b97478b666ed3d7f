namespace Game.Home.Help;

/// <summary>Holds a group of topics on the help screen: its name and a button for each.</summary>
public sealed class HelpViewItem : Component;
