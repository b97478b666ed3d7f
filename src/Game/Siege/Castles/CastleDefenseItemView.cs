namespace Game.Siege.Castles;

/// <summary>One part of a castle's defence, with a sign of what a tap on it does.</summary>
public sealed class CastleDefenseItemView : Component
{
    public DefenseItemType type;
    public Sprite picture = null!;
    public ViewObject upgradeIcon = null!;
    public ViewObject attackIcon = null!;
    public ViewObject beatenIcon = null!;
    public Slider progress = null!;
    public Label percent = null!;
    public Label caption = null!;

    /// <summary>Its level, or how many guards there are.</summary>
    public Label figure = null!;

    public event Action<DefenseItemType>? Tapped;

    public enum Use
    {
        /// <summary>It is only looked at.</summary>
        None,

        /// <summary>It isn't its turn.</summary>
        Barred,

        /// <summary>It was attacked, and nothing is left of it.</summary>
        Beaten,
        Upgrade,
        Attack,
    }

    public void Show(Use use, string count = "")
    {
        SetActive(true);
        figure.Text = count;
        picture.IsGray = use is Use.Barred or Use.Beaten;
        upgradeIcon.Active = use == Use.Upgrade;
        attackIcon.Active = use == Use.Attack;
        beatenIcon.Active = use == Use.Beaten;
        Get<TouchBox>()!.On = use is Use.Upgrade or Use.Attack;
        progress.SetActive(false);
    }

    /// <summary>Whatever still stands shows one per cent at least.</summary>
    public void ShowHealth(int health, int most)
    {
        progress.SetActive(true);
        progress.Value = health < 1 || most < 1 ? 0 : Math.Max(0.01f, health / (float)most);
        percent.Text = BossLairView.Percent(health, most);
    }

    private void OnClick() => Tapped?.Invoke(type);
}
