namespace Game.Login.Accounts;

/// <summary>An address, a password, and what was wrong with them.</summary>
public abstract class LoginForm : Component
{
    public TextField l_email = null!;
    public TextField l_pwd = null!;
    public Label l_errorTip = null!;

    /// <summary>An address that is known can't be changed here.</summary>
    public void setEmail(string? email)
    {
        l_email.Text = email;
        l_email.IsReadOnly = !string.IsNullOrEmpty(email);
        SetErrorTip(null);
    }

    public void SetErrorTip(string? text)
    {
        l_errorTip.Text = text ?? "";
        l_errorTip.SetActive(text != null);
    }
}
