namespace Game.Guild.Lists;

/// <summary>A guild in a list.</summary>
public class GuildScrollViewItem : Component
{
    protected static readonly string[] Medals = ["battle_icon_medal_gold", "battle_icon_medal_silver", "battle_icon_medal_cuprum"];

    public Sprite rankSprite = null!;
    public Label rankLabel = null!;
    public Label nameLabel = null!;
    public Label membersLabel = null!;
    public Label mightLabel = null!;
    public OTA_Texture? otaFlag;

    public event Action<GuildItem>? Clicked;

    public GuildItem vo { get; private set; } = new();

    protected bool HasMedal => vo.rank >= 1 && vo.rank <= Medals.Length;

    /// <param name="item">Null shows the same guild again.</param>
    public virtual void SetContent(GuildItem? item)
    {
        vo = item ?? vo;
        rankLabel.Text = Utils.IntToString(vo.rank);
        rankSprite.SpriteName = HasMedal ? Medals[vo.rank - 1] : "battle_icon";
        nameLabel.Text = vo.name;
        mightLabel.Text = Utils.IntToString(vo.mights);
        membersLabel.Text = GuildTexts.Fraction(vo.members, vo.maxMember);
        otaFlag?.SetFlag(vo.flagId);
    }

    public void LBItemClick() => Clicked?.Invoke(vo);
}
