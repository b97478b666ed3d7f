namespace Game.Asleep.Developer;

/// <summary>Lets developers choose what is logged.</summary>
public sealed class DebugView : Component
{
    public PopupList m_dropDown = null!;

    /// <summary>The log's level by its place in the list.</summary>
    public void UpdateLogLevel(int level) => VDebug.LogLevel = level;

    protected override void FirstShown() => m_dropDown.Changed += OnDebugLevelChanged;

    protected override void FirstFrame() => OnDebugLevelChanged(m_dropDown.Selection);

    protected override void Destroyed() => m_dropDown.Changed -= OnDebugLevelChanged;

    private void OnDebugLevelChanged(string chosen) => UpdateLogLevel(m_dropDown.Items.IndexOf(chosen));
}
