namespace Game.Ui.Dialogs;

/// <summary>Makes questions and messages in one line: each setter gives the record back.</summary>
public static class ConfirmationExtension
{
    /// <summary>One record for messages that only have to be closed; callers set its text and show it again.</summary>
    public static ConfirmationVO SimpleConfirmation = new("", "", ConfirmationVO.BUTTON_OK);

    /// <summary>A record with the text of a key, in which {0} stands for <paramref name="para"/>.</summary>
    public static ConfirmationVO GetConfirmationVO(string? localKey, string? para = null, int buttonflag = ConfirmationVO.BUTTON_OK_CANCEL) =>
        new(string.IsNullOrEmpty(localKey) ? "" : DataStr.getString(localKey, para), "", buttonflag);

    public static ConfirmationVO GetConfirmationVOWithOneButton(string? localKey, string? para = null) =>
        GetConfirmationVO(localKey, para, ConfirmationVO.BUTTON_OK);

    /// <summary>Shows the text of a key, which the player only has to close.</summary>
    public static void Tell(string? localKey, string? para = null) => GetConfirmationVOWithOneButton(localKey, para).ShowConfirmView();

    /// <summary>Shows this very text, which the player only has to close.</summary>
    public static void TellText(string? text) => new ConfirmationVO(text, "", ConfirmationVO.BUTTON_OK).ShowConfirmView();

    public static void ShowConfirmView(this ConfirmationVO confirmation) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CONFIRMATION, confirmation);

    public static ConfirmationVO SetButtonStatus(this ConfirmationVO confirmation, int buttonFlag)
    {
        confirmation.buttonFlag = buttonFlag;
        return confirmation;
    }

    /// <summary>Shows this very text.</summary>
    public static ConfirmationVO SetInnerString(this ConfirmationVO confirmation, string? newString)
    {
        confirmation.description = newString;
        return confirmation;
    }

    public static ConfirmationVO SetConfirmCallBack(this ConfirmationVO confirmation, ConfirmCallback? callback)
    {
        confirmation.confirmCallBack = callback;
        return confirmation;
    }

    /// <summary>Runs when a message has gone, by its button or because another dialog took its place.</summary>
    public static ConfirmationVO SetGoneHandler(this ConfirmationVO message, Action? gone)
    {
        message.confirmCallBack = _ => gone?.Invoke();
        message.Dismissed = gone;
        return message;
    }

    /// <summary>The callback gets the dialog's view, which knows whether the player ticked "don't ask again".</summary>
    public static ConfirmationVO SetConfirmCallBack(this ConfirmationVO confirmation, Action<object, bool>? callback)
    {
        confirmation.confirmWithSenderCB = callback;
        return confirmation;
    }

    /// <summary>Lets the dialog answer itself after some milliseconds.</summary>
    public static ConfirmationVO SetTimeOut(this ConfirmationVO confirmation, int timeout)
    {
        confirmation.TimeOut = timeout;
        return confirmation;
    }

    public static ConfirmationVO SetDescPivot(this ConfirmationVO confirmation, Pivot pivot)
    {
        confirmation.DescPivot = pivot;
        return confirmation;
    }

    public static ConfirmationVO SetShowToggle(this ConfirmationVO confirmation, bool showToggle)
    {
        confirmation.ShowToggle = showToggle;
        return confirmation;
    }

    public static ConfirmationVO SetOkClickHandler(this ConfirmationVO confirmation, Action? handler)
    {
        confirmation.OkClickHandler = handler;
        return confirmation;
    }

    public static ConfirmationVO SetCancelClickHandler(this ConfirmationVO confirmation, Action? handler)
    {
        confirmation.CancelClickHandler = handler;
        return confirmation;
    }
}
