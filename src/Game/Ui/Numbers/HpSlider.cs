namespace Game.Ui.Numbers;

/// <summary>Moves a bar to its new value within a few frames; it begins full.</summary>
public class HpSlider : Component
{
    private const float Most = 1.001f;

    /// <summary>By default the one at or below the object.</summary>
    public Slider? slider;

    public int durationMs = 250;

    private float slope;
    private float final_value = 1;
    private int nCount;
    private int nFrame;

    /// <summary>Where the bar is or goes; somebody who lives keeps a trace of it.</summary>
    [SetByCode, NotCopied]
    public float sliderValue
    {
        get => final_value;
        set => SetValue(Math.Clamp(value, float.Epsilon, Most), durationMs);
    }

    public void SetValue(float v, int durationMS)
    {
        final_value = v;
        nFrame = Math.Max(1, (int)MathF.Round(FPSDisplay.currentFps / 1000f * durationMS));
        nCount = 0;
        slope = (v - (slider.OrNone()?.Value ?? 0)) / nFrame;
    }

    protected override void Created()
    {
        slider ??= GetInChildren<Slider>(hiddenToo: true);
        if (slider != null)
            slider.Value = 1;
    }

    protected override void Frame()
    {
        if (nCount >= nFrame || !slider.IsAlive())
            return;
        nCount++;
        slider.Value = nCount == nFrame ? final_value : slider.Value + slope;
    }
}
