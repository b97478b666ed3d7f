namespace Game.Ui.Numbers;

/// <summary>Rolls its label's number to a new one in a given time.</summary>
public sealed class EXT_BounceNum : Component
{
    private Label? number_;
    private int originalValue_;
    private int newValue_;

    /// <summary>Whole numbers a second.</summary>
    private float speed_;

    private float deltTime_;

    /// <summary>Shows a number at once.</summary>
    public void ResetTo(int num)
    {
        originalValue_ = newValue_ = num;
        Utils.SetLabel(number_, Utils.IntToString(num));
    }

    /// <summary>Rolls to a number within some seconds.</summary>
    public void SetNumber(int num, float time)
    {
        newValue_ = num;
        speed_ = Math.Abs((float)num - originalValue_) / time;
    }

    protected override void Created() => number_ = Get<Label>();

    protected override void FixedStep()
    {
        int left = newValue_ - originalValue_;
        if (left == 0)
        {
            deltTime_ = 0;
            return;
        }

        deltTime_ += Clock.FixedStep;
        float way = deltTime_ * speed_;
        if (way < 1)
            return;
        deltTime_ = 0;
        originalValue_ = way >= Math.Abs((float)left) ? newValue_ : originalValue_ + Math.Sign(left) * (int)way;
        Utils.SetLabel(number_, Utils.IntToString(originalValue_));
    }
}
