namespace Game.Login.Accounts;

/// <summary>Why the server didn't make an account, in the player's words.</summary>
public static class AccountRefusal
{
    public static string Describe(LoginVO reply) => reply.code switch
    {
        ServerErrorCode.ZENFOLD_EMAIL_EXIST or ServerErrorCode.ZENFOLD_ID_EXIST => ErrorText.Get("error.signup.exist"),
        ServerErrorCode.ZENFOLD_ID_NOT_VALID_EMAIL => ErrorText.Get("error.signup.email.invaild"),
        _ => FormattableString.Invariant($"{ErrorText.Get("error.signup.generic")} ({reply.code})"),
    };
}
