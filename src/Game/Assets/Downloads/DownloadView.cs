using System.Globalization;

namespace Game.Assets.Downloads;

/// <summary>Shows how a download is going: a bar, the percentage and what is being fetched.</summary>
public sealed class DownloadView : Component
{
    public Slider? m_slider;
    public Label? m_progress;
    public Label? m_resName;

    public bool IsStarted { get; private set; }

    /// <param name="hash">The one under which the content server lists the bundle.</param>
    public void Begin(string hash)
    {
        IsStarted = true;
        if (m_resName != null)
            m_resName.Text = hash;
    }

    /// <summary>Shows the view, too, if need be.</summary>
    /// <param name="value">How much of the download is done, 0 to 1.</param>
    /// <param name="bytes">What has come so far; the view doesn't show it.</param>
    public void UpdateSlider(float value, ulong bytes)
    {
        if (m_slider == null)
            return;

        SetActive(true);
        m_slider.Value = value;
        if (m_progress != null)
            m_progress.Text = string.Create(CultureInfo.InvariantCulture, $"{Math.Round(value * 100)} %");
        if (value >= 1)
            IsStarted = false;
    }

    public void End() => IsStarted = false;
}
