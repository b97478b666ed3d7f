namespace Game.Assets;

/// <summary>The progress of a download.</summary>
public partial class DownloadView : Component;
