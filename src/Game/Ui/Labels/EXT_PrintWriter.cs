namespace Game.Ui.Labels;

/// <summary>Types a text into its label, one character after another.</summary>
public sealed class EXT_PrintWriter : Component
{
    private const float FirstSeconds = 0.2f;
    private const float EverySeconds = 0.03f;

    private Label? text_;

    // With the line breaks of the whole text, or words would jump to the next line while they grow.
    private string textProcess_ = "";
    private int currIndex_;

    // With its colours and links, which come when all is typed.
    private string whole = "";

    /// <summary>All is shown, or there is no text.</summary>
    public bool IsFinished => currIndex_ >= textProcess_.Length;

    public void SetText(string? text)
    {
        CancelCall(RepeatProcess);
        if (!text_.IsAlive())
            return;
        text_.Text = text;
        whole = text_.Text;
        textProcess_ = Label.Quote(text_.LaidOutText);
        currIndex_ = 0;
        text_.Text = "";
        CallLater(RepeatProcess, FirstSeconds, EverySeconds);
    }

    /// <summary>Types the next character.</summary>
    public void RepeatProcess()
    {
        if (!IsFinished)
            currIndex_++;
        if (IsFinished)
            Finish();
        else if (text_.IsAlive())
            text_.Text = textProcess_[..currIndex_];
    }

    /// <summary>Shows the rest at once.</summary>
    public void Finish()
    {
        CancelCall(RepeatProcess);
        currIndex_ = textProcess_.Length;
        Utils.SetLabel(text_, whole);
    }

    public void SetEmpty()
    {
        CancelCall(RepeatProcess);
        whole = textProcess_ = "";
        currIndex_ = 0;
        Utils.SetLabel(text_, "");
    }

    protected override void Created() => text_ = Get<Label>();
}
