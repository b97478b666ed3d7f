namespace Game.Asleep.Widgets;

/// <summary>Makes sure that a view which needs a slider has one.</summary>
public sealed class SliderController : Component
{
    public Slider? slider;
    public int StepValue = 1;

    protected override void FirstShown()
    {
        slider ??= GetInChildren<Slider>();
        if (!slider.IsAlive())
            throw new InvalidOperationException($"the {Object.Name} SliderController's slider is NULL ");
    }
}
