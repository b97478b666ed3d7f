namespace Game.Login;

/// <summary>Offers players to bind an account. The offer has no screen yet, so the boot goes on at once.</summary>
public partial class SettingSignUpMediator
{
    /// <summary>Offer it at the next sign-in ...</summary>
    public static bool loginPopUp;

    /// <summary>... and on reaching this level.</summary>
    public static int remindLevel;

    public static void CheckZenfoldId(SignUpZenfoldIdCheckType occasion)
    {
        if (occasion == SignUpZenfoldIdCheckType.LOGIN_CHECK)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.PRE_ZENFOLD_ID_OK);
    }
}
