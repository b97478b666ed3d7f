namespace Game.Login.Accounts;

/// <summary>A form for an address and a password, and what the player gets for it.</summary>
[StartupView(57, ApplicationFacade.MODULE_SETTINGSIGNUP, KeepsDepth = true)]
public sealed class SettingSignUpView : Component
{
    public TextField email = null!;
    public TextField password = null!;
    public TextField confirmPassword = null!;
    public Label tip_passwd = null!;
    public Label tip_passwd_confirm = null!;
    public Label tip_server_reply = null!;
    public Label tip_email = null!;
    public CommonReward rewardPrefab = null!;
    public ViewObject rewardParent = null!;
    public Card cardPrefab = null!;

    /// <summary>The form is filled in well.</summary>
    public event EventHandler? singupHandler;

    public event EventHandler? closeHandler;

    /// <summary>An empty form with the reward of the account.</summary>
    public void Reset(SignUpZenfoldReward? offer)
    {
        HideTips();
        email.Clear();
        password.Clear();
        confirmPassword.Clear();
        ClearRewards();
        for (int i = 0; i < offer?.rewards?.Count; i++)
            AddReward(i, offer.rewards[i]);
    }

    public void ClearRewards() => rewardParent.DestroyChildren();

    public void HideTips()
    {
        foreach (var tip in new[] { tip_email, tip_passwd, tip_passwd_confirm, tip_server_reply })
            tip.SetActive(false);
    }

    public void ShowRefusal(string reason)
    {
        tip_server_reply.Text = reason;
        tip_server_reply.SetActive(true);
    }

    public void OnClickSignup()
    {
        HideTips();
        tip_email.SetActive(email.Text == "");
        tip_passwd.SetActive(!PasswordRule.IsLongEnough(password.Text));
        tip_passwd_confirm.SetActive(password.Text != confirmPassword.Text);
        if (!tip_email.Object.Active && !tip_passwd.Object.Active && !tip_passwd_confirm.Object.Active)
            singupHandler?.Invoke(this, EventArgs.Empty);
    }

    public void OnClickClose() => closeHandler?.Invoke(this, EventArgs.Empty);

    // Before the buttons of the screen beneath.
    protected override void Enabled() => EscapeResponseManager.RegisterResponse(Object, nameof(OnClickClose), 1);

    protected override void Disabled() => EscapeResponseManager.UnRegisterResponse(Object);

    private void AddReward(int place, QuestRewardNewVO reward)
    {
        if (reward.card is { } card)
            RewardRow.Add(rewardParent, place, card, reward.count, cardPrefab);
        else if (reward.extra is { } thing)
            RewardRow.Add(rewardParent, place, thing, rewardPrefab);
    }
}
