namespace Game.Ui.Dialogs;

/// <summary>A question or a message that the confirmation dialog shows.</summary>
public sealed class ConfirmationVO(
    string? description, string? title, string? bottomtips, int buttonFlag, ConfirmCallback? callBack, bool ignoreMask)
{
    public const int BUTTON_NONE = 0;
    public const int BUTTON_OK = 1;
    public const int BUTTON_CANCEL = 2;
    public const int BUTTON_OK_CANCEL = 3;

    private const string OkText = "common.ok";
    private const string CancelText = "common.cancel";

    public string? title = title;
    public string? description = description;

    /// <summary>Small text under the buttons.</summary>
    public string? bottomtips = bottomtips;

    /// <summary>The texts on the buttons, built-in ones at first, since the server's may not be there yet.</summary>
    public string? okKey = DataStr.getLocalString(OkText);

    public string? cancelKey = DataStr.getLocalString(CancelText);

    /// <summary>One of the constants.</summary>
    public int buttonFlag = buttonFlag;

    public ConfirmCallback? confirmCallBack = callBack;
    public Action? OkClickHandler;
    public Action? CancelClickHandler;

    /// <summary>Gets the dialog's view with the answer.</summary>
    public Action<object, bool>? confirmWithSenderCB;

    public bool bShowNext;

    /// <summary>Leave the screen behind the dialog as bright as it is.</summary>
    public bool bIngoreMask = ignoreMask;

    /// <summary>0 for the usual frame, else a large one that scrolls.</summary>
    public int frameType;

    public ConfirmationVO(
        string? description, string? title, int buttonFlag, ConfirmCallback? callBack = null, bool ignoreMask = false)
        : this(description, title, "", buttonFlag, callBack, ignoreMask)
    {
    }

    public string? Description
    {
        get => description;
        set => description = value;
    }

    public bool IgnoreMask
    {
        get => bIngoreMask;
        set => bIngoreMask = value;
    }

    /// <summary>How the description stands in the usual frame.</summary>
    public Pivot DescPivot { get; set; } = Pivot.Center;

    /// <summary>Offer not to ask again.</summary>
    public bool ShowToggle { get; set; }

    /// <summary>Milliseconds after which the dialog answers itself; 0 for never.</summary>
    public int TimeOut { get; set; }

    /// <summary>Runs when the question leaves the screen without an answer: it was hidden, or another took its place.</summary>
    public Action? Dismissed { get; set; }

    /// <summary>Puts the usual texts on the buttons.</summary>
    public void SetButtonString()
    {
        okKey = DataStr.getLocalString(OkText);
        cancelKey = DataStr.getLocalString(CancelText);
    }

    /// <summary>Takes the buttons' texts from the server's by their keys.</summary>
    public void SetButtonString(string key1, string key2)
    {
        okKey = DataStr.getString(key1);
        cancelKey = DataStr.getString(key2);
    }
}
