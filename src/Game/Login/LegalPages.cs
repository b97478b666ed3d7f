namespace Game.Login;

/// <summary>The operator's pages. A deployment sets their addresses; without one the player reads that there is no page.</summary>
public static class LegalPages
{
    public static string PrivacyPolicyURL = "";
    public static string TermsURL = "";

    public static void OpenPrivacyPolicy() => Open(PrivacyPolicyURL);

    public static void OpenTerms() => Open(TermsURL);

    private static void Open(string address)
    {
        if (Browser.Open(address))
            return;
        ApplicationFacade.Instance.SendNotification(
            ApplicationFacade.SHOW_CONFIRMATION, new ConfirmationVO(ErrorText.Get("login.privacy.nopage"), "", ConfirmationVO.BUTTON_OK));
    }
}
