namespace Game.Ui.Dialogs;

/// <summary>Makes questions and messages in one line: each setter gives the record back.</summary>
public static class ConfirmationExtension
{
    /// <summary>What a day of play brings. So many gems go at a tap on a button that shows its price.</summary>
    private const int SmallPrice = 150;

    /// <summary>One record for messages that only have to be closed; callers set its text and show it again.</summary>
    public static ConfirmationVO SimpleConfirmation = new("", "", ConfirmationVO.BUTTON_OK);

    /// <summary>A record with the text of a key, in which {0} stands for <paramref name="para"/>.</summary>
    public static ConfirmationVO GetConfirmationVO(string? localKey, string? para = null, int buttonflag = ConfirmationVO.BUTTON_OK_CANCEL) =>
        new(string.IsNullOrEmpty(localKey) ? "" : DataStr.getString(localKey, para), "", buttonflag);

    public static ConfirmationVO GetConfirmationVOWithOneButton(string? localKey, string? para = null) =>
        GetConfirmationVO(localKey, para, ConfirmationVO.BUTTON_OK);

    /// <summary>Shows the text of a key, which the player only has to close.</summary>
    public static void Tell(string? localKey, string? para = null) => GetConfirmationVOWithOneButton(localKey, para).ShowConfirmView();

    /// <summary>
    /// Carries out what costs gems, or opens the gem shop for a player who has too few. It asks before a large purchase, and once
    /// when gems take the place of tickets that are used up. What is free is never asked about.
    /// </summary>
    /// <param name="what">The thing to be bought, by name.</param>
    /// <param name="game">Where tickets came first: any name of its own.</param>
    public static void SpendGems(long gems, Action spend, string? what = null, string? game = null)
    {
        HashSet<string>? paidGames = ProxyManager.GetProxy<PaymentProxy>()?.PaidGames;
        if (gems < 1)
        {
            if (game != null)
                paidGames?.Remove(game);
            spend();
            return;
        }

        if (!PlayerInfoProxy.Instance!.HaveEnoughGems(gems))
            return;
        bool isFirst = game != null && paidGames?.Contains(game) == false;
        if (!isFirst && gems <= SmallPrice)
        {
            spend();
            return;
        }

        string question = DataStr.getString(isFirst ? "gems.insteadOfTickets" : "gems.spend", Utils.LongNumber(gems));
        new ConfirmationVO(what == null ? question : $"{question}\n\n[FFE9A0]{what}[-]", "", ConfirmationVO.BUTTON_OK_CANCEL)
            .SetOkClickHandler(() =>
            {
                if (game != null)
                    paidGames?.Add(game);
                spend();
            })
            .ShowConfirmView();
    }

    public static void ShowConfirmView(this ConfirmationVO confirmation) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.SHOW_CONFIRMATION, confirmation);

    public static ConfirmationVO SetButtonStatus(this ConfirmationVO confirmation, int buttonFlag)
    {
        confirmation.buttonFlag = buttonFlag;
        return confirmation;
    }

    /// <summary>Shows the text of a key.</summary>
    public static ConfirmationVO SetLocalizationString(this ConfirmationVO confirmation, string newKey) =>
        confirmation.SetInnerString(DataStr.getString(newKey));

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
