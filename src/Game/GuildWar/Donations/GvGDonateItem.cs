namespace Game.GuildWar.Donations;

/// <summary>One thing that can be donated. Its buttons repeat and speed up while they are held.</summary>
public sealed class GvGDonateItem : Component
{
    public const int NoLimit = -1;

    private const float SpeedUp = 1.5f;

    public ItemIcon icon = null!;
    public Label lb_name = null!;
    public Label lb_cost = null!;
    public Label lb_donated = null!;
    public Label lb_donate = null!;
    public Label inputCount = null!;
    public UILongPresser btn_plus = null!;
    public UILongPresser btn_minus = null!;
    public PictureButton imgBtn_plus = null!;
    public PictureButton imgBtn_minus = null!;

    private float m_speed = 1;

    /// <summary>The most that can be chosen.</summary>
    private int cap;

    private int limit;

    public event Action? donateValueChangedHandler;

    public GvGDonateItemVO itemVO { get; private set; } = new();

    public int Amount { get; private set; }

    private int Owned => itemVO.IsGold
        ? PlayerInfoProxy.GetPlayerInfo()?.gold ?? 0
        : CommonProxyProvider.ItemProxy?.GetItemCount(itemVO.extra?.subtype ?? 0) ?? 0;

    /// <param name="playerLimit">What the player may still give today, or <see cref="NoLimit"/>.</param>
    public void SetContent(GvGDonateItemVO entry, int playerLimit)
    {
        (itemVO, limit) = (entry, playerLimit);
        entry.extra?.fixData();
        icon.Show(entry.extra);
        lb_name.Text = entry.extra?.fix_name ?? "";
        lb_cost.Text = DataStr.getString("gvg.donate.text.cost") + Utils.IntToString(entry.count);
        lb_donated.Text = DataStr.getString("gvg.donate.text.donated") + Utils.IntToString(entry.donated);
        ShowOwned(Owned);
    }

    /// <summary>Sets the amount, or as much of it as is possible.</summary>
    public void Choose(int amount)
    {
        Amount = Math.Clamp(amount, 0, cap);
        inputCount.Text = Utils.IntToString(Amount);
        (imgBtn_minus.isEnabled, imgBtn_plus.isEnabled) = (Amount > 0, Amount < cap);
        donateValueChangedHandler?.Invoke();
    }

    public void OnPlusPress() => Step(1);

    public void OnMinusPress() => Step(-1);

    protected override void Created()
    {
        Follow(() => Owned, ShowOwned);
        btn_plus.updateHandler += (_, _) => OnPlusPress();
        btn_minus.updateHandler += (_, _) => OnMinusPress();
        foreach (var button in new[] { btn_plus, btn_minus })
        {
            button.OnPressHandler += (_, _) => SoundHelper.PlaySFX(SoundName.GVG_BUILDING_UPGRADE);
            button.OnReleaseHandler += (_, _) => Rest();
        }
    }

    private void ShowOwned(int count)
    {
        cap = Math.Max(0, Math.Min(itemVO.count - itemVO.donated, limit < 0 ? count : Math.Min(count, limit)));
        lb_donate.Text = DataStr.getString("gvg.donate.text.available") + Utils.IntToString(count);
        Choose(Amount);
    }

    private void Step(int direction)
    {
        Choose((int)Math.Clamp(Amount + direction * (long)m_speed, 0, cap));
        m_speed = Math.Min(m_speed * SpeedUp, int.MaxValue);
    }

    private void Rest()
    {
        SoundHelper.StopSFX(SoundName.GVG_BUILDING_UPGRADE);
        m_speed = 1;
    }
}
