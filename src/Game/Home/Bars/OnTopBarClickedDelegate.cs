namespace Game.Home.Bars;

/// <summary>A part of the top status bar was clicked.</summary>
public delegate void OnTopBarClickedDelegate(EStatusComponentID id);
