namespace Game.Home;

/// <summary>The side tool bar.</summary>
public partial class ToolBarPanelView : Component;
