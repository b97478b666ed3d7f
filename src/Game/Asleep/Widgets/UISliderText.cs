using System.Globalization;

namespace Game.Asleep.Widgets;

/// <summary>Writes a slider's value as a percentage.</summary>
public sealed class UISliderText : Component
{
    public enum TextType { Percentage, ZeroToOne }

    /// <summary>By default the first one at or below the object.</summary>
    public Slider? slider;

    public Label? lab_text;

    /// <summary>Only percentages follow the slider's changes.</summary>
    public TextType textType;

    public void SetPercentage(float val) =>
        Utils.SetLabel(lab_text, (val * 100).ToString("N0", CultureInfo.InvariantCulture));

    protected override void Created()
    {
        slider ??= GetInChildren<Slider>(hiddenToo: true);
        if (slider != null)
            slider.Changed += Follow;
    }

    protected override void Enabled()
    {
        if (slider.IsAlive())
            SetPercentage(slider.Value);
    }

    protected override void Destroyed()
    {
        if (slider != null)
            slider.Changed -= Follow;
    }

    private void Follow(float value)
    {
        if (textType == TextType.Percentage)
            SetPercentage(value);
    }
}
