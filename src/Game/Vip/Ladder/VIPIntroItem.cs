namespace Game.Vip.Ladder;

/// <summary>An entry of the list of levels: a level, the rules, or the table of benefits.</summary>
public sealed class VIPIntroItem : Component
{
    public const int Benefits = -1;
    public const int Rules = 0;

    public Sprite Icon = null!;

    /// <summary>Marks the levels that the player has reached.</summary>
    public ViewObject Edge = null!;

    public Label Name = null!;
    public ViewObject Highlight = null!;

    /// <summary>The weekly gift of the level.</summary>
    [SetByCode] public VIPGiftPackData? giftData;

    private VIPSwitchTabItem_Intro? ItemsContainer;

    /// <summary>A level, <see cref="Rules"/> or <see cref="Benefits"/>.</summary>
    public int VIPLV { get; private set; }

    public string Description => VIPLV switch
    {
        Benefits => "",
        Rules => DataStr.getString("vip.intro.des.rules"),
        _ => DataStr.getString((Edge.Active ? "vip.intro.des.reachedLv" : "vip.intro.des.newLv") + Utils.IntToString(VIPLV)),
    };

    public void SetContent(VIPSwitchTabItem_Intro container, int level)
    {
        (ItemsContainer, VIPLV) = (container, level);
        ShowWhetherReached();
        Icon.SpriteName = level > Rules ? VipBadge.SpriteOf(level) : "vip_rules_icon";
        Name.Text = level switch
        {
            Benefits => DataStr.getString("vip.intro.title.benefits"),
            Rules => DataStr.getString("vip.intro.title.rules"),
            _ => DataStr.getString("vip.intro.level", level),
        };
    }

    public void ShowWhetherReached() => Edge.Active = VIPLV > Rules && PlayerInfoProxy.GetPlayerInfo()?.VIPLV >= VIPLV;

    private void OnClick() => ItemsContainer?.OnSelectItem(this);
}
