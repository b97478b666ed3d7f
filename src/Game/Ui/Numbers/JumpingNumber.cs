using System.Globalization;

namespace Game.Ui.Numbers;

/// <summary>Counts a label to a new number within a few frames, or to a range: "+12 ~ +20".</summary>
public sealed class JumpingNumber : Component
{
    /// <summary>By default its own label.</summary>
    public Label? lb_number;

    /// <summary>Seconds that a change takes.</summary>
    public float duration = 0.2f;

    public bool bNeedSound;
    public bool bHasPlus;
    public bool bHasPercent;

    private bool bLooping;
    private bool isBlank = true;
    private long mFinal;
    private int mFinalMax;
    private float mFinalFloat;
    private float mLastFloat;
    private int nSpeed = 1;
    private long mLastNum;
    private long mLastMaxNum;

    /// <summary>Counts to this number; one below 0 clears the label.</summary>
    [SetByCode]
    public long number
    {
        set
        {
            if (!Label.IsAlive())
                return;
            mFinal = value;
            mFinalMax = 0;
            mFinalFloat = 0;
            mLastMaxNum = 0;
            bLooping = value >= 0;
            if (value < 0)
            {
                mLastNum = 0;
                Show("");
                return;
            }

            int frames = Math.Max(1, (int)(duration * FPSDisplay.currentFps));
            long way = value - mLastNum;
            nSpeed = (int)Math.Clamp(way / frames, int.MinValue, int.MaxValue);
            if (nSpeed == 0)
                nSpeed = way > 0 ? 1 : -1;
        }
    }

    /// <summary>The same for a number with a fraction, which is shown from the first frame on.</summary>
    [SetByCode]
    public float floatNumber
    {
        set
        {
            number = (long)value;
            mFinalFloat = value - (long)value;
        }
    }

    /// <summary>The range's end; to set after <see cref="number"/>.</summary>
    [SetByCode] public int maxNumber { set => mFinalMax = value; }

    [SetByCode] public bool HasPlusSymbol { set => bHasPlus = value; }

    [SetByCode] public bool HasPercent { set => bHasPercent = value; }

    private Label? Label => lb_number ??= Get<Label>();

    /// <summary>Shows a text at once; the next count starts from the number that it stands for.</summary>
    public void SetInstantly(string? value, long representLong = 0)
    {
        if (!Label.IsAlive())
            return;
        Show(value);
        mLastNum = representLong;
        mLastMaxNum = representLong != 0 ? mFinalMax : 0;
        mFinalFloat = mLastFloat = 0;
        bLooping = false;
    }

    public void SetColor(Color color)
    {
        if (Label.IsAlive())
            Label.Color = color;
    }

    protected override void Frame()
    {
        if (!bLooping)
            return;
        if (mFinalFloat == mLastFloat && mLastNum == mFinal && mLastMaxNum == mFinalMax)
        {
            bLooping = false;
            // The way from nothing to 0 has no steps.
            if (isBlank)
                Show(Print());
            return;
        }

        mLastFloat = mFinalFloat;
        mLastNum = Approach(mLastNum + nSpeed, mFinal);
        mLastMaxNum = mFinalMax == 0 ? 0 : Approach(mLastMaxNum + nSpeed * RangeFactor(), mFinalMax);
        Show(Print());
    }

    private void Show(string? text)
    {
        isBlank = string.IsNullOrEmpty(text);
        if (Label.IsAlive())
            Label.Text = text;
    }

    // The range's end has a longer way and takes larger steps.
    private long RangeFactor() => mFinal != 0 && mFinal < mFinalMax ? mFinalMax / mFinal : 1;

    private long Approach(long next, long end) => nSpeed > 0 ? Math.Min(next, end) : Math.Max(next, end);

    private string Print()
    {
        string plus = bHasPlus ? "+" : "";
        string text = plus + Print(mLastNum);
        if (mLastMaxNum != 0)
            text += " ~ " + plus + Print(mLastMaxNum);
        return bHasPercent ? text + "%" : text;
    }

    private string Print(long whole) => mFinalFloat == 0
        ? Utils.IntToString(whole)
        : (mFinalFloat + whole).ToString("G7", CultureInfo.InvariantCulture);
}
